import type { CourseRecord } from './records'
import type { Call } from './types'

/** A bundle of courses that is sold at one price for a while. */
export interface SnapUpOffer {
  price: number
  original_price: number
  time_start: number
  time_end: number
  /** Places left. */
  number: number
}

export interface HtmlApi {
  '/html/youhuigou': Call<{ issue_id: number | string; youhuigou_id: number | string }, { info?: SnapUpOffer; list?: CourseRecord[] }>
}
