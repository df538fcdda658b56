import type { Call } from '../types'
import type { ItemFields } from './writing'

/** A text that its author hasn't published yet. */
export interface Draft {
  title: string
  content: string
  /** The names of its topics. */
  tags?: string[]
  content_imgs?: string[]
  class_id?: number
  /** The question that an answer is for. */
  parent_id?: number
}
type DraftFields = ItemFields & { type: number }

export interface DraftsApi {
  '/Faxian/publishdrafts': Call<DraftFields>
  '/faxian/updatedrafts': Call<DraftFields & { fid: string }>
  '/Faxiandata/draftsinfo': Call<{ fid: string }, { details: Draft }>
}
