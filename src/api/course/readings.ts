import type { Call, PagedList, PageFields } from '../types'
import type { MorningReadingItem } from './records'

export interface MorningReadingCategory {
  sort_id: number
  name: string
}

export interface ReadingsApi {
  /** 1: the categories of the morning readings. */
  '/edudata/fenlei': Call<{ parent_id: number }, { list?: MorningReadingCategory[] }>
  '/edudata/chendu': Call<PageFields & { sort_id?: number }, PagedList<MorningReadingItem>>
}
