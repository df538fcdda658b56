// @vitest-environment jsdom
import { beforeEach, expect, test, vi } from 'vitest'
import { ask, AskError } from '@/common/ajax'
import { doubtMarks, setMark } from '@/common/marks'

vi.mock('@/common/ajax', async (original) => ({ ...(await original<object>()), ask: vi.fn() }))
const lost = () => Promise.reject(new AskError('', new TypeError('Failed to fetch')))

/** What the service knows of the user's like; each test has an item of its own. */
let isLiked = false
let line: 'good' | 'loses answers' | 'dead' = 'good'
let fid = 0
const tap = (shown?: boolean) => setMark('/faxian/like', { fid }, shown)
const paths = () => vi.mocked(ask).mock.calls.map(([path]) => path)
beforeEach(() => {
  fid++
  isLiked = false
  vi.mocked(ask)
    .mockReset()
    .mockImplementation((async (path: string) => {
      if (path === '/Faxiandata/details') return { islike: Number(isLiked) }
      if (line !== 'dead') isLiked = !isLiked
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
  expect(isLiked).toBe(true)
  expect(paths()).toEqual(asked)
  await tap(true)
  expect(isLiked).toBe(false)
})

test.each([
  ['nobody has told yet', undefined, () => {}],
  ['shows what a guest was told', false, doubtMarks],
  ['shows what was asked for before the last tap', false, () => ((isLiked = false), tap(false))],
])('a like holds when the page %s', async (_, shown, before) => {
  isLiked = true
  await before()
  await tap(shown)
  expect(isLiked).toBe(true)
})
