import type { UserInfo } from './records'
import type { Call } from './types'

export interface SignedIn {
  user_info: UserInfo
}

export interface UsersApi {
  /** `passwd` is the password's MD5 digest. */
  '/Users/loginMobilePasswd': Call<{ mobile: string; passwd: string; client_id: string }, SignedIn>
}
