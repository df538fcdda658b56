import type { ChartBlockRecord } from '@/components/chart/ChartBlock.vue'
import { openPage } from '@/platform/page-stack'

/** What comes in from the other side of the border, and goes there. */
export const capital: ChartBlockRecord = {
  heads: ['北向资金', '南向资金'],
  chips: [{ text: '查看更多', icon: 'right', onTap: () => openPage('/pages/money/shares/hushengang') }],
  tabs: ['今日', '历史每日', '历史每周'],
  charts: [
    {
      legend: ['沪市入港', '深市入港', '合计入港'].map((name) => ({ name, value: '48.3亿' })),
      chartData: {
        categories: Array.from({ length: 10 }, () => '9:30'),
        series: [
          { name: '沪市入港', data: [8.6, 12.4, 11.8, 15.9, 19.2, 17.5, 21.3, 24.8, 23.1, 26.7] },
          { name: '深市入港', data: [4.1, 6.3, 9.7, 8.2, 10.5, 13.9, 12.6, 15.4, 18.8, 21.6] },
          { name: '合计入港', color: 'orange40', data: [12.7, 18.7, 21.5, 24.1, 29.7, 31.4, 33.9, 40.2, 41.9, 48.3] },
        ],
        format: '亿',
      },
    },
  ],
}

const held = [
  {
    legend: [
      { name: 'A股融券卖出持股比例', value: '48.3%' },
      { name: '沪深全A收盘点位', value: '48.3' },
    ],
    chartData: {
      categories: [
        '2021-06-17',
        '2021-07-01',
        '2021-07-15',
        '2021-07-29',
        '2021-08-12',
        '2021-08-26',
        '2021-09-09',
        '2021-09-23',
        '2021-09-30',
        '2021-10-18',
      ],
      series: [
        { name: 'A股融券卖出持股比例', data: [31.2, 33.8, 32.6, 36.4, 39.1, 37.9, 42.5, 44.2, 46.8, 48.3] },
        { name: '沪深全A收盘点位', data: [40.6, 42.1, 44.9, 41.3, 38.7, 41.8, 45.2, 43.6, 46.1, 48.3] },
      ],
      format: '%',
    },
  },
]
/** Margin trading. */
export const buySell: ChartBlockRecord = { heads: ['融资买入', '融券卖出'], chips: [{ text: '查看更多', icon: 'right' }], charts: held }
export const institution: ChartBlockRecord = {
  title: '持股机构',
  tabs: ['国家队', '保险', '基金', 'QFII', '社保', '券商', '信托'],
  charts: held,
}
