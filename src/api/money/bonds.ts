import type { Call, PagedList, PageFields } from '../types'

/** A listed convertible bond. Prices and values are in yuan, shares and yields in percent. */
export interface BondRow {
  id: number
  codes: string
  code: string
  short_name: string
  now_price: number
  ths_stock_pre_close_cbond: number
  ths_transfer_value_cbond: number
  ths_conversion_premium_rate_cbond: number
  zhenggu_pb: number
  ths_conversion_price_cbond: number
  ths_pure_bond_value_cbond: number
  ths_bond_latest_credict_rating_bond: string
  zhenggubodonglv: number
  ths_resal_trigger_price_cbond_cbond?: number
  ths_redemp_trigger_price_cbond: number
  zhuanzhaizhanbi: number
  jijinchicang: number
  /** YYYY-MM-DD */
  ths_maturity_date_cbond: string
  ths_remain_duration_y_cbond: number
  ths_bond_amt_cbond: number
  ths_turnover_ratio_cbond: number
  ths_ytm_bond: number
  ths_resale_yield_bond?: number
  shuangdi: number
}

export interface BondsApi {
  '/licai/cbondList': Call<PageFields, PagedList<BondRow>>
}
