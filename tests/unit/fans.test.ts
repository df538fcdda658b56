import { expect, test } from 'vitest'
import { GoodsType, OrderType } from '@/common/codes'
import { transaction } from '../../service/data'
import { createOrder, settle } from '../../service/order/orders'
import { ask } from './callService'

const names = async (uid: number, fields: object): Promise<number[]> =>
  (await ask(uid, '/mydata/fans', { grade: -1, ...fields })).data.list.map((fan: { uid: number }) => fan.uid)

test.each([
  ['himself', 60004, true],
  ['his fan', 60033, true],
  ['his inviter', 60001, false],
  ['another fan of his inviter', 60006, false],
  ['nobody', '', false],
])('a user who asks about %s', async (_, uid, isTold) => {
  const asked = [
    await ask(60004, '/mydata/fans', { seeuid: uid, grade: -1 }),
    await ask(60004, '/mydata/progressbar', { id: uid }),
    await ask(60004, '/mydata/fanspopup', { fans_id: uid }),
  ]
  expect(asked.map(({ code, data }) => code === 0 && !!data)).toEqual([isTold, isTold, isTold])
})

test('an order of a fan shows in his row, on his card and in the ranking', async () => {
  const [inviter, fan] = [60011, 60046]
  const row = async () => (await ask(inviter, '/mydata/fans', { seeuid: inviter, grade: 0, sort: 'b_2' })).data.list[0]
  expect(await row()).toMatchObject({ income_today: '0.00' })
  transaction(() =>
    settle(createOrder(fan, { goods_type: GoodsType.course, goods_id: 102, type: OrderType.normal, tuan_id: 0, issue_id: 0 }).order_sn),
  )
  expect(await row()).toMatchObject({ uid: fan, mobile: '130****0046', income_today: '39.80', income_month: '39.80' })
  expect((await ask(inviter, '/mydata/fanspopup', { fans_id: fan })).data).toMatchObject({
    yugu: 0,
    xiadan: expect.any(Number),
    zhiyao_time: '',
  })
  expect((await names(inviter, { seeuid: inviter, sort: 'b_1' })).at(-1)).toBe(fan)
})

test('a search finds by the whole number or WeChat id alone, and among his own fans', async () => {
  const found = ['13000000006', 'manbanpai', '1300000000', 'manban', '13000000033'].map((search) => names(60001, { search }))
  expect(await Promise.all(found)).toEqual([[60006], [60006], [], [], []])
})
