import { expect, test } from 'vitest'
import { FindState, FindType } from '@/common/codes'
import { items } from '../../service/find/items'
import { ask } from './callService'

const list = async (viewer: number, seeuid: number, type = 0) =>
  (await ask(viewer, '/Usersdata/content', { page: 1, page_number: 1000, type, seeuid })).data
const fields = { type: FindType.article, title: '第一次记账的三个月', content: '<p>记了三个月</p>', content_words: '记了三个月' }

test('no sample loses a picture when its author changes it: all but posts have theirs in the text', () => {
  const written = items.all().filter(({ type }) => type !== FindType.post)
  const torn = written.filter(({ content, content_imgs }) => content_imgs.join() !== (content.match(/\/picture\/photo[^"]*/g) ?? []).join())
  expect(torn.map(({ fid }) => fid)).toEqual([])
})

test('a deleted item stays with its author alone, and a dismissed one with everybody else', async () => {
  await ask(60003, '/faxian/publish', fields)
  const { list: before, total } = await list(60003, 60003, FindType.article)
  const { fid } = before[0]
  const sees = async (viewer: number) => (await list(viewer, 60003)).list.some((item: { fid: number }) => item.fid === fid)
  await ask(60004, '/faxian/unlike', { fid })
  expect([await sees(60003), await sees(60004), await sees(60005)]).toEqual([true, false, true])

  await ask(60003, '/faxian/faxiandel', { fid })
  expect(await sees(60005)).toBe(false)
  const own = await list(60003, 60003, FindType.article)
  expect([own.total, own.list[0]]).toMatchObject([total, { fid, title: fields.title, state: FindState.deleted }])
  for (const [path, more] of [
    ['/faxian/comment', { content: '写得真好', level: 1 }],
    ['/faxian/like', {}],
    ['/users/collection', { id: fid, type: 2 }],
  ] as const)
    expect(await ask(60005, path, { fid, ...more }), path).toEqual({ code: 1, msg: '内容不存在' })
})
