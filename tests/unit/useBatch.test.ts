// @vitest-environment jsdom
import { expect, test, vi } from 'vitest'
import { ask } from '@/common/ajax'
import { useBatch } from '@/pages/tabbar/wealth/parts/useBatch'

vi.mock('@/common/ajax', () => ({ ask: vi.fn(), tellFailure: vi.fn() }))
vi.useFakeTimers()

test('batches follow each other, begin again after a short or empty one, and a lost one is neither shown nor skipped', async () => {
  const batch = useBatch('/edudata/project', { interested: 1 }, 3)
  const seen: [page: number, shown: number][] = []
  for (const count of [3, 3, 'lost', 3, 2, 3, 0, 3] as const) {
    const answer = vi.mocked(ask).mockReset()
    if (count === 'lost') answer.mockRejectedValue(new Error())
    else answer.mockResolvedValue({ list: Array.from({ length: count }, (_, i) => ({ edu_id: i })) } as never)
    await (batch.list ? batch.next() : batch.load())
    vi.runAllTimers() // the button rests for a moment
    seen.push([(answer.mock.calls[0]![1] as { page: number }).page, batch.list!.length])
  }
  expect(seen).toEqual([
    [1, 3],
    [2, 3],
    [3, 3],
    [3, 3],
    [4, 2],
    [1, 3],
    [2, 0],
    [1, 3],
  ])
})
