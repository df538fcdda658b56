import type { ChartBlockRecord } from '@/components/chart/ChartBlock.vue'
import { assetClasses, awardCount, bondKinds, falls, periods, workingYears } from '@/components/money/cast'
import { funds, managers } from '@/components/money/cast.sample'
import { courses, holderClasses, meritsOf, places } from './parts/comparedFunds'
import type { CompareRow } from './parts/CompareGrid.vue'
import { annualRows, awardRows, gradeOverRank, holding, judged, largest, rateOverRank, shareRows } from './parts/compareCells'

export const columns = funds.map(({ name, code }) => ({ name, note: code }))

export const profile: CompareRow[] = [
  { label: '基金规模', values: funds.map(({ size }) => size) },
  { label: '基金类型', values: funds.map(({ type }) => type) },
  { label: '风险类型', values: funds.map(({ risk }) => risk) },
]

export const merits = meritsOf(funds, managers)

const chartPeriods = ['近1月', '近3月', '近6月', '近1年', '近3年', '成立以来']
export const performance: ChartBlockRecord = { title: '业绩走势', charts: courses(funds), periods: chartPeriods }
export const drawdown: ChartBlockRecord = { title: '动态回撤', charts: courses(funds, falls), periods: chartPeriods }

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
export const awards = awardRows(managers)
export const annual = annualRows(funds)

export const assets = shareRows('', funds.map(assetClasses))
export const industries = largest(
  places,
  funds.map(({ industries }) => industries),
)
export const stocks = largest(
  places,
  funds.map(({ stocks }) => stocks),
)
export const bonds: CompareRow[] = bondKinds.map((label) => ({ label, values: funds.map(({ bonds }) => bonds[label]), cell: holding }))
export const holders = shareRows('', funds.map(holderClasses))
