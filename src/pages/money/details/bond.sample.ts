import type { ChartBlockRecord } from '@/components/chart/ChartBlock.vue'
import type { Fact } from '@/components/money/FactGrid.vue'
import type { PriceCell } from '@/components/money/PriceCells.vue'

// A sample bond.
export const name = '21南汀港01'
export const code = '188713'

export const prices: PriceCell[] = [
  { title: '现价', content: '101.236' },
  { title: '全价', content: '102.418' },
  { title: '涨幅', content: '-0.03%', color: 'text-down' },
  { title: '成交(万)', content: '862.540' },
  { title: '税前收益', content: '3.12%\n3.05%', titleActive: true },
]

export const terms: Fact[] = [
  { label: '应付利息', value: '1.182' },
  { label: '票息', value: '3.48%' },
  { label: '修正久期', value: '1.62/2.51' },
  { label: '规模(亿)', value: '15.00' },
  { label: '税前收益', value: '3.12%/3.05%' },
  { label: '税后收益', value: '2.43%/2.36%' },
  { label: '距付息(天)', value: '241' },
  { label: '剩余年限', value: '2.66年' },
  { label: '到期日期', value: '2024-06-16' },
  { label: '折算率', value: '0.970' },
  { label: '债券信用', value: 'AAA' },
  { label: '主题信用', value: 'AAA' },
  { label: '担保', value: '无担保', wide: true },
  { label: '备注', value: '2+1', wide: true },
]

export const chart: ChartBlockRecord = {
  heads: ['税前收益率曲线'],
  charts: [
    {
      chartData: {
        categories: ['06-17', '07-19', '08-18', '09-16', '10-18'],
        series: [{ name: '收益率', data: [5, 4, 4, 3, 3] }],
        format: '%',
      },
    },
  ],
  disableScroll: true,
}
