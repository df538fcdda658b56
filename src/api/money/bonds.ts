import type { Call } from '../types'

/** A listed convertible bond. Prices and values are in yuan, shares and yields in percent. */
export type BondRow = {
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

/** A number may come as text. */
type Figure = number | string

/** All about one convertible bond; every field may be missing. Prices in yuan, shares and yields in percent, dates as text. */
export interface CbondDetail {
  codes?: string
  code?: string
  ths_convertible_debt_short_name_cbond?: string
  ths_bond_open_cbond?: Figure
  ths_bond_chg_ratio_cbond?: Figure
  ths_transfer_value_cbond?: Figure
  ths_conversion_premium_rate_cbond?: Figure
  /** In ten thousand yuan. */
  ths_bond_amt_cbond?: Figure
  ths_turnover_ratio_cbond?: Figure
  /** A notice, as HTML. */
  qiangshu?: string
  ths_stock_short_name_cbond?: string
  ths_stock_code_cbond?: string
  ths_stock_open_cbond?: Figure
  ths_stock_chg_ratio_cbond?: Figure
  ths_stock_pb_cbond?: Figure
  ths_annual_volatility_100w_stock?: Figure
  zhuanzhaizhanbi?: Figure
  ths_conversion_price_cbond?: Figure
  ths_pure_bond_value_cbond?: Figure
  ths_bond_latest_credict_rating_bond?: string
  ths_redemp_trigger_price_cbond?: Figure
  /** In 100 million yuan, as is the issued amount. */
  ths_bond_balance_cbond?: Figure
  ths_issue_total_amt_cbond?: Figure
  ths_resal_trigger_price_cbond_cbond?: Figure
  jijinchicang?: Figure
  ths_maturity_redemp_price_cbond?: Figure
  ths_conversion_sd_cbond?: string
  /** The share that has been converted, whatever its name says. */
  ths_un_conversion_ratio_cbond?: Figure
  ths_cndtn_resale_sd_cbond?: string
  /** Years, or why there are none. */
  that_cndtn_resale_remain?: Figure
  ths_maturity_date_cbond?: string
  ths_remain_duration_y_cbond?: Figure
}

export interface BondHolder {
  ths_holder_name_cbond?: string
  /** In ten thousand bonds. */
  ths_holder_held_num_cbond?: Figure
  ths_holder_held_ratio_cbond?: Figure
}
export interface BondFund {
  fund_codes?: string
  fund_name?: string
  /** In ten thousand yuan. */
  ths_fund_bond_held_mv_bond?: Figure
  ths_fund_bond_held_mv_ratio_bond?: Figure
}

/** What has a history: the premium, the yield, and how much isn't converted yet. */
export type BondSeries = 'ths_conversion_premium_rate_cbond' | 'ths_ytm_bond' | 'ths_bond_balance_bond'
/** A list that members alone get. */
type ForMembers<Item> = Item[] | '会员查看'

export type CbondDetailReply = {
  detail?: CbondDetail
  holder?: ForMembers<BondHolder>
  fund_holder?: ForMembers<BondFund>
} & { [Name in BondSeries]?: ({ dates: string } & { [Value in Name]?: Figure })[] }

export interface BondsApi {
  /** `codes` names the bond. */
  '/licai/cbondDetail': Call<{ codes: string }, CbondDetailReply>
}
