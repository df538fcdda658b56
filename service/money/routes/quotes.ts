import type { QuoteFields, QuoteReply, QuoteRow, QuotesApi } from '@/api/money/quotes'
import { paged, Refusal, type Caller, type Routes, type Texts } from '../../call'
import { isMember } from '../../order/purchases'
import { bondsThat, delistedBonds, waitingBonds } from '../bonds'
import { issuesOf } from '../issues'
import { date, listedShares, papers } from '../papers'

type Value = string | number
const isThere = (value: unknown): value is Value => value !== undefined && value !== ''
function compare(a: Value, b: Value): number {
  const [left, right] = [a, b].map((value) => (/^-?[\d.]+%?$/.test(String(value)) ? Number.parseFloat(String(value)) : Number.NaN))
  return Number.isNaN(left! - right!) ? String(a).localeCompare(String(b), 'zh') : left! - right!
}
/** Rows without a value come last in both directions; a field that the list doesn't have leaves its order. */
export function sorted<Row extends object>(rows: Row[], sort = ''): Row[] {
  const [field = '', way] = sort.split(' ')
  const valueOf = (row: Row) => (Object.hasOwn(row, field) ? (row as QuoteRow)[field] : undefined)
  const sign = way === 'desc' ? -1 : 1
  return rows.toSorted((a, b) => {
    const [left, right] = [valueOf(a), valueOf(b)]
    if (!isThere(left) || !isThere(right)) return Number(isThere(right)) - Number(isThere(left))
    return sign * compare(left, right)
  })
}

type Fields = Texts<QuoteFields>
const page = <Row extends object>(rows: Row[], fields: Fields) => paged(sorted(rows, fields.sort), fields)
/** What sums up a list comes with its first page. */
const withTotal = <Reply extends object>(reply: Reply, fields: Fields, total_data: QuoteRow): Reply =>
  Number(fields.page) === 1 ? { ...reply, total_data } : reply
/** A list whose rows go out as they are. */
const list =
  (lists: Record<string, () => QuoteRow[]>) =>
  (fields: Fields): QuoteReply =>
    page(Object.hasOwn(lists, fields.type ?? '') ? lists[fields.type ?? '']!() : [], fields)

function average(rows: QuoteRow[], field: string): number {
  const values = rows.map((row) => row[field]).filter((value) => typeof value === 'number')
  return values.length ? Number((values.reduce((sum, value) => sum + value, 0) / values.length).toFixed(2)) : 0
}

/** The shares that can be subscribed today or later. */
const newStock = (): QuoteRow[] =>
  issuesOf('stock')
    .filter((issue) => issue.ths_cash_pur_issuedate_stock! >= date(0))
    .map((issue) => ({
      ths_stock_short_name_stock: issue.ths_stock_short_name_stock,
      code: issue.codes.slice(0, 6),
      ths_cash_pur_issuedate_stock: issue.ths_cash_pur_issuedate_stock,
      date_color: issue.ths_cash_pur_issuedate_stock === date(0) ? 'red' : '',
      ths_pur_code_stock: issue.code,
      ths_ipo_price_stock: issue.ths_ipo_price_stock,
      ths_online_pur_quantity_ul_stock: Number(issue.ths_online_pur_quantity_ul_stock) / 10_000,
    }))

const isOpenTo = ({ user }: Caller) => isMember(user?.uid)

export const quotesRoutes: Routes<QuotesApi> = {
  '/licai/cbondList': (fields) => {
    const bonds = bondsThat(fields)
    const total_data = {
      avg_price: average(bonds, 'ths_bond_open_cbond'),
      avg_premium: average(bonds, 'ths_conversion_premium_rate_cbond'),
      total_amt: `${((average(bonds, 'ths_bond_amt_cbond') * bonds.length) / 10_000).toFixed(2)}亿`,
      avg_ytm: average(bonds, 'ths_ytm_bond'),
    }
    return withTotal(page(bonds, fields), fields, total_data)
  },
  '/licai/waitPublishCbond': (fields) => page(waitingBonds(), fields),
  '/licai/quitCbond': (fields) => page(delistedBonds(), fields),
  '/licai/guXiLv': (fields, caller) => {
    const rows = papers.guXiLv['']().map((row) => (isOpenTo(caller) ? row : { ...row, five_year_dividend_rate: '会员' }))
    return withTotal(page(rows, fields), fields, { ths_pe_ttm_index: 12.86, ths_pb_index: 1.37, a_temperature: 43.97 })
  },
  '/licai/newStock': (fields) => page(newStock(), fields),
  '/licai/newStockListed': (fields) => page(listedShares().slice(0, 24), fields),
  '/licai/beforeNewStock': (fields, caller) => {
    if (Number(fields.page) > 1 && !isOpenTo(caller)) throw new Refusal('会员查看')
    return page(listedShares(), fields)
  },
  '/licai/bondData': list(papers.bondData),
  '/licai/QDIIData': list(papers.QDIIData),
  '/licai/asiaQDIIData': list(papers.asiaQDIIData),
  '/Licai/cashRepoData': list(papers.cashRepoData),
  '/licai/cashCurrFundETF': list(papers.cashCurrFundETF),
  '/licai/cashData': list(papers.cashData),
  '/licai/LOFData': list(papers.LOFData),
  '/licai/ETFData': list(papers.ETFData),
  '/licai/closeStockFund': list(papers.closeStockFund),
  '/licai/AHcontrast': (fields) =>
    withTotal(page(papers.AHcontrast[''](), fields), fields, { name: 'AH股溢价指数', latest: 128.36, change_ratio: -0.42 }),
}
