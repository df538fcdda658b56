import { expect, test } from 'vitest'
import { ask } from './callService'

const [author, fid] = [60014, 1013]
const listOf = async (type: number) => (await ask(author, '/mydata/notifytypelist', { type, page: 1 })).data.list
const unread = async () => {
  const { list } = (await ask(author, '/mydata/notify')).data
  return list.filter(({ state }: any) => !state).map(({ type }: any) => type)
}

test('who likes or follows, takes it back and does it again is told of once', async () => {
  for (let tap = 0; tap < 3; tap++) {
    await ask(60030, '/faxian/like', { fid })
    await ask(60030, '/Users/follow', { id: author, type: 'users' })
  }
  for (const type of [2, 4]) expect(await listOf(type)).toMatchObject([{ uid: 60030 }])
})

test('opening a list reads all that is new in it, also what stands on later pages, and nothing else', async () => {
  for (let uid = 60031; uid < 60043; uid++) {
    await ask(uid, '/faxian/like', { fid })
    await ask(uid, '/faxian/comment', { fid, content: '学到了', level: 1 })
  }
  expect((await unread()).sort()).toEqual([4, 6])
  expect((await listOf(4)).map(({ state }: any) => state)).toEqual(Array(10).fill(0))
  expect(await unread()).toEqual([6])
  await ask(author, '/mydata/comment', { page: 1 })
  expect(await unread()).toEqual([])
})
