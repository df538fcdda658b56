import type { Call } from '../types'

/** An industry, on any of three levels. Only those of the third can be picked. */
export interface IndustrySector {
  sector_id: number
  name: string
}

/** Which convertible bonds the user looks for. Limits are texts as typed; what isn't set is empty. */
export interface CbondScreenFilter {
  /** Titles, joined by commas. */
  market: string
  scope: string
  sw_code: IndustrySector[]
  ths_bond_latest_credict_rating_bond: string
  /** The lowest and the highest price, joined by a comma. */
  ths_bond_open_cbond: string
  ths_bond_balance_bond: string
  ths_conversion_premium_rate_cbond: string
  ths_ytm_bond: string
  ths_bond_amt_cbond: string
  ths_stock_amt_cbond: string
}

export interface ScreenApi {
  /** The entries under one, or with -1 those of the first level. */
  '/licai/swClass': Call<{ sector_id: number }, IndustrySector[]>
  /** How many bonds the industries hold; `sw_code` has their ids, joined by commas, or nothing for all. */
  '/licai/getCbondNumBySw': Call<{ sw_code: string }, { total?: number }>
}
