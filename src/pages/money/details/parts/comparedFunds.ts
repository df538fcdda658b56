import type { ChartColor, ChartSeries } from '@/components/chart/chart'
import type { ChartBlockRecord } from '@/components/chart/ChartBlock.vue'
import type { Share } from '@/components/chart/ShareRing.vue'
import { fundMerits, managerMerits, type Fund, type Manager } from '@/components/money/cast'
import { days } from '@/components/money/cast.sample'

// What is told alike of two funds and of several.

/** Those of the funds in boxes and charts, by their place. */
export const colors: ChartColor[] = ['coral', 'blue', 'green', 'purple']

export const meritsOf = (funds: Fund[], managers: Manager[]) => ({
  基金亮点: funds.map((fund) => ({ title: fund.name, list: fundMerits(fund) })),
  经理亮点: funds.map(({ name }, i) => ({ title: name, list: managerMerits(managers[i]!) })),
})

/** The last month of each fund, or what `courseOf` makes of it. */
export const courses = (funds: Fund[], courseOf = (month: number[]) => month, more: ChartSeries[] = []): ChartBlockRecord['charts'] => [
  {
    last: true,
    chartData: {
      categories: days,
      series: [...funds.map(({ name, month }, i) => ({ name, data: courseOf(month), color: colors[i] })), ...more],
      format: '%',
    },
  },
]

export const places = ['第一重仓', '第二重仓', '第三重仓', '第四重仓', '第五重仓']
export const holderClasses = ({ holders }: Fund): Share[] => ['机构', '个人', '内部'].map((name, i) => ({ name, value: holders[i]! }))
