import { expect, test } from 'vitest'
import type { WithdrawRecord } from '@/api/earnings/income'
import { toFen } from '@/pages/my/withdraw/parts/fen'
import { withdrawView } from '@/components/earnings/withdrawView'
import { dayCards } from '@/pages/my/historymonthly/parts/reportCards'

test.each([
  ['1.15', 115],
  ['0.29', 29],
  ['1.005', 101],
  [' 12. ', 1200],
  ['.5', 50],
  ['１ ０００．5', 100050],
  ['', undefined],
  ['1.2.3', undefined],
  ['-5', undefined],
  ['1e3', undefined],
  ['12元', undefined],
])('%j that was typed is %s fen', (typed, fen) => expect(toFen(typed)).toBe(fen))

test.each<[Partial<WithdrawRecord>, string]>([
  [{ platform: 1, state: 1 }, '提现申请中|提现申请中|您有一笔提现处理中|申请|正在处理中...'],
  [{ platform: 2, state: 2 }, '提现到：微信|提现成功|您本次提现申请已处理成功|成功|提现成功'],
  [{ platform: 1, state: 3 }, '提现失败|提现失败|您本次提现失败|失败|提现失败'],
  [{ platform: 1, state: 3, notes: '姓名不符' }, '提现失败|提现失败|姓名不符|失败|提现失败'],
  [{ platform: 3, state: 2 }, '兑换成功|兑换成功|您本次兑换申请已处理成功|成功|提现成功'],
  [{ platform: 3, state: 3 }, '提现失败|兑换失败|您本次兑换失败|失败|提现失败'],
  [{}, '||||'],
])('a withdrawal %o says how it stands', (record, texts) => {
  const { row, title, main, time, state } = withdrawView(record)
  expect([row, title, main, time.replace('时间: ', ''), state].join('|')).toBe(texts)
})

/** Of a day in March 2026, so many hours ahead of UTC. */
const midnight = (day: number, hours: number) => Date.UTC(2026, 2, day, -hours) / 1000
const report = { own: 1, fans: 2 }
test('the last days stand in their order, each with its own figures, whatever midnight the service means', () => {
  const rows = [
    { ...report, number: 4, day: midnight(4, 8) },
    { ...report, number: 7, day: midnight(7, -10) },
    { ...report, number: 1, day: midnight(1, 0) },
  ]
  const cards = dayCards(rows, undefined, new Date(2026, 2, 7, 23, 59))
  expect(cards.map(({ columns }) => columns[0]!.count)).toEqual([7, 0, 0, 4, 0, 0, 1])
  expect([cards[0]!.title, cards[6]!.title]).toEqual(['2026-03-7日报', '2026-03-1日报'])
  expect(dayCards([], midnight(3, 8))).toMatchObject([{ title: '2026-03-3日报', columns: [{ count: 0 }, { fen: 0 }, { fen: 0 }] }])
})
