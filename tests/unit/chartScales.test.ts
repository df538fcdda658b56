import { expect, test } from 'vitest'
import type { ChartData, ChartType } from '@/components/chart/chart'
import { chartScales } from '@/components/chart/scales'

const size = { axes: 'both', width: 654, height: 320 } as const
const scales = (data: ChartData['series'][0]['data'], type: ChartType = 'area') =>
  chartScales({ series: [{ name: '', data }], format: '%' }, { type, ...size })

test.each<[string, ChartData['series'][0]['data'], ChartType, string[]]>([
  ['values between two round ones', [9.1, 17.1], 'area', ['9%', '12%', '15%', '18%']],
  ['steps below one', [0.11, 0.47], 'line', ['0.1%', '0.2%', '0.3%', '0.4%', '0.5%']],
  ['values below zero', [-14, -53], 'area', ['-60%', '-40%', '-20%', '0%']],
  ['columns, which begin at zero', [40, 44], 'column', ['0%', '15%', '30%', '45%']],
  ['columns on both sides of zero', [-31, 31], 'column', ['-40%', '-20%', '0%', '20%', '40%']],
  ['equal values', [5, 5], 'area', ['4.4%', '4.8%', '5.2%', '5.6%']],
  ['values that differ by a trace', [0.1 + 0.2, 0.3], 'area', ['0.270%', '0.285%', '0.300%', '0.315%', '0.330%']],
  ['zeros alone', [0, 0], 'area', ['-1.0%', '-0.5%', '0.0%', '0.5%', '1.0%']],
  ['numbers that have come as text, with gaps', ['12.5', null, '', '--', '18'], 'area', ['12%', '14%', '16%', '18%']],
  ['no values', [], 'area', []],
])('%s get an axis that cannot be read', (_, data, type, texts) => {
  const { ticks, y } = scales(data, type)
  expect(ticks.map(({ text }) => text)).toEqual(texts)
  for (const entry of data.map((value) => Number.parseFloat(String(value))).filter((value) => !Number.isNaN(value))) {
    expect(y[0](entry)).toBeGreaterThanOrEqual(ticks.at(-1)!.y)
    expect(y[0](entry)).toBeLessThanOrEqual(ticks[0]!.y)
  }
})

test('a single point stands at the edge, or columns reach over it', () => {
  const one = scales([3])
  expect(one.x(0)).toBeCloseTo((one.left + one.right) / 2)
  const line = scales([1, 2, 3])
  expect([line.x(0), line.x(2)]).toEqual([line.left, line.right])
  const columns = scales([1, 2, 3], 'column')
  expect(columns.x(0) - columns.step / 2).toBeCloseTo(columns.left)
  expect(columns.x(2) + columns.step / 2).toBeCloseTo(columns.right)
})

test('columns on the second scale change the axis of the line', () => {
  const series = [
    { name: '', data: [20, 44] },
    { name: '', data: [100, 200], type: 'column' as const, index: 1 as const },
  ]
  const { y, bottom } = chartScales({ series }, { type: 'line', ...size })
  expect([y[1](0), y[1](200)]).toEqual([bottom, 14])
  expect(y[0].domain()[1]).toBeLessThan(100)
})
