import { expect, test, vi } from 'vitest'

vi.stubEnv('DATA', '')
vi.useFakeTimers({ now: new Date(2026, 0, 5, 21), toFake: ['Date'] })
const { lives, stateOf } = await import('../../service/course/lives')
const { courseRecord, findCourse, findSnapUp, offerTime } = await import('../../service/course/catalog')
const { waitingBonds } = await import('../../service/money/bonds')
const { ask } = await import('./callService')

test.each([
  [5, 21, ['直播进行中', '即将开播', '已结束']],
  [6, 20, ['已结束', '直播进行中', '已结束']],
  [16, 22, ['直播进行中', '即将开播', '已结束']],
])('broadcasts begin and end in their time, also when the service has run for days: on day %i at %i', (day, hour, states) => {
  vi.setSystemTime(new Date(2026, 0, day, hour, 1))
  expect([1, 2, 5].map((id) => stateOf(lives.find(({ live_id }) => live_id === id)!))).toEqual(states)
})

test.each([
  [5, [true, false, true]],
  [7, [false, true, true]],
  [8, [false, true, false]],
  [10, [false, false, true]],
  [12, [true, false, true]],
])('offers begin and end as announced, and come again a week later: on day %i', (day, running) => {
  vi.setSystemTime(new Date(2026, 0, day, 22))
  const isRunning = (id: number) => {
    const { time_start, time_end } = offerTime(findSnapUp(id)!)
    return time_start * 1000 <= Date.now() && Date.now() < time_end * 1000
  }
  expect([...[1, 2].map(isRunning), !!courseRecord(findCourse(101)!).xianshigou]).toEqual(running)
})

test('the broadcast that comes next is announced first, and the last one stands first among the old', async () => {
  vi.setSystemTime(new Date(2026, 0, 7, 22, 30))
  const ids = async (live_state: number) =>
    (await ask(60001, '/edudata/liveList', { live_state, page: 1 })).data.list.map(({ live_id }: { live_id: number }) => live_id)
  expect([(await ids(1)).slice(0, 2), (await ids(2)).slice(0, 2)]).toEqual([
    [4, 2],
    [1, 3],
  ])
  expect((await ask(60001, '/edudata/liveData')).data.live_id).toBe(4)
})

test('what happens today has the date of today, also on the morning after the service has started', () => {
  vi.setSystemTime(new Date(2026, 0, 6, 9))
  expect(waitingBonds().map((bond) => bond.ths_old_holder_allot_equity_rd_cbond)).toContain('2026-01-06')
})

test('who has signed up for a broadcast is told once that it begins', async () => {
  const news = async () => (await ask(60002, '/mydata/notifytypelist', { type: 7, page: 1 })).data.list[0].content
  vi.setSystemTime(new Date(2026, 0, 5, 22))
  for (let i = 0; i < 2; i++) await ask(60002, '/edudata/liveRemind', { live_id: 2 })
  const before = await news()
  vi.setSystemTime(new Date(2026, 0, 6, 20, 1))
  expect(await news()).toBe('季报来了，先看哪三处')
  const { list } = (await ask(60002, '/mydata/notifytypelist', { type: 7, page: 1 })).data
  expect(list[1].content).toBe(before)
})

test('each morning at seven another reading comes, and after a month the first one again', async () => {
  const latest = async (day: number, hour: number) => {
    vi.setSystemTime(new Date(2026, 0, day, hour))
    const [first, second] = (await ask(60001, '/edudata/chendu', { page: 1 })).data.list
    return [first.edu_id, first.status, second.edu_id]
  }
  expect(await latest(5, 21)).toEqual([9001, '最新', 9002])
  expect(await latest(6, 6)).toEqual([9001, '最新', 9002])
  expect(await latest(6, 7)).toEqual([9030, '最新', 9001])
  expect(await latest(35, 7)).toEqual([9001, '最新', 9002])
})

test('the reading of the day is as old as its morning, and what is said about it is never older', async () => {
  vi.setSystemTime(new Date(2026, 2, 6, 9))
  const [reading] = (await ask(60001, '/edudata/chendu', { page: 1 })).data.list
  const { list } = (await ask(60001, '/edudata/comment', { edu_id: reading.edu_id, page: 1 })).data
  const seven = new Date(2026, 2, 6, 7).getTime() / 1000
  expect(reading.create_time).toBe(seven)
  expect(list.map(({ create_time }: { create_time: number }) => create_time)).toEqual([seven, seven])
})
