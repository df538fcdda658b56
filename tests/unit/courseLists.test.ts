// @vitest-environment jsdom
import { expect, test } from 'vitest'
import type { CourseRecord, LearningProgress } from '@/api/course/records'
import { cardTags, coursePage, learnedShare, learningStage, rowTags } from '@/components/course/lists'

const course = (fields: Partial<CourseRecord>) =>
  ({ edu_id: 7, type: 4, sort_id: 3, price: 1000, price_vip: 1000, ...fields }) as CourseRecord
const book = { sort_id: 2, type: 2 } as const

test.each<[string, Partial<CourseRecord>, row: string[], card: string | undefined]>([
  ['an offer comes before a group on a card, a row shows both', { pintuan: 1, xianshigou: 1 }, ['拼团', '限时优惠'], '限时优惠'],
  ['a card says only that it is free', { price: 0, price_vip: 0, xianshigou: 1 }, ['限时优惠', '免费'], '免费'],
  ['free for members', { price_vip: 0 }, ['会员免费'], '会员免费'],
  ['a member price', { price_vip: 795 }, ['会员8.0折'], '会员8.0折'],
  ['a member price that saves nothing', {}, [], undefined],
  ['a video has no tags', { sort_id: 0, price_vip: 0, pintuan: 1 }, [], undefined],
  ['a book without the field has a trial', book, ['试听'], undefined],
  ['a book without a trial', { ...book, content_audio_trial: '' }, [], undefined],
])('tags: %s', (_, fields, row, card) => {
  expect(rowTags(course(fields)).map(({ text }) => text)).toEqual(row)
  expect(cardTags(course(fields)).map(({ text }) => text)).toEqual(card ? [card] : [])
})

test('a row says nothing of being free where the list hides it', () => {
  expect(rowTags(course({ price: 0, price_vip: 0 }), false)).toEqual([])
})

const detail = '/pages/index/courseDetail/courseDetail'
const clubVideo = '/pages/wealth/details/videoDetail/videoDetail'
test.each<[string, Parameters<typeof coursePage>[1], Partial<CourseRecord>, path: string]>([
  ['a course', {}, {}, detail],
  ['a listening book', { toflag: 1 }, book, '/pages/index/tingshuDetail/courseDetail'],
  ['a listening book among videos', { toflag: 2 }, book, '/pages/index/videoDetail/videoDetail'],
  ['a listening book among club videos', { toflag: 3 }, book, clubVideo],
  ['a card of a course', { gotype: 1 }, {}, detail],
  ['a card of a video', { gotype: 0 }, {}, clubVideo],
])('%s opens its page', (_, list, fields, path) => {
  expect(coursePage(course(fields), list)).toEqual([path, { id: 7, type: fields.type ?? 4 }])
})

test('only the list of a snap-up offer opens its courses with the offer', () => {
  const record = course({ is_youhuigou: 1, issue_id: 31, youhuigou_id: 1 })
  expect(coursePage(record, { pageType: 'snapUp' })[1]).toEqual({ id: 7, type: 4, pageType: 'snapUp', issue_id: 31, youhuigou_id: 1 })
  expect(coursePage(record, { pageType: 'snapUpRead' })[1]).toEqual({ id: 7, type: 4 })
})

const lessons = (...jindu: (0 | 1 | 2)[]) => jindu.map((jindu) => ({ jindu }))
test.each<[string, LearningProgress, share: string, stage: number]>([
  ['nothing yet', [], '0%', 0],
  ['one lesson that has been heard', lessons(1), '100%', 1],
  ['a video that was left in the middle', [{ jindu: 1, study: '已学45%' }], '45%', 1],
  ['two of three lessons', lessons(2, 1, 0), '67%', 1],
  ['the lessons of all chapters, not the chapters', [{ taks: lessons(2, 2, 2) }, { taks: lessons(0) }], '75%', 1],
  ['all of them', [{ taks: lessons(2) }, { taks: lessons(1, 2) }], '100%', 2],
])('learned: %s', (_, progress, share, stage) => {
  expect(learnedShare(progress)).toBe(share)
  expect(learningStage(progress)).toBe(stage)
})
