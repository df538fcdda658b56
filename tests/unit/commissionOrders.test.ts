import { expect, test } from 'vitest'
import { orderFilter } from '@/pages/my/orderdetails/parts/orderFilter'
import { outsideOrder } from '../../service/earnings/sampleCommissions'
import { ask } from './callService'

const time = (...date: [number, number, number, number?, number?, number?]) => new Date(...date).getTime() / 1000
test.each([
  ['', '2021-12', 0, time(2021, 11, 31, 23, 59, 59)],
  ['', '2024-02', 0, time(2024, 1, 29, 23, 59, 59)],
  ['2021-03', '', time(2021, 2, 1), 0],
  ['2021-03', '2020-12', time(2021, 2, 1), time(2020, 11, 31, 23, 59, 59)],
])('the months from "%s" to "%s" are asked for whole', (start, end, start_time, end_time) => {
  expect(orderFilter(-1, { order_type: 0, income_type: 0, start, end })).toMatchObject({ start_time, end_time })
})

test('each filter leaves out orders, and the sums are those of what is left', async () => {
  const list = async (fields: object) => (await ask(60001, '/mydata/orderlist', { page_number: 1000, ...fields })).data
  const all = await list({})
  const parts = (name: string, codes: number[]) => Promise.all(codes.map((code) => list({ [name]: code })))
  for (const [name, codes] of Object.entries({ state: [0, 1, 2], order_type: [1, 2, 3], income_type: [1, 2] })) {
    const found = await parts(name, codes)
    for (const sum of ['total', 'total_price', 'income_price'])
      expect(
        found.reduce((all, part) => all + part[sum], 0),
        `${name} ${sum}`,
      ).toBe(all[sum])
    for (const part of found) expect(part.total, name).toBeGreaterThan(0)
  }
  const [first] = all.list
  expect(await list({ search: first.order_sn })).toMatchObject({ total: 1, income_price: first.total })
})

test('an outside order tells the second who asks that there is none for him', async () => {
  const claim = async (uid: number) => (await ask(uid, '/?s=Ucenter/findSearchOrder', { order_sn: outsideOrder, token: '' })).status
  expect([await claim(60014), await claim(60015)]).toEqual([1, 0])
})
