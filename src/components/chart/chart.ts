/** The colours of charts by their role, each with the class of a text that goes with it: orange and the pale ones can't be read. */
export const chartColors = {
  orange: { fill: 'var(--color-accent)', text: 'text-accent-deep' },
  orange80: { fill: '#fdbd55', text: 'text-accent-deep' },
  orange60: { fill: '#fdcd7f', text: 'text-accent-deep' },
  orange40: { fill: '#fedeaa', text: 'text-accent-deep' },
  blue: { fill: 'var(--color-blue)', text: 'text-blue' },
  green: { fill: '#2b9f73', text: 'text-down-deep' },
  purple: { fill: 'var(--color-violet)', text: 'text-violet' },
  coral: { fill: 'var(--color-coral)', text: 'text-coral' },
  rise: { fill: 'var(--color-up)', text: 'text-up' },
  fall: { fill: 'var(--color-down)', text: 'text-down' },
  grey: { fill: '#d9dce2', text: 'text-ink-3' },
  ink: { fill: 'var(--color-ink)', text: 'text-ink' },
  yellow: { fill: '#f2d13f', text: 'text-accent-deep' },
  paleRed: { fill: '#ff9c9c', text: 'text-up-deep' },
  paleGreen: { fill: '#9bdc92', text: 'text-down-deep' },
} as const
export type ChartColor = keyof typeof chartColors

export type ChartValue = number | string | null | undefined
/** A point with a colour of its own; in a ring, a share with its name. */
export interface ChartPoint {
  value: ChartValue
  name?: string
  color?: ChartColor
}
export interface ChartSeries {
  name: string
  /** One for each category; a missing one leaves a gap. */
  data: (ChartValue | ChartPoint)[]
  /** Otherwise its place among the series tells it. */
  color?: ChartColor
  /** A line of its own in the legend. */
  note?: string
  /** Where a chart mixes several. */
  type?: 'area' | 'line' | 'column'
  /** 1: on a second scale, which begins at 0. */
  index?: 0 | 1
  /** Its unit, where it isn't that of the others. */
  format?: string
  /** Marks each value of a line. */
  addPoint?: boolean
}
export interface ChartData {
  categories?: string[]
  series: ChartSeries[]
  /** The unit of all values: "%", "次", "天", "万" or none. */
  format?: string
  /** Where the second scale ends; at 200 otherwise. */
  secondEnd?: number
}
export type ChartType = 'area' | 'line' | 'column' | 'ring'
/** both: four values, first and last date; names: the categories; none: nothing, where a table below tells them. */
export type ChartAxes = 'both' | 'names' | 'none'

const order: ChartColor[] = ['orange', 'blue', 'green', 'purple', 'orange60', 'paleGreen']
const ringOrder: ChartColor[] = ['orange', 'rise', 'blue', 'grey', 'green', 'purple']
export const seriesColor = ({ color }: { color?: ChartColor }, place: number): ChartColor => color ?? order[place % order.length]!
export const shareColor = ({ color }: { color?: ChartColor }, place: number): ChartColor => color ?? ringOrder[place % ringOrder.length]!

export const pointOf = (entry: ChartValue | ChartPoint): ChartPoint => (typeof entry === 'object' && entry ? entry : { value: entry })
/** NaN where there is none. */
export const valueOf = (entry: ChartValue | ChartPoint): number => Number.parseFloat(String(pointOf(entry).value))

export const valueText = (value: number, format = ''): string => (Number.isNaN(value) ? '--' : `${Number(value.toFixed(2))}${format}`)

/** What a chart shows, in one sentence for those who can't see it. */
export function describe({ categories = [], series, format }: ChartData, type: ChartType): string {
  const told = series.flatMap(({ name, data, format: unit = format }) => {
    const points = data.map((entry, i) => ({ name: pointOf(entry).name ?? categories[i] ?? '', value: valueOf(entry) }))
    const known = points.filter(({ value }) => !Number.isNaN(value))
    if (!known.length) return []
    const shown = type === 'ring' || known.length < 3 ? known : [known[0]!, known.at(-1)!]
    return (name && `${name}：`) + shown.map((point) => `${point.name} ${valueText(point.value, unit)}`).join('，')
  })
  return told.join('；') || '暂无数据'
}
