import { expect, test, vi } from 'vitest'
import { findSnapUp } from '../../service/course/catalog'
import { md5 } from '../../service/md5'
import { ask, send } from './callService'

const order = async (uid: number, wish: object): Promise<string> =>
  (await ask(uid, '/order/create', { type: 1, ...wish })).data.info.order_sn

test('an offer sells no more places than it has, however many have ordered', async () => {
  findSnapUp(1)!.number = 3 // one is sold already
  const buyers = [60002, 60004, 60008, 60010]
  const orders = await Promise.all(buyers.map((uid) => order(uid, { goods_type: 4, goods_id: 1, issue_id: 31 })))
  const prepared = await Promise.all(orders.slice(0, 3).map((order_sn, i) => ask(buyers[i]!, '/pay/wxpay', { order_sn })))
  const paid = await Promise.all(prepared.map(({ data }) => send('/provider/pay', data)))
  expect(paid.map(({ status }) => status)).toEqual([200, 200, 400])

  const balance = await ask(60010, '/wallet/amount')
  const payment = { order_sn: orders[3], paypwd: md5('123456') }
  expect(await ask(60010, '/pay/vantel', payment)).toEqual({ code: 1, msg: '福利活动已结束，请联系群里班主任' })
  expect(await ask(60010, '/wallet/amount')).toEqual(balance)
})

test('a receipt of the App Store counts once, and for its buyer alone', async () => {
  const plan = { goods_type: 2, goods_id: 1 }
  const { transactionReceipt: receipt_data } = await (await send('/provider/purchase', { productid: 'vvip_388', username: '60012' })).json()
  const handIn = async (uid: number) => ask(uid, '/pay/apple', { receipt_data, order_sn: await order(uid, plan) })
  const endOf = async (uid: number) => (await ask(uid, '/usersdata/ismember')).data.time_end

  expect(await handIn(60012)).toMatchObject({ code: 0 })
  const [end, other] = [await endOf(60012), await endOf(60014)]
  expect(await handIn(60012)).toMatchObject({ code: 0 })
  expect(await handIn(60014)).toEqual({ code: 1, msg: '购买凭证无效' })
  expect([await endOf(60012), await endOf(60014)]).toEqual([end, other])
})

const password = md5('123456')
const prepare = async (uid: number, order_sn: string) => (await ask(uid, '/pay/wxpay', { order_sn })).data
const payWithCoins = (uid: number, order_sn: string) => ask(uid, '/pay/vantel', { order_sn, paypwd: password, os: 'android' })
const coinsOf = async (uid: number) => (await ask(uid, '/wallet/amount', { system: 'android' })).data.vantel

test('a payment prepared earlier takes no money for what has been paid since, by this order or another one', async () => {
  const uid = 60002
  const book = { goods_type: 3, goods_id: 129 }
  const [full, member] = [await order(uid, book), await order(uid, { ...book, type: 2 })]
  const prepared = [await prepare(uid, full), await prepare(uid, member)]
  const before = await coinsOf(uid)
  expect(await payWithCoins(uid, member)).toMatchObject({ code: 0 })
  for (const payment of prepared) expect((await send('/provider/pay', payment)).status).toBe(400)
  expect(await coinsOf(uid)).toBe(before - 2840)

  const other = await prepare(uid, await order(uid, { goods_type: 1, goods_id: 104 }))
  const told = [await send('/provider/pay', other), await send('/provider/pay', other)]
  expect(told.map(({ status }) => status)).toEqual([200, 200])
})

test('a membership is not given back because its address names a group that has failed', async () => {
  const uid = 60042
  const states = async (of: number) => (await ask(of, '/mydata/myorderlist')).data.list as { state: number; tuan_id: number }[]
  const { tuan_id } = (await states(60020)).find(({ state }) => state === 6)!
  for (const type of [1, 5]) {
    const order_sn = await order(uid, { goods_type: 2, goods_id: 1, type, tuan_id })
    await send('/provider/pay', await prepare(uid, order_sn))
  }
  expect((await states(uid)).map(({ state }) => state)).toEqual([2, 2])
})

test('an order whose time to pay is over is told as closed', async () => {
  const order_sn = await order(60044, { goods_type: 1, goods_id: 104 })
  const stateAfter = async (hours: number) => {
    vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + hours * 60 * 60 * 1000 })
    const { data } = await ask(60044, '/mydata/orderInfo', { order_sn })
    vi.useRealTimers()
    return data.info.state
  }
  expect([await stateAfter(1.9), await stateAfter(2.1)]).toEqual([1, 4])
})

