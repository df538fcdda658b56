import type { Call } from './types'

type OfItem = Call<{ fid: number }>

export interface FaxianApi {
  /** Likes the item, or takes the like back. */
  '/faxian/like': OfItem
  /** Not interested: less of this is recommended. */
  '/faxian/unlike': OfItem
  /** Counts that the item was shared. */
  '/faxian/reprint': OfItem
  '/faxian/faxiandel': OfItem
  /** The teacher of the item's course marks it as good, or takes that back. */
  '/faxian/setGood': OfItem
  /** Follows a teacher, or stops it. */
  '/?s=Faxian/addFollow': Call<{ account_id: number }>
}
