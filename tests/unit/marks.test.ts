// @vitest-environment jsdom
import { expect, test, vi } from 'vitest'
import { ask, AskError } from '@/common/ajax'
import { setMark } from '@/common/marks'

vi.mock('@/common/ajax', async (original) => ({ ...(await original<object>()), ask: vi.fn() }))
const lost = () => Promise.reject(new AskError('', new TypeError('Failed to fetch')))

test.each([
  ['has worked', true, ['/faxian/like', '/Faxiandata/details']],
  ['never arrived', false, ['/faxian/like', '/Faxiandata/details', '/faxian/like']],
])('a like whose answer was lost holds with the next tap, when it %s', async (_, hasArrived, asked) => {
  let isLiked = false
  let isDown = true
  vi.mocked(ask)
    .mockReset()
    .mockImplementation((async (path: string) => {
      if (path === '/Faxiandata/details') return { islike: Number(isLiked) }
      if (hasArrived || !isDown) isLiked = !isLiked
      return isDown ? lost() : {}
    }) as never)
  const fid = hasArrived ? 1 : 2
  await expect(setMark('/faxian/like', { fid }, true)).rejects.toThrow()
  isDown = false
  await setMark('/faxian/like', { fid }, true)
  expect(isLiked).toBe(true)
  expect(vi.mocked(ask).mock.calls.map(([path]) => path)).toEqual(asked)
  await setMark('/faxian/like', { fid }, false)
  expect(isLiked).toBe(false)
})
