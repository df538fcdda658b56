import { inflateSync } from 'node:zlib'
import { expect, test, vi } from 'vitest'

vi.stubEnv('DATA', '')
vi.useFakeTimers({ now: new Date(2026, 0, 20, 12), toFake: ['Date'] })
const { app } = await import('../../service/server')
const { users, userInfo } = await import('../../service/account/users')
const { md5 } = await import('../../service/md5')

const header = { 'VERSION-SOURCE': '1.0.9' }
async function ask(uid: number, path: string, fields: Record<string, string | number | boolean> = {}) {
  const sign = md5(`android1.0.9${uid}${users.get(uid)!.last_time}`)
  const body = new URLSearchParams(Object.entries({ ...fields, uid, sign }).map(([name, value]): [string, string] => [name, String(value)]))
  return (await app.request(`/v150${path}`, { method: 'POST', headers: header, body })).json()
}
const [joined, lastDay, graduate] = [60006, 60032, 60025]
const answer = (uid: number, shijuan_id: number, shiti_id: number, answer: string, finish = false) =>
  ask(uid, '/edudata/shijuanjilu', { issue_id: '', shijuan_id, shiti_id, answer, score: 10, tiku_id: 0, finish })

test('the exam is shut until the last day of the camp, and finishing it opens the diploma for good', async () => {
  expect((await ask(joined, '/edudata/shijuan', { xunlianying_id: 101 })).msg).toBe('请等待解锁')
  expect((await answer(joined, 2, 210, 'A', true)).msg).toBe('现在还不能作答')
  const status = async () => (await ask(lastDay, '/edudata/unlockstatus', { edu_id: 101 })).data
  expect(await status()).toEqual({ huikao: true, biyezheng: false })
  await answer(lastDay, 2, 201, 'A')
  expect((await status()).biyezheng).toBe(false)
  await answer(lastDay, 2, 210, 'A', true)
  const passed = await status()
  expect(passed).toMatchObject({ biyezheng: true, biye_time: Math.floor(Date.now() / 1000) })
  vi.advanceTimersByTime(3000)
  await answer(lastDay, 2, 210, 'D', true)
  expect(await status()).toEqual(passed)
})

test('another try counts once it is finished', async () => {
  const answers = async () => {
    const { shijuan } = (await ask(graduate, '/edudata/shijuan', { xunlianying_id: 101 })).data
    return shijuan.shiti.map((question: { user_answer?: string }) => question.user_answer).join('')
  }
  const first = await answers()
  expect(first).toMatch(/^[A-D]{10}$/)
  const other = first[0] === 'A' ? 'B' : 'A'
  await answer(graduate, 2, 201, other)
  expect(await answers()).toBe(first)
  await answer(graduate, 2, 210, first[9]!, true)
  expect(await answers()).toBe(other + first.slice(1))
})

test('a paper comes back with the last answer to each question, and without its options', async () => {
  await answer(joined, 3, 301, 'A')
  await answer(joined, 3, 301, 'B')
  expect((await answer(joined, 3, 302, 'X')).code).toBe(1)
  const { shiti } = (await ask(joined, '/edudata/shijuaninfo', { shijuan_id: 3 })).data.shijuan
  expect(shiti.map((question: { user_answer?: string }) => question.user_answer)).toEqual(['B', undefined, undefined, undefined])
  expect(shiti[0]).not.toHaveProperty('selects')
})

test('an achievement card needs finished homework, and ranks by who was first', async () => {
  const card = (uid: number) => ask(uid, '/edudata/chengjiu', { issue_id: '', task_id: 10104, shijuan_id: 1, edu_id: 101 })
  expect((await card(joined)).msg).toBe('请先完成作业')
  for (const uid of [graduate, joined]) {
    await answer(uid, 1, 110, 'D', true)
    vi.advanceTimersByTime(2000)
  }
  expect((await card(graduate)).data.info.ranking).toBe(1)
  expect((await card(joined)).data.info).toMatchObject({ ranking: 2, yingqi_title: '1月营', task_number: 0 })
})

test('the invitation is a picture that leads into the app with the code of the user', async () => {
  const { encode } = await import('uqr')
  const bytes = Buffer.from((await ask(joined, '/usersdata/qrcode', { type: 2 })).data.qrcode, 'base64')
  const side = bytes.readUInt32BE(16)
  const rows = inflateSync(bytes.subarray(41, 41 + bytes.readUInt32BE(33)))
  const link = `http://localhost/h5/#/pages/tabbar/index/index?shareCode=${userInfo(users.get(joined)!).invitecode}`
  const { data, size } = encode(link, { border: 2 })
  const scale = side / size
  const isDark = (x: number, y: number) => !(rows[y * (1 + Math.ceil(side / 8)) + 1 + (x >> 3)]! & (128 >> (x & 7)))
  expect(data.map((cells, y) => cells.map((_, x) => isDark(x * scale, y * scale)))).toEqual(data)
})
