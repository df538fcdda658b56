import { h } from 'vue'
import { assetClasses, awardCount, awardKinds, workingYears, type Holding } from '@/components/money/cast'
import { funds, managers as allManagers } from '@/components/money/cast.sample'
import type { TableBlockRecord } from '@/components/money/TableBlock.vue'
import { annualReturns, inSideColor, sideColumns, sideGrounds, sideTexts, type SidesRow } from './parts/sides'

// The managers of the first two funds, set against each other.

const managers = allManagers.slice(0, 2)
const names = funds.slice(0, 2).map(({ name }) => name)

export const sides = managers.map(({ name, company }) => ({ name, note: company }))

export const situation: TableBlockRecord<SidesRow> = {
  title: '基金情况',
  columns: sideColumns(names, { label: '基金名称', width: 230, cell: inSideColor }),
  rows: [
    { name: '从业年限', values: managers.map(workingYears) },
    { name: '年化回报', values: managers.map(({ annualized }) => annualized) },
    { name: '最大回撤', values: managers.map(({ drawdown }) => drawdown) },
    { name: '管理规模', values: managers.map(({ size }) => size) },
    { name: '擅长类型', values: managers.map(({ type }) => type) },
    { name: '跳槽频率', values: managers.map(({ moves }) => `${moves}次`) },
    // One label stands for all awards.
    ...awardKinds.map((kind, i) => ({
      name: i ? ' ' : '获奖记录',
      values: managers.map((manager) => `${awardCount(manager, kind)}${kind}`),
    })),
  ],
}
export const annual = annualReturns(managers)
export const assets = managers.map(assetClasses)

const largest = (title: string, holdings: Holding[][]): TableBlockRecord<SidesRow<Holding>> => ({
  title,
  columns: sideColumns(names, {
    cell: ({ name, rate, region }, side) => [
      region && h('span', { class: ['mr-12 shrink-0 rounded-8 px-8', sideGrounds[side], sideTexts[side]] }, region),
      `${name} ${rate}`,
    ],
  }),
  rows: holdings[0]!.map((_, i) => ({ values: holdings.map((list) => list[i]) })),
  idleMore: true,
})
export const stocks = largest(
  '重仓持股',
  managers.map((manager) => manager.stocks),
)
export const industries = largest(
  '重仓行业',
  managers.map((manager) => manager.industries),
)

/** Those of the first at the left, of the second at the right. */
export const posts = managers[0]!.posts.flatMap((post, i) => [post, managers[1]!.posts[i]!])
