import { expect, test, vi } from 'vitest'

vi.stubEnv('DATA', '')
vi.useFakeTimers({ now: new Date(2026, 0, 5, 21) })
const { lives, stateOf } = await import('../../service/course/lives')
const { findSnapUp, offerTime } = await import('../../service/course/catalog')

test.each([
  [5, 21, ['直播进行中', '即将开播', '已结束']],
  [6, 20, ['已结束', '直播进行中', '已结束']],
  [16, 22, ['直播进行中', '即将开播', '已结束']],
])('broadcasts begin and end in their time, also when the service has run for days: on day %i at %i', (day, hour, states) => {
  vi.setSystemTime(new Date(2026, 0, day, hour, 1))
  expect([1, 2, 5].map((id) => stateOf(lives.find(({ live_id }) => live_id === id)!))).toEqual(states)
})

test.each([
  [5, [true, false]],
  [7, [false, true]],
  [10, [false, false]],
  [12, [true, false]],
  [14, [false, true]],
])('offers begin and end as announced, and come again a week later: on day %i', (day, running) => {
  vi.setSystemTime(new Date(2026, 0, day, 22))
  const isRunning = (id: number) => {
    const { time_start, time_end } = offerTime(findSnapUp(id)!)
    return time_start * 1000 <= Date.now() && Date.now() < time_end * 1000
  }
  expect([1, 2].map(isRunning)).toEqual(running)
})
