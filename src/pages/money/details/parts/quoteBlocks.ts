import type { ChartBlockRecord } from '@/components/chart/ChartBlock.vue'
import type { LegendEntry } from '@/components/chart/ChartPanel.vue'
import type { ChartColor, ChartData, ChartSeries } from '@/components/chart/chart'
import { dates, days, years } from '@/components/money/days.sample'

// What the cards about a share and those about an index have in common: everything but the figures.

export const ranges = ['最近一年', '最近三年', '最近五年', '最近十年', '上市以来']

const last = ({ data }: ChartSeries) => data.at(-1) as number

/** Names each line with its latest value. */
export const latest = ({ series, format = '' }: ChartData): LegendEntry[] =>
  series.map((line) => ({ name: line.name, value: last(line) + format }))

const multiples = ['市盈率', '市净率', '市销率', '市现率']
const levels: [name: string, color: ChartColor][] = [
  ['高值', 'fall'],
  ['中值', 'orange'],
  ['低估', 'rise'],
]
/** Today's multiples, and what would have been dear, fair and cheap over the months. */
export function valuation(values: string[], history: number[][]): ChartBlockRecord {
  const series = levels.map(([name, color], i) => ({ name, color, data: history[i]! }))
  return {
    title: '估值水平',
    tabs: [...multiples, '企业倍数'].map((label, i) => ({ label, value: values[i]! })),
    charts: [
      {
        chartData: { categories: dates, series },
        legend: series.map((line) => ({ name: `${line.name}: ${last(line).toFixed(2)}` })),
      },
    ],
  }
}

const bandColors: ChartColor[] = ['orange', 'fall', 'purple', 'yellow', 'paleGreen']
/** The price between what it would be at five multiples of the earnings, the highest first. */
export const band = (price: number[], earnings: number[], times: number[]): ChartBlockRecord => ({
  title: 'PE/PB Band',
  tabs: multiples,
  charts: [
    {
      type: 'line',
      chartData: {
        categories: dates,
        series: [
          { name: '股价', color: 'rise', data: price },
          ...times.map((each, i) => ({
            name: `${each.toFixed(2)}X`,
            color: bandColors[i],
            data: earnings.map((value) => Number((value * each).toFixed(2))),
          })),
        ],
      },
    },
  ],
})

export function strength(series: ChartSeries[]): ChartBlockRecord {
  const chartData = { categories: dates, series, format: '%' }
  return {
    title: 'RPS价格相对强度',
    tabs: ['RPS10', 'RPS20', 'RPS60', 'RPS120', 'RPS250'],
    charts: [{ chartData, legend: latest(chartData) }],
  }
}

export const yearNames = years.map((year) => `${year}年`)
export const yearColors: ChartColor[] = ['blue', 'orange60', 'paleRed']
/** Lines over the years, and their values below. */
export const overYears = (
  lines: [name: string, data: number[]][],
  format = '%',
  digits = 1,
): Pick<ChartBlockRecord, 'charts' | 'table'> => ({
  charts: [
    {
      type: 'line',
      axes: 'none',
      chartData: { categories: yearNames, series: lines.map(([name, data], i) => ({ name, data, color: yearColors[i] })), format },
    },
  ],
  table: { head: yearNames, rows: lines.map(([, data]) => data.map((value) => value.toFixed(digits) + format)) },
})
/** The tabs above them, each with the value of the latest year. */
export const measures = (values: Record<string, number>): ChartBlockRecord['tabs'] =>
  Object.entries(values).map(([label, value]) => ({ label, value: `${value.toFixed(1)}%` }))

/** What came in and went out day by day, and over four spans of time: the last two reach back further than the days do. */
export function flow(title: string, name: string, amounts: number[], spans: [number, number], format: '万' | '亿'): ChartBlockRecord {
  const over = (count: number) => amounts.slice(-count).reduce((sum, amount) => sum + amount, 0)
  const sums = [over(1), over(5), ...spans].map((sum) => (format === '万' ? sum / 10000 : sum))
  return {
    title,
    tabs: ['近1日', '近5日', '近20日', '近60日'].map((label, i) => ({ label, value: `${sums[i]!.toFixed(1)}亿`, signed: true })),
    charts: [
      {
        type: 'column',
        chartData: {
          categories: days,
          series: [{ name, color: 'rise', data: amounts.map((value) => (value < 0 ? { value, color: 'fall' } : value)) }],
          format,
        },
        legend: [],
      },
    ],
  }
}
