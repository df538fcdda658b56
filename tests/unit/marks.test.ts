// @vitest-environment jsdom
import { beforeEach, expect, test, vi } from 'vitest'
import { ask, AskError } from '@/common/ajax'
import { CollectionType } from '@/common/codes'
import { doubtMarks, setMark } from '@/common/marks'

vi.mock('@/common/ajax', async (original) => ({ ...(await original<object>()), ask: vi.fn() }))
const lost = () => Promise.reject(new AskError('', new TypeError('Failed to fetch')))

/** What the service knows of the user's vote: 1 likes, 2 dislikes. Each test has an item of its own. */
let islike = 0
let line: 'good' | 'loses answers' | 'dead' = 'good'
let fid = 0
const tap = (shown?: boolean) => setMark('/faxian/like', { fid }, shown)
const tapDislike = (shown: boolean) => setMark('/faxian/dislike', { fid }, shown)
const paths = () => vi.mocked(ask).mock.calls.map(([path]) => path)
beforeEach(() => {
  fid++
  islike = 0
  vi.mocked(ask)
    .mockReset()
    .mockImplementation((async (path: string) => {
      if (path === '/Faxiandata/details') return { islike }
      const vote = path === '/faxian/like' ? 1 : 2
      if (line !== 'dead') islike = islike === vote ? 0 : vote
      return line === 'good' ? {} : lost()
    }) as never)
})

test.each([
  ['has worked', 'loses answers', ['/faxian/like', '/Faxiandata/details']],
  ['never arrived', 'dead', ['/faxian/like', '/Faxiandata/details', '/faxian/like']],
] as const)('a like whose answer was lost holds with the next tap, when it %s', async (_, first, asked) => {
  line = first
  await expect(tap(false)).rejects.toThrow()
  line = 'good'
  await tap(false)
  expect(islike).toBe(1)
  expect(paths()).toEqual(asked)
  await tap(true)
  expect(islike).toBe(0)
})

test('a like holds after a dislike whose answer was lost, and a dislike after a like', async () => {
  for (const [vote, first, then] of [
    [1, tapDislike, tap],
    [2, tap, tapDislike],
  ] as const) {
    islike = vote
    line = 'loses answers'
    await expect(first(false)).rejects.toThrow()
    line = 'good'
    await then(true) // the page still shows the vote that has ended
    expect(islike).not.toBe(vote)
    await then(false)
    expect(islike).toBe(vote)
  }
})

test.each([
  ['nobody has told yet', undefined, () => {}],
  ['shows what a guest was told', false, doubtMarks],
  ['shows what was asked for before the last tap', false, () => ((islike = 0), tap(false))],
])('a like holds when the page %s', async (_, shown, before) => {
  islike = 1
  await before()
  await tap(shown)
  expect(islike).toBe(1)
})

test('what is collected already stays so where a service says it with 1', async () => {
  vi.mocked(ask).mockResolvedValue({ collection: 1 } as never)
  await setMark('/users/collection', { id: fid, type: CollectionType.item }, undefined)
  expect(paths()).toEqual(['/Faxiandata/details'])
})
