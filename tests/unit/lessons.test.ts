import { describe, expect, test } from 'vitest'
import type { CampTask } from '@/api/course/courses'
import { CourseType } from '@/common/codes'
import { lessonRow, markLesson, mergeProgress } from '@/components/course/lessons'
import { bookVariant, courseVariant } from '@/components/course/variant'

type Task = Partial<CampTask>
const lesson = (task: Task): CampTask => ({
  edu_id: 1,
  task_name: '第一课',
  type: 2,
  content_time: 125,
  content_trial: '',
  content_audio_trial: '',
  content_video_trial: '',
  task_id: 1,
  shijuan_id: 0,
  unlock_status: 1,
  unlock_time: 0,
  ...task,
})
const locked = { islock: true }
const text: Task = { type: 1 }
const video: Task = { type: 3 }
const sound: Task = { content_audio_trial: '/trial' }
const film: Task = { content_video_trial: '/trial' }
const words: Task = { content_trial: '第一段' }
const closed: Task = { unlock_status: 0 }

describe('which lessons can be tried, and which are locked', () => {
  const { column, camp, audio } = CourseType
  test.each<[string, CourseType, auth: boolean, Task, object]>([
    ['a text with a trial', CourseType.text, false, { ...text, ...words }, { try: '试读' }],
    ['a text that is the course, with nothing but a sound to try', CourseType.text, false, { ...text, ...sound }, {}],
    ['a bought text', CourseType.text, true, { ...text, ...words }, {}],
    ['a sound with a trial video alone', audio, false, film, { try: '试听' }],
    ['a sound without a trial: the tap refuses it', audio, false, {}, {}],
    ['a video with a trial', CourseType.video, false, { ...video, ...sound }, { try: '试看' }],

    ['a text in a column with any trial', column, false, { ...text, ...sound }, { try: '试读' }],
    ['a sound in a column with a trial', column, false, sound, { try: '试听' }],
    ['a video in a column with a trial that the app can not play', column, false, { ...video, ...film }, locked],
    ['a lesson in a column without any trial field', column, false, {}, {}],
    ['a lesson in a bought column', column, true, film, {}],

    ['a text in a camp, whatever its day', camp, true, { ...text, ...closed }, {}],
    ['a sound in a camp that is not bought', camp, false, words, locked],
    ['the same with a trial', camp, false, sound, { try: '试听' }],
    ['a lesson on its day', camp, true, sound, {}],
    ['a lesson before its day', camp, true, closed, locked],
    ['a lesson before its day with a trial', camp, true, { ...closed, ...sound }, { try: '试听' }],
  ])('%s', (_, type, auth, task, mark) => expect(markLesson(lesson(task), auth, type, courseVariant)).toEqual(mark))

  test('a listening book opens no trial before the day', () =>
    expect(markLesson(lesson({ ...closed, ...sound }), true, camp, bookVariant)).toEqual(locked))
})

describe('how far the user has come', () => {
  const row = (task: Task, jindu: 0 | 1 | 2, isSingle = false) => lessonRow(lesson(task), {}, { jindu, study: '已学100%' }, isSingle, 1)
  test.each<[string, ReturnType<typeof row>, object]>([
    ['not begun', row({}, 0), { time: '02分05秒' }],
    ['begun, and in the player', row({}, 1), { time: '02分05秒', status: '已学习', study: '学习中', isActive: true }],
    ['begun before', row({ edu_id: 2 }, 1), { isActive: false }],
    ['a text not yet read', row(text, 0), { time: '未阅读' }],
    ['a text that was read', row(text, 2), { time: '已阅读', status: '已学习' }],
    ['a finished course of one video', row(video, 2, true), { time: '已阅读', study: '已学100%' }],
  ])('%s', (_, shown, expected) => expect(shown).toMatchObject(expected))
})

test('the stored progress survives a new lesson, a new chapter, and a chapter whose lessons could not be had', () => {
  const chapter = (...taks: CampTask[]) => ({ name: '', taks })
  const seen = { jindu: 2 as const, study: '已学100%', note: 'kept' }
  const fresh = { jindu: 0 }
  const catalog = [chapter(lesson({}), lesson({})), chapter(), chapter(lesson({}))]
  expect(mergeProgress(catalog, [{ taks: [seen] }, { taks: [seen] }])).toEqual([
    { taks: [seen, fresh] },
    { taks: [seen] },
    { taks: [fresh] },
  ])
})
