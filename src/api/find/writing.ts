import type { FindType } from '@/common/codes'
import type { Call, PagedList, PageFields } from '../types'

/** Lists inside a field are compact JSON text. */
type Json = string

/** What is read from a text when it is sent. */
export interface TextFields {
  content: string
  content_words: string
  content_imgs: Json
  /** The topics and people that it names; drafts don't tell them. */
  cont_topic?: Json
  cont_ant?: Json
}
export interface ItemFields extends TextFields {
  type?: FindType
  title?: string
  tags?: Json
  class_id?: number
  edu_id?: number | string
  parent_id?: number | string
}

export interface WritingApi {
  '/faxian/publish': Call<ItemFields & { type: FindType }>
  '/Faxian/answer': Call<ItemFields>
  '/faxian/update': Call<ItemFields & { fid: string }>
  '/Faxiandata/classlist': Call<PageFields & { parent_id: 0; fid: 1 }, PagedList<{ class_id: number; class_name: string }>>
}
