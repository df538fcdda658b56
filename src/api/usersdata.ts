import type { Call } from './types'

export interface MembershipStatus {
  ismember: 0 | 1
  /** Unix seconds. */
  time_end?: number
}

export interface UsersdataApi {
  /** `customCode` is empty until the user has chosen a code of his own. */
  '/usersdata/invitecode': Call<object, { customCode: string; systemCode: string }>
  '/usersdata/userinfo': Call<{ seeuid: number }, { level: number }>
  '/usersdata/ismember': Call<object, MembershipStatus>
}
