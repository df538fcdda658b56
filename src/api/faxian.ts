import type { Call } from './types'

type OfItem = Call<{ fid: number }>

export interface FaxianApi {
  /** Likes the item, or takes the like back. */
  '/faxian/like': OfItem
  /** Not interested: less of this is recommended. */
  '/faxian/unlike': OfItem
}
