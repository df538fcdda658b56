import type { Provider } from '@/platform/login'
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

export interface Inviter {
  uid: number
  head_img: string
  nick_name: string
  profile: string
}

/** What stands in the picture of a code, and the key that the picture was asked for with. */
export interface PictureCode {
  imgcode: string
  imgcodekey: string
}

/** The signed-in user as the sign-in replies give it; without `uid` nobody is signed in. */
export interface UserInfo {
  uid?: number
  nick_name?: string
  head_img?: string
  /** Masked, such as 138****5678. */
  mobile?: string
  level?: number
  invitecode?: string
  /** Personalised recommendation: 0 on, 1 off. */
  personalize?: number
  profile?: string
  gender?: number
  province_id?: number
  city_id?: number
  profession_id?: number
  alipay?: string
  alipay_name?: string
  /** Masked. */
  alipay_mobile?: string
  /** Where his fans and his inviter reach him: an id, and the picture of its QR code. */
  wechat?: string
  wechat_qr?: string
  /** New with each password; an input of the request sign. */
  last_time?: number
  /** 1: has an inviter; 2: the app asks for one. */
  jump_invite?: number
}

/** Who asks for exactly what he has gets a success: the first answer was lost, and he has tried again. */
export interface AccountApi {
  // Each sends a code in a text message: to `mobile`, or else to the signed-in user's number.
  '/System/sendCodeLogin': Call<PictureCode & { mobile: string }>
  '/System/sendCodeRegister': Call<PictureCode & { mobile: string }>
  '/System/sendCodeForgetPasswd': Call<PictureCode & { mobile: string }>
  '/system/sendSms': Call<PictureCode & { mobile: string; codetype: 'bind' }>
  '/system/sendcodeupdatepassword': Call<PictureCode>
  '/system/sendpaypassword': Call<PictureCode>
  '/system/sendcodechangemobile': Call<PictureCode>
  '/system/sendcodechangenewmobile': Call<PictureCode & { mobile: string }>
  '/system/sendcodebindalipay': Call<PictureCode & { mobile: string }>
  '/system/sendUserSms': Call<PictureCode & { codetype: 'zhuxiao' }>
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
  /** `code` is an invitation code or the inviter's phone number. */
  '/Usersdata/inviteuserinfo': Call<{ code: string }, { userinfo: Inviter }>
  /** The user's invitation: a link, and the same as a QR code, a PNG picture in Base64. `type` is 1 for the first of the invitation posters, 2 for any other picture. */
  '/usersdata/qrcode': Call<{ type: 1 | 2 }, { qrcode: string; invitelink: string }>
  '/users/zhuxiao': Call<{ code: string; codetype: 'zhuxiao' }>
  '/Users/updateimg': Call<{ head_img: string }>
  /** One of the two; `personalize` is 0 for on, 1 for off. */
  '/Users/updatenickname': Call<{ nick_name: string } | { personalize: 0 | 1 }>
  /** Gives the user's record with its new `last_time`. `passwd` is the password's MD5 digest. */
  '/mydata/updatepassword': Call<{ passwd: string; code: string }, UserInfo>
  /** Proves that the user still holds the present number; then the new one can follow. */
  '/mydata/checkmobile': Call<{ code: string }>
  '/mydata/checknewmobile': Call<{ mobile: string; code: string }>
  /** The account that earnings are paid to. `code` was sent to `alipay_mobile`. */
  '/mydata/bindalipay': Call<{ alipay_name: string; alipay: string; alipay_mobile: string; code: string }>
  /** Whether the user has a pay password. */
  '/wallet/ispaypwd': Call<object, { state: boolean }>
  /** `paypwd` is the MD5 digest of the six digits. */
  '/wallet/editpaypwd': Call<{ code: string; paypwd: string }>
  '/wallet/bindStatus': Call<object, { is_bind_weixin: boolean; is_bind_apple: boolean }>
  /** `login_info` is what the provider tells of the user, as JSON text. */
  '/wallet/bindLogin': Call<ThirdParty & { login_info: string }>
  '/wallet/removeBind': Call<{ type: Provider }>
}
