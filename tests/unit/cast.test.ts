import { expect, test } from 'vitest'
import { assetClasses, falls } from '@/components/money/cast'
import { fundNames, funds, managerNames, managers, stocks } from '@/components/money/cast.sample'

test('the shares of a ring are 100 percent together', () => {
  const rings = [...funds, ...managers].map((one) => assetClasses(one).map(({ value }) => value))
  for (const ring of [...rings, ...funds.map(({ holders }) => holders)])
    expect(ring.reduce((sum: number, value) => sum + value, 0)).toBeCloseTo(100)
})

test('nobody and nothing stands twice among what can be compared', () => {
  const lists = [fundNames, managerNames, stocks.map(({ name }) => name)]
  expect(lists.map((list) => new Set(list).size)).toEqual([16, 26, 16])
})

test('a fall is measured from the highest value before it', () => {
  expect(falls([0, 10, -1, 21])).toEqual([0, 0, -10, 0])
})
