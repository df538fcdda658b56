// @vitest-environment node
import { expect, test } from 'vitest'
import { ask } from './callService'

const reader = 60018
const all = { page: 1, page_number: 100 }

test('a follow moves the counts as it moves the lists, also for those with more fans than are here', async () => {
  const numbers = async (path: string, seeuid: number) => (await ask(reader, path, { seeuid })).data.number
  for (const uid of [60006, 60002]) {
    const [fans, follows] = [await numbers('/Usersdata/fansnum', uid), await numbers('/Usersdata/follownum', reader)]
    const { data } = await ask(reader, '/Users/follow', { id: uid, type: 'users' })
    const change = data.is_follow ? 1 : -1
    expect(await numbers('/Usersdata/fansnum', uid)).toBe(fans + change)
    expect(await numbers('/Usersdata/follownum', reader)).toBe(follows + change)
    expect((await ask(reader, '/usersdata/follow', { seeuid: reader, ...all })).data.total).toBe(follows + change)
    const { list } = (await ask(reader, '/usersdata/fans', { seeuid: uid, ...all })).data
    expect(list.some((fan: any) => fan.uid === reader)).toBe(data.is_follow)
  }
})

test('a profile tells nothing of the account behind it', async () => {
  const { data } = await ask(reader, '/usersdata/userinfo', { seeuid: 60002 })
  expect(data.userinfo).toMatchObject({ uid: 60002, province_name: '江苏省', city_id: 320200 })
  expect(JSON.stringify(data)).not.toMatch(/mobile|password|last_time|1300000/)
})

test('tabs count what stands in them: everything for oneself, what is public for others', async () => {
  for (const viewer of [60001, reader]) {
    const { data: tabs } = await ask(viewer, '/Usersdata/channelpersonal', { type: 1, seeuid: 60001 })
    for (const { id, num } of tabs.slice(1)) {
      expect((await ask(viewer, '/Usersdata/content', { seeuid: 60001, type: id, ...all })).data.total).toBe(num)
    }
  }
})
