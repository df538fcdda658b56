import { describe, expect, test } from 'vitest'
import type { CourseDetailReply } from '@/api/course/courses'
import { OrderType } from '@/common/codes'
import { courseFacts, coursePrice } from '@/components/course/facts'
import { bestPrice, clubFooter, courseFooter } from '@/components/course/footer'
import { bookVariant, courseVariant } from '@/components/course/variant'

type Detail = Partial<Omit<CourseDetailReply, 'details' | 'activity'>> & {
  details?: Partial<CourseDetailReply['details']>
  activity?: Partial<CourseDetailReply['activity']>
}
const reply = ({ details, activity, ...rest }: Detail) =>
  ({
    auth: false,
    isbuy: 0,
    buynumber: 12,
    xunlianying_status: '',
    ...rest,
    details: { type: 4, price: 10000, price_original: 0, price_vip: 8000, ...details },
    activity: { type: 0, price: 0, ...activity },
  }) as CourseDetailReply

describe('the foot of a course page', () => {
  const flash: Detail = { activity: { type: 1, price: 1990 } }
  const group: Detail = { activity: { type: 2, price: 1990 } }
  const free = { details: { price_vip: 0 } }
  const same = { details: { price_vip: 10000 } }
  const both = ['立即购买', '会员8.0折购买']

  test.each<[string, Detail, ismember: boolean, course: string[], book: string[]]>([
    ['a member price', {}, false, both, both],
    ['a member price, for a member', {}, true, ['会员8.0折购买'], both],
    ['free for members', free, false, ['立即购买', '会员免费'], ['立即购买', '会员免费']],
    ['free for members, for a member', free, true, ['会员免费'], ['立即购买', '会员免费']],
    ['no better price for members', same, true, ['立即购买'], ['立即购买']],
    ['no price that the service has told', { details: { price: undefined } }, true, ['立即购买'], ['立即购买']],
    ['a flash sale below the member price', flash, true, ['￥19.9限时优惠'], ['￥19.9限时优惠', '会员8.0折购买']],
    [
      'a flash sale above it',
      { activity: { type: 1, price: 9000 } },
      false,
      ['￥90限时优惠', '会员8.0折购买'],
      ['￥90限时优惠', '会员8.0折购买'],
    ],
    ['a flash sale, free for members', { ...flash, ...free }, false, ['￥19.9限时优惠', '会员免费'], ['￥19.9限时优惠', '会员免费']],
    ['a flash sale without a better price for members', { ...flash, ...same }, false, ['￥19.9限时优惠'], ['￥19.9限时优惠']],
    ['a group purchase', group, false, both, both],
    ['a group purchase without a better price for members', { ...group, ...same }, false, [], []],
    ['a group that waits for members', { ...group, isbuy: 1 }, false, ['邀请好友'], ['邀请好友']],
    ['the same, free for members', { ...group, ...free, isbuy: 1 }, false, ['立即购买', '会员免费'], ['立即购买', '会员免费']],
    ['a bought course', { auth: true, isbuy: 1 }, false, ['立即学习'], ['立即学习']],
    ['a free course', { auth: true }, false, ['免费领取'], ['立即学习']],
  ])('%s', (_, detail, ismember, course, book) => {
    const texts = (variant: typeof courseVariant) =>
      courseFooter(reply(detail), ismember, variant).map(({ yuan, text }) => (yuan ? `￥${yuan}${text}` : text))
    expect([texts(courseVariant), texts(bookVariant)]).toEqual([course, book])
  })

  test('members take a free course without an order, a free book with one', () => {
    const action = (variant: typeof courseVariant) => courseFooter(reply(free), true, variant).at(-1)?.action
    expect([action(courseVariant), action(bookVariant)]).toEqual(['memberClaim', 'member'])
  })
})

