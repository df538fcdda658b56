// @vitest-environment jsdom
import { expect, test, vi } from 'vitest'
import { ask } from '@/common/ajax'
import { usePagedList } from '@/composables/usePagedList'

vi.mock('@/common/ajax', async (original) => ({ ...(await original<object>()), ask: vi.fn() }))

const items = (from: number, count = 10, total = 20) => ({ list: Array.from({ length: count }, (_, i) => from + i), total })

test('a late answer to an older question does not fall into the list', async () => {
  let answerOld: (data: object) => void = () => {}
  vi.mocked(ask)
    .mockReturnValueOnce(new Promise((done) => (answerOld = done)) as never)
    .mockResolvedValueOnce({ list: ['new'], total: 1 } as never)
  const feed = usePagedList('/system/roundad', {})
  const old = feed.reset()
  await feed.reset(true)
  answerOld({ list: ['old'], total: 1 })
  await old
  expect(feed.list).toEqual(['new'])
})

test('a failed page is asked for again, not skipped', async () => {
  vi.mocked(ask)
    .mockReset()
    .mockResolvedValueOnce(items(0) as never)
    .mockRejectedValueOnce(new Error())
    .mockResolvedValueOnce(items(10) as never)
  const feed = usePagedList('/system/roundad', {})
  await feed.next()
  await feed.next()
  expect(feed.failed).toBe(true)
  await feed.next()
  await feed.next()
  expect(vi.mocked(ask).mock.calls.map(([, fields]) => (fields as { page: number }).page)).toEqual([1, 2, 2])
  expect(feed.list).toHaveLength(20)
  expect(feed.loaded).toBe(true)
})

test('a list that is asked for again keeps its length, and goes on behind it', async () => {
  vi.mocked(ask)
    .mockReset()
    .mockImplementation((async (_: string, { page, page_number }: Record<string, number>) =>
      items((page! - 1) * page_number!, page_number, 30)) as never)
  const feed = usePagedList('/system/roundad', {})
  await feed.next()
  await feed.next()
  await feed.refresh()
  expect(feed.list).toHaveLength(20)
  await feed.next()
  expect(feed.list).toEqual(items(0, 30).list)
})

test('a list whose pages have a fixed size keeps its length too', async () => {
  const pages = [items(0).list, items(10, 4).list]
  vi.mocked(ask)
    .mockReset()
    .mockImplementation((async (_: string, { page }: Record<string, number>) => pages[page! - 1]) as never)
  const feed = usePagedList('/Integral/goodsList', {}, { isFixed: true })
  await feed.next()
  await feed.next()
  await feed.refresh()
  expect(feed.list).toEqual(items(0, 14).list)
  expect(feed.loaded).toBe(true)
})

test('what a new item has pushed onto the next page is not listed twice, and the list still comes to its end', async () => {
  vi.mocked(ask)
    .mockReset()
    .mockResolvedValueOnce(items(0) as never)
    .mockResolvedValueOnce(items(9, 10, 20) as never)
    .mockResolvedValueOnce(items(19, 0, 20) as never)
  const feed = usePagedList('/system/roundad', {})
  for (let i = 0; i < 2; i++) await feed.next((item) => item)
  expect(feed.list).toEqual(items(0, 19).list)
  await feed.next((item) => item)
  expect(feed.loaded).toBe(true)

  vi.mocked(ask)
    .mockResolvedValueOnce(items(0) as never)
    .mockResolvedValueOnce(items(10, 2) as never)
  const nameless = usePagedList('/system/roundad', {})
  for (let i = 0; i < 2; i++) await nameless.next(() => undefined)
  expect(nameless.list, 'rows without an id are all different').toHaveLength(12)
})

test('whoever comes after items that have left the list is not skipped', async () => {
  const people = items(0, 25).list
  vi.mocked(ask)
    .mockReset()
    .mockImplementation((async (_: string, { page, page_number }: Record<string, number>) => ({
      list: people.slice((page! - 1) * page_number!, page! * page_number!),
      total: people.length,
    })) as never)
  const feed = usePagedList('/usersdata/follow', { seeuid: 1 })
  await feed.next()
  people.splice(2, 3)
  for (let i = 0; i < 3; i++) await feed.next()
  expect(feed.list).toEqual(people)
  expect(feed.loaded).toBe(true)
})

test('a page behind the last one ends the list, also where it counts nothing', async () => {
  vi.mocked(ask)
    .mockReset()
    .mockImplementation((async (_: string, { page }: Record<string, number>) => (page === 1 ? items(0, 10, 11) : items(0, 0, 0))) as never)
  const feed = usePagedList('/system/roundad', {})
  for (let i = 0; i < 3; i++) await feed.next()
  expect(ask).toHaveBeenCalledTimes(2)
})

test.each([
  ['a page that is not full, whatever the total says', 15, 40, 15],
  ['the total, as text too', 20, '40', 40],
  ['a hundred rows where nobody counts them', 20, 0, 100],
])('a list of quotations ends with %s', async (_, count, total, length) => {
  vi.mocked(ask)
    .mockReset()
    .mockImplementation(async () => ({ list: Array.from({ length: count }), total }) as never)
  const feed = usePagedList('/licai/quitCbond', {}, { size: 20, endsAt: 100 })
  for (let i = 0; i < 8; i++) await feed.next()
  expect(feed.list).toHaveLength(length)
})
