// @vitest-environment jsdom
import { beforeEach, expect, test, vi } from 'vitest'
import { ask } from '@/common/ajax'
import { breakLines } from '@/common/poster'
import { awardShare, countReprint, shareLink } from '@/common/share'
import { store } from '@/common/store'

let query: Record<string, string> = {}
vi.mock('@/platform/page-stack', () => ({ topPage: () => ({ path: 'pages/index/liveDetail/liveDetail', query }) }))
vi.mock('@/common/ajax', () => ({ ask: vi.fn(() => Promise.resolve({ integral: 0 })) }))

beforeEach(() => vi.mocked(ask).mockClear())

test.each([
  ['no options', {}, '', '?shareCode='],
  [
    'options in their order, encoded once',
    { id: '42', q: '基金 & 债' },
    'K7',
    '?id=42&q=%E5%9F%BA%E9%87%91%20%26%20%E5%80%BA&shareCode=K7',
  ],
  ['a page that was shared before', { shareCode: 'A', id: '1' }, 'B', '?shareCode=A&id=1&shareCode=B'],
])('the link leads to the page, with the code of who shares it: %s', (_, options, code, end) => {
  query = options
  localStorage.setItem('invite_code', code)
  expect(shareLink({})).toBe(`${store.publicPath}pages/index/liveDetail/liveDetail${end}`)
  expect(shareLink({ url: 'https://example.com/a?b' })).toBe('https://example.com/a?b')
})

test('a share counts where there is an item, and earns where its kind is known', async () => {
  const paths = async (cont: object) => {
    vi.mocked(ask).mockClear()
    countReprint(cont)
    await awardShare(cont)
    return vi.mocked(ask).mock.calls.map(([path]) => path)
  }
  expect(await paths({ fid: 1, info_id: 1 })).toEqual(['/faxian/reprint'])
  expect(await paths({ info_id: 1, info_type: 9 })).toEqual(['/Integral/addIntegral'])
  expect(await paths({ title: '直播' })).toEqual([])
})

test.each([
  ['一二三四五', 4, 2, ['一二三四', '五']],
  ['一二三四五六七八九', 4, 2, ['一二三四', '五六七…']],
  ['学Korvani课', 7, 9, ['学', 'Korvani', '课']],
  ['一二', 9, 1, ['一二']],
  ['一二三，四五', 3, 9, ['一二', '三，四', '五']],
])('a poster breaks %s where a line is full, not inside a word', (text, width, most, lines) => {
  expect(breakLines(text, width, most, (part) => part.length)).toEqual(lines)
})
