import type { BondSeries, CbondDetail, CbondDetailReply } from '@/api/money/bonds'
import { toDecimal2 } from '@/common/filters'
import { riseFall } from '@/common/riseFall'
import type { ChartBlockRecord } from '@/components/chart/ChartBlock.vue'
import type { Fact } from '@/components/money/FactGrid.vue'
import type { PriceCell } from '@/components/money/PriceCells.vue'

// What the blocks about a convertible bond show of its record.

/** A price that is missing reads 0.00. */
const price = (value?: number | string) => toDecimal2(Number.parseFloat(String(value)) || 0)
export const bondPrices = (bond: CbondDetail): PriceCell[] => [
  {
    title: '现价',
    content: `${price(bond.ths_bond_open_cbond)}\n${price(bond.ths_bond_chg_ratio_cbond)}%`,
    color: riseFall(bond.ths_bond_chg_ratio_cbond, 'text-down'),
  },
  { title: '转股价值', content: price(bond.ths_transfer_value_cbond) },
  { title: '溢价率', content: `${price(bond.ths_conversion_premium_rate_cbond)}%` },
  {
    title: '成交(万元)\n换手率',
    content: `${price(bond.ths_bond_amt_cbond)}\n${price(bond.ths_turnover_ratio_cbond)}%`,
    titleActive: true,
  },
]

const series: [head: string, field: BondSeries, name: string, format: string][] = [
  ['转股溢价率', 'ths_conversion_premium_rate_cbond', '溢价率', '%'],
  ['税前到期收益率', 'ths_ytm_bond', '收益率', '%'],
  ['剩余份额', 'ths_bond_balance_bond', '剩余份额', '亿'],
]
export const bondCharts = (reply: CbondDetailReply): ChartBlockRecord => ({
  heads: series.map(([head]) => head),
  charts: series.map(([, field, name, format]) => {
    const points: { dates: string; [value: string]: unknown }[] = reply[field] ?? []
    const data = points.map((point) => point[field] as number | string | undefined)
    return { chartData: { categories: points.map(({ dates }) => dates), series: [{ name, data }], format } }
  }),
  disableScroll: true,
})

/** The terms of a convertible bond and of its share, in three boxes. The service tells nothing yet where no value stands. */
export const bondTerms = (bond: CbondDetail): Fact[][] => [
  [
    { label: '相关正股' },
    { label: '正股涨跌', value: `${toDecimal2(bond.ths_stock_open_cbond)} ${toDecimal2(bond.ths_stock_chg_ratio_cbond)}%` },
    { label: '转债占比', value: `${toDecimal2(bond.zhuanzhaizhanbi)}%` },
    { label: '转股价', value: toDecimal2(bond.ths_conversion_price_cbond) },
    { label: '正股市净率', value: toDecimal2(bond.ths_stock_pb_cbond) },
    { label: '正股波动率', value: `${toDecimal2(bond.ths_annual_volatility_100w_stock)}%` },
  ],
  [
    { label: '纯债价值', value: toDecimal2(bond.ths_pure_bond_value_cbond) },
    { label: '期权价值' },
    { label: '债券评级', value: bond.ths_bond_latest_credict_rating_bond },
    { label: '强赎触发价', value: toDecimal2(bond.ths_redemp_trigger_price_cbond) },
    { label: '剩余规模', value: bond.ths_bond_balance_cbond },
    { label: '回售触发价', value: toDecimal2(bond.ths_resal_trigger_price_cbond_cbond) },
    { label: '发行规模', value: bond.ths_issue_total_amt_cbond },
    { label: '回售价' },
    { label: '基金持仓', value: `${toDecimal2(bond.jijinchicang)}%` },
    { label: '到期赎回价', value: toDecimal2(bond.ths_maturity_redemp_price_cbond) },
    { label: '转股起始日', value: bond.ths_conversion_sd_cbond },
    { label: '已转股比例', value: `${toDecimal2(bond.ths_un_conversion_ratio_cbond)}%` },
  ],
  [
    { label: '回售起始日', value: bond.ths_cndtn_resale_sd_cbond },
    { label: '回售税前收益' },
    { label: '回售剩余年限', value: bond.that_cndtn_resale_remain, color: 'text-accent-deep' },
    { label: '质押代码' },
    { label: '到期时间', value: bond.ths_maturity_date_cbond },
    { label: '到期税前收益' },
    { label: '剩余年限', value: toDecimal2(bond.ths_remain_duration_y_cbond) },
    { label: '到期税后收益' },
  ],
]
