import type { Call, PagedList, PageFields } from '../types'

/** Somebody whom a user has invited, with what he brings his inviter. */
export interface FanRecord {
  uid: number
  nick_name: string
  head_img: string
  mobile: string
  register_time: number
  /** In yuan, as lists show it. */
  income_today: string
  income_month: string
  /** How many people he has invited himself. */
  zhiyao_today: number
  zhiyao_month: number
}

/** More about a fan: last month's income, what is expected and what is settled, and when he was active last. Times may be empty. */
export interface FanDetail {
  wechat: string
  yugu: number
  jiesuan: number
  zhiyao_num: number
  xiadan: number | ''
  zhiyao_time: number | ''
}

/** Where a user can reach who has invited him. */
export interface InviterContact {
  code: string
  wx: string
}

/** How far a fan is on the way to his next level; `grade_now` is the one he has. */
export interface FanProgress {
  pct: number
  grade_now: number
}

export interface FansApi {
  /**
   * Whom the user `seeuid` has invited, or the user's own fans that `search` finds. `grade`: -1 is all.
   * `sort` ranks them: a by their last order, b by a week's commission, c by a week's invitations; 1 up, 2 down.
   */
  '/mydata/fans': Call<
    PageFields & { grade: number; seeuid?: number | ''; search?: string; sort?: string },
    PagedList<FanRecord> & { info: InviterContact }
  >
  '/mydata/progressbar': Call<{ id: number }, FanProgress>
  '/mydata/fanspopup': Call<{ fans_id: number }, FanDetail>
}
