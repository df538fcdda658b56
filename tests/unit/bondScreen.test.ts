import { expect, test } from 'vitest'
import { toFilter, toForm } from '@/pages/money/screen/parts/bondForm'

test('what the form has stored is what it opens with, in the order of the form', () => {
  const filter = toFilter({
    ...toForm({}),
    market: ['科创板', '沪主板'],
    industries: [{ sector_id: 120401, name: '油气&服务#1' }],
    grade: 'AA-',
    price: ['5', '10.5'],
  })!
  expect(filter).toMatchObject({ market: '沪主板,科创板', scope: '', ths_bond_open_cbond: '5,10.5', ths_ytm_bond: '' })
  expect(toFilter(toForm(filter))).toEqual(filter)
})

test.each([
  ['', '', ''],
  ['0', '0', '0,0'],
  ['9', '10', '9,10'],
  ['９', ' 10', '9,10'],
  ['10', '9', undefined],
  ['10', '', undefined],
  ['', '10', undefined],
  ['1,5', '10', undefined],
  ['5', '十', undefined],
])('prices from "%s" to "%s" are stored as %o', (low, high, stored) => {
  expect(toFilter({ ...toForm({}), price: [low, high] })?.ths_bond_open_cbond).toBe(stored)
})
