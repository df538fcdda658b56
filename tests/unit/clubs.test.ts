import { expect, test } from 'vitest'
import { users } from '../../service/account/users'
import { items } from '../../service/find/items'
import { ask } from './callService'

const uid = users.all()[20]!.uid
const clubs = async (fields: object) => (await ask(uid, '/edudata/project', { page: 1, page_number: 100, ...fields })).data.list as any[]

test('every club stands in the library, and in one category of it', async () => {
  const categories = (await ask(uid, '/edudata/projectCate')).data as { sort_id: number }[]
  const each = await Promise.all(categories.map(({ sort_id }) => clubs({ recommend: 0, sort_id })))
  const all = await clubs({ recommend: 0, sort_id: '' })
  expect(
    each
      .flat()
      .map(({ edu_id }) => edu_id)
      .sort(),
  ).toEqual(all.map(({ edu_id }) => edu_id).sort())
})

test('who joins a club is counted and seen there, and it is no longer offered to him', async () => {
  const [club] = await clubs({ interested: 1 })
  const { head_img } = users.get(uid)!
  await ask(uid, '/edudata/xunlianyingxuexi', { xunlianying_id: club.edu_id })
  expect((await clubs({ interested: 1 })).map(({ edu_id }) => edu_id)).not.toContain(club.edu_id)
  const joined = (await clubs({ recommend: 0 })).find(({ edu_id }) => edu_id === club.edu_id)
  expect(joined).toMatchObject({ buynumber: club.buynumber + 1, join_headimg: [head_img, ...club.join_headimg].slice(0, 8) })
})

test('what a teacher features stands among the best, the newest first, until it is deleted', async () => {
  const featured = async () => (await ask(uid, '/Faxiandata/goodFaxian', { page: 1, page_number: 100 })).data.list as any[]
  const before = await featured()
  expect(before.map(({ publish_time }) => -publish_time)).toEqual(before.map(({ publish_time }) => -publish_time).sort((a, b) => a - b))
  expect(before.filter(({ tag_name }) => !tag_name)).toEqual([])

  const item = items.all().find(({ edu_id, is_good, type }) => edu_id === 101 && !is_good && type === 2)!
  await ask(902, '/faxian/setGood', { fid: item.fid })
  expect((await featured()).map(({ fid }) => fid)).toContain(item.fid)
  await ask(item.uid, '/faxian/faxiandel', { fid: item.fid })
  expect(await featured()).toEqual(before)
})

const project = { img: '/store/1', title: '读年报', intro: '一年五十二份，只看三行', content: '<p>第一周</p>', price: '365', name: '顾远' }
test.each<[fields: object, fault: string]>([
  [{ img: '' }, '请上传封面'],
  [{ title: '' }, '请填写项目标题'],
  [{ title: '读' }, '项目标题为2-36字'],
  [{ title: '读'.repeat(36), intro: '' }, '请填写项目简介'],
  [{ title: '读'.repeat(37) }, '项目标题为2-36字'],
  [{ intro: '一年五十二份，只看' }, '项目简介为10-50字'],
  [{ content: '' }, '请设置项目详情'],
  [{ price: '' }, '请填写项目价格'],
  [{ name: '' }, '请填写姓名'],
  [{ mobile: '' }, '请填写联系电话'],
  [{ mobile: '12345678901' }, '请填写正确的联系电话'],
])('an application with %o is refused', async (fields, fault) => {
  expect(await ask(uid, '/edudata/applyProject', { ...project, mobile: '13800138000', ...fields })).toMatchObject({ code: 1, msg: fault })
})
