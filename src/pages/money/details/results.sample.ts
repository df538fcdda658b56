import type { ChartBlockRecord } from '@/components/chart/ChartBlock.vue'
import type { ChartSpec } from '@/components/chart/ChartPanel.vue'
import type { ChartColor, ChartSeries } from '@/components/chart/chart'
import { balance, cash, earnings, industry, name } from '@/components/money/company.sample'
import { compareChip } from '@/components/money/compareChip'
import { years } from '@/components/money/days.sample'
import { measures, overYears, yearColors, yearNames } from './parts/quoteBlocks'

// How the sample company works, beside its trade.

const trade = industry.at(-1)!
const revenue = (year: number) => earnings[year]![3]![0]
const profit = (year: number) => earnings[year]![3]![1]
const latest = years.at(-1)!

/** The return on equity, and what it is made of. */
const duPont = (margin: number, turnover: number, multiplier: number) => [
  `${(margin * turnover * multiplier).toFixed(2)}%`,
  `${margin.toFixed(2)}%`,
  turnover.toFixed(2),
  multiplier.toFixed(2),
]
const { assets, equity } = balance[latest]!
export const duPontRows = [
  duPont((profit(latest) / revenue(latest)) * 100, revenue(latest) / assets, assets / equity),
  duPont(7.9, 0.78, 1.72),
]
export const ProfitabilityAnalysis: ChartBlockRecord = {
  title: '盈利能力-杜邦分析',
  explains: '',
  chips: [compareChip],
  charts: [
    {
      type: 'column',
      axes: 'names',
      chartData: {
        categories: yearNames,
        series: [
          { name, color: 'blue', data: years.map((year) => (profit(year) / balance[year]!.equity) * 100) },
          { name: trade, color: 'orange', data: [10.4, 10.9, 11.2, 9.8, 10.6] },
        ],
        format: '%',
      },
    },
  ],
}

export const ProfitabilityExpenseRatio: ChartBlockRecord = {
  title: '盈利能力-费用率',
  explains: 'expenseRatio',
  chips: [compareChip],
  tabs: measures({ 总费用: 20.2, 销售费用: 6.8, 管理费用: 7.1, 研发费用: 5.6, 财务费用: 0.7 }),
  ...overYears([
    [name, [21.4, 21.1, 20.9, 20.6, 20.2]],
    [trade, [19.3, 19, 18.8, 19.1, 18.7]],
  ]),
}

const amount = (value: number) => `${value.toFixed(2)}亿`
const [business, investing, raising] = cash[latest]!
const flows = ['经营现金流', '投资现金流', '筹资金现金流'].map((flow, i): [string, number[]] => [
  flow,
  years.map((year) => Math.round(cash[year]![i]! * 10000)),
])
const cashYears = overYears(flows, '万', 0)
export const CashFlow: ChartBlockRecord = {
  title: '现金流量',
  explains: 'cashFlow',
  chips: [compareChip],
  tabs: [
    { label: '三大现金流', value: amount(business + investing + raising) },
    { label: '自由现金流', value: amount(business + investing) },
    { label: '净现比', value: `${((business / profit(latest)) * 100).toFixed(1)}%` },
    { label: '收现比', value: '104.6%' },
  ],
  ...cashYears,
  charts: [
    {
      ...cashYears.charts[0]!,
      axes: 'names', // it is narrower than the table, whose years would stand below other points
      width: 440,
      beside: {
        type: 'column',
        axes: 'none',
        width: 170,
        chartData: {
          categories: [yearNames.at(-1)!],
          series: flows.map(([flow, data], i) => ({ name: flow, data: data.slice(-1), color: yearColors[i] })),
          format: '万',
        },
      },
    },
  ],
}

/** How often a year the stock is sold, customers pay, and the assets come back as revenue. */
const turnover = { 存货周转: 2.41, 应收账款周转: 3.15, 总资产周转: revenue(latest) / assets }
const stockTurnover: [string, number[]][] = [
  [name, [2.18, 2.24, 2.37, 2.26, 2.41]],
  [trade, [2.62, 2.7, 2.66, 2.51, 2.58]],
]
/** The same in times a year, or in the days that one time takes. */
export function operational(inDays: boolean): ChartBlockRecord {
  const value = (times: number) => Number(inDays ? (365 / times).toFixed(1) : times.toFixed(2))
  const [unit, digits] = inDays ? ['天', 1] : ['次', 2]
  return {
    title: '运营能力',
    explains: 'operational',
    tabs: Object.entries(turnover).map(([label, times]) => ({ label, value: value(times).toFixed(digits) + unit })),
    ...overYears(
      stockTurnover.map(([who, data]) => [who, data.map(value)]),
      unit,
      digits,
    ),
  }
}

export const DeminingIndicators: ChartBlockRecord = {
  title: '排雷指标',
  explains: '',
  chips: [compareChip],
  tabs: [
    { label: '商誉占比', value: '1.32%' },
    { label: '应收账款占比', value: '23.52%' },
    { label: '存货占比', value: '20.51%' },
    { label: '带息债务占比', value: '15.06%' },
  ],
  ...overYears(
    [
      [name, [0, 0.85, 1.62, 1.54, 1.32]],
      [trade, [2.86, 3.12, 3.35, 2.94, 2.61]],
    ],
    '%',
    2,
  ),
}

/** What each quarter brought on its own. */
const quarters = ['第一季度', '第二季度', '第三季度', '第四季度'].map((quarter, i) => ({
  name: quarter,
  color: (['orange40', 'orange60', 'orange80', 'orange'] as const)[i],
  data: years.map((year) => earnings[year]![i]![0] - (earnings[year]![i - 1]?.[0] ?? 0)),
}))
/** Revenue, net profit and what of it came from the business itself. */
const figures = [0, 1, 2] as const
type Figure = (typeof figures)[number]
const column = (name: string, figure: Figure, color: ChartColor): ChartSeries => ({
  name,
  color,
  type: 'column',
  index: 1,
  data: years.map((year) => earnings[year]![3]![figure]),
})
const growth = (figure: Figure): ChartSeries => ({
  name: '同比增长',
  color: 'blue',
  type: 'line',
  addPoint: true,
  format: '%',
  data: years.map((year) => (earnings[year - 1] ? (earnings[year]![3]![figure] / earnings[year - 1]![3]![figure] - 1) * 100 : null)),
})
export const Growth: ChartBlockRecord = {
  title: '成长能力',
  explains: 'ability',
  tabs: ['营业总收入', '归母净利润', '扣非净利润'],
  charts: [{ type: 'column', axes: 'none', chartData: { categories: yearNames, series: quarters, format: '亿' } }],
}
const byYear = (secondEnd: number, series: ChartSeries[]): ChartSpec => ({
  axes: 'none',
  chartData: { categories: yearNames, series, format: '亿', secondEnd },
})
const revenueByYear = byYear(16, [column('营业总收入', 0, 'orange'), growth(0)])
/** One for each tab. */
export const growthByYear = [
  revenueByYear,
  revenueByYear,
  byYear(2, [column('归母净利润', 1, 'orange'), column('扣非净利润', 2, 'purple'), growth(2)]),
]
export const growthTable = {
  head: yearNames,
  rows: figures.map((figure) => years.map((year) => amount(earnings[year]![3]![figure]))),
}
export const growthHeadline = `营业总收入${amount(revenue(latest))}`
