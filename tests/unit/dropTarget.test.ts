import { expect, test } from 'vitest'
import { dropTarget } from '../../src/pages/find/menuAdmin/parts/dropTarget'

/** Four in a row, 100 wide and 40 high, with 10 between them. */
const chips = Array.from({ length: 8 }, (_, i) => ({ left: (i % 4) * 110, top: Math.floor(i / 4) * 50, width: 100, height: 40 }))

test.each([
  ['over another', 4, { left: 215, top: 52 }, 6],
  ['between two', 4, { left: 160, top: 50 }, 5],
  ['nearer to the row above', 6, { left: 215, top: 20 }, 2],
  ['at an edge that only touches', 4, { left: 430, top: 90 }, 7],
  ['at its own place', 4, { left: 4, top: 52 }, undefined],
])('a chip that is let go %s finds its place', (_, dragged, at, target) => {
  expect(dropTarget(chips, dragged, at)).toBe(target)
})
