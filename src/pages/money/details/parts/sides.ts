import { h, type VNodeChild } from 'vue'
import type { ChartBlockRecord } from '@/components/chart/ChartBlock.vue'
import { years } from '@/components/money/cast.sample'
import type { TableColumnSpec } from '@/components/wyn/table/columns'
import { colors } from './comparedFunds'

export type Side = 0 | 1
/** What two funds or managers have, and what it is called. */
export interface SidesRow<Value = string> {
  name?: string
  values: readonly (Value | undefined)[]
}

/** The colours tell the side, not the sign of a figure. */
export const sideTexts = ['text-coral', 'text-blue'] as const
export const sideGrounds = ['bg-coral-soft', 'bg-blue-soft'] as const
export const inSideColor = (value: VNodeChild, side: Side): VNodeChild => h('span', { class: ['font-medium', sideTexts[side]] }, [value])

interface SideOptions<Value> {
  /** Heads what the rows are called; without it there is no such column. */
  label?: string
  /** Of each side, in screen units. */
  width?: number
  cell?: (value: Value, side: Side) => VNodeChild
}
/** The columns of a table that sets two things against each other. */
export function sideColumns<Value = string>(
  heads: string[],
  { label, width, cell = String }: SideOptions<Value> = {},
): TableColumnSpec<SidesRow<Value>>[] {
  const sides = ([0, 1] as const).map((side): TableColumnSpec<SidesRow<Value>> => ({
    label: heads[side],
    width,
    cell: ({ values: { [side]: value } }) => (value ? cell(value, side) : '--'),
  }))
  return label === undefined ? sides : [{ label, prop: 'name', cell: ({ name }) => h('span', { class: 'break-keep' }, name) }, ...sides]
}

export const annualReturns = (list: { name: string; annual: number[] }[]): ChartBlockRecord => ({
  title: '年度回报',
  charts: [
    {
      type: 'column',
      axes: 'names',
      chartData: {
        categories: years,
        series: list.map(({ name, annual }, side) => ({ name, data: annual, color: colors[side] })),
        format: '%',
      },
    },
  ],
})
