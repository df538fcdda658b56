import type { Call } from '../types'

type Value = string | number

/** A new issue as the day's lists have it. Shares, bonds and Hong Kong shares have fields of their own. */
export interface NewIssueRow {
  codes: string
  code?: Value
  ths_stock_short_name_stock?: string
  /** Shares in all, as text. */
  ths_ipo_fore_issue_vol_issue_stock?: Value
  ths_ipo_price_stock?: Value
  rating?: string
  ths_cash_pur_issuedate_stock?: string

  ths_bond_short_name_bond?: string
  /** 100 million yuan. */
  ths_ipo_plan_issue_total_amt_bond?: Value
  ths_conversion_premium_rate_cbond?: Value
  ths_issue_credit_rating_bond?: string
  ths_bond_latest_credict_rating_bond?: string
  /** YYYYMMDD */
  ths_issue_sd_bond?: Value

  name?: string
  area?: string
  /** When it can be subscribed, or is listed. */
  time?: string
  make_new_grade?: string
}

export interface NewIssueLists {
  stock?: NewIssueRow[]
  cbond?: NewIssueRow[]
  Hstock?: NewIssueRow[]
}

export interface NewIssueRecord {
  /** How many issues can be subscribed today. */
  total?: { stock?: Value; cbond?: Value; Hstock?: Value }
  /** Subscribed today, listed today, still to come. */
  pur?: NewIssueLists
  listed?: NewIssueLists
  publish?: NewIssueLists
}

export interface NewIssueDetail {
  code?: Value
  ths_stock_short_name_stock?: string
  ths_cash_pur_issuedate_stock?: string
  ths_online_signing_date_cbond?: string
  ths_ipo_date_stock?: string
  ths_operating_scope_stock?: string
  ths_corp_profile_stock?: string
  ths_online_pur_quantity_ul_stock?: Value
  ths_ipo_price_stock?: Value
  ths_total_issue_num_stock?: Value
  ths_listing_exchange_stock?: string

  ths_ipo_pe_dlt_stock?: Value
  ths_online_issue_vol_bc_stock?: Value
  ths_the_sw_industry_stock?: string
  ths_cash_pur_lot_winning_rate_stock?: Value

  ths_online_issue_pur_code_cbond?: Value
  ths_stock_short_name_cbond?: string
  ths_stock_code_cbond?: string
  ths_issuer_rating_bond?: string
  ths_issue_credit_rating_cbond?: string
  ths_stock_open_cbond?: Value
  ths_conversion_price_cbond?: Value
  ths_conversion_premium_rate_cbond?: Value
  /** 10,000 bonds. */
  ths_online_issue_vol_bond?: Value
}

export interface NewIssuesApi {
  '/licai/newStockAndCbond': Call<object, NewIssueRecord>
  /** `type` is a `NewIssueType`. Without `codes`, the first issue of the kind. */
  '/licai/newStockAndCbondDetail': Call<{ type: string; codes: string }, NewIssueDetail>
}
