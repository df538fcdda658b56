import { assetClasses, workingYears } from '@/components/money/cast'
import { managers } from '@/components/money/cast.sample'
import { annualRows, awardRows, judged, largest, post, shareRows } from './parts/compareCells'
import type { CompareRow } from './parts/CompareGrid.vue'

export const columns = managers.map(({ name, company }) => ({ name, note: company }))

export const profile: CompareRow[] = [
  { label: '从业年限', values: managers.map(workingYears) },
  { label: '从业年化回报', values: managers.map(({ annualized }) => annualized), cell: judged },
  { label: '最大回撤', values: managers.map(({ drawdown }) => drawdown), cell: judged },
  { label: '管理规模', values: managers.map(({ size }) => size) },
  { label: '擅长类型', values: managers.map(({ type }) => type) },
  { label: '跳槽频率', values: managers.map(({ moves }) => `${moves}次`) },
]
export const annual = annualRows(managers)
export const awards = awardRows(managers)

// One label stands for all lines.
const under = (label: string, count: number) => Array.from({ length: count }, (_, i) => (i ? undefined : label))
export const industries = largest(
  under('按行业', 5),
  managers.map(({ industries }) => industries),
)
export const stocks = largest(
  under('按个股', 5),
  managers.map(({ stocks }) => stocks),
)
export const assets = shareRows('按资产总值', managers.map(assetClasses))
export const posts: CompareRow[] = under('在管基金', 3).map((label, i) => ({
  label,
  values: managers.map(({ posts }) => posts[i]!),
  cell: post,
}))
