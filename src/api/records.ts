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
  alipay?: string
  alipay_name?: string
  /** When the password was last set; an input of the request sign. */
  last_time?: number
  /** 1: has an inviter; 2: the app asks for one. */
  jump_invite?: number
}
