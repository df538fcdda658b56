import { expect, test } from 'vitest'
import type { PurchaseOrder } from '@/api/order/orders'
import { amountRows } from '@/components/order/amounts'
import { afterPayment, type PaidOrder } from '@/pages/index/order/parts/afterPayment'
import { orderView, receivedOrder } from '@/pages/my/orderList/parts/orderView'

const soon = Math.floor(Date.now() / 1000) + 60
const order = (changes: Partial<PurchaseOrder>): PurchaseOrder => ({
  order_sn: '7',
  goods_id: 102,
  goods_type: 1,
  goods_sort_name: '',
  title: '',
  introduce: '',
  img: '',
  price: 990,
  type: 1,
  state: 1,
  tuan_state: 0,
  tuan_id: 0,
  time_pay_end: soon,
  apple_id: '',
  youhuigou_type: 0,
  youhuigou_edu_id: 0,
  youhuigou_edu_type: 0,
  youhuigou_issue_id: 0,
  ...changes,
})

test.each<[changes: Partial<PurchaseOrder>, texts: string, buttons: string]>([
  [{}, '未支付', '取消订单 继续支付'],
  [{ time_pay_end: soon - 120 }, '未支付 已取消', '删除订单'],
  [{ type: 2, state: 5 }, '已取消', '删除订单'],
  [{ type: 3, state: 2 }, '支付成功', '去学习'],
  [{ goods_type: 2, state: 2 }, '支付成功', ''],
  [{ type: 4, tuan_id: 3 }, '拼团未支付', '取消订单 继续支付'],
  [{ type: 4, state: 2 }, '拼团已支付', '邀请好友 去学习'],
  [{ type: 5, state: 2, tuan_state: 1 }, '拼团成功', '去学习'],
  [{ type: 5, state: 6 }, '拼团失败', ''],
  [{ goods_type: 2, apple_id: 388, state: 2 }, '支付成功', ''],
])('an order tells how it stands and offers what can be done: %o', (changes, texts, buttons) => {
  const view = orderView(receivedOrder(order(changes)))
  expect(view.texts.map(({ text }) => text).join(' ')).toBe(texts)
  expect(view.buttons.map(({ text }) => text).join(' ')).toBe(buttons)
})

test('an order without a deadline never expires', () => {
  expect(receivedOrder(order({ time_pay_end: 0 })).state).toBe(1)
})

const bundle = { goods_type: 4, goods_id: 1, youhuigou_type: 2, youhuigou_issue_id: 31 } as const
const all = '/pages/index/courseAll/courseAll'
test.each<[changes: Partial<PurchaseOrder>, path: string | undefined, query?: object]>([
  [{}, '/pages/index/courseDetail/courseDetail', { id: 102, type: 1 }],
  [{ goods_type: 2, goods_id: 1 }, '/pages/my/member/member'],
  [{ goods_type: 3 }, '/pages/index/tingshuDetail/courseDetail', { id: 102, type: 3 }],
  [{ goods_type: 5 }, '/pages/wealth/details/videoDetail/videoDetail', { id: 102, type: 3 }],
  [
    { goods_type: 4, youhuigou_type: 1, youhuigou_edu_id: 113, youhuigou_edu_type: 3 },
    '/pages/index/courseDetail/courseDetail',
    { id: 113, type: 3 },
  ],
  [{ ...bundle, state: 2 }, all, { id: 3, pageType: 'snapUpRead', issue_id: 31, youhuigou_id: 1 }],
  [{ ...bundle, state: 5 }, all, { id: 3, pageType: 'snapUpRead', issue_id: 31, youhuigou_id: 1 }],
  [bundle, all, { id: 3, pageType: 'snapUp', issue_id: 31, youhuigou_id: 1, orderObj: order(bundle) }],
  [{ goods_type: 4 }, undefined],
])('a tap on the goods of %o opens their own page', (changes, path, query) => {
  expect(orderView(order(changes)).target).toEqual(path && (query ? [path, query] : [path]))
})

const group = '/pages/index/groupDetails/groupDetails'
const success = '/pages/index/paymentSuccess/paymentSuccess'
const course = { buycourse: true, goodsid: 102, title: 'A&B', pageType: '' }
test.each<[changes: Partial<PaidOrder>, path: string, query: object]>([
  [{ type: 4 }, group, { order_sn: '7', edu_id: 102, paySuccess: true }],
  [{ type: 5, tuan_id: 3 }, group, { tuan_id: 3, edu_id: 102, paySuccess: true }],
  [{ type: 5 }, group, { order_sn: '7', edu_id: 102, paySuccess: true }],
  [{ goods_type: 2 }, success, { buyvip: true }],
  [{ type: 3 }, success, course],
  [{ pageType: 'snapUp' }, success, { ...course, pageType: 'snapUp' }],
])('a payment for %o leads on', (changes, path, query) => {
  expect(afterPayment({ type: 1, goods_type: 1, order_sn: '7', goods_id: 102, title: 'A&B', ...changes })).toMatchObject({ path, query })
})

const prices = { price: 990, price_system: 9900, price_yh: 8910 }
test.each<[...Parameters<typeof amountRows>, string]>([
  [prices, 1, false, '课程价格 99.00, 优惠价格 89.10, 需支付 9.90'],
  [prices, 3, false, '课程价格 99.00, 限时优惠 89.10, 需支付 9.90'],
  [{ price: 990, price_system: 990, price_yh: 0 }, 1, false, '课程价格 9.90, 需支付 9.90'],
  [{ price: 51800 }, 1, true, '会员价格 518.00'],
])('the bill of %o, type %i', (amounts, type, isMembership, bill) => {
  const rows = amountRows(amounts, type, isMembership)
  expect(rows.map(({ label, yuan }) => `${label} ${yuan}`).join(', ')).toBe(bill)
})
