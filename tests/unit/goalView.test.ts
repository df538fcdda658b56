import { expect, test } from 'vitest'
import { goalView } from '@/pages/my/wealthAmbassador/parts/goalView'

const people = (cunzai_number: unknown, number: unknown = 50) => ({
  content: '邀_人_^',
  unit: 1,
  number,
  yongjin: 300,
  days: 30,
  cunzai_number,
})
const earned = (cunzai_number: unknown, yongjin: unknown = 300) => ({
  content: '^天赚_元',
  unit: 2,
  number: 0,
  yongjin,
  days: 30,
  cunzai_number,
})

test.each([
  ['people still to come', people(12), '邀50人_^', '12人/50人', 24, '去邀请'],
  ['a share that multiplying last would cut', people(29, 100), '邀100人_^', '29人/100人', 29, '去邀请'],
  ['more people than needed, all as text', people('51', '50'), '邀50人_^', '51人/50人', 100, undefined],
  ['nobody to come', people(0, 0), '邀300人_30', '0人/0人', 100, undefined],
  ['nearly all the money', earned(29_940), '30天赚300元', '299.40元/300元', 99, '赚佣金'],
  ['all but a few fen', earned(29_950), '30天赚300元', '299.50元/300元', 100, undefined],
  ['a count that is missing', earned(undefined), '30天赚300元', '0.00元/300元', 0, '赚佣金'],
  ['something that this version does not know', { ...people(1), unit: 3 }, '邀50人_^', undefined, undefined, undefined],
])('a goal of %s', (_, task, text, progress, percent, action) => {
  const view = goalView(task as object)
  expect([view.text, view.progress, view.percent, view.action?.name]).toEqual([text, progress, percent, action])
})
