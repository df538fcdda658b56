import type { ChartBlockRecord } from '@/components/chart/ChartBlock.vue'
import type { Fact } from '@/components/money/FactGrid.vue'
import { code, constituents, name, level } from '@/components/money/stockIndex.sample'
import { dates } from '@/components/money/days.sample'
import type { TableBlockRecord } from '@/components/money/TableBlock.vue'
import { judged } from '@/components/wyn/table/columns'
import { compareChip } from '@/components/money/compareChip'
import { band, flow, measures, strength, valuation, overYears } from './parts/quoteBlocks'

// What the page tells of the sample index.

export const Valuation: ChartBlockRecord = {
  ...valuation(
    ['12.4', '1.3', '1.2', '7.9', '9.6'],
    [
      [14.2, 14.9, 14.5, 15.3, 15.8, 15.1, 14.7, 15.4, 15.7, 15],
      [12.4, 12.9, 12.6, 13.2, 13.6, 13, 12.8, 13.4, 13.7, 13.2],
      [10.5, 10.9, 10.4, 11.1, 11.5, 11, 10.8, 11.3, 11.5, 11],
    ],
  ),
  explains: '',
  disableScroll: true,
}
export const verdict = '市净率PB(LF)为1.31，高于近5年29.99%的时间。'

export const Band = band(
  [2088.42, 2065.17, 2102.68, 2079.35, 2031.6, 1992.83, 2014.51, 1986.24, 1997.49, level],
  [146.2, 146.9, 148.8, 150.3, 151.1, 153.4, 155.2, 157, 158.6, 160],
  [15.5, 14.25, 13, 11.75, 10.5],
)

export const NorthboundFunds = flow(
  '北向资金',
  '北向净流入',
  [18.6, -7.4, 25.1, 31.8, -12.5, 6.3, 14.9, -21.7, -9.2, 28.4, 11.3, 5.6, -16.8, -34.2, 22.7, 38.5, -15.1, -8.6],
  [62.3, 148.9],
  '亿',
)

export const Strength: ChartBlockRecord = {
  ...strength([{ name: `${name}-RPS10`, data: [24, 21, 27, 25, 19, 16, 18, 14, 15, 12] }]),
  explains: '',
}

const [mean, middle] = ['加权平均值', '中位值']
export const ProfitabilityReturnRate: ChartBlockRecord = {
  title: '回报率',
  explains: '',
  chips: [compareChip],
  tabs: measures({ ROE: 10.6, ROIC: 7.8, ROA: 4.2 }),
  ...overYears([
    [mean, [11.9, 11.6, 11.2, 10.3, 10.6]],
    [middle, [9.4, 9.1, 8.8, 8.1, 8.5]],
  ]),
}
export const ProfitabilityProfitMargin: ChartBlockRecord = {
  title: '利润率',
  tabs: measures({ 毛利率: 24.8, 净利率: 9.7, 营业利润率: 11.9 }),
  ...overYears([
    [mean, [26.1, 25.7, 25.3, 24.4, 24.8]],
    [middle, [30.2, 29.8, 29.5, 28.3, 28.9]],
  ]),
}

export const DividendYield: ChartBlockRecord = {
  title: '股息率',
  charts: [
    {
      chartData: {
        categories: dates,
        series: [{ name: '股息率', color: 'blue', data: [2.36, 2.41, 2.38, 2.44, 2.62, 2.78, 2.74, 2.83, 2.86, 2.91] }],
        format: '%',
      },
      legend: [],
    },
  ],
}
export const latestYield = '2.91%'

const signed = (change: string) => (Number.parseFloat(change) > 0 ? `+${change}` : change)
const columns: TableBlockRecord['columns'] = [
  { label: '代码', prop: 'code', width: 150 },
  { label: '名称', prop: 'name' },
  { label: '涨跌幅', prop: 'chg', width: 130, align: 'right', cell: judged('chg') },
]
export const ComponentStock: TableBlockRecord = {
  title: '成分股',
  columns: [...columns, { label: '权重占比', prop: 'weight', width: 150, align: 'right' }],
  rows: constituents.slice(0, 7).map((stock) => ({ ...stock, chg: signed(stock.price_rate) })),
  first: 4,
}
export const RelatedFunds: TableBlockRecord = {
  title: '相关基金',
  columns,
  rows: [
    { code: '516830', name: '北岸中坚300ETF', chg: '-0.08%' },
    { code: '159743', name: '麦垄中坚300ETF', chg: '-0.06%' },
    { code: '009318', name: '青禾中坚300联接A', chg: '-0.07%' },
    { code: '009319', name: '青禾中坚300联接C', chg: '-0.07%' },
    { code: '011562', name: '云坡中坚300增强A', chg: '+0.31%' },
    { code: '007946', name: '长堤中坚300指数A', chg: '-0.06%' },
    { code: '013207', name: '长堤中坚300价值', chg: '+0.12%' },
  ],
  first: 4,
}

export const RelatedFundsDetail: Fact[] = [
  { label: '全称', value: `${name}指数` },
  { label: '代码', value: `${code}.KV` },
  { label: '样本股数', value: 300 },
  { label: '编制机构', value: '衡舟指数有限公司' },
  { label: '发布日期', value: '2012-05-18' },
  {
    label: '相关键接',
    value:
      '中坚300指数从沪深两市选取规模和成交排在前列、连续三年盈利的300家公司，按自由流通市值加权，单只股票的权重不超过10%。指数于2012年5月18日发布，以2010年12月31日为基日，基点1000点；2016年起每年六月和十二月调整一次样本，2020年12月起纳入科技创新公司。',
  },
].map((fact) => ({ ...fact, wide: true }))
