import { scaleLinear, type ScaleLinear } from 'd3-scale'
import { valueOf, type ChartAxes, type ChartData, type ChartType } from './chart'

type Scale = ScaleLinear<number, number>
export interface ChartScales {
  /** Turns the place of a category into its middle, and back with `invert`. */
  x: Scale
  /** The scales of the series with `index` 0 and 1. */
  y: [Scale, Scale]
  /** How wide a category is. */
  step: number
  ticks: { text: string; y: number }[]
  /** The edges of the drawing itself, inside its labels. */
  left: number
  right: number
  bottom: number
}

const pleasant = [1, 1.5, 2, 2.5, 3, 4, 5, 6, 8, 10, 15, 20]

/** Round values with equal steps that hold all between the two. */
function roundTicks(low: number, high: number, steps: number): number[] {
  const power = 10 ** Math.floor(Math.log10((high - low) / steps))
  const from = (step: number) => Math.floor(low / step + 1e-9) * step
  const step = pleasant.map((size) => size * power).find((size) => from(size) + size * steps >= high - size * 1e-9)!
  return Array.from({ length: steps + 1 }, (_, i) => Number((from(step) + i * step).toPrecision(12)))
}
/** Four of them; five where four would leave much of the chart empty, as around zero. */
function axisTicks(low: number, high: number): number[] {
  const isFlat = high - low <= Math.abs(high) * 1e-6 // also where sums have left a trace of a difference
  const room = isFlat ? Math.abs(low) / 10 || 1 : 0
  const [four, five] = [3, 4].map((steps) => roundTicks(low - room, high + room, steps)) as [number[], number[]]
  const span = (ticks: number[]) => ticks.at(-1)! - ticks[0]!
  return span(five) < span(four) * 0.75 ? five : four
}

/** As wide as on a small phone, where labels are larger than the drawing. */
const labelWidth = (text: string) => [...text].reduce((sum, letter) => sum + (/[\d.-]/.test(letter) ? 13 : 23), 0)
const decimals = (value: number) => String(value).split('.')[1]?.length ?? 0

/** All sizes are units of the screen. */
export function chartScales(
  { categories = [], series, format = '', secondEnd = 200 }: ChartData,
  { type, axes, width, height }: { type: ChartType; axes: ChartAxes; width: number; height: number },
): ChartScales {
  const hasColumns = series.some((line) => (line.type ?? type) === 'column')
  const values = series.filter(({ index }) => !index).flatMap(({ data }) => data.map(valueOf))
  const known = values.filter((value) => !Number.isNaN(value))
  if (hasColumns || !known.length) known.push(0)
  const marks = axisTicks(Math.min(...known), Math.max(...known))

  const fixed = Math.max(...marks.map(decimals))
  const texts = marks.map((mark) => mark.toFixed(fixed) + format)
  const left = axes === 'both' ? Math.max(...texts.map(labelWidth)) + 14 : 0
  const right = axes === 'both' ? width - 8 : width
  const bottom = height - (axes === 'none' ? 4 : 44)
  const top = axes === 'both' ? 14 : 8
  const scale = (low: number, high: number) => scaleLinear([low, high], [bottom, top])
  const y = scale(marks[0]!, marks.at(-1)!)

  const count = Math.max(categories.length, ...series.map(({ data }) => data.length), 1)
  const hasRoom = hasColumns || axes !== 'both' // on both sides of a point, so that its name or cell can stand below it
  const step = (right - left) / (hasRoom ? count : Math.max(count - 1, 1))
  const edge = hasRoom ? step / 2 : 0
  return {
    x: scaleLinear([0, count - 1], [left + edge, right - edge]),
    y: [y, scale(0, secondEnd)],
    step,
    ticks: values.length ? marks.map((mark, i) => ({ text: texts[i]!, y: y(mark) })) : [],
    left,
    right,
    bottom,
  }
}
