import { expect, test } from 'vitest'
import { dragFlips, sheetPlace } from '../../src/components/money/sheet'

test.each([
  ['far above its place', 900.4, 1500, 'peeking'],
  ['one pixel above its place', 2, 700, 'peeking'],
  ['in the page, off by a fraction', 0.6, 400, 'joined'],
  ['at the end of the page, off by a fraction', 0, 0.7, 'docked'],
  ['on a page that the browser pulls beyond its end', 0, -30, 'docked'],
])('a sheet %s knows where it stands', (_, raised, left, place) => {
  expect(sheetPlace(raised, left)).toBe(place)
})

test.each([
  ['a short flick up opens it', false, -11, 150, true],
  ['a flick down leaves the closed one', false, 11, 150, false],
  ['a slow short drag comes back', false, -12, 400, false],
  ['more than a third opens it, however slowly', false, -301, 3000, true],
  ['a flick down closes it', true, 11, 150, true],
  ['a flick up leaves the open one', true, -40, 150, false],
  ['a third closes it', true, 301, 900, true],
  ['a tap is no flick', false, -10, 80, false],
])('%s', (_, isOpen, travel, time, flips) => {
  expect(dragFlips(isOpen, { travel, time, height: 900 })).toBe(flips)
})
