import type { SearchResult } from '@/api/app/search'
import { CourseSort, CourseType, FindType } from '@/common/codes'
import { courseRecord, courses, findTeacher, isClub, readingItem, readings, type Course } from '../course/catalog'
import { findItem, isPublic, items, topics } from '../find/items'
import { content } from '../content'
import { lives, stateOf } from '../course/lives'
import { pictureAddress } from '../pictures/address'
import { users } from '../account/users'
import { findUser } from '../people/users'

// What a search finds in each channel.

interface Bond {
  codes: string
  code: string
  ths_convertible_debt_short_name_cbond: string
  holder: { ths_holder_name_cbond: string }[]
}
const { bonds } = content<{ bonds: Bond[] }>('bonds')

/** The records that hold all words of the question, those with the words in their title first. */
function find<Row>(rows: Row[], question: string, texts: (row: Row) => [title: string, ...more: string[]]): Row[] {
  const words = question.toLowerCase().split(/\s+/).filter(Boolean)
  const holds = (text: string) => words.every((word) => text.toLowerCase().includes(word))
  const found = rows.filter((row) => holds(texts(row).join(' ')))
  const first = new Set(found.filter((row) => holds(texts(row)[0])))
  return [...first, ...found.filter((row) => !first.has(row))]
}

type Search = (question: string, viewer?: number) => SearchResult[]
const ofCourses =
  (isWanted: (course: Course) => boolean): Search =>
  (question) =>
    find(
      courses.filter((course) => !isClub(course) && isWanted(course)),
      question,
      ({ title, introduce, details, teacher_id, catalog }) => {
        const { nick_name = '', profession = '' } = findTeacher(teacher_id) ?? {}
        const lessons = catalog.flatMap((chapter) => chapter.lessons.map((lesson) => lesson.title))
        return [title, introduce, details.replace(/<[^>]+>/g, ''), nick_name, profession, ...lessons]
      },
    ).map(courseRecord)
const ofLives: Search = (question) =>
  find(lives, question, ({ title, introduce, intro }) => [title, introduce, intro]).map((live) => ({
    edu_id: 0,
    live_id: live.live_id,
    type: stateOf(live) === '已结束' ? CourseType.replay : CourseType.live,
    sort_id: CourseSort.course,
    title: live.title,
    introduce: live.introduce,
    img_list: pictureAddress(`live${live.live_id}`, live.picture),
    click_num: live.sign_count,
  }))
const itemsOfType = items.by('type')
/** In their order. Only the last ten thousand are looked through: everybody waits meanwhile. */
const latest = (type: FindType) => itemsOfType(type, 10_000).reverse().filter(isPublic)
const ofItems =
  (type: FindType): Search =>
  (question, viewer) =>
    find(latest(type), question, ({ title, content_words, tags = [] }) => [
      title,
      content_words,
      ...tags.map((tag) => topics.get(tag)?.name ?? ''),
    ]).map((item) => findItem(item, viewer))

/** The channels of the results page; their `channel_id` counts from 1. */
export const channels: [name: string, search: Search][] = [
  [
    '课程',
    (question) => [
      ...ofCourses(({ sort_id }) => sort_id === CourseSort.free || sort_id === CourseSort.course)(question),
      ...ofLives(question),
    ],
  ],
  ['听书', ofCourses(({ sort_id }) => sort_id === CourseSort.book)],
  ['视频', ofCourses(({ sort_id }) => sort_id === CourseSort.video)],
  [
    '晨读',
    (question) => find(readings, question, ({ title, topic, category, wengao }) => [title, topic, category, wengao]).map(readingItem),
  ],
  ['帖子', ofItems(FindType.post)],
  ['文章', ofItems(FindType.article)],
  ['回答', ofItems(FindType.answer)],
  ['问题', ofItems(FindType.question)],
  [
    '用户',
    (question, viewer) =>
      find(
        users.all().map((user) => {
          const { follow_status, ...found } = findUser(user, viewer)
          return { ...found, isFollow: follow_status }
        }),
        question,
        ({ nick_name, slogan, profile }) => [nick_name, slogan, profile],
      ),
  ],
  [
    '理财',
    (question) =>
      find(bonds, question, ({ code, holder, ...bond }) => [
        `${bond.ths_convertible_debt_short_name_cbond} ${code}`,
        ...holder.map(({ ths_holder_name_cbond }) => ths_holder_name_cbond),
      ]).map(({ codes, code, ths_convertible_debt_short_name_cbond }) => ({
        ...{ codes, code, ths_convertible_debt_short_name_cbond, type: '可转债', bond_type: '可转债' },
      })),
  ],
]
