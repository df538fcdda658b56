import { earnings } from '@/components/money/company.sample'

/** The periods that the company has told of: the year, and up to which quarter. */
const periods = [
  { label: '2021三季报', year: 2021, quarter: 3 },
  { label: '2021中报', year: 2021, quarter: 2 },
  { label: '2021一季报', year: 2021, quarter: 1 },
  { label: '2021年报', year: 2021, quarter: 4 },
  { label: '2020三季报', year: 2020, quarter: 3 },
  { label: '2020中报', year: 2020, quarter: 2 },
]
const figures = ['营业收入', '净利润', '扣非净利润']

/** Each figure, and by how much it has grown within a year; both with that growth in percent. */
export const rows = figures.flatMap((figure, i) => {
  const values = periods.map(({ year, quarter }) => {
    const [now, before] = [year, year - 1].map((each) => earnings[each]![quarter - 1]![i]!) as [number, number]
    const growth = now - before
    return { now: `${now.toFixed(2)}亿`, more: `${growth.toFixed(2)}亿`, rate: `${((growth / before) * 100).toFixed(2)}%` }
  })
  return [
    { label: figure, cells: values.map(({ now, rate }) => ({ amount: now, rate })) },
    { label: `${figure}同比增长`, cells: values.map(({ more, rate }) => ({ amount: more, rate })) },
  ]
})
export const labels = periods.map(({ label }) => label)
