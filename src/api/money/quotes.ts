import type { Call, PagedList, PageFields } from '../types'
import type { BondRow } from './bonds'
import type { CbondScreenFilter } from './screen'

/** A row of a quotation table: the columns alone name its fields. Any may be missing, and "会员" stands for what members alone learn. */
export type QuoteRow = Record<string, string | number | undefined>

/** `sort` is a field and "asc" or "desc"; without one the list keeps the order of the service. */
export interface QuoteFields extends PageFields {
  type?: string | number
  sort?: string
}
/** `total_data` sums up the whole list, and comes with the first page of some. */
export interface QuoteReply extends PagedList<QuoteRow> {
  total_data?: QuoteRow
}
type QuoteCall = Call<QuoteFields, QuoteReply>

/** The conditions as they are sent: the ids of industries joined by commas, and nothing that is empty. */
export type BondConditions = Partial<Record<keyof CbondScreenFilter, string>>

export interface QuotesApi {
  '/licai/cbondList': Call<QuoteFields & BondConditions, QuoteReply & { list?: BondRow[] }>
  '/licai/waitPublishCbond': QuoteCall
  '/licai/quitCbond': QuoteCall
  '/licai/guXiLv': QuoteCall
  '/licai/newStock': QuoteCall
  '/licai/newStockListed': QuoteCall
  '/licai/beforeNewStock': QuoteCall
  '/licai/bondData': QuoteCall
  '/licai/QDIIData': QuoteCall
  '/licai/asiaQDIIData': QuoteCall
  '/Licai/cashRepoData': QuoteCall
  '/licai/cashCurrFundETF': QuoteCall
  '/licai/cashData': QuoteCall
  '/licai/LOFData': QuoteCall
  '/licai/ETFData': QuoteCall
  '/licai/closeStockFund': QuoteCall
  '/licai/AHcontrast': QuoteCall
}
export type QuotePath = keyof QuotesApi
