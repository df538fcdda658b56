import type { ChartBlockRecord } from '@/components/chart/ChartBlock.vue'
import type { PriceCell } from '@/components/money/PriceCells.vue'

// A sample company whose shares are traded in both markets.
export const name = '临汀银行'
export const code = '605801'

export const prices: PriceCell[] = [
  { title: '比价(H/A)', content: '82.46%', color: 'text-up' },
  { title: 'A股价格', color: 'text-down' },
  { title: 'H股价格(港元)', content: '3.900' },
  { title: 'H股价格(元)' },
]

export const chart: ChartBlockRecord = {
  heads: ['H/A比价曲线'],
  charts: [
    {
      chartData: {
        categories: ['06-17', '07-19', '08-18', '09-16', '10-18'],
        series: [{ name: '收益率', data: [76, 79, 78, 84, 82] }],
        format: '%',
      },
    },
  ],
  disableScroll: true,
}

export const dividends = Array.from({ length: 9 }, () => ({ time: '2021-06-25', price_A: '2.6300', price_B: '0.2630' }))
