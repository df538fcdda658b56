import type { QuoteRow } from '@/api/money/quotes'
import { content, dateText, day, now } from '../content'
import { random } from '../pictures/random'

// The papers that the quotation tables list. Few facts are made up for each; what follows from them is computed, so that the columns of a row agree.

const names = content<Record<string, string[]>>('quotes')
const stocks = content<{ bonds: Record<string, string | number>[] }>('bonds').bonds

const round = (value: number, digits = 2): number => Number(value.toFixed(digits))
/** By how many percent the first is above the second. */
const above = (value: number, base: number): number => round((value / base - 1) * 100)
export const date = (days: number): string => dateText(now() + days * day)

interface Paper {
  price?: number
  before: number
  /** What it is worth today, and what it was worth yesterday. */
  value: number
  valueBefore: number
}
/** In each list one paper hasn't moved, and one isn't traded today. */
function paper(code: string, place: number, value: number, premium: number): Paper {
  const dice = random(code)
  const valueBefore = round(value * dice.between(0.97, 1.03), 4)
  const before = round(valueBefore * (1 + premium / 100), 3)
  const price = place % 40 === 6 ? before : round(before * dice.between(0.97, 1.035), 3)
  return { price: place % 40 === 11 ? undefined : price, before, value, valueBefore }
}

/** So many funds, named after what they buy and who runs them. */
function funds(kind: string, suffix: string, code: number, count: number, reach: [number, number] = [-5, 8]): QuoteRow[] {
  const themes = names[kind]!
  return Array.from({ length: count }, (_, i) => {
    const company = names.companies![Math.floor(i / themes.length) % names.companies!.length]!
    const theme = themes[i % themes.length]!
    const id = String(code + i)
    const dice = random(`fund${id}`)
    const { price, before, value, valueBefore } = paper(id, i, round(dice.between(0.7, 2.6), 4), dice.between(...reach))
    const change = price && above(price, before)
    const premium = price && above(price, value)
    const scale = dice.between(0.8, 60)
    const indexChange = above(value, valueBefore)
    const years = dice.between(0.3, 4.8)
    return {
      ths_fund_short_name_fund: `${company.slice(0, 2)}${theme}${suffix}`,
      code: id,
      ths_open_price_fund: price,
      ths_chg_ratio_fund: change,
      ths_unit_nv_fund: valueBefore,
      ths_nv_date_fund: date(-1),
      that_premium_rate: premium,
      ths_amt_fund: price && round(scale * dice.between(20, 400)),
      ths_fund_scale_fund: round(scale),
      ths_fund_scale_chg_fund: round(scale * dice.between(-0.03, 0.03)),
      ths_fund_shares_chg_fund: round(scale * dice.between(-90, 120)),
      ths_inner_float_shares_fund: round((scale / value) * 10000),
      ths_fund_supervisor_fund: company,
      that_csi_reits: value,
      that_csi_reits_date: date(0),
      that_index_name: `${theme}指数`,
      that_index_chg_ratio: indexChange,
      ths_tracking_index_name_fund: `${theme}指数`,
      ths_tracking_index_chg_ratio_fund: indexChange,
      ths_stock_mv_to_fanv_fund: round(dice.between(60, 95)),

      that_t1_csi: valueBefore,
      that_t1_csi_data: date(-1),
      that_t1_premium_rate: price && above(price, valueBefore),
      that_t2_nv: round(valueBefore * dice.between(0.98, 1.02), 4),
      that_t2_nv_date: date(-2),
      that_real_iopv: value,
      that_real_iopv_date: date(0),
      valuation_actual_rate: indexChange,
      that_rela_index_name: `${theme}指数（人民币计价）`,
      premium_rate_value: price && round(price - value, 3),
      premium_rate_rate: price && `${premium}%`,

      ths_expected_closeduration_enddate_fund: date(Math.round(years * 365)),
      that_remain_year: round(years),
      that_year_premium_rate: premium && round(premium / Math.max(1, years)),
      that_day_net_add: indexChange,
      that_day_nv_diff: change === undefined ? undefined : round(indexChange - change),
      that_week_net_add: round(indexChange * 1.8),
      that_week_price_add: change && round(change * 1.6),
      that_nv_price_diff: premium && -premium,
      ths_top_n_bondk_mv_to_fanv_fund: round(dice.between(70, 98)),
    }
  })
}
/** Funds that hold what shares of the stock market alone can't be: theirs is small. */
const mostlyBonds = (rows: QuoteRow[]): QuoteRow[] =>
  rows.map((row) => ({ ...row, ths_stock_mv_to_fanv_fund: round((100 - Number(row.ths_top_n_bondk_mv_to_fanv_fund)) / 2) }))

/** Here the field tells how much the shares that a fund holds most of have moved today. */
const movedShares = (rows: QuoteRow[]): QuoteRow[] =>
  rows.map((row) => ({ ...row, ths_stock_mv_to_fanv_fund: round(Number(row.that_index_chg_ratio) * 1.2) }))

