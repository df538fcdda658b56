import { expect, test, vi } from 'vitest'
import { CommissionState, GoodsType, OrderType } from '@/common/codes'
import { changeUser, users } from '../../service/account/users'
import { transaction } from '../../service/data'
import { claimOrder, commissionsOf } from '../../service/earnings/commissions'
import { outsideOrder } from '../../service/earnings/sampleCommissions'
import { setGroupEnd } from '../../service/order/groups'
import { createOrder, findOrder, settle } from '../../service/order/orders'
import { ask } from './callService'

const buy = (uid: number, goods_id: number, type: OrderType = OrderType.normal): string =>
  transaction(() => {
    const { order_sn } = createOrder(uid, { goods_type: GoodsType.course, goods_id, type, tuan_id: 0, issue_id: 0 })
    settle(order_sn)
    return order_sn
  })
const moneyOf = async (uid: number, path: string, fields = {}) => (await ask(uid, path, fields)).data.money
const figures = async (uid: number) => {
  const { month, today } = (await ask(uid, '/mydata/myincome', { type: 1 })).data
  const [last] = (await ask(uid, '/mydata/reportdtotal', { type: 1, time_start: '' })).data
  return [await moneyOf(uid, '/mydata/unincome'), month.fans, today.fans, last?.fans ?? 0, today.number]
}

test('a purchase brings the inviter the same sum wherever it is told, and a free one nothing', async () => {
  const [fan, inviter] = [60039, 60008]
  expect(await figures(inviter)).toEqual([0, 0, 0, 0, 0])
  buy(fan, 102)
  buy(fan, 119)
  expect(await figures(inviter)).toEqual([3980, 3980, 3980, 3980, 1])
  const { list } = (await ask(inviter, '/mydata/notifytypelist', { type: 1, son_type: 1, page: 1 })).data
  expect(list).toMatchObject([{ yongjin: 3980, goods_type: 1, order_state: 2 }])
  expect(await moneyOf(fan, '/mydata/unincome')).toBe(1990)
})

test('what an order brings can be withdrawn after ten days, and the inviter hears of it then', async () => {
  const inviter = 60008
  buy(60041, 102)
  const money = async () => [await moneyOf(inviter, '/mydata/unincome'), await moneyOf(inviter, '/mydata/txmoney')]
  const news = async () => (await ask(inviter, '/mydata/notify')).data.list[0]
  const [waiting] = await money()
  expect(await news()).toMatchObject({ title: '你推荐的好友购买了课程' })
  vi.useFakeTimers({ now: Date.now() + 10 * 86_400_000, toFake: ['Date'] })
  expect(await money()).toEqual([0, waiting])
  expect(await news()).toMatchObject({ title: '一笔佣金已结算', state: 0 })
  vi.useRealTimers()
})

test('of two people only one can be the inviter of the other', async () => {
  const [first, second] = [60059, 60051]
  expect(await ask(first, '/Users/bindinvite', { binduid: second })).toMatchObject({ code: 0 })
  expect(await ask(second, '/Users/bindinvite', { binduid: first })).toMatchObject({ code: 1 })
  expect(users.get(second)!.inviter).toBeUndefined()
})

test('nobody earns by a group that has failed', () => {
  const [fan, inviter] = [60040, 60008]
  const order_sn = buy(fan, 106, OrderType.openGroup)
  const earned = () => commissionsOf(inviter).find((row) => row.order_sn === order_sn)!
  expect(earned().total).toBeGreaterThan(0)
  transaction(() => setGroupEnd(findOrder(order_sn).tuan_id, 1))
  expect(earned()).toMatchObject({ state: CommissionState.invalid, total: 0, subsidy: 0 })
})

test('an outside order goes to the first who asks for it', () => {
  const claims = [60012, 60013, 60012].map((uid) => transaction(() => claimOrder(outsideOrder, uid)))
  expect(claims).toEqual([true, false, true])
  expect(commissionsOf(60012).some(({ order_sn }) => order_sn === outsideOrder)).toBe(true)
})

test('a withdrawal is refused until an account is bound, and takes its money once', async () => {
  const uid = 60003
  const balance: number = await moneyOf(uid, '/mydata/txmoney')
  const withdraw = async (money: number | string) => (await ask(uid, '/my/tx', { money, platform: 1 })).msg
  expect(await withdraw(100)).toBe('请先绑定支付宝')
  transaction(() => changeUser(users.get(uid)!, { alipay: 'ahzhe@example.com' }))
  const refused = [await withdraw(99), await withdraw('x'), await withdraw(-100), await withdraw(balance + 1)]
  expect(refused).toEqual(['最低提现1元', '最低提现1元', '最低提现1元', '余额不足'])
  expect([await withdraw(balance), await withdraw(100)]).toEqual(['', '不能重复申请'])
  expect(await moneyOf(uid, '/mydata/txmoney')).toBe(0)
  expect(await moneyOf(uid, '/mydata/income', { state: 0 })).toBe(balance)
})

test('an exchange costs what the service asks, and adds its days', async () => {
  const uid = 60004
  const balance: number = await moneyOf(uid, '/mydata/txmoney')
  const end = async (): Promise<number> => (await ask(uid, '/usersdata/ismember')).data.time_end
  const before = await end()
  const refused = [
    (await ask(uid, '/mydata/exchangeMember', { day: 3650 })).msg,
    (await ask(uid, '/mydata/exchangeMember', { day: 8 })).msg,
  ]
  expect(refused).toEqual(['余额不足', '请选择兑换天数'])
  expect(await ask(uid, '/mydata/exchangeMember', { day: 7 })).toMatchObject({ code: 0 })
  expect([balance - (await moneyOf(uid, '/mydata/txmoney')), (await end()) - before]).toEqual([1500, 7 * 86400])
})

test('a day and a month that a phone elsewhere asks for are its own', async () => {
  const uid = 60001
  /** When the day that begins here begins so many hours ahead of UTC. */
  function elsewhere(time: number, hours: number): number {
    const date = new Date(time * 1000)
    return Date.UTC(date.getFullYear(), date.getMonth(), date.getDate(), -hours) / 1000
  }
  const [{ day, number }] = (await ask(uid, '/mydata/reportdtotal', { type: '', time_start: '' })).data
  for (const hours of [-10, 8])
    expect((await ask(uid, '/mydata/reportdtotal', { type: '', time_start: elsewhere(day, hours) })).data).toMatchObject([{ day, number }])
  const [month] = (await ask(uid, '/mydata/reportm', { type: 0, time_type: 1, time_start: '' })).data
  const picked = { type: 0, time_type: 4, time_start: elsewhere(month.time_start, 8) }
  expect((await ask(uid, '/mydata/reportm', picked)).data).toEqual([month])
})
