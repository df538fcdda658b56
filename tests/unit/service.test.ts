// @vitest-environment node
import { expect, test } from 'vitest'
import { users } from '../../service/account/users'
import { Refusal, type Caller } from '../../service/call'
import { findSnapUp } from '../../service/course/catalog'
import { transaction } from '../../service/data'
import { md5 } from '../../service/md5'
import { routes } from '../../service/routes'
import { app } from '../../service/server'

const send = (path: string, fields: Record<string, string>) => app.request(path, { method: 'POST', body: new URLSearchParams(fields) })
/** What the service answers to this user. */
async function ask(uid: number, path: string, fields: object = {}) {
  const sign = md5(`android${uid}${users.get(uid)!.last_time}`)
  return (await send(`/v150${path}`, { ...fields, uid: String(uid), sign })).json()
}
const order = async (uid: number, wish: object): Promise<string> =>
  (await ask(uid, '/order/create', { type: 1, ...wish })).data.info.order_sn

type Handler = (fields: Record<string, string>, caller: Caller) => unknown
test.each([
  ['nothing', undefined],
  ['empty fields', ''],
  ['numbers out of range', '-1'],
  ['long texts', '长'.repeat(5000)],
])('every path answers or refuses when it gets %s', (_, value) => {
  const fields = new Proxy<Record<string, string>>({}, { get: () => value })
  const user = users.get(60060)!
  const faults: string[] = []
  for (const [path, handler] of Object.entries(routes) as [string, Handler][])
    try {
      transaction(() => handler(fields, { user, me: () => user, origin: '' }))
    } catch (error) {
      if (!(error instanceof Refusal)) faults.push(`${path}: ${String(error)}`)
    }
  expect(faults).toEqual([])
})

test('a form of more than 1 MB is refused with a text', async () => {
  expect(await ask(60002, '/my/fankui', { content: 'a'.repeat(1024 * 1024) })).toEqual({ code: 1, msg: '内容过长' })
})

test('only what is sold can be ordered', async () => {
  for (const goods_type of [2, 4, 9, -1])
    expect(await ask(60002, '/order/create', { goods_type, goods_id: 102, type: 1 })).toMatchObject({ code: 1 })
})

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