test.each<[string, Detail, string[]]>([
  ['a member price', {}, ['立即购买', '会员8.0折购买']],
  ['no better price for members', { details: { price_vip: 10000 } }, ['立即购买']],
  ['free for members', { details: { price_vip: 0 } }, ['立即购买', '会员免费']],
  [
    'an offer, whatever members pay',
    { activity: { type: 1, price: 990 }, details: { xianshigou: 1, price_vip: 0 } },
    ['￥9.9限时优惠', '会员免费'],
  ],
  ['bought', { isbuy: 1 }, []],
  ['free for all', { auth: true }, []],
])('the foot of a club video: %s', (_, detail, expected) =>
  expect(clubFooter(reply(detail)).map(({ yuan, text }) => (yuan ? `￥${yuan}${text}` : text))).toEqual(expected),
)

describe('one button sells a course at the best price', () => {
  const sale = { type: 1, price: 990, time_end: 2000 } as const
  test.each<[string, Detail, ismember: boolean, OrderType]>([
    ['while a flash sale runs', { activity: sale }, false, OrderType.limited],
    ['to members too', { activity: sale }, true, OrderType.limited],
    ['after the sale', { activity: { ...sale, time_end: 1000 } }, false, OrderType.normal],
    ['when members pay less', { activity: sale, details: { price_vip: 900 } }, true, OrderType.member],
    ['when the offer is for groups', { activity: { ...sale, type: 2 } }, false, OrderType.normal],
  ])('%s', (_, detail, ismember, type) => expect(bestPrice(reply(detail), ismember, 1500)).toBe(type))
})

describe('the top of a course page', () => {
  test.each<[string, Detail, course: object, book: object]>([
    ['a camp that tells how it stands', { xunlianying_status: '等待开营', details: { type: 5 } }, { text: '等待开营' }, { yuan: '100.00' }],
    ['a bought course', { isbuy: 1 }, { text: '学习中' }, { yuan: '100.00' }],
    ['a free course', { details: { price: 0 } }, { text: '免费' }, { text: '免费' }],
    ['a former price', { details: { price_original: 19900 } }, { old: '199.00' }, { old: '199.00' }],
  ])('%s', (_, detail, course, book) => {
    expect(coursePrice(reply(detail), courseVariant)).toMatchObject(course)
    expect(coursePrice(reply(detail), bookVariant)).toMatchObject(book)
  })

  const seconds = (day: number) => new Date(2021, 0, day).getTime() / 1000
  const term = { yingqi_time_start: seconds(1), yingqi_time_end: seconds(8), banji_name: '1班' }
  const more = ['说明 12人加入学习·永久有效', '更新 已完结（共3节)']
  test.each<[string, Detail, course: string[], book: string[]]>([
    ['a discount', {}, ['会员 开通Quorrel会员优享8.0折', ...more], ['会员 开通Korvani会员优享8.0折', ...more]],
    ['a free video', { details: { type: 3, price_vip: 0 } }, ['会员 ', ...more], ['会员 开通Korvani会员免费畅听', ...more]],
    ['no better price', { details: { price_vip: 10000 } }, more, more],
    [
      'a club',
      { details: { top_sort_id: 16 }, faxian_num: 4, good_faxian_num: 2, update_state: '一年期' },
      ['说明 12人学·3节课 · 4主题 · 2精华', '期限 一年期'],
      ['会员 开通Korvani会员优享8.0折', ...more],
    ],
    [
      'a camp without a class',
      { isbuy: 1, banji_id: '', details: { price: 0 }, ...term },
      ['训练营开营时间 2021-01-1~2021-01-8', '报名班级 1班', ...more],
      more,
    ],
    [
      'a class whose days are not known yet',
      { banji_id: 3, details: { price: 0 }, banji_name: '1班', yingqi_time_start: 0, yingqi_time_end: 0 },
      more,
      ['报名班级 1班', ...more],
    ],
  ])('%s', (_, detail, course, book) => {
    const rows = (variant: typeof courseVariant) => courseFacts(reply(detail), 3, variant).map(({ label, text }) => `${label} ${text}`)
    expect([rows(courseVariant), rows(bookVariant)]).toEqual([course, book])
  })
})
