import { h, type VNodeChild } from 'vue'
import { shareColor } from '@/components/chart/chart'
import ChartView from '@/components/chart/ChartView.vue'
import type { Share } from '@/components/chart/ShareRing.vue'
import { awardCount, awardKinds, place, signed, type Holding, type Manager, type Post, type Ranked } from '@/components/money/cast'
import { years } from '@/components/money/cast.sample'
import JudgeColor from '@/components/wyn/JudgeColor.vue'
import type { CompareRow } from './CompareGrid.vue'

// What the cells of a `CompareGrid` show where a plain text isn't enough.

/** A figure in the colour of its sign. */
export const judged = (value: string): VNodeChild => h(JudgeColor, { value })

export const holding = (entry?: Holding): VNodeChild =>
  entry
    ? h('p', { class: 'flex justify-center gap-8 text-24' }, [h('span', { class: 'truncate' }, entry.name), h('span', entry.rate)])
    : '--'

const overRank = (headline: VNodeChild, ranked: Ranked) => [headline, h('p', { class: 'text-24 text-ink-3' }, place(ranked))]
export const rateOverRank = (entry: Ranked & { rate: string }): VNodeChild => overRank(judged(entry.rate), entry)
export const gradeOverRank = (entry: Ranked & { grade: string }): VNodeChild =>
  overRank(h('b', { class: 'font-semibold' }, entry.grade), entry)

const captioned = (value: VNodeChild, caption: string) => h('p', [value, h('span', { class: 'block text-22 text-ink-3' }, caption)])
/** A fund that a manager runs, for how long and with what return. */
export const post = ({ name, time, back }: Post): VNodeChild => [
  h('p', { class: 'truncate' }, name),
  h('div', { class: 'mt-8 flex justify-between px-8' }, [captioned(time, '任期'), captioned(judged(back), '任期回报')]),
]

const ring = (shares: Share[]) =>
  h(ChartView, {
    class: 'mx-auto',
    type: 'ring',
    chartData: { series: [{ name: '', data: shares }], format: '%' },
    width: 126,
    height: 126,
    ringWidth: 14,
  })
/** A ring for each column, and below them a row for each class, with its colour in the rings. */
export const shareRows = (label: string, columns: Share[][]): CompareRow[] => [
  { label, values: columns, cell: ring },
  ...columns[0]!.map((share, i) => ({
    label: share.name,
    color: shareColor(share, i),
    values: columns.map((shares) => `${shares[i]!.value.toFixed(1)}%`),
  })),
]

export const largest = (labels: (string | undefined)[], columns: Holding[][]): CompareRow[] =>
  labels.map((label, i) => ({ label, values: columns.map((holdings) => holdings[i]), cell: holding }))
/** The latest year first. */
export const annualRows = (list: { annual: number[] }[]): CompareRow[] =>
  years.map((label, i) => ({ label, values: list.map(({ annual }) => signed(annual[i]!)), cell: judged })).reverse()
export const awardRows = (managers: Manager[]): CompareRow[] =>
  awardKinds.map((label) => ({ label, values: managers.map((manager) => `${awardCount(manager, label)}次`) }))
