import type { ChartBlockRecord } from '@/components/chart/ChartBlock.vue'
import type { ChartColor } from '@/components/chart/chart'
import {
  assetClasses,
  awardCount,
  bondKinds,
  days,
  falls,
  fundMerits,
  funds,
  managerMerits,
  managers,
  periods,
  workingYears,
} from '@/components/money/cast.data'
import type { CompareRow } from './parts/CompareGrid.vue'
import { annualRows, gradeOverRank, holding, judged, largest, rateOverRank, shareRows } from './parts/compareCells'

export const columns = funds.map(({ name, code }) => ({ name, note: code }))

export const profile: CompareRow[] = [
  { label: '基金规模', values: funds.map(({ size }) => size) },
  { label: '基金类型', values: funds.map(({ type }) => type) },
  { label: '风险类型', values: funds.map(({ risk }) => risk) },
]

export const merits = {
  基金亮点: funds.map((fund) => ({ title: fund.name, list: fundMerits(fund) })),
  经理亮点: managers.map((manager, i) => ({ title: funds[i]!.name, list: managerMerits(manager) })),
}

/** Those of the funds in boxes and charts. */
const colors: ChartColor[] = ['coral', 'blue', 'green', 'purple']
const course = (title: string, courseOf: (month: number[]) => number[]): ChartBlockRecord => ({
  title,
  charts: [
    {
      chartData: {
        categories: days,
        series: funds.map(({ name, month }, i) => ({ name, data: courseOf(month), color: colors[i] })),
        format: '%',
      },
      last: true,
    },
  ],
  periods: ['近1月', '近3月', '近6月', '近1年', '近3年', '成立以来'],
})
export const performance = course('业绩走势', (month) => month)
export const drawdown = course('动态回撤', falls)

export const increase: CompareRow[] = periods.map((label) => ({
  label,
  values: funds.map(({ returns }) => returns[label]),
  cell: rateOverRank,
}))
/** Bond funds have other grades. */
const graded = funds.filter(({ type }) => type === '混合型')
export const evaluation: CompareRow[] = [0, 1, 2].map((i) => ({
  label: graded[0]!.marks[i]!.name,
  values: graded.map(({ marks }) => marks[i]!),
  cell: gradeOverRank,
}))

export const people: CompareRow[] = [
  { label: '姓名', values: managers.map(({ name }) => name) },
  { label: '擅长类型', values: managers.map(({ type }) => type) },
  { label: '从业年限', values: managers.map(workingYears) },
  { label: '从业年化回报', values: managers.map(({ annualized }) => annualized), cell: judged },
  { label: '最大回撤', values: managers.map(({ drawdown }) => drawdown), cell: judged },
  { label: '获奖次数', values: managers.map((manager) => `${awardCount(manager)}次`) },
  { label: '管理规模', values: managers.map(({ size }) => size) },
]
export const annual = annualRows(funds)

export const assets = shareRows('', funds.map(assetClasses))
const places = ['第一重仓', '第二重仓', '第三重仓', '第四重仓', '第五重仓']
export const industries = largest(
  places,
  funds.map(({ industries }) => industries),
)
export const stocks = largest(
  places,
  funds.map(({ stocks }) => stocks),
)
export const bonds: CompareRow[] = bondKinds.map((label) => ({ label, values: funds.map(({ bonds }) => bonds[label]), cell: holding }))
export const holders = shareRows(
  '',
  funds.map(({ holders }) => ['机构', '个人', '内部'].map((name, i) => ({ name, value: holders[i]! }))),
)
