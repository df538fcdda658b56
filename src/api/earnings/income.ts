import type { WithdrawPlatform, WithdrawState } from '@/common/codes'
import type { Call, PagedList, PageFields } from '../types'

// Amounts are in fen, times in Unix seconds. A day is told by its midnight, a month by that of its first day.

interface Estimate {
  /** What the orders of this time are to bring: the user's own, and those of his fans. */
  own: number
  fans: number
}
export interface MonthReport extends Estimate {
  /** What was credited in this time. */
  income: number
}
export interface DayReport extends Estimate {
  /** How many orders were paid. */
  number: number
}
export interface IncomeReports {
  month: MonthReport
  today: DayReport
  yesterday: DayReport
}

export interface WithdrawRecord {
  money: number
  crt_time: number
  /** When it was last worked on. */
  update_time: number
  state: WithdrawState
  platform: WithdrawPlatform
  /** Why it has failed. */
  notes?: string
}

/** Days of membership that earnings can buy. The price is in yuan. */
export interface ExchangeOption {
  day: number
  price: number
}

interface Money {
  money: number
}
/** The kind of earnings: a `GoodsType`; all of them are '' or 0. */
interface Kind {
  type: number | ''
}

export interface IncomeApi {
  /** What can be withdrawn. */
  '/mydata/txmoney': Call<object, Money>
  /** 0: credited so far, 2: withdrawn so far. */
  '/mydata/income': Call<{ state: 0 | 2 }, Money>
  /** What is still to be settled. */
  '/mydata/unincome': Call<object, Money>
  '/mydata/myincome': Call<Kind, Partial<IncomeReports>>
  /** `time_type` 1 to 3: the last one, three or six months; 4: the one that `time_start` names. */
  '/mydata/reportm': Call<Kind & { time_type: number; time_start: number | '' }, (MonthReport & { time_start: number })[]>
  /** The day that `time_start` names, or else the last seven; those without orders are left out. */
  '/mydata/reportdtotal': Call<Kind & { time_start: number | '' }, (DayReport & { day: number })[]>
  '/my/tx': Call<{ money: number; platform: WithdrawPlatform }>
  '/mydata/exchangeMemberDays': Call<object, { list?: ExchangeOption[] }>
  '/mydata/exchangeMember': Call<{ day: number }>
  '/mydata/txlog': Call<PageFields & { state: WithdrawState }, PagedList<WithdrawRecord>>
}