test("a balance never falls below nothing, and what it can't pay stays unpaid", async () => {
  const uid = 60036 // has 5.00
  const order_sn = await order(uid, { goods_type: 1, goods_id: 104 })
  expect(await payWithCoins(uid, order_sn)).toEqual({ code: 1, msg: '余额不足' })
  expect(await coinsOf(uid)).toBe(500)
  expect((await ask(uid, '/mydata/orderInfo', { order_sn })).data.info.state).toBe(1)
})

test('a payment that comes after its order was deleted opens the course, and brings the order back', async () => {
  const uid = 60024
  const order_sn = await order(uid, { goods_type: 1, goods_id: 104 })
  const payment = await prepare(uid, order_sn)
  await ask(uid, '/order/cancel', { order_sn })
  await ask(uid, '/order/del', { order_sn })
  const list = async () => (await ask(uid, '/mydata/myorderlist')).data.list
  expect(await list()).toEqual([])
  expect((await send('/provider/pay', payment)).status).toBe(200)
  expect(await list()).toMatchObject([{ order_sn, state: 2 }])
  expect((await ask(uid, '/edudata/videodetails', { edu_id: 104 })).data.auth).toBe(true)
})

test('a recharge reaches the balance when it is paid, once, and the records add up to what the user has', async () => {
  const uid = 60001
  const total = async () => {
    const { vantel, shop } = (await ask(uid, '/wallet/amount', { system: 'android' })).data
    return vantel + shop
  }
  const records = async (state: number) => (await ask(uid, '/wallet/records', { state, page_number: 1000 })).data.list
  const before = await total()
  const { data: payment } = await ask(uid, '/pay/chongzhiwx', { goods_id: 2 })
  expect(await total()).toBe(before)
  await send('/provider/pay', payment)
  await send('/provider/pay', payment)
  expect(await total()).toBe(before + 990)
  const all = await records(0)
  expect(all.reduce((sum: number, { amount }: { amount: number }) => sum + amount, 0)).toBe(before + 990)
  expect((await records(1)).length + (await records(2)).length).toBe(all.length)
})

const buyInStore = async (productid: string, username = '') => {
  const reply = await send('/provider/purchase', { productid, username })
  return (await reply.json()).transactionReceipt as string
}
test('a receipt brings what it was paid for: coins to whoever has them first, and a year each time one was paid', async () => {
  const uid = 60016
  const order_sn = await order(uid, { goods_type: 2, goods_id: 1 })
  const coins = await buyInStore('tindel_6')
  expect(await ask(uid, '/pay/apple', { receipt_data: coins, order_sn })).toMatchObject({ code: 1 })
  expect(await ask(uid, '/pay/apple', { receipt_data: await buyInStore('vvip_388', String(uid)) })).toMatchObject({ code: 1 })

  const balance = async () => (await ask(uid, '/wallet/amount', { system: 'ios' })).data.vantel
  const before = await balance()
  for (const user of [uid, uid, 60017]) await ask(user, '/pay/apple', { receipt_data: coins })
  expect(await balance()).toBe(before + 600)

  for (let i = 0; i < 2; i++) await ask(uid, '/pay/apple', { receipt_data: await buyInStore('vvip_388', String(uid)), order_sn })
  const { data: periods } = await ask(uid, '/usersdata/memberorder')
  expect(periods).toHaveLength(2)
  expect(periods[0].time_start).toBe(periods[1].time_end)
})

test('an exchange code works once, for one user, until it ends', async () => {
  const exchange = async (uid: number, exchange_code: string) => (await ask(uid, '/my/exchangemember', { exchange_code })).msg
  const told = await exchange(60018, ' month4t8q')
  expect(told).toMatch(/^兑换成功，会员有效期至\d{4}-\d\d-\d\d$/)
  expect(await exchange(60018, 'MONTH4T8Q')).toBe(told) // the first answer may have been lost
  expect(await exchange(60019, 'MONTH4T8Q')).toBe('该兑换码已被使用')
  expect(await exchange(60019, 'LATE6H5F')).toBe('该兑换码已过期')
  expect(await exchange(60019, ' ')).toBe('兑换码有误，请核对后再试')
  expect((await ask(60019, '/usersdata/ismember')).data.ismember).toBe(0)
})
