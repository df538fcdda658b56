import { earnings } from '@/components/money/company.sample'

/** What the company has told of itself, the latest first. */
const reports = [
  { time: '2021-10-27', title: '2021年三季报', year: 2021, quarter: 3 },
  { time: '2021-08-25', title: '2021年中报', year: 2021, quarter: 2 },
  { time: '2021-04-28', title: '2021年一季报', year: 2021, quarter: 1 },
  { time: '2021-04-20', title: '2020年年报', year: 2020, quarter: 4 },
  { time: '2020-10-28', title: '2020年三季报', year: 2020, quarter: 3 },
  { time: '2020-08-26', title: '2020年中报', year: 2020, quarter: 2 },
]

const growth = (now: number, before: number) => {
  const rate = (now / before - 1) * 100
  return `${rate > 0 ? '+' : ''}${rate.toFixed(1)}%`
}
/** Within a year: since January, and in the last quarter alone. */
function changes(figure: 0 | 1, { year, quarter }: (typeof reports)[number]) {
  const until = (each: number, last: number) => earnings[each]![last - 1]?.[figure] ?? 0
  const alone = (each: number) => until(each, quarter) - until(each, quarter - 1)
  return { whole: growth(until(year, quarter), until(year - 1, quarter)), alone: growth(alone(year), alone(year - 1)) }
}
export const events = reports.map((report) => ({
  ...report,
  figures: [
    { name: '净利润', ...changes(1, report) },
    { name: '营业收入', ...changes(0, report) },
  ],
}))
