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

test('a lecturer without an account stands among those who are followed and were visited', async () => {
  const numberOf = async () => (await ask(reader, '/Usersdata/follownum', { seeuid: reader })).data.number
  const before = await numberOf()
  await ask(reader, '/Users/follow', { id: 901, type: 'users' })
  await ask(reader, '/my/browsing', { type: 10, obj_id: 901 })
  expect(await numberOf()).toBe(before + 1)
  for (const [path, fields] of [
    ['/usersdata/follow', { seeuid: reader }],
    ['/mydata/browsing', { type: 10 }],
    ['/Faxiandata/visitUsers', {}],
  ] as const) {
    const { list } = (await ask(reader, path, { ...all, ...fields })).data
    expect(list[0]).toMatchObject({ uid: 901, nick_name: '陆观澜' })
  }
})

test('nobody follows himself', async () => {
  expect(await ask(reader, '/Users/follow', { id: reader, type: 'users' })).toMatchObject({ code: 1, msg: '不能关注自己' })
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

test('a group is joined once, and stands where its size puts it', async () => {
  const groups = async (fields = {}) => (await ask(reader, '/Faxiandata/peopleList', { cate_id: 'group', ...all, ...fields })).data
  const sizes = (await groups({ sort: 1 })).map(({ join_num }: any) => join_num)
  expect(sizes).toEqual([...sizes].sort((a: number, b: number) => b - a))
  const [group] = await groups({ city_id: 330000 })
  expect(group).toMatchObject({ nickname: '杭州记账茶话会', is_join: false })
  for (let tap = 0; tap < 2; tap++) await ask(reader, '/Faxiandata/joinPeopleGroup', { id: group.id, head_img: '' })
  const [joined] = await groups({ city_id: 330100 })
  expect(joined).toMatchObject({ join_num: group.join_num + 1, is_join: true })
})

test('who switches the city sees the people there, and an unknown one changes nothing', async () => {
  const regions = async () => {
    const { data } = await ask(reader, '/Faxiandata/peopleList', { cate_id: 2, ...all })
    return [...new Set(data.map(({ region }: any) => region))]
  }
  expect(await regions()).toEqual(['北京市'])
  for (const [keyword, code] of [
    ['上海市', 0],
    ['亚特兰蒂斯', 1],
    ['', 1],
  ] as const) {
    expect((await ask(reader, '/System/searchArea', { keyword })).code).toBe(code)
    expect(await regions()).toEqual(['上海市'])
  }
})
