// @vitest-environment jsdom
import { expect, test, vi } from 'vitest'
import { effectScope } from 'vue'
import { ask } from '@/common/ajax'
import { progressName, useFans } from '@/components/earnings/useFans'

vi.mock('@/common/ajax', async (original) => ({ ...(await original<object>()), ask: vi.fn() }))

test('a fan whose progress is lost keeps his row, and the others get theirs, once', async () => {
  const asked: number[] = []
  vi.mocked(ask).mockImplementation((async (path: string, fields: { id: number; page: number }) => {
    if (path === '/mydata/fans') return { list: [1, 2].map((i) => ({ uid: fields.page * 10 + i })), total: 4, info: {} }
    asked.push(fields.id)
    if (fields.id === 11) throw new Error()
    return { pct: 40, grade_now: fields.id % 2 }
  }) as never)
  const { feed } = effectScope().run(() => useFans({ grade: -1 }))!
  await feed.next()
  await feed.next()
  await vi.waitFor(() => expect(feed.list.at(-1)!.pct).toBe(40))
  expect(asked).toEqual([11, 12, 21, 22])
  expect(feed.list.map(progressName)).toEqual(['进度', 'vip进度', '团长进度', 'vip进度'])
})
