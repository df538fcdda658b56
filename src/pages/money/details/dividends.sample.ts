import type { ChartSpec } from '@/components/chart/ChartPanel.vue'
import { earnings, price, shares } from '@/components/money/company.sample'
import { dates } from '@/components/money/days.sample'

// What the sample company has paid to its shareholders.

/** In yuan for each share, by the year that it was earned in. */
const paid: Record<number, number> = { 2018: 0.18, 2019: 0.22, 2020: 0.21 }
const perShare = Object.values(paid)
const sum = (values: number[]) => values.reduce((total, value) => total + value, 0)
const percent = (value: number) => `${value.toFixed(2)}%`
const profits = Object.keys(paid).map((year) => earnings[Number(year)]![3]![1])
/** What a share did cost three years ago. */
const priceThen = 11.5
export const sinceThen = {
  yield: percent((sum(perShare) / perShare.length / priceThen) * 100),
  payout: percent(((sum(perShare) * shares) / sum(profits)) * 100),
}

const yields = [0.98, 1.05, 1.11, 1.18, 1.19, 1.14, 1.03, 1, 1.01, (paid[2020]! / Number(price)) * 100]
const payouts = [30.1, 27.5, 27.3, 27.3, 27.3, 26.9, 26.9, 26.5, 26, 26]
const signed = (values: number[]) => `+${percent(values.at(-1)!)}`
export const yieldChart: ChartSpec = {
  chartData: {
    categories: dates,
    series: [
      { name: '股息收益率', color: 'orange', data: yields },
      { name: '股利支付率', color: 'blue', data: payouts },
    ],
    format: '%',
  },
  legend: [
    { name: '股息收益率', value: signed(yields) },
    { name: '股利支付率', value: signed(payouts) },
  ],
}

const steps = (...days: string[]) => ['预案公告', '股东大会', '股权登记', '派息日'].map((name, i) => ({ name, date: days[i] }))
export const payments = [
  { title: `2020年报：每股派${paid[2020]}元`, steps: steps('21-04-20', '21-05-18', '21-06-08', '21-06-09') },
  { title: `2019年报：每股派${paid[2019]}元`, steps: steps('20-04-21', '20-05-19', '20-06-10', '20-06-11') },
]

/** Since the company was listed, in 亿. */
export const raised = { first: 3.7, later: 1.5 }
export const returned = 3.42
export const ratio = percent((returned / (raised.first + raised.later)) * 100)
export const rank = '1203/4654'
