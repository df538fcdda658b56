// @vitest-environment jsdom
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { ask } from '@/common/ajax'
import { $startFindTime, $stopFindTime, addIntegral, watchingTimer } from '@/common/points'
import { store } from '@/common/store'
import { toast } from '@/platform/toast'

vi.mock('@/common/ajax', () => ({ ask: vi.fn() }))
const sent = () => vi.mocked(ask).mock.calls.map(([, fields]) => fields)
const tasks = () => sent().map((fields) => (fields as { task_id: number }).task_id)

beforeEach(() => {
  vi.useFakeTimers()
  vi.mocked(ask)
    .mockReset()
    .mockResolvedValue({ integral: 2 } as never)
  store.findLookTime = store.videoLookTime = 0
})
afterEach(() => {
  $stopFindTime()
  vi.useRealTimers()
})

async function read(seconds: number): Promise<void> {
  $startFindTime(1001, 2)
  await vi.advanceTimersByTimeAsync(seconds * 1000)
  $stopFindTime()
}

test.each<[string, carried: number, visits: number[], tasks: number[]]>([
  ['ten seconds on one page, once a visit', 0, [10, 25], [4, 4]],
  ['two short looks are no read page, but count together', 0, [8, 8], []],
  ['the long award comes first, and the count starts again', 295, [16], [6, 4]],
  ['300 seconds in all, over many pages', 0, Array(34).fill(9), [6]],
])('%s', async (_, carried, visits, expected) => {
  store.findLookTime = carried
  for (const seconds of visits) await read(seconds)
  expect(tasks()).toEqual(expected)
})

test('a refused award is not asked for again during the visit, and shows nothing', async () => {
  vi.mocked(ask).mockRejectedValue(new Error())
  toast.value = undefined
  await read(30)
  expect(tasks()).toEqual([4])
  expect(toast.value).toBeUndefined()
})

test.each<[string, carried: number, plays: number[], tasks: number[]]>([
  ['more than ten seconds without a pause, once a video', 0, [10, 10, 11, 20], [5]],
  ['more than 300 seconds over all videos', 290, [10, 1], [7]],
  ['one award starts both counts anew', 0, [311, 1], [5, 7]],
  ['one of them is asked for once a video', 300, [1, 400], [7, 5]],
])('watching: %s', async (_, carried, plays, expected) => {
  store.videoLookTime = carried
  const { start, stop } = watchingTimer(104)
  for (const seconds of plays) {
    start()
    start() // a video may tell twice that it plays
    await vi.advanceTimersByTimeAsync(seconds * 1000)
    stop()
  }
  expect(tasks()).toEqual(expected)
})

test('what an award is for is told, except for a follow', async () => {
  await addIntegral(16, 7, 9)
  await addIntegral(16, 7)
  await addIntegral(14, 7, 9)
  expect(sent()).toEqual([{ task_id: 16, info_id: 7, info_type: 9 }, { task_id: 16 }, { task_id: 14 }])
})
