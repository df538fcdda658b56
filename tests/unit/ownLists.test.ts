import { expect, test } from 'vitest'
import { now } from '../../service/content'
import { openCourse } from '../../service/order/purchases'
import { ask } from './callService'

const list = async (uid: number, path: string, fields: object = {}) =>
  (await ask(uid, path, { page: 1, page_number: 100, seeuid: 60001, ...fields })).data

test('lessons bring their course once, and everything stands in the list of its kind', async () => {
  for (const id of [10201, 102, 10202, 121, 154, 139, 157, 9001]) {
    await ask(60003, '/users/collection', { id, type: 1 })
    await new Promise((done) => setTimeout(done, 2)) // each at a time of its own
  }
  const ids = async (kind: string) => (await list(60003, `/Usersdata/collection${kind}`)).list.map(({ edu_id }: any) => edu_id)
  expect(await Promise.all(['kc', 'ts', 'sp', 'cd'].map(ids))).toEqual([[157, 102], [154, 121], [157, 139], [9001]])
})

test('what is deleted is neither listed nor counted, and the latest visit stands first', async () => {
  const post = { type: 2, title: '', content: '<p>写完就删</p>', content_words: '写完就删' }
  await ask(60004, '/faxian/publish', post)
  const { fid } = (await list(60004, '/Usersdata/content', { type: 2, seeuid: 60004 })).list[0]
  for (const id of [2001, fid]) await ask(60005, '/users/collection', { id, type: 2 })
  for (const obj_id of [2001, 2002, fid, 2001]) await ask(60005, '/my/browsing', { type: 5, obj_id })
  await ask(60004, '/faxian/faxiandel', { fid })
  for (const [path, fields, shown] of [
    ['/Usersdata/collectiontz', {}, [2001]],
    ['/mydata/browsing', { type: 5 }, [2001, 2002]],
  ] as const) {
    const { total, list: items } = await list(60005, path, fields)
    expect([total, items.map((item: any) => item.fid)]).toEqual([shown.length, shown])
  }
})

test('what has just been bought stands first among what is learned', async () => {
  const user = 60049
  await ask(user, '/edudata/storagerecord', { edu_id: 102, content: '[]' })
  openCourse(user, 106, now() + 1)
  const { list: courses } = await list(user, '/edudata/xuexizhongxin', { type: 1, buy_status: 0 })
  expect(courses.map(({ edu_id }: any) => edu_id)).toEqual([106, 102])
})

test('nobody sees the lists of another, whomever he names', async () => {
  expect((await list(60001, '/Usersdata/collectiontz')).total).toBe(25)
  expect((await list(60051, '/Usersdata/collectiontz')).total).toBe(0)
  expect((await list(60051, '/mydata/browsing', { type: 10 })).total).toBe(0)
})
