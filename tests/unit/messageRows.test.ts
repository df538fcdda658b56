// @vitest-environment jsdom
import { expect, test } from 'vitest'
import type { Message } from '@/api/messages'
import { earningLines, rows, type ListedType } from '@/pages/my/newadvices/parts/kinds'

const message = (fields: Partial<Message>) => ({ type: 1, ...fields }) as Message

test.each<[string, Partial<Message>, string[]]>([
  [
    'an order',
    { goods_name: '基金入门', goods_type: 1, order_sn: '20', order_state: 1, yongjin: 1990 },
    ['商品：基金入门', '订单编号：20', '订单类型：课程', '订单状态：订单已结算', '获得普通佣金：19.90元'],
  ],
  ['a book of which little is told', { goods_type: 3, order_state: 5 }, ['订单类型：听书', '订单状态：', '获得普通佣金：--']],
  [
    'a withdrawal',
    { order_state: 4, money: 12000, tixian_time: Date.now() / 1000 },
    ['提现金额： 120.00元', '提现时间： 刚刚', '状态：提现失败'],
  ],
])('earnings: %s', (_, fields, lines) => expect(earningLines(message(fields))).toEqual(lines))

const question = ['/pages/find/listDetails/askDetail/askDetail', { id: 7 }]
const answer = '/pages/find/listDetails/answerDetail/answerDetail'
test.each<[string, Partial<Message> & { type: ListedType }, object]>([
  ['a fan leads to his homepage', { type: 2, uid: 5 }, { target: ['/pages/find/homepage/homepage', { id: 5 }] }],
  [
    'an invitation leads to its question, and says when it came',
    { type: 5, crt_time: Date.now() / 1000 },
    { target: question, time: '刚刚' },
  ],
  ['an answer leads to its question', { type: 8 }, { target: question }],
  ['a notice about an answer names that', { type: 3, id: 9, faxian_type: 5 }, { target: [answer, { id: 9, fid: 7 }] }],
  ['a notice about nothing opens nothing', { type: 3, title: '站务' }, { target: undefined, name: '站务' }],
  ['a mention has its words', { type: 9, nick_name: '小周', content: '<p>谢谢</p>' }, { name: '小周', html: '<p>谢谢</p>' }],
  [
    'a mention tells who it was where a record stands in place of the words',
    { type: 9, faxian_type: 2, content: { account_id: 5, nickname: '小周', usericon: '/5.svg' } },
    { uid: 5, name: '小周', image: '/5.svg', note: '在帖子中@了你' },
  ],
])('%s', (_, fields, row) => expect(rows[fields.type](message({ fid: 7, ...fields }))).toMatchObject(row))

test('an invitation counts the answers that are there', () => {
  const foot = (askNum: number) => rows[5](message({ askNum, publish_time: Date.now() / 1000 })).foot
  expect([foot(3), foot(0)]).toEqual(['3回答 · 刚刚', '刚刚'])
})
