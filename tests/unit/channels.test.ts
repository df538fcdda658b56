import { expect, test } from 'vitest'
import { ask } from './callService'

const reader = 60018
const channels = async (device_code: string) => (await ask(reader, '/Faxiandata/myChannelList', { device_code })).data
const names = (list: { name: string }[]) => list.map(({ name }) => name).join()
const feed = async (path: string, fields: object = {}, uid = reader) => (await ask(uid, path, { page: 1, ...fields })).data
const fids = ({ list }: { list: { fid: number }[] }) => list.map(({ fid }) => fid)

test('a saved list neither loses fixed channels nor brings unknown ones, and other phones keep theirs', async () => {
  const before = await channels('phone 1')
  const sent = [{ id: 13, name: 'another name' }, { id: 999 }, { id: 13 }, null, { id: 2 }]
  await ask(reader, '/faxian/channel', { device_code: 'phone 1', my: JSON.stringify(sent), all: '[]' })
  const { my, all } = await channels('phone 1')
  expect(names(my)).toBe('关注,推荐,问答,社区,房产')
  expect(my.length + all.length).toBe(before.my.length + before.all.length)
  expect(await channels('phone 2')).toEqual(before)
})

test('what is deleted or dismissed leaves the feed, the dismissed one only for who did it', async () => {
  const path = '/Faxiandata/communityList'
  await ask(60020, '/faxian/publish', { type: 2, content: '<p>今天记了第一笔账</p>', content_words: '今天记了第一笔账' })
  const first = await feed(path)
  expect(first.list[0].content_words).toBe('今天记了第一笔账')
  const [fid, second] = fids(first)
  await ask(reader, '/faxian/unlike', { fid: second })
  expect(fids(await feed(path))).not.toContain(second)
  expect(fids(await feed(path, {}, 60020))).toContain(second)
  await ask(60020, '/faxian/faxiandel', { fid })
  const after = await feed(path)
  expect(fids(after)).not.toContain(fid)
  expect(after.total).toBe(first.total - 2)
})

test('pages of a feed follow each other by time, without gaps and without what a camp keeps to itself', async () => {
  const path = '/Faxiandata/communityList'
  const pages = await Promise.all([1, 2, 3].map((page) => feed(path, { page })))
  const all = pages.flatMap(({ list }) => list)
  expect(new Set(all.map(({ fid }) => fid)).size).toBe(30)
  expect(all.map(({ publish_time }) => publish_time)).toEqual(all.map(({ publish_time }) => publish_time).sort((a, b) => b - a))
  expect((await feed(path, { page_number: 1000 })).list.some(({ fid }: any) => fid === 2901)).toBe(false)
})

test('who is followed fills the feed, and who is visited more stands further in front', async () => {
  const { list, total } = await feed('/Faxiandata/followlist', {}, 60001)
  expect(total).toBeGreaterThan(10)
  await ask(60001, '/Users/follow', { id: list[0].uid, type: 'users' })
  expect((await feed('/Faxiandata/followlist', {}, 60001)).list.some(({ uid }: any) => uid === list[0].uid)).toBe(false)
  for (const obj_id of [60021, 60022, 60022]) await ask(reader, '/my/browsing', { type: 10, obj_id })
  expect((await feed('/Faxiandata/visitUsers')).list.map(({ uid }: any) => uid)).toEqual([60022, 60021])
})

test('what is answered in a camp stays there', async () => {
  await ask(reader, '/Users/follow', { id: 60023, type: 'users' })
  for (const parent_id of [3902, 3002])
    await ask(60023, '/Faxian/answer', { parent_id, content: '<p>算支出</p>', content_words: `回答${parent_id}` })
  const words = (await feed('/Faxiandata/followlist')).list.map(({ content_words }: any) => content_words)
  expect([words.includes('回答3002'), words.includes('回答3902')]).toEqual([true, false])
})
