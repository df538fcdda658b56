import { expect, test, vi } from 'vitest'
import type { NewIssueDetail, NewIssueRow } from '@/api/money/issues'
import { pages } from '@/pages'
import { factGroups } from '@/pages/money/newShares/parts/issueFacts'

vi.stubEnv('DATA', '')
const { send } = await import('./callService')
const ask = async (path: string, fields = {}) => (await send(`/v150/licai/${path}`, fields)).json()

test.each<[string, string, NewIssueDetail, label: string, value: string | number]>([
  [
    'price and limit multiply without a rest',
    '2',
    { ths_ipo_price_stock: '100.1', ths_online_pur_quantity_ul_stock: 3 },
    '申购金额上限',
    300.3,
  ],
  ['a price alone sets no limit', '2', { ths_ipo_price_stock: 100 }, '申购金额上限', '--'],
  ['a premium of nothing is one', '2', { ths_conversion_premium_rate_cbond: 0 }, '溢价率', '0%'],
  ['a missing premium', '2', {}, '溢价率', '--%'],
  ['nobody has drawn a lot yet', '1', { ths_cash_pur_lot_winning_rate_stock: 0 }, '中签率', '--'],
  ['an unknown kind tells nothing', '3', { ths_ipo_price_stock: 21 }, '发行价', '--'],
  ['terms in Hong Kong are not those of the reply', '港股', { ths_ipo_price_stock: 21 }, '发行价', '13.88~16.88(HKD)'],
])('facts: %s', (_, type, issue, label, value) => {
  expect(factGroups(type, issue).flat()).toContainEqual(expect.objectContaining({ label, value }))
})

test("today's issues are there on any day, also just after midnight", async () => {
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2026, 0, 5, 21) })
  await ask('newStockAndCbond')
  vi.setSystemTime(new Date(2026, 0, 7, 0, 1))
  const { total, pur, listed, publish } = (await ask('newStockAndCbond')).data
  expect(total).toEqual({ stock: 2, cbond: 2, Hstock: 1 })
  expect(pur.Hstock[0].time).toBe('2026-01-07')
  expect(listed.Hstock).toEqual([])
  expect(pur.cbond[0]).toMatchObject({ code: '370966', codes: '123966.SZ' }) // to subscribe by, and to find it by
  expect(publish.cbond.map((row: NewIssueRow) => row.ths_issue_sd_bond)).toEqual(['20260108', '20260111', '20260115'])
  vi.useRealTimers()
})

test('an issue that nobody knows is refused, and without a code the first of the kind answers', async () => {
  expect(await ask('newStockAndCbondDetail', { type: '2', codes: '302903.SZ' })).toMatchObject({ code: 1, msg: '没有找到这只新股' })
  expect((await ask('newStockAndCbondDetail', { type: '港股', codes: '' })).data.code).toBe('10321')
})

test('every entry of the money tab opens a page', async () => {
  const { list } = (await ask('data')).data
  const paths = pages.filter(({ tab }) => !tab).map(({ path }) => `/${path}`)
  for (const { link } of list) expect(paths).toContain(link.split('?')[0])
})
