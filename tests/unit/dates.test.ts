import { expect, test } from 'vitest'
import { dayCount, monthCount } from '@/common/dates'

const today = new Date(2024, 4, 20)

test.each([
  [2024, 5, 20],
  [2024, 2, 29],
  [2023, 2, 28],
  [1900, 2, 28],
  [2000, 2, 29],
  [2023, 5, 31],
  [2023, 11, 30],
])('%i-%i offers no day that does not exist or has not come: %i', (year, month, days) => {
  expect(dayCount(year, month, today)).toBe(days)
})

test('this year offers no month that has not come', () => {
  expect([monthCount(2024, today), monthCount(2023, today)]).toEqual([5, 12])
})
