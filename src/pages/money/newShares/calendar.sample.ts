export interface CalendarRow {
  name: string
  /** The market and the code in it. */
  area: string
  price_current: number
  price_origin: number
  /** In percent, with its sign. */
  accumulate: string
  profit: string
  /** For how many days the price has risen as far as it may, or a note. */
  continuity: string
  time: string
}

const issue = { name: '青屿智造', area: '深 301985', price_current: 14.55, price_origin: 55.86, time: '2021-11-03' }
const rising: CalendarRow = { ...issue, accumulate: '+16.62', profit: '+5698.00', continuity: '1' }
const falling: CalendarRow = { ...issue, accumulate: '-16.62', profit: '-5698.00', continuity: '今日上市' }

export const rows = [rising, falling, rising, ...Array.from({ length: 8 }, () => falling)]
