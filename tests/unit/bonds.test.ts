import { expect, test } from 'vitest'
import { bondCharts, bondPrices } from '../../src/pages/money/details/parts/bondBlocks'
import { ask, send } from './callService'

test.each([
  [-0.35, 'text-down', '-0.35%'],
  [0, 'text-down', '0.00%'],
  ['0.01', 'text-up', '0.01%'],
  [undefined, 'text-down', '0.00%'],
])('a change of %s has its colour, and two decimals', (change, color, text) => {
  expect(bondPrices({ ths_bond_open_cbond: '108.5', ths_bond_chg_ratio_cbond: change })[0]).toMatchObject({
    content: `108.50\n${text}`,
    color,
  })
})

test('each chart has its own unit, and a history that is missing has no points', () => {
  const { charts } = bondCharts({ ths_bond_balance_bond: [{ dates: '2026-12-01', ths_bond_balance_bond: '18.24' }] })
  expect(charts.map(({ chartData }) => [chartData.format, chartData.categories, chartData.series[0]!.data])).toEqual([
    ['%', [], []],
    ['%', [], []],
    ['亿', ['2026-12-01'], ['18.24']],
  ])
})

test('members alone learn who holds a bond; funds are known to all, and what is missing is left out', async () => {
  const of = async (codes: string) => (await (await send('/v150/licai/cbonddetail', { codes })).json()).data
  const guest = await of('127913.SZ')
  expect(guest.holder).toBe('会员查看')
  expect(guest.fund_holder[0].fund_name).toBeTruthy()
  expect((await ask(60004, '/licai/cbondDetail', { codes: '127913.SZ' })).data.holder).toHaveLength(10)

  const held = await of('127922.SZ')
  expect([held.holder, held.fund_holder]).toEqual([undefined, undefined])
  expect(JSON.stringify([guest, held])).not.toContain('null')
  expect((await of('113988.SH')).detail.ths_convertible_debt_short_name_cbond).toBe('麻溪转债') // is traded no more
  expect((await of('')).detail.codes).toBe('113901.SH')
  expect((await (await send('/v150/licai/cbondDetail', { codes: '000000.SZ' })).json()).code).toBe(1)
})

test('a topic goes by its name, the latest first, also within a second', async () => {
  const names = { topic: '云坡转债', sort: 2, page: 1, page_number: 20 }
  for (const text of ['先写的', '后写的'])
    await ask(60004, '/faxian/publish', { type: 2, content: `<p>${text}</p>`, content_words: text, cont_topic: '[{"id":"113"}]' })
  const { list, total } = (await ask(60004, '/Faxiandata/topicInfoList', names)).data
  expect(list.slice(0, 2).map((item: { content_words: string }) => item.content_words)).toEqual(['后写的', '先写的'])
  expect(total).toBeGreaterThan(12)
  expect((await ask(60004, '/Faxiandata/topicInfoList', { ...names, topic: '没有人写过的债' })).data.list).toEqual([])
})