/** Money funds cost 100 yuan, and little more or less. */
function moneyFunds(code: number, count: number): QuoteRow[] {
  return funds('money', '', code, count).map((row, i) => {
    const dice = random(`money${row.code}`)
    const week = round(dice.between(1.4, 2.4), 3)
    const before = round(100 + dice.between(-0.02, 0.02), 3)
    const price = i % 40 === 6 ? before : round(100 + dice.between(-0.02, 0.03), 3)
    return {
      ...row,
      ths_unit_nv_fund: 100,
      ths_open_price_fund: price,
      ths_chg_ratio_fund: round((price / before - 1) * 100, 3),
      that_premium_rate: round(price - 100, 3),
      that_buy_redem_year_rate: round(week + (100 - price) * 52, 3),
      that_sell_pur_year_rate: round(week + (price - 100) * 52, 3),
      that_arrival_date: date(2),
      that_type: i % 3 ? '交易型' : '申赎型',
      that_7day_year_rate: week,
      that_month_7day_year_rate: round(week + dice.between(-0.1, 0.1), 3),
      that_year_7day_year_rate: round(week + dice.between(-0.1, 0.3), 3),
    }
  })
}

/** Money that is lent for some days, against bonds. */
const repos = (): QuoteRow[] =>
  [1, 2, 3, 4, 7, 14, 28, 91, 182].map((days, i) => {
    const latest = round(random(`repo${days}`).between(1.5, 2.3), 3)
    const desirable = days + 1
    return {
      title: `${days}天回购`,
      code: String(204901 + i),
      latest,
      amount: round(9000 / (i + 1) ** 2),
      that_one_hundred_thousand_profit: round((100_000 * latest * days) / 36_500),
      that_hold_days: days,
      that_money_usable_date: date(days),
      that_usable_year_ratio: latest,
      that_money_desirable_date: date(desirable),
      that_desirable_year_ratio: round((latest * days) / desirable, 3),
    }
  })

const bankProducts = (): QuoteRow[] =>
  names.banks!.flatMap((bank) =>
    names.products!.map((title) => {
      const dice = random(bank + title)
      return {
        title: `${bank.slice(0, 2)}${title}`,
        the_issuer: bank,
        year_earnings: round(dice.between(1.6, 2.9)),
        update_date: date(-1),
        purchase_deadline: dice.pick(['15:00', '15:30', '17:00']),
        remark: dice.pick(['1元起购', '1万元起购', '限新客']),
      }
    }),
  )

function bondRows(type: string): QuoteRow[] {
  const year = new Date().getFullYear() % 100
  const issuers = type === '债券' ? stocks.slice(0, 60) : []
  const count = issuers.length || (type === '国债' ? 40 : 30)
  return Array.from({ length: count }, (_, i) => {
    const dice = random(type + i)
    const issuer = issuers[i]
      ? String(issuers[i].ths_stock_short_name_cbond).slice(0, 2)
      : type === '国债'
        ? '国债'
        : names.banks![i % 4]!.slice(0, 2)
    const coupon = round(dice.between(1.6, type === '债券' ? 5.2 : 3.4))
    const years = round(dice.between(0.2, type === '国债' ? 28 : 6))
    const before = round(100 + dice.between(-3, 4), 3)
    const latest = i === 6 ? before : i === 11 ? undefined : round(before * dice.between(0.996, 1.004), 3)
    const earned = latest && coupon + (100 - latest) / Math.max(1, years)
    return {
      ths_bond_short_name_bond: `${year - 1 - (i % 5)}${issuer}${String((i % 20) + 1).padStart(2, '0')}`,
      code: String({ 债券: 188901, 国债: 19901, 金融债: 18901 }[type]! + i).padStart(6, '0'),
      latest,
      swing: latest && above(latest, before),
      ths_remain_duration_y_bond: years,
      pre_tax_rate_of_return: earned && `${round((earned / latest) * 100)}%`,
      pre_tax_rate_of_return_value: earned && `${round(earned)}元`,
      amount: latest && round(dice.between(20, 9000)),
      ths_nominal_interest_current_bond: coupon,
    }
  })
}

