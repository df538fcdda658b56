import type { Call, PagedList, PageFields } from './types'

/** Somebody in the community, as lists give him. */
export interface FindUser {
  uid: number
  nick_name: string
  head_img: string
  attestation: boolean
  slogan: string
  profile: string
  /** The signed-in user follows him. */
  follow_status: boolean
}

export interface PeopleApi {
  /** Follows the user, or stops it; `is_follow` is the new state. */
  '/Users/follow': Call<{ id: number; type: 'users' }, { is_follow: boolean }>
  /** Follows a teacher, or stops it. */
  '/?s=Faxian/addFollow': Call<{ account_id: number }>
  /** Whom the user `seeuid` follows; the latest comes first. */
  '/usersdata/follow': Call<PageFields & { seeuid: number }, PagedList<FindUser>>
  '/usersdata/userinfo': Call<{ seeuid: number }, { level: number }>
}
