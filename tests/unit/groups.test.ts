import { expect, test, vi } from 'vitest'
import { GoodsType, OrderState, OrderType } from '@/common/codes'
import { groupView } from '@/components/order/groupView'
import { users } from '../../service/account/users'
import { findCourse } from '../../service/course/catalog'
import { transaction } from '../../service/data'
import { canJoin, groupRecord, setGroupEnd } from '../../service/order/groups'
import { createOrder, findOrder, payableOrder, settle } from '../../service/order/orders'
import { purchases } from '../../service/order/purchases'
import { ask } from './callService'

const now = 1000
/** Members are users 1, 2, 3 …, and the first one leads. */
const group = (number: number, total: number, time_end = now + 60) => ({
  info: { number, total, time_end },
  list: Array.from({ length: total }, (_, i) => ({ uid: i + 1, nick_name: `${i + 1}`, role: i ? 2 : 1 })),
})
const guest = undefined

test.each([
  ['a stranger can join', group(3, 2), 9, '距结束 1 2 待邀请 点击一键参团 查看更多课程'],
  ['a guest too', group(3, 2), guest, '距结束 1 2 待邀请 点击一键参团 查看更多课程'],
  ['the leader invites', group(3, 1), 1, '距结束 1 待邀请 待邀请 邀请好友拼单 去首页逛逛'],
  ['a member invites', group(3, 2), 2, '距结束 1 2 待邀请 已参团，邀请好友参团 查看我的拼团'],
  ['members of a full group learn', group(2, 2), 1, '拼团成功 1 2 立即学习 查看更多课程'],
  ['others find it closed', group(2, 2), 9, '拼团成功 1 2 重新拼团 查看更多课程'],
  ['a full group stays so when its time is over', group(2, 2, now), 2, '拼团成功 1 2 立即学习 查看更多课程'],
  ['members have their money back when it is over before', group(3, 2, now), 2, '拼团失败 1 2 待邀请 重新拼团 查看更多课程'],
  ['who came after the last place finds himself', group(3, 5), 5, '拼团成功 1 5 3 立即学习 查看更多课程'],
])('a group shows what holds for who looks at it: %s', (_, record, uid, shown) => {
  const { heading, cells, buttons, isOpen } = groupView(record, uid, now)
  expect([heading, ...cells.map(({ name }) => name), ...buttons.map(({ text }) => text)].join(' ')).toBe(shown)
  expect(isOpen).toBe(heading === '距结束')
})

test('a payment that comes after the time of its group opens the course to nobody', () => {
  const wish = { goods_type: GoodsType.course, goods_id: 106, issue_id: 0 }
  const [leader, late] = [60005, 60007]
  const states = transaction(() => {
    const opened = createOrder(leader, { ...wish, type: OrderType.openGroup, tuan_id: 0 }).order_sn
    settle(opened)
    const { tuan_id } = findOrder(opened)
    const joined = createOrder(late, { ...wish, type: OrderType.joinGroup, tuan_id }).order_sn
    setGroupEnd(tuan_id, 1)
    settle(joined)
    expect(groupRecord(tuan_id).info.total).toBe(1)
    expect(canJoin({ tuan_id, goods_id: 106 }, 60009)).toBe(false)
    return [opened, joined].map((order_sn) => findOrder(order_sn).state)
  })
  expect(states).toEqual([OrderState.groupFailed, OrderState.groupFailed])
  expect([leader, late].map((uid) => purchases.get([uid, 106]))).toEqual([undefined, undefined])
})

test('nobody pays for a group that could not run any more', () => {
  const minute = 60_000
  const end = Date.now() + findCourse(106)!.activity.in! * 1000
  vi.useFakeTimers({ now: end - 5 * minute, toFake: ['Date'] })
  const wish = { goods_type: GoodsType.course, goods_id: 106, issue_id: 0, type: OrderType.openGroup, tuan_id: 0 }
  const { order_sn } = transaction(() => createOrder(60033, wish))
  expect(payableOrder(order_sn, 60033).order_sn).toBe(order_sn)
  vi.setSystemTime(end + 5 * minute)
  expect(() => payableOrder(order_sn, 60033)).toThrow('拼团活动已结束')
  vi.useRealTimers()
})

test('an older order that names a strange group shuts nobody out of his account', async () => {
  const uid = 60030
  const membership = { goods_type: GoodsType.membership, goods_id: 1, type: OrderType.normal, issue_id: 0 }
  transaction(() => settle(createOrder(uid, { ...membership, tuan_id: 77777 }).order_sn))
  expect((await ask(uid, '/mydata/myorderlist')).data.list).toMatchObject([{ state: OrderState.paid }])
  expect((await ask(uid, '/mydata/unincome')).data.money).toBeGreaterThan(0)
})

test('who looks for groups to join makes no user buy: they wait there already, each for a time of its own', async () => {
  const groups = async () => (await ask(60030, '/order/ptlistgoods', { goods_id: 126, page: 1 })).data.list
  const list = await groups()
  expect(new Set(list.map(({ time_end }: { time_end: number }) => time_end)).size).toBe(4)
  for (const { tuan_id, nick_name } of list) {
    const [leader] = (await ask(60030, '/order/ptinfo', { tuan_id })).data.list
    expect([leader.nick_name, users.get(leader.uid)]).toEqual([nick_name, undefined])
  }
  expect(await groups()).toEqual(list)
})