const stockFacts = (stock: Record<string, string | number>) => ({
  ths_stock_short_name_stock: String(stock.ths_stock_short_name_cbond),
  code: String(stock.ths_stock_code_cbond).slice(0, 6),
  latest: Number(stock.ths_stock_open_cbond),
  change_ratio: Number(stock.ths_stock_chg_ratio_cbond),
  ths_pb_latest_stock: Number(stock.ths_stock_pb_cbond),
})
const dividendShares = (): QuoteRow[] =>
  stocks
    .map((stock) => {
      const facts = stockFacts(stock)
      const dice = random(`dividend${facts.code}`)
      const multiple = round(dice.between(5, 9) + facts.ths_pb_latest_stock * 5)
      const roe = round((facts.ths_pb_latest_stock / multiple) * 100)
      const paid = dice.between(0.2, 0.6)
      return {
        ...facts,
        ths_pe_ttm_stock: multiple,
        ths_pe_ttm_quantile_stock: round(dice.between(2, 98)),
        ths_pb_mrq_quantile_stock: round(dice.between(2, 98)),
        five_year_dividend_rate: round((paid * dice.between(70, 110)) / multiple),
        ths_dividend_rate_12m_stock: round((paid * 100) / multiple),
        ths_roe_avg_by_ths_stock: roe,
        aaa: round(roe * dice.between(0.8, 1.2)),
        five_year_revenue_growth: round(dice.between(-6, 24)),
        five_year_profit_growth: round(dice.between(-12, 28)),
        ths_dwi_stock: round(dice.between(2, 58)),
        ths_accum_pledge_num_ratio_stock: round(dice.between(0, 35)),
      }
    })
    .sort((a, b) => b.ths_dividend_rate_12m_stock - a.ths_dividend_rate_12m_stock)
    .slice(0, 120)

/** What a Hong Kong dollar costs. */
const yuan = 0.92
const pairs = (): QuoteRow[] =>
  stocks.slice(0, 60).map((stock, i) => {
    const { ths_stock_short_name_stock, code, latest, change_ratio } = stockFacts(stock)
    const dice = random(`pair${code}`)
    const hongKong = i === 11 ? undefined : round((latest * dice.between(0.35, 1.05)) / yuan)
    return {
      ths_stock_short_name_stock,
      code,
      a_code: code,
      h_code: String(10901 + i),
      that_contrast_price: hongKong && round((hongKong * yuan) / latest),
      that_a_latest: latest,
      that_a_change_ratio: change_ratio,
      that_h_latest_hk: hongKong,
      that_h_change_ratio: hongKong && round(i === 6 ? 0 : dice.between(-3, 3)),
      that_h_latest_rmb: hongKong && round(hongKong * yuan),
    }
  })

/** Shares that were listed in the last year or so, the latest first. */
export const listedShares = (): QuoteRow[] =>
  names.newShares!.map((name, i) => {
    const dice = random(name)
    const issued = round(dice.between(6, 60))
    const debut = round(issued * dice.between(0.9, 2.6))
    const before = round(debut * dice.between(0.6, 1.5))
    const isFull = i % 9 === 4
    const latest = i === 6 ? before : i === 11 ? undefined : round(before * (isFull ? 1.1 : dice.between(0.95, 1.05)))
    const shares = dice.between(0.2, 2) // in 100 million
    return {
      ths_stock_short_name_stock: name,
      code: String(i % 2 ? 302951 + i : 605951 + i),
      ths_online_sucess_rate_of_issue_stock: round(dice.between(0.015, 0.06), 4),
      ths_ipo_date_stock: date(-3 - i * 8),
      that_public_issue_price: round(issued * shares),
      ths_close_on_debut_stock: debut,
      single_sign_income: round((debut - issued) * 500),
      latest,
      change_ratio: latest && above(latest, before),
      ths_turnover_rate_on_debut_stock: latest && round(dice.between(4, 48)),
      sealing_plate: isFull && latest ? round(dice.between(0.1, 3)) : undefined,
      ths_current_mv_stock: latest && round(latest * shares),
      ths_chang_ratio_on_debut_stock: latest && above(latest, debut),
    }
  })

/** The lists that need no more than their rows, by the end of their path and their type. */
export const papers = {
  bondData: { 债券: () => bondRows('债券'), 国债: () => bondRows('国债'), 金融债: () => bondRows('金融债') },
  QDIIData: { 62: () => funds('abroad', '', 513901, 48), 63: () => funds('goods', '', 161901, 24) },
  asiaQDIIData: { '': () => funds('asia', '', 159901, 36) },
  cashRepoData: { 上海回购: repos },
  cashCurrFundETF: { '': () => moneyFunds(511901, 45) },
  cashData: { '': bankProducts },
  LOFData: { 1: () => movedShares(funds('shares', '', 163901, 46)), 2: () => funds('index', '', 165901, 30) },
  ETFData: {
    1: () => funds('index', 'ETF', 510901, 60, [-1, 1.2]),
    2: () => funds('gold', 'ETF', 518901, 8, [-1, 1]),
    3: () => moneyFunds(511801, 26),
  },
  closeStockFund: {
    1: () => funds('closed', '', 501901, 32, [-14, 1]),
    2: () => mostlyBonds(funds('bonds', '', 506901, 47, [-6, 1])),
  },
  guXiLv: { '': dividendShares },
  AHcontrast: { '': pairs },
} satisfies Record<string, Record<string, () => QuoteRow[]>>
