import { expect, test } from 'vitest'
import { FindType } from '@/common/codes'
import { ask } from './callService'

const list = async (uid: number, type: number) => (await ask(uid, '/Faxiandata/drafts', { page: 1, type })).data
const answer = { type: FindType.answer, title: '先存还是先还？', content: '<p>先存一点</p>', content_imgs: '["/1.png"]', parent_id: 3001 }

test('a draft comes back as it was saved, and belongs to its question still', async () => {
  await ask(60002, '/Faxian/publishdrafts', answer)
  const { total, list: drafts } = await list(60002, FindType.answer)
  expect([total, drafts]).toMatchObject([1, [{ title: answer.title, images: ['/1.png'] }]])
  await ask(60002, '/faxian/updatedrafts', { ...answer, fid: drafts[0].fid, content: '<p>先还</p>' })
  const { details } = (await ask(60002, '/Faxiandata/draftsinfo', { fid: drafts[0].fid })).data
  expect(details).toMatchObject({ title: answer.title, content: '<p>先还</p>', content_imgs: ['/1.png'], parent_id: 3001 })
})

test("nobody reads, changes or deletes another's draft", async () => {
  const { list: drafts, total } = await list(60001, FindType.post)
  const { fid } = drafts[0]
  const replies = [
    await ask(60003, '/Faxiandata/draftsinfo', { fid }),
    await ask(60003, '/faxian/updatedrafts', { ...answer, fid }),
    await ask(60003, '/faxian/draftsdel', { ids: JSON.stringify([fid]) }),
  ]
  expect(replies.map(({ code }) => code)).toEqual([1, 1, 0])
  expect(await list(60001, FindType.post)).toEqual({ total, list: drafts })
})
