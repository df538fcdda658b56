import { expect, test } from 'vitest'
import { ask } from './callService'

const asker = 60056 // has asked 3030
const reader = 60018
const people = async (uid: number, fid: number) => (await ask(uid, '/faxiandata/recommendanswer', { fid, page_number: 100 })).data.list

test('an invitation is to one question, and nobody is invited to his own', async () => {
  expect((await ask(reader, '/faxian/yaoqinghuida', { fid: 3030, teacher_id: asker })).code).toBe(1)
  const [first] = await people(reader, 3030)
  await ask(reader, '/faxian/yaoqinghuida', { fid: 3030, teacher_id: first.uid })
  const invited = async (fid: number) => (await people(reader, fid)).filter((person: any) => person.yaoqing_state)
  expect((await invited(3030)).map(({ uid }: any) => uid)).toEqual([first.uid])
  expect(await invited(3031)).toEqual([])
  expect((await people(reader, 3030)).map(({ uid }: any) => uid)).not.toContain(asker)
})

test('answers come in the order that is asked for', async () => {
  const answers = async (orderby: number) =>
    (await ask(reader, '/Faxiandata/answer', { question_id: 3001, orderby, page: 1, page_number: 100 })).data.list
  const falls = (values: number[]) => values.every((value, i) => !i || value <= values[i - 1]!)
  expect(falls((await answers(2)).map(({ like_num }: any) => like_num))).toBe(true)
  expect(falls((await answers(1)).map(({ publish_time }: any) => publish_time))).toBe(true)
})

test('who asks for no page gets everybody who could answer', async () => {
  const { list } = (await ask(reader, '/faxiandata/recommendanswer', { fid: 3031 })).data
  expect(list.length).toBeGreaterThan(10)
})
