import type { Call } from './types'

export interface MembershipStatus {
  ismember: 0 | 1
  /** Unix seconds. */
  time_end?: number
}

export interface Inviter {
  uid: number
  head_img: string
  nick_name: string
  profile: string
}

export interface UsersdataApi {
  /** `code` is an invitation code or the inviter's phone number. */
  '/Usersdata/inviteuserinfo': Call<{ code: string }, { userinfo: Inviter }>
  /** `customCode` is empty until the user has chosen a code of his own. */
  '/usersdata/invitecode': Call<object, { customCode: string; systemCode: string }>
  '/usersdata/userinfo': Call<{ seeuid: number }, { level: number }>
  '/usersdata/ismember': Call<object, MembershipStatus>
}
