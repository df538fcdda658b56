// @vitest-environment jsdom
import { expect, test } from 'vitest'
import { appLinkTarget, pushTarget } from '@/common/launch'
import { restoreUser } from '@/common/signIn'
import { store } from '@/common/store'
import { creatSin } from '@/common/utils'

test.each([
  ['android', { payload: '/pages/index/order/order?id=1' }, '/pages/index/order/order?id=1'],
  ['android', { payload: 'https://example.com' }, ''],
  ['ios', { aps: { alert: { intent: 'intent:#Intent;payload=/pages/a/b?x=1;end' } } }, '/pages/a/b?x=1'],
  ['ios', { payload: 'x;payload=/Pages/a/b;end' }, '/Pages/a/b'],
  ['ios', { payload: '/pages/a/b' }, ''],
  ['ios', {}, ''],
] as const)('a push message on %s %j leads to "%s"', (platform, message, target) => expect(pushTarget(message, platform)).toBe(target))

test.each([
  ['korvani://%2Fpages%2Findex%2Forder%2Forder%3Fid%3D1', '/pages/index/order/order?id=1'],
  ['korvani://%2Fadmin', ''],
  ['korvani://%E0%A4%A', ''],
  ['https://example.com/pages/a', ''],
])('the link %s leads to "%s"', (link, target) => expect(appLinkTarget(link)).toBe(target))

test('who was signed in before an update stays so: the sign is that of the running version', () => {
  const user = { uid: 7, last_time: 1 }
  localStorage.setItem('userinfo', JSON.stringify(user))
  localStorage.setItem('sign', 'made by an older version')
  restoreUser()
  expect([store.userinfo, store.sign]).toEqual([user, creatSin(user)])
})
