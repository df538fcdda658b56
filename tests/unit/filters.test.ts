// @vitest-environment jsdom
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest'
import * as filters from '@/common/filters'
import { isNewer } from '@/common/utils'

const now = new Date(2026, 2, 5, 9, 7, 3).getTime() / 1000
beforeEach(() => vi.useFakeTimers({ now: now * 1000 }))
afterEach(() => vi.useRealTimers())

type Name = keyof typeof filters
const cases: [Name, unknown[], unknown][] = [
  ['toDecimal2', [2.675], '2.68'],
  ['toDecimal2', [1.005], '1.00'],
  ['toDecimal2', [-0.125], '-0.12'],
  ['toDecimal2', ['12.5元'], '12.50'],
  ['toDecimal2', ['abc'], ''],
  ['regFenToYuan', [1990], '19.9'],
  ['regFenToYuan', [57], '0.57'],
  ['regtoyuan', [1990], '19.90'],
  ['regtoyuan', [5], '0.05'],
  ['privatePhone', ['13812345678'], '138****5678'],
  ['privatePhone', ['13812345678', 2], '138******78'],
  ['privatePhone', ['138****5678'], '138****5678'],
  ['cutText', ['存钱😀', 3], '存钱'],
  ['getYearMonth', [now], '2026年03月'],
  ['getMonthDay', [now], '03.5'],
  ['getSpecificTime', [now], '2026-03-5 9:07:3'],
  ['getSpecificTime', [now * 1000], '2026-03-5 9:07:3'],
  ['getYMDTime', [now], '2026.03.5'],
  ['getYMDTime2', [now], '2026-03-5'],
  ['getYMD2', [new Date(2005, 10, 2).getTime()], '5/11/2'],
  ['getYMDTime', [12345678901], undefined],
  ['getYMDTime', ['2024-03-05'], undefined],
  ['getMD', [3725], '62:05'],
  ['getMD', [75.5], '01:15.5'],
  ['getMmSs', [185], '03分05秒'],
  ['getMmSs', [undefined], ''],
  ['formatSeconds', [36005.9], '600:05'],
  ['formatSeconds', ['abc'], undefined],
  ['group', [[1, 2, 3, 4, 5, 6, 7], 6], [[1, 2, 3, 4, 5, 6], [7]]],
  ['calcDHMS', [now + 86461], [1, 0, 1, 1]],
  ['calcDHMS', [now - 1], [0, 0, 0, 0]],
  ['calcDHMS', [undefined], [0, 0, 0, 0]],
]
test.each(cases)('%s%j', (name, input, output) => {
  expect((filters[name] as (...input: unknown[]) => unknown)(...input)).toEqual(output)
})

test.each<[what: string, sent: object, read: object]>([
  ['figures', { price: '990', time_end: '0', banji_id: '7', askNum: '3' }, { price: 990, time_end: 0, banji_id: 7, askNum: 3 }],
  [
    'flags',
    { auth: '0', isGood: '0', like_status: '1', buy_state: '0', huikao: '0' },
    { auth: 0, isGood: 0, like_status: 1, buy_state: 0, huikao: 0 },
  ],
  ['what is empty', { is_follow: '', time_end: '' }, {}],
  ['words', { price: '面议', status: '最新', is_follow: 'N' }, { price: '面议', status: '最新', is_follow: 'N' }],
])('%s that come as text are read for what they are', (_, sent, read) => {
  expect(filters.withNumbers({ list: [sent] })).toEqual({ list: [read] })
})

test('what people have written and what numbers a phone or an order stays text', () => {
  const texts = {
    title: '1984',
    content: '0',
    nick_name: '12',
    mobile: '13812345678',
    order_sn: '202603050001',
    open_id: '10769150350006150715',
  }
  const others = { auth: false, collection: true, sort_id: 0, tags: ['1'] }
  expect(filters.withNumbers({ ...texts, ...others })).toEqual({ ...texts, ...others })
})

const day = 86400
describe('ages', () => {
  test.each([
    [-5, undefined],
    [30, '刚刚'],
    [61, ' 1分钟前'],
    [3600, ' 1小时前'],
    [6 * day, ' 6天前'],
    [10 * day, ' 1周前'],
    [29 * day, '2026-02-04'],
    [45 * day, ' 1月前'],
    [362 * day, '2025-03-08'],
    [800 * day, ' 2年前'],
  ])('getFormatTime of %i seconds', (age, text) => expect(filters.getFormatTime(now - age)).toBe(text))
  test.each([
    [-5, '刚刚'],
    [61, '1分钟前'],
    [2 * 3600, '2小时前'],
    [29 * day, '29天前'],
    [90 * day, '3月前'],
    [91 * day, '很久以前'],
  ])('formatTime of %i seconds', (age, text) => expect(filters.formatTime(now - age)).toBe(text))
})

test.each([
  ['1.0.10', '1.0.9', true],
  ['1.0.9', '1.0.9', false],
  ['1.0.9', '1.0.10', false],
  ['2', '1.9.9', true],
  ['1.0', '1.0.0', false],
])('version %s is newer than %s: %s', (version, than, newer) => expect(isNewer(version, than)).toBe(newer))
