import { h } from 'vue'
import { nameOverCode, type TableColumnSpec } from '@/components/wyn/table/columns'

export interface Holding {
  id: number
  name: string
  number: string
  major: string
  /** When the period began, and at which price. */
  origin: { price: string; time: string }
  /** In percent. */
  increase: string
  /** In units of 10,000. */
  hold: string
  market_value: string
  scale: string
  warehouse: '增加' | '减少' | '未变'
  time: string
}

export const stock: TableColumnSpec<Holding> = { label: '股票名称', width: 180, cell: nameOverCode('name', 'number') }
const figure = (label: string, width = 140) => ({ label, width, align: 'center' as const })
export const columns: TableColumnSpec<Holding>[] = [
  { ...figure('细分行业'), prop: 'major' },
  {
    ...figure('原价'),
    cell: ({ origin }) => h('div', [origin.price, h('p', { class: 'text-22 text-ink-3' }, `(${origin.time})`)]),
  },
  {
    ...figure('区间涨幅', 160),
    // Here a fall is blue.
    cell: ({ increase }) => h('span', { class: ['font-semibold', Number(increase) > 0 ? 'text-up' : 'text-blue'] }, `${increase}%`),
  },
  { ...figure('持股数(万)', 170), prop: 'hold' },
  { ...figure('市值'), prop: 'market_value' },
  { ...figure('比例(%)'), prop: 'scale' },
  { ...figure('增减仓'), cell: ({ warehouse }) => h('span', { class: { 'text-up': warehouse === '增加' } }, warehouse) },
]
