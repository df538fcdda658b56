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
  /** Collects a course or lesson (1) or a community item (2), or takes it out again. `channel_id` is the course's. */
  '/users/collection': Call<{ id: number; type: 1 | 2; channel_id?: number | string }>
}
