// @vitest-environment jsdom
import { expect, test } from 'vitest'
import { invitationItems } from '@/pages/my/invitationfriends/parts/drawInvitations'

test.each([
  ['ten signs stay', '一二三四五六七八九十', '一二三四五六七八九十'],
  ['eleven are cut', '一二三四五六七八九十一', '一二三四五六七八九十...'],
  ['an emoji is not cut in two', '一二三四五六七八九😀十', '一二三四五六七八九...'],
])('in a name on a poster, %s', (_, nick_name, text) => {
  expect(invitationItems('', { nick_name })).toContainEqual(expect.objectContaining({ kind: 'text', text }))
})
