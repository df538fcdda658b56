import { expect, test } from 'vitest'
import { courses, lessonTexts } from '../../service/course/catalog'
import { ask, send } from './callService'

test('no text lesson goes without a text of its own', () => {
  const lessons = courses.flatMap((course) => [course, ...course.catalog.flatMap((chapter) => chapter.lessons)])
  const bare = lessons.filter(({ type, edu_id }) => type === 1 && !lessonTexts.get(edu_id)?.content)
  expect(bare.map(({ title }) => title)).toEqual([])
})

const [guest, member, teacher] = [0, 60006, 902]
test.each([
  ['a guest reads a morning reading', guest, 9001, undefined],
  ['a guest asks for a paid lesson', guest, 103, '请先购买课程'],
  ['a member asks for the first day of his camp', member, 10101, undefined],
  ['he asks for a day that is still to come', member, 10103, '暂未开营，请先试听哦~'],
  ['the teacher asks for the same', teacher, 10103, undefined],
])('a transcript goes out to those alone who may hear the whole: %s', async (_, uid, edu_id, refusal) => {
  const { data, msg } = await (uid
    ? ask(uid, '/edudata/wengao', { edu_id })
    : (await send('/v150/edudata/wengao', { edu_id: `${edu_id}` })).json())
  expect([!!data?.wengao, msg || undefined]).toEqual([!refusal, refusal])
})

test('a teacher has all of his own courses without buying them', async () => {
  expect((await ask(teacher, '/edudata/content', { edu_id: 103 })).data).toMatchObject({ auth: true, content_audio: '/sound/103.wav' })
  const { list } = (await ask(teacher, '/edudata/xunlianyingtask', { course_id: 10102 })).data
  expect(list.every((lesson: { unlock_status: number }) => lesson.unlock_status)).toBe(true)
})
