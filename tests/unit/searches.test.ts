// @vitest-environment jsdom
import { expect, test } from 'vitest'
import { noteSearch } from '@/common/searches'

test.each([
  ['none', '', ['基金']],
  ['some', '[{"title":"定投"},"保险"]', ['基金', { title: '定投' }, '保险']],
  ['a broken list', '["定投', ['基金']],
  ['something else', '{"length":1}', ['基金']],
])('a word is noted in front of the earlier ones, and no stored text ends that: %s', (_, stored, noted) => {
  localStorage.setItem('quendalHistory', stored)
  noteSearch('基金')
  expect(JSON.parse(localStorage.getItem('quendalHistory')!)).toEqual(noted)
})
