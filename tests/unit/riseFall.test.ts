import { expect, test } from 'vitest'
import { riseFall } from '@/common/riseFall'

test.each([
  ['+0.01%', 'text-up'],
  ['1499/4654', 'text-up'],
  [-0.01, 'text-down'],
  ['-3.2', 'text-down'],
  ['0.00%', 'none'],
  ['-0', 'none'],
  ['', 'none'],
  ['--', 'none'],
  [undefined, 'none'],
  [null, 'none'],
])('a figure that reads %j is not coloured by another sign', (value, color) => {
  expect(riseFall(value, 'none')).toBe(color)
})
