import type { Provider } from '@/platform/login'
import type { UserInfo } from './records'
import type { Call } from './types'

interface SignedIn {
  user_info: UserInfo
}
/** A WeChat or Apple account; the credential proves that it is the user's. */
export interface ThirdParty {
  type: Provider
  open_id: string
  credential: string
}

export interface UsersApi {
  /** `passwd` is the password's MD5 digest. */
  '/Users/loginMobilePasswd': Call<{ mobile: string; passwd: string; client_id: string }, SignedIn>
  '/Users/loginMobileCode': Call<{ mobile: string; code: string; client_id: string }, SignedIn>
  /** `passwd` is the password's MD5 digest. */
  '/Users/registerMobile': Call<
    { mobile: string; code: string; passwd: string; nick_name: string; client_id: string; system_os: string; platform: 'app' },
    SignedIn
  >
  /** A record without `uid` leaves the user signed out. `passwd` is the password's MD5 digest. */
  '/Users/forgetPasswd': Call<{ mobile: string; code: string; passwd: string }, UserInfo>
  /** `bind` is there, whatever its value, when nobody has tied the account; otherwise `user_info`. */
  '/Users/thirdLoginIsBind': Call<ThirdParty, { bind: number } | SignedIn>
  /** `bind` is 0 when the number is free for a provider's account. */
  '/Users/mobileIsBindThird': Call<{ mobile: string; type: Provider }, { bind: 0 | 1 }>
  /** `passwd` is sent as typed and may be empty; `login_info` is what the provider tells of the user, as JSON text. */
  '/Users/thirdLogin': Call<ThirdParty & { mobile: string; code: string; passwd: string; login_info: string }, SignedIn>
  '/Users/bindinvite': Call<{ binduid: number }>
  '/users/zhuxiao': Call<{ code: string; codetype: 'zhuxiao' }>
  '/users/updateuserinfo': Call<{ wechat: string; wechat_qr: string }>
  '/Users/updateimg': Call<{ head_img: string }>
  /** One of the two; `personalize` is 0 for on, 1 for off. */
  '/Users/updatenickname': Call<{ nick_name: string } | { personalize: 0 | 1 }>
  /** Collects a course or lesson (1) or a community item (2), or takes it out again. `channel_id` is the course's. */
  '/users/collection': Call<{ id: number; type: 1 | 2; channel_id?: number | string }>
  /** Follows the user, or stops it; `is_follow` is the new state. */
  '/Users/follow': Call<{ id: number; type: 'users' }, { is_follow: boolean }>
}
