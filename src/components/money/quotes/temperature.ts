import { h } from 'vue'
import type { QuoteRow } from '@/api/money/quotes'
import { figureText } from '@/components/wyn/table/columns'

/** The ground of a badge that tells how dear something is, from 0 to 100. */
export function temperatureGround(value: unknown): string {
  const degrees = Number.parseFloat(String(value)) || 0
  return degrees >= 90 ? 'bg-up-deep' : degrees >= 70 ? 'bg-accent-deep' : degrees >= 40 ? 'bg-blue' : 'bg-down-deep'
}
export const badge = 'rounded-8 px-8 text-22 text-white'

/** A multiple, and below it how it ranks among those that the share has had. */
export const overTemperature = (prop: string, rank: string, missing: string) => (row: QuoteRow) =>
  h('div', [
    h('p', String(row[prop] ?? '') || missing),
    h('p', { class: [badge, temperatureGround(row[rank])] }, figureText(row, { prop: rank, unit: '℃' })),
  ])
