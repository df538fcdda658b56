import type { ChartBlockRecord } from '@/components/chart/ChartBlock.vue'
import { judged } from '@/components/wyn/table/columns'
import { index, managers } from './cast.sample'
import type { TableBlockRecord } from './TableBlock.vue'

// What the pages about the first fund manager and about the fund both tell of her.

const manager = managers[0]!

export const performance: ChartBlockRecord = {
  title: '业绩表现',
  charts: [
    {
      last: true,
      chartData: {
        categories: ['05-19', '06-08', '06-29', '07-19', '08-06', '08-26', '09-15', '10-12', '11-01', '11-19'].map((day) => `2021-${day}`),
        series: [
          { name: manager.name, note: '最低半年回报-19.3%', data: [0, 2.1, 3.4, 1.8, 4.2, 3.1, 5.6, 6.4, 7.9, 11.2] },
          { name: `同期${index.name}`, note: '最高半年回报+32.5%', data: [0, 1.2, 0.4, -1.6, -4.3, -6.2, -5.4, -5.1, -6.3, -5.5] },
        ],
        format: '%',
      },
    },
  ],
  periods: ['近6月', '近1年', '近3年', '近5年', '年初至今', '全部'],
}

/** When she took over the funds that she runs. */
const starts = ['2018-06-21', '2021-02-05', '2020-05-20']
/** How long she has run the first of them. */
export const tenure = '3年151天'
const posts = [
  ...manager.posts.map(({ name, back }, i) => ({ name, time: `${starts[i]}至今`, back })),
  { name: '朔屿启航混合', time: '2015-06-10至2018-02-28', back: '-12.4%' },
]
export const previous: TableBlockRecord<(typeof posts)[number]> = {
  title: '历任基金情况',
  columns: [
    { label: '股票名称', prop: 'name', fixed: true },
    { label: '任命时间', prop: 'time', width: 220 },
    { label: '任期回报', width: 140, cell: judged('back') },
  ],
  rows: posts,
}
