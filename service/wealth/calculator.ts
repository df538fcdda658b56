import type { CalcuReply, CalcuRequest } from '@/api/wealth/calculator'
import { periodsAYear, ranges, readFigure, toFen } from '@/common/savingsPlan'

/** What a plan holds at its end, in whole fen, when each period begins with a payment and the yearly yield is compounded. */
function finalAssets(amount: number, yearlyYield: number, periodsAYear: number, periods: number): number {
  const rate = Math.log1p(yearlyYield) / periodsAYear
  const growth = rate === 0 ? periods : (Math.exp(rate) * Math.expm1(rate * periods)) / Math.expm1(rate)
  return Math.round(amount * Math.min(growth, Number.MAX_VALUE)) // nothing paid in stays nothing, however much it grows
}

/** The smallest whole number that is enough, where all above it are too; NaN when none is. */
function smallest(from: number, to: number, isEnough: (number: number) => boolean): number {
  while (from < to) {
    const middle = Math.floor((from + to) / 2)
    if (isEnough(middle)) to = middle
    else from = middle + 1
  }
  return isEnough(from) ? from : NaN
}

/** Finds the missing figure of a savings plan: the final assets, or else the least that reaches them. */
export function calculate(request: CalcuRequest): CalcuReply {
  const perYear = periodsAYear[request.date_type] ?? NaN
  const target = toFen(readFigure(request.total_money, ranges.amount))
  const plan = {
    amount: toFen(readFigure(request.each_issue_money, ranges.amount)),
    percent: readFigure(request.year_yield_rate, ranges.percent),
    periods: Math.round(readFigure(request.fixed_year, ranges.years) * perYear),
  }
  const assets = (change: Partial<typeof plan>) => {
    const { amount, percent, periods } = { ...plan, ...change }
    return finalAssets(amount, percent / 100, perYear, periods)
  }
  /** Searches in hundredths of what the range counts: fen and 0.01 %. */
  const search = ([least, most]: readonly [number, number], change: (figure: number) => Partial<typeof plan>) =>
    smallest(toFen(least), toFen(most), (figure) => assets(change(figure)) >= target) / 100

  switch (request.calcu_type) {
    case '1':
      return reply(assets({}) / 100, plan.periods)
    case '2':
      return reply(
        search(ranges.percent, (figure) => ({ percent: figure / 100 })),
        plan.periods,
      )
    case '3':
      return reply(
        search(ranges.amount, (amount) => ({ amount })),
        plan.periods,
      )
    case '4': {
      const periods = smallest(0, ranges.years[1] * perYear, (periods) => assets({ periods }) >= target)
      return reply(Math.round((periods / perYear) * 100) / 100, periods, assets({ periods }) / 100)
    }
  }
  return {}
}

/** An amount beyond all ranges is no answer. */
const reply = (data: number, t: number, z?: number): CalcuReply => (Math.max(data, z ?? 0) <= ranges.amount[1] ? { data, t, z } : {})
