import type { RecordState } from '@/common/codes'
import type { PlatformName } from '@/platform/system'
import type { Call, PagedList, PageFields } from '../types'

/** The user's coins on one platform, in fen. */
export interface TindelBalance {
  /** They buy goods of the app. */
  vantel: number
  /** What merchants have given, for their own goods. */
  shop: number
}

/** Coins as they are sold: they cost as much as they are worth. */
export interface RechargePack {
  goods_id: number
  /** In fen. */
  price: number
}

/** Coins that came or went, in fen. */
export interface BalanceRecord {
  notes: string
  trade_no: string
  /** Unix seconds. */
  crt_time: number
  /** Above 0 when they came. */
  amount: number
  /** The merchant who has given them. */
  shop_id?: number
  /** The parts of the amount, without a sign. */
  vantel_money: number
  shop_money: number
}

export interface WalletApi {
  '/wallet/amount': Call<{ system: PlatformName }, TindelBalance>
  '/wallet/goods': Call<{ system: PlatformName }, { list?: RechargePack[] }>
  /** Those of the phone that asks, the newest first. */
  '/wallet/records': Call<{ state: RecordState } & PageFields, PagedList<BalanceRecord>>
  /** The whole reply is what WeChat Pay takes. */
  '/pay/chongzhiwx': Call<{ goods_id: number }, Record<string, string | number>>
  '/pay/chongzhiali': Call<{ goods_id: number }, { orderString: string }>
}
