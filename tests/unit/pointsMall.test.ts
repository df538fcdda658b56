import { expect, test } from 'vitest'
import type { ExchangeRecord } from '@/api/order/points'
import { taskAction } from '@/pages/my/pointsMall/parts/taskAction'
import { taskGroups } from '@/pages/my/pointsMall/parts/taskGroups'
import { byMonth } from '@/pages/my/pointsRecord/parts/byMonth'

test.each<[id: number | string, status: number | string, action: object | undefined]>([
  [1, 0, { run: 'signIn' }],
  ['1', '3', { run: 'signIn' }],
  [1, 1, undefined],
  [1, 2, undefined],
  [15, 0, { open: '/pages/tabbar/find/find', channel: { findCurrNavName: '推荐' } }],
  [7, 0, { open: '/pages/tabbar/wealth/wealth', channel: { wealthCurrName: '视频' } }],
  [18, 0, { open: '/pages/other/register/register', guests: true }],
  [18, 3, { run: 'claim' }],
  [22, 0, { tell: '未开通', guests: true }],
  [99, 0, undefined],
])('task %s with status %s leads to %o', (id, status, action) => expect(taskAction(id, status)).toEqual(action))

test('the tasks for beginners come first for who has just registered', () => {
  const titles = (reg_seven?: boolean) => taskGroups({ reg_seven }).map(({ title }) => title)
  expect(titles(true)).toEqual(['新手任务', '每日任务', '精选权益'])
  expect(titles()).toEqual(['每日任务', '新手任务', '精选权益'])
})

test('records of a month stand together, however they come', () => {
  const record = (month: string, title: string): ExchangeRecord => ({ month, title, created: '', change: '-1' })
  const months = byMonth([record('3月', 'a'), record('2月', 'b'), record('3月', 'c')])
  expect(months.map(({ time, list }) => [time, ...list.map(({ title }) => title)])).toEqual([
    ['3月', 'a', 'c'],
    ['2月', 'b'],
  ])
})
