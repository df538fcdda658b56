import type { FindType } from '@/common/codes'
import type { Call, PagedList, PageFields } from '../types'
import type { ItemFields } from './writing'

/** A text that its author hasn't published yet. */
export interface Draft {
  /** An answer has that of its question. */
  title: string
  content: string
  /** The names of its topics. */
  tags?: string[]
  content_imgs?: string[]
  class_id?: number
  /** The question that an answer is for. */
  parent_id?: number
  /** The course in whose community it is to stand. */
  edu_id?: number
}
type DraftFields = ItemFields & { type: FindType }

export interface ListedDraft extends Pick<Draft, 'title' | 'content'> {
  fid: number
  type: FindType
  images?: string[]
  /** When it was last saved. */
  create_time: number
}

export interface DraftsApi {
  '/Faxiandata/drafts': Call<PageFields & { type: FindType }, PagedList<ListedDraft>>
  '/Faxiandata/draftsinfo': Call<{ fid: string }, { details: Draft }>
  '/Faxian/publishdrafts': Call<DraftFields>
  '/faxian/updatedrafts': Call<DraftFields & { fid: string }>
  /** `ids`: JSON list of their `fid`. */
  '/faxian/draftsdel': Call<{ ids: string }>
}
