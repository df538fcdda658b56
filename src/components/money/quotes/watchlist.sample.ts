import type { ChartColor, ChartData } from '@/components/chart/chart'

/** How a share looks that has risen, fallen or done neither. */
const looks: Record<string, { color: ChartColor; ground: string }> = {
  '+': { color: 'rise', ground: 'bg-up' },
  '-': { color: 'fall', ground: 'bg-down' },
  '': { color: 'ink', ground: 'bg-ink-4' },
}
const chart = (color: ChartColor): ChartData => ({
  categories: Array.from({ length: 6 }, () => ['2021-06-17', '2021-07-05', '2021-07-12', '2021-08-19']).flat(),
  series: [{ name: '高值', color, data: Array.from({ length: 6 }, () => [10, 15, 5, 33]).flat() }],
})

export const rows = ['+4.33%', '+4.33%', '+4.33%', '-4.33%', '-4.33%', '-4.33%', '+4.33%', ''].map((chg) => {
  const { color, ground } = looks[chg.charAt(0)]!
  return { name: '灯塔照明', number: 'SH605818', price: chg && '125.79', chg, ground, chartData: chart(color) }
})
