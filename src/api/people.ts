import type { Call } from './types'

export interface PeopleApi {
  /** Follows the user, or stops it; `is_follow` is the new state. */
  '/Users/follow': Call<{ id: number; type: 'users' }, { is_follow: boolean }>
  /** Follows a teacher, or stops it. */
  '/?s=Faxian/addFollow': Call<{ account_id: number }>
  '/usersdata/userinfo': Call<{ seeuid: number }, { level: number }>
}
