import { isVNode } from 'vue'
import { expect, test, vi } from 'vitest'
import type { QuoteRow } from '@/api/money/quotes'
import { tables } from '@/components/money/quotes/tables'
import { cellText, sortForService } from '@/components/wyn/table/columns'
import { ask, send } from './callService'

// The columns are read here where there is no browser.
vi.mock('@/common/store', () => ({ store: {} }))
vi.mock('@/platform/page-stack', () => ({}))

const answer = async (path: string, fields: object = {}) =>
  (await send(`/v150${path}`, { page: '1', page_number: '200', ...fields })).json()
const rowsOf = async (path: string, fields: object = {}): Promise<QuoteRow[]> => (await answer(path, fields)).data.list

/** The texts of a cell, one for each of its lines. */
function linesOf(node: unknown): string[] {
  if (Array.isArray(node)) return node.flatMap(linesOf)
  if (!isVNode(node)) return [String(node ?? '')]
  return typeof node.type === 'string' ? linesOf(node.children) : [String(node.props?.value ?? '图标')]
}

test.each(tables.flatMap(({ lists }) => lists))(
  '$name: no column is empty from top to bottom, and what sorts it is there',
  async (list) => {
    const rows = await rowsOf(list.path, { type: list.type ?? '' })
    if (list.name === '深圳回购') return expect(rows).toEqual([])
    const names = new Set(rows.flatMap(Object.keys))
    for (const column of list.columns) {
      const cells = rows.map((row) => linesOf(column.cell ? column.cell(row) : cellText(row, column)))
      const isFilled = cells[0]!.map((_, line) => cells.some((lines) => !['', '--', 'undefined'].includes(lines[line]!)))
      expect([column.label, isFilled]).toEqual([column.label, isFilled.map(() => true)])
      if (column.type === 'sort') expect(names).toContain(column.prop)
    }
  },
)

test('an arrow up asks for the smallest first; rows without a value come last both ways, and an unknown field changes nothing', async () => {
  const prices = async (sort: string) => (await rowsOf('/licai/LOFData', { type: 1, sort })).map((row) => row.ths_open_price_fund)
  const plain = await prices('')
  const known = plain.filter((price) => price !== undefined) as number[]
  const missing = plain.filter((price) => price === undefined)
  expect(missing).not.toEqual([])
  const up = known.toSorted((a, b) => a - b)
  expect(await prices(sortForService({ sort: 'up', prop: 'ths_open_price_fund' })!)).toEqual([...up, ...missing])
  expect(await prices(sortForService({ sort: 'down', prop: 'ths_open_price_fund' })!)).toEqual([...up.reverse(), ...missing])
  for (const sort of ['constructor asc', 'ths', 'asc']) expect(await prices(sort)).toEqual(plain)
})

const bonds = await rowsOf('/licai/cbondList')
const price = Number(bonds[40]!.ths_bond_open_cbond)
const within = (name: string, low: number, high: number) => (bond: QuoteRow) => Number(bond[name]) >= low && Number(bond[name]) <= high
test.each([
  [{ market: '沪主板,科创板' }, (bond: QuoteRow) => ['沪主板', '科创板'].includes(String(bond.market))],
  [{ ths_bond_open_cbond: `100,${price}` }, within('ths_bond_open_cbond', 100, price)],
  [{ ths_bond_balance_bond: '5' }, within('ths_bond_balance_cbond', 0, 5)],
  [{ ths_bond_amt_cbond: '3000' }, within('ths_bond_amt_cbond', 3000, Infinity)],
  [{ ths_ytm_bond: '很高', ths_bond_open_cbond: 'a,b' }, () => true],
])('the conditions %j leave the bonds that meet them, and the summary counts these alone', async (conditions, passes) => {
  const { list, total, total_data } = (await answer('/licai/cbondList', { ...conditions, page_number: '1' })).data
  const wanted = bonds.filter(passes)
  expect([list[0], total]).toEqual([wanted[0], wanted.length])
  const sum = wanted.reduce((all, bond) => all + Number(bond.ths_bond_open_cbond), 0)
  expect(total_data.avg_price).toBeCloseTo(sum / wanted.length, 1)
})

test('kinds add up, while each trait must hold', async () => {
  const count = async (scope: string) => (await answer('/licai/cbondList', { scope })).data.total
  expect((await count('可转债')) + (await count('交换债'))).toBe(bonds.length)
  expect(await count('可转债,交换债')).toBe(bonds.length)
  expect(await count('机构可买,仅已上市')).toBeLessThanOrEqual(await count('机构可买'))
})

test('members alone learn the dividends of five years, and see more than the first page of recent shares', async () => {
  const fields = { page: 2, page_number: 20 }
  expect(await answer('/licai/beforeNewStock', fields)).toMatchObject({ code: 1, msg: '会员查看' })
  expect((await ask(60004, '/licai/beforeNewStock', fields)).data.list).toHaveLength(20)
  const of = (reply: { data: { list: QuoteRow[] } }) => reply.data.list[0]!.five_year_dividend_rate
  expect(of(await answer('/licai/guXiLv'))).toBe('会员')
  expect(of(await ask(60004, '/licai/guXiLv', { page: 1 }))).toBeTypeOf('number')
})
