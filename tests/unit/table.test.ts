import { expect, test } from 'vitest'
import { cellText, sortRows } from '@/components/wyn/table/columns'

test.each([
  [{ a: 0 }, '%', '0%'],
  [{ a: null }, '%', '--'],
  [{}, '%', '--'],
  [{ a: '会员' }, '%', '会员'],
])('a cell of %j with the unit "%s" reads "%s"', (row, unit, text) => expect(cellText(row, { prop: 'a', unit })).toBe(text))

const rows = [
  { id: 3, rate: '12.5%' },
  { id: 1, rate: '--' },
  { id: 2, rate: '-3%' },
]
test('amounts are sorted by what they are worth, whatever their unit', () => {
  const amounts = ['5127亿', '-1.2亿', '9.47万亿', '8000', '5193万', '3.05亿'].map((money, id) => ({ id, money }))
  const sorted = sortRows(amounts, { sort: 'up', prop: 'money' }, 'id').map(({ money }) => money)
  expect(sorted).toEqual(['9.47万亿', '5127亿', '3.05亿', '5193万', '8000', '-1.2亿'])
})
test.each([
  ['up', [3, 2, 1]],
  ['down', [2, 3, 1]],
  ['', [1, 2, 3]],
] as const)('sorted "%s", rows without a number stand last', (sort, ids) =>
  expect(sortRows(rows, { sort, prop: 'rate' }, 'id').map(({ id }) => id)).toEqual(ids),
)
