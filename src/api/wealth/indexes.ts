import type { Call } from '../types'

/** How an index is rated by where its valuation stands in its own history. */
export type IndexColor = 'green' | 'yellow' | 'red'

export interface IndexRedGreenRow {
  codes: string
  ths_index_short_name_index: string
  category: string
  color: IndexColor
  /** The measure that fits the index: its price over earnings, or over net assets. */
  type: 'pe' | 'pb'
  ths_pe_ttm_index?: number | string
  ths_pb_index?: number | string
  ths_pe_ttm_quantile_index?: number | string
  ths_pb_quantile_index?: number | string
  ths_fore_peg_index?: number | string
  ths_dividend_rate_index?: number | string
  ths_roe_ttm_index?: number | string
}

export interface IndexesApi {
  '/licai/zhishuRedGreen': Call<object, { list?: IndexRedGreenRow[] }>
}
