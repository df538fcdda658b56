import { h, type VNodeChild } from 'vue'
import { riseFall } from '@/common/riseFall'
import JudgeColor from '../JudgeColor.vue'

export type TableRowData = object
/** The arrow of a sortable column that is lit; none in the empty text. */
export type TableSortMode = '' | 'up' | 'down'
export interface TableSort {
  sort: TableSortMode
  prop?: string
}

type Field<Row> = keyof Row & string

export interface TableColumnSpec<Row extends TableRowData = any> {
  /** index: row numbers; the others say what stands in the header: sort arrows, a list of choices, a question mark. */
  type?: 'index' | 'sort' | 'select' | 'explain'
  label?: string
  prop?: Field<Row>
  /** In screen units; without one the column shares what is left. */
  width?: number
  /** Keeps its place while the table scrolls sideways. */
  fixed?: boolean | 'left' | 'right'
  align?: 'left' | 'center' | 'right'
  selectList?: string[]
  /** Cuts long texts to one line. */
  overflow?: boolean
  /** Hands its sorting to the page. */
  disabledSort?: boolean
  unit?: string
  defaultSortMode?: TableSortMode
  /** What a cell shows in place of the field's text. */
  cell?: (row: Row) => VNodeChild
  header?: () => VNodeChild
  onChangeSort?: (sort: TableSort) => void
  onChangeSelect?: (choice: { item: string; index: number }) => void
  onChangeExplain?: () => void
}

const field = (row: TableRowData, name?: string): unknown => (name ? (row as Record<string, unknown>)[name] : undefined)

export function cellText(row: TableRowData, { prop, unit = '' }: TableColumnSpec): string {
  const text = String(field(row, prop) ?? '')
  if (!text) return '--'
  return text === '会员' ? text : text + unit
}

const units: Record<string, number> = { 万: 1e4, 亿: 1e8, 万亿: 1e12 }
/** The number at the start of a text, as large as the unit behind it says. */
function size(value: unknown): number {
  const [, unit = ''] = /^[-+\d.]+(万亿|万|亿)/.exec(String(value)) ?? []
  return Number.parseFloat(String(value)) * (units[unit] ?? 1)
}

/** In a table that sorts its own rows, "up" puts the largest first, "down" the smallest; rows without a number come last, and no arrow restores the order of the keys. */
export function sortRows<Row extends TableRowData>(rows: Row[], { sort, prop }: TableSort, rowKey: string): Row[] {
  const by = sort ? prop : rowKey
  const sign = sort === 'up' ? -1 : 1
  const number = (row: Row) => size(field(row, by))
  return [...rows].sort((a, b) => {
    const [left, right] = [number(a), number(b)]
    if (Number.isNaN(left) || Number.isNaN(right)) return Number(Number.isNaN(left)) - Number(Number.isNaN(right))
    return sign * (left - right)
  })
}

/** Where the service sorts, "up" asks for the smallest first. Undefined when no arrow is lit. */
export const sortForService = ({ sort, prop }: TableSort): string | undefined =>
  sort && prop ? `${prop} ${sort === 'up' ? 'asc' : 'desc'}` : undefined

// Cells that most tables have. Give them as `cell`.

const two = (above: VNodeChild, below: VNodeChild) => h('div', { class: 'min-w-0' }, [above, below])
export const nameOverCode =
  <Row extends TableRowData>(name: Field<Row>, code: Field<Row>) =>
  (row: Row) =>
    two(
      h('p', { class: 'truncate text-28 font-medium' }, cellText(row, { prop: name })),
      h('p', { class: 'truncate text-22 text-ink-3' }, cellText(row, { prop: code })),
    )

interface Figure<Row> {
  unit?: string
  /** The field whose sign gives the colour: what hasn't moved is green. */
  sign?: Field<Row>
}
/** As `cellText`, but the number 0 is none. */
export const figureText = (row: TableRowData, column: TableColumnSpec): string =>
  field(row, column.prop) === 0 ? '--' : cellText(row, column)
const figure = <Row extends TableRowData>(row: Row, prop: Field<Row>, { unit, sign }: Figure<Row>, look: string) =>
  h('p', { class: [look, sign && riseFall(field(row, sign), 'text-down')] }, figureText(row, { prop, unit }))
export const oneFigure =
  <Row extends TableRowData>(prop: Field<Row>, options: Figure<Row> = {}) =>
  (row: Row) =>
    figure(row, prop, options, '')
/** Unit and colour belong to the lower one. */
export const twoFigures =
  <Row extends TableRowData>(above: Field<Row>, below: Field<Row>, options: Figure<Row> = {}) =>
  (row: Row) =>
    two(figure(row, above, {}, ''), figure(row, below, options, 'text-24'))
export const priceOverChange =
  <Row extends TableRowData>(price: Field<Row>, change: Field<Row>) =>
  (row: Row) =>
    two(figure(row, price, { sign: change }, 'font-semibold'), figure(row, change, { unit: '%', sign: change }, 'text-24 font-semibold'))
/** A text as it came, in the colour of its sign; `zero` colours what has none. */
export const judged =
  <Row extends TableRowData>(prop: Field<Row>, { unit = '', zero = '' } = {}) =>
  (row: Row) =>
    h(JudgeColor, { value: cellText(row, { prop, unit }), zero })
