import { expect, test } from 'vitest'
import type { Message } from '@/api/messages'
import { earningLines, personLines } from '@/pages/my/newadvices/parts/kinds'

const message = (fields: Partial<Message>) => ({ type: 1, ...fields }) as Message

test.each<[string, Partial<Message>, string[]]>([
  [
    'an order',
    { goods_name: '基金入门', goods_type: 1, order_sn: '20', order_state: 1, yongjin: 1990 },
    ['商品：基金入门', '订单编号：20', '订单类型：课程', '订单状态：订单已结算', '获得普通佣金：19.90元'],
  ],
  ['a book without a name', { goods_type: 3, order_state: 5 }, ['订单类型：听书', '订单状态：', '获得普通佣金：0.00元']],
  [
    'a withdrawal',
    { order_state: 4, money: 12000, tixian_time: Date.now() / 1000 },
    ['提现金额： 120.00元', '提现时间： 刚刚', '状态：提现失败'],
  ],
])('earnings: %s', (_, fields, lines) => expect(earningLines(message(fields))).toEqual(lines))

test('an invitation counts the answers that are there', () => {
  const lines = (askNum: number) => personLines(message({ type: 5, title: '邀请你回答', askNum, publish_time: 0 })).foot
  expect([lines(3)?.startsWith('3回答 · '), lines(0)?.includes('回答')]).toEqual([true, false])
})
