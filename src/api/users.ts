import type { UserInfo } from './records'
import type { Call } from './types'

export interface SignedIn {
  user_info: UserInfo
}

export interface UsersApi {
  /** `passwd` is the password's MD5 digest. */
  '/Users/loginMobilePasswd': Call<{ mobile: string; passwd: string; client_id: string }, SignedIn>
  '/Users/updateimg': Call<{ head_img: string }>
  /** One of the two; `personalize` is 0 for on, 1 for off. */
  '/Users/updatenickname': Call<{ nick_name: string } | { personalize: 0 | 1 }>
}
