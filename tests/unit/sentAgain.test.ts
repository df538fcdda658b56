import { expect, test } from 'vitest'
import { FindType } from '@/common/codes'
import { ask } from './callService'

const uid = 60017
const text = { content: '<p>同样的话</p>', content_words: '同样的话', content_imgs: '[]' }
const own = (type: number) => ['/Usersdata/content', { type, seeuid: uid }] as const
const comment = { content: '说得真好', level: 1, comment_id: 0, parent_id: 0 }

test.each([
  ['a post', '/faxian/publish', { type: FindType.post, ...text }, ...own(FindType.post)],
  ['an answer', '/Faxian/answer', { parent_id: 3001, ...text }, ...own(FindType.answer)],
  ['a draft', '/Faxian/publishdrafts', { type: FindType.post, ...text }, '/Faxiandata/drafts', { type: FindType.post }],
  ['a comment', '/faxian/comment', { fid: 1005, ...comment }, '/Faxiandata/comment', { fid: 1005 }],
  ['a comment on a course', '/edudata/commentpublish', { edu_id: 103, ...comment }, '/edudata/comment', { edu_id: 103 }],
])(
  '%s that is sent again, since the answer was lost, stands there once; after another one it is new',
  async (_, path, fields, list, of) => {
    const count = async () => (await ask(uid, list, of)).data.total
    const before = await count()
    for (const more of [{}, {}, { content: '还有一句' }, {}])
      expect(await ask(uid, path, { ...fields, ...more })).toMatchObject({ code: 0 })
    expect(await count()).toBe(before + 3)
  },
)

test('the same thanks can go to two answers of one person', async () => {
  const reply = (by: number, fields: object) => ask(by, '/faxian/comment', { ...comment, fid: 1005, level: 2, ...fields })
  const answers = async (comment_id: number) => (await ask(uid, '/faxiandata/commentdetails', { comment_id })).data.list
  const [{ id }] = (await ask(uid, '/Faxiandata/comment', { fid: 1005 })).data.list
  for (const content of ['第一个回答', '第二个回答']) await reply(60018, { content, comment_id: id, parent_id: id })
  for (const { id: parent_id } of await answers(id)) await reply(uid, { content: '谢谢', comment_id: id, parent_id })
  expect((await answers(id)).map(({ content }: { content: string }) => content)).toEqual(['谢谢', '谢谢', '第二个回答', '第一个回答'])
})

test('what its author has deleted can be published again', async () => {
  const publish = () => ask(uid, '/faxian/publish', { type: FindType.post, ...text, content_words: '删了再发' })
  const newest = async () => (await ask(uid, ...own(FindType.post))).data.list[0]
  await publish()
  const { fid } = await newest()
  await ask(uid, '/faxian/faxiandel', { fid })
  await publish()
  expect((await newest()).fid).toBeGreaterThan(fid)
})
