import { h } from 'vue'
import type { QuotePath, QuoteRow } from '@/api/money/quotes'
import type { TableColumnSpec } from '@/components/wyn/table/columns'
import QuoteOption from './QuoteOption.vue'
import QuoteRemind from './QuoteRemind.vue'

export type QuoteColumn = TableColumnSpec<QuoteRow>

export interface QuoteList {
  /** Stands in the header, over the names of the rows. */
  name: string
  path: QuotePath
  type?: string | number
  /** The order that it always has where the user asks for none. */
  sort?: string
  /** More fields to send. When they change, the table starts over. */
  conditions?: () => object
  /** The page where they are set. */
  screen?: string
  columns: QuoteColumn[]
}
export interface QuoteTableSpec {
  title: string
  lists: QuoteList[]
  /** What is sent as `sort` at first, and after another list was chosen. Without them nothing is. */
  firstSort?: string
  laterSort?: string
  /** No message says that it loads. */
  quiet?: true
  /** What stands above the rows. */
  summary?: 'bonds' | 'shares' | 'pair'
  /** The page that a row opens. */
  open?: (row: QuoteRow) => string
}

type Extra = Pick<QuoteColumn, 'unit' | 'cell' | 'align' | 'defaultSortMode' | 'type' | 'onChangeExplain'>
/** Labels are whole, also where small type has stopped shrinking. */
const roomFor = (label: string, beside: number) => label.length * 26 + beside
export const column = (label: string, prop: string | undefined, width: number, extra: Extra = {}): QuoteColumn => ({
  label,
  prop,
  width: Math.max(width, roomFor(label, extra.type ? 64 : 30)),
  align: 'center',
  ...extra,
})
/** One that the service sorts by. */
export const sortable = (label: string, prop: string, width: number, extra: Extra = {}): QuoteColumn =>
  column(label, prop, width, { type: 'sort', ...extra })
/** The first one. What it is called comes from the list. */
export const names = (width: number, cell: QuoteColumn['cell']): QuoteColumn => ({ width, cell, fixed: true })

export const option = column('+自选', undefined, 100, { cell: (row) => h(QuoteOption, { row }) })
export const remind = (page?: string): QuoteColumn => column('+提醒', undefined, 100, { cell: () => h(QuoteRemind, { page }) })
