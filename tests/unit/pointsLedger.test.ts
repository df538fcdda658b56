import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { PointsTask } from '@/common/codes'
import { createUser, users } from '../../service/account/users'
import { transaction } from '../../service/data'
import { pointsRoutes } from '../../service/order/routes/points'

type Path = keyof typeof pointsRoutes
let uid: number
/** Asks as the test's own user. */
const ask = (path: Path, fields: Record<string, string | number> = {}): any => {
  const user = users.get(uid)!
  const texts = Object.fromEntries(Object.entries(fields).map(([name, value]) => [name, String(value)]))
  return transaction(() => pointsRoutes[path](texts as never, { user, me: () => user, origin: '', platform: 'android', tell() {} }))
}
const total = () => ask('/Integral/dataList').total
const earn = (task_id: number) => ask('/Integral/addIntegral', { task_id }).integral

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2024, 2, 8, 23, 59) })
  const user = createUser('19912345678')
  uid = user.uid
  users.put(uid, user)
})
afterEach(() => vi.useRealTimers())

test('the days in a row grow past midnight, and a missed day ends them', () => {
  const signIn = (day: number, hour: number) => {
    vi.setSystemTime(new Date(2024, 2, day, hour))
    return ask('/Integral/doSignin')
  }
  expect(signIn(8, 23)).toEqual({ get_integral: 5, continuous_day: 1, tomorrow: 6 })
  expect(signIn(8, 23)).toEqual({ get_integral: 5, continuous_day: 1, tomorrow: 6 }) // and brings nothing more
  expect(signIn(9, 0)).toEqual({ get_integral: 6, continuous_day: 2, tomorrow: 7 })
  expect(signIn(11, 9)).toEqual({ get_integral: 5, continuous_day: 1, tomorrow: 6 })
  expect(total()).toBe(16)
})

test('a task brings points as often as it says, the daily ones again on the next day', () => {
  const tries = () => Array.from({ length: 4 }, () => earn(PointsTask.comment))
  expect(tries()).toEqual([5, 5, 5, 0])
  expect([earn(PointsTask.register), earn(PointsTask.register)]).toEqual([100, 0])
  vi.setSystemTime(new Date(2024, 2, 9, 0, 1))
  expect(tries()).toEqual([5, 5, 5, 0])
  expect(earn(PointsTask.register)).toBe(0)
})

test('nobody gets points by asking for what the service sees for itself', () => {
  expect([PointsTask.signIn, PointsTask.invite, PointsTask.avatar, 19].map(earn)).toEqual([0, 0, 0, 0])
})

const home = { username: '小麦', mobile: '13812345678', address: '1号', province: 330000, city: 330100, area: 330106 }
test('a refused exchange takes neither points nor stock', () => {
  const pens = { id: 10 }
  const left = () => ask('/Integral/goodsDetail', pens).amount
  const before = left()
  expect(() => ask('/Integral/exchange', pens)).toThrow('请填写收货信息')
  ask('/Integral/saveAddress', home)
  expect(() => ask('/Integral/exchange', pens)).toThrow('积分不足')
  for (let day = 1; day < 30; day++) {
    vi.setSystemTime(new Date(2024, 2, day))
    for (let i = 0; i < 3; i++) earn(PointsTask.comment)
  }
  expect(() => ask('/Integral/exchange', { id: 6 })).toThrow('商品已兑完')
  expect([total(), left()]).toEqual([435, before])
  ask('/Integral/exchange', pens)
  expect([total(), left()]).toEqual([335, before - 1])
})

test.each([
  ['a saved place stays when none is picked', { province: 0, city: 0, area: 0 }, '浙江省 杭州市 西湖区'],
  ['a city of another province is refused', { province: 320000 }, undefined],
  ['a number that nobody can have is refused', { mobile: '12812345678' }, undefined],
])('%s', (_, change, region) => {
  ask('/Integral/saveAddress', home)
  const save = () => ask('/Integral/saveAddress', { ...home, ...change, address: '2号' })
  if (region) save()
  else expect(save).toThrow()
  expect(ask('/Integral/getAddress')).toMatchObject({ region: '浙江省 杭州市 西湖区', address: region ? '2号' : '1号' })
})
