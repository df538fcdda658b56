import type { InfoType, PointsTask, TaskStatus } from '@/common/codes'
import type { Call } from '../types'

/** What points can be exchanged for. */
export interface PointsGoods {
  id: number
  title: string
  img: string
  /** Its price in points. */
  integral: number
  /** How many are left. */
  amount: number
}
export interface PointsGoodsDetail extends PointsGoods {
  /** HTML */
  content: string
  /** Whether the user's points reach. */
  is_exchange: boolean
  /** Where it would be sent; missing until the user has said so. */
  address?: { region: string }
}

/** Where points goods are sent. */
export interface PointsAddress {
  username: string
  mobile: string
  /** Province, city and district as one text. */
  region: string
  /** The rest of it: street, house and door. */
  address: string
}

/** Points that came or went. `created` and `change` are ready to show. */
export interface PointsLogEntry {
  title: string
  created: string
  change: string
}
export interface ExchangeRecord extends PointsLogEntry {
  /** Records of a month stand together under it. */
  month: string
}

export interface PointsMallTask {
  id: PointsTask | number
  title: string
  /** The points that it brings. */
  number: number
  desc: string
  status: TaskStatus
  /** 1: done several times a day; the counts tell how often so far, and how often at most. */
  is_count?: 0 | 1
  ok_count?: number
  day_count?: number
}
export interface PointsMallReply {
  /** The points that the user can spend. */
  total?: number
  today_has?: number
  today_wait?: number
  /** The user has registered within the last seven days. */
  reg_seven?: boolean
  day_task?: PointsMallTask[]
  account_task?: PointsMallTask[]
  selection_task?: PointsMallTask[]
}

export interface SignInResult {
  get_integral?: number
  /** What tomorrow's will bring. */
  tomorrow?: number
  /** Days in a row, with this one. */
  continuous_day?: number
}

/** The lists take a page's number alone, and give ten rows. */
export interface PointsApi {
  '/Integral/dataList': Call<object, PointsMallReply>
  /** Answers the same for the rest of the day. */
  '/Integral/doSignin': Call<object, SignInResult>
  '/Integral/addIntegral': Call<
    { task_id: PointsTask | number; info_id?: number | string; info_type?: InfoType | '' },
    { integral?: number }
  >
  '/Integral/integralLog': Call<{ type: 1; page: number }, PointsLogEntry[]>
  '/Integral/goodsList': Call<{ page: number }, PointsGoods[]>
  '/Integral/goodsDetail': Call<{ id: number }, PointsGoodsDetail>
  '/Integral/exchange': Call<{ id: number }>
  '/Integral/exchangeLog': Call<{ page: number }, ExchangeRecord[]>
  '/Integral/getAddress': Call<object, Partial<PointsAddress>>
  /** `province`, `city` and `area` are ids; a `province` of 0 keeps the saved region. */
  '/Integral/saveAddress': Call<Omit<PointsAddress, 'region'> & { province: number; city: number; area: number }>
}
