import type { IndexColor, IndexRedGreenRow } from '@/api/wealth/indexes'
import { toDecimal2 } from '@/common/filters'

export interface Rating {
  badge: string
  label: string
  /** What it advises. */
  advice: string
  text: string
  /** A full colour, and a pale one. */
  fill: string
  track: string
  tint: string
}
/** In the order of the lights, from cheap to expensive. */
export const ratings: Record<IndexColor, Rating> = {
  green: {
    badge: '偏低',
    label: '低估',
    advice: '买入',
    text: 'text-down-deep',
    fill: 'bg-down',
    track: 'bg-down-soft',
    tint: 'from-down/20',
  },
  yellow: {
    badge: '正常',
    label: '正常',
    advice: '观望',
    text: 'text-accent-deep',
    fill: 'bg-accent',
    track: 'bg-accent-soft',
    tint: 'from-accent/20',
  },
  red: {
    badge: '过高',
    label: '高估',
    advice: '卖出',
    text: 'text-up-deep',
    fill: 'bg-up',
    track: 'bg-up-soft',
    tint: 'from-up/20',
  },
}
/** The app goes on with a colour that it doesn't know. */
export const ratingOf = ({ color }: IndexRedGreenRow): Rating => ratings[color] ?? ratings.yellow

const figures = [
  'ths_pe_ttm_index',
  'ths_pb_index',
  'ths_pe_ttm_quantile_index',
  'ths_pb_quantile_index',
  'ths_fore_peg_index',
  'ths_dividend_rate_index',
  'ths_roe_ttm_index',
] as const
/** As the page shows and keeps them: with two decimals. */
export const withDecimals = (row: IndexRedGreenRow): IndexRedGreenRow => ({
  ...row,
  ...Object.fromEntries(figures.map((name) => [name, toDecimal2(row[name] ?? '')])),
})

/** Where the index stands in its own history, by the measure that fits it; undefined when nobody has told. */
export function percentileOf(row: IndexRedGreenRow): number | undefined {
  const percentile = Number.parseFloat(String(row.type === 'pe' ? row.ths_pe_ttm_quantile_index : row.ths_pb_quantile_index))
  return Number.isNaN(percentile) ? undefined : percentile
}
