import { h } from 'vue'
import type { ChartBlockRecord } from '@/components/chart/ChartBlock.vue'
import {
  assetClasses,
  awardCount,
  benchmarks,
  bondKinds,
  falls,
  periods,
  workingYears,
  type Award,
  type Fund,
  type Holding,
  type Ranked,
} from '@/components/money/cast'
import { funds as allFunds, index, managers as allManagers } from '@/components/money/cast.sample'
import type { TableBlockRecord } from '@/components/money/TableBlock.vue'
import { courses, holderClasses, meritsOf, places } from './parts/comparedFunds'
import { annualReturns, inSideColor, sideColumns, type Side, type SidesRow } from './parts/sides'

// The first two funds and their managers, set against each other.

const funds = allFunds.slice(0, 2)
const managers = allManagers.slice(0, 2)
const names = funds.map(({ name }) => name)

export const sides = funds.map(({ name, code }) => ({ name, note: code }))

export const situation: TableBlockRecord<SidesRow> = {
  title: '基金情况',
  columns: sideColumns(names, { label: '基金名称', width: 230, cell: inSideColor }),
  rows: [
    { name: '基金规模', values: funds.map(({ size }) => size) },
    { name: '基金类型', values: funds.map(({ type }) => type) },
    { name: '风险类型', values: funds.map(({ risk }) => risk) },
  ],
}
export const merits = meritsOf(funds, managers)

export const trend: ChartBlockRecord = {
  title: '业绩走势',
  choice: benchmarks,
  charts: courses(funds, undefined, [{ name: index.name, data: index.month, color: 'orange' }]),
  periods: ['近1月', '近3月', '近6月', '近1年', '近3年', '成立以来'],
}
export const dynamic: ChartBlockRecord = {
  title: '动态回撤',
  charts: courses(funds, falls),
  periods: ['近1年', '近3年', '近5年', '今年来', '成立以来'],
}
export const annual: ChartBlockRecord = { ...annualReturns(funds), choice: benchmarks }

const ranked = ({ rank, of }: Ranked, side: Side) => [inSideColor(rank, side), `/${of}`]
export const increase: TableBlockRecord<SidesRow<Ranked & { rate: string }>> = {
  title: '阶段涨幅',
  columns: sideColumns(names, {
    label: '指标',
    width: 200,
    cell: (value, side) => h('div', [h('p', [inSideColor(value.rate, side), ' ']), ...ranked(value, side)]),
  }),
  rows: periods.map((period) => ({ name: `${period}/同类排名`, values: funds.map(({ returns }) => returns[period]) })),
}
const badges = ['bg-canvas text-ink-2', 'bg-blue-soft text-blue']
export const evaluation: TableBlockRecord<SidesRow<Fund['marks'][number]>> = {
  title: '评价指标',
  explains: 'explain',
  tabs: ['近1年', '近3年', '近5年'],
  columns: sideColumns(names, {
    label: '指标',
    width: 210,
    cell: (value, side) =>
      h('div', { class: 'flex flex-col items-start gap-4' }, [
        h('span', ranked(value, side)),
        h('span', { class: ['rounded-8 px-8 text-22', badges[side]] }, value.grade),
      ]),
  }),
  rows: funds[0]!.marks.map(({ name }, i) => ({ name: `${name}/同类排名`, values: funds.map(({ marks }) => marks[i]!) })),
}

const managerNames = managers.map(({ name }) => name)
export const people: TableBlockRecord<SidesRow> = {
  title: '基金经理',
  columns: sideColumns(managerNames, { label: '指标', width: 200, cell: inSideColor }),
  rows: [
    { name: '从业年限', values: managers.map(workingYears) },
    { name: '擅长类型', values: managers.map(({ type }) => type) },
    { name: '从业年化回报', values: managers.map(({ annualized }) => annualized) },
    { name: '最大回撤', values: managers.map(({ drawdown }) => drawdown) },
    { name: '管理规模', values: managers.map(({ size }) => size) },
    { name: '获奖次数', values: managers.map((manager) => `${awardCount(manager)}次`) },
  ],
}
const mostAwards = Math.max(...managers.map(({ awards }) => awards.length))
export const record: TableBlockRecord<SidesRow<Award>> = {
  title: '基金获奖记录',
  columns: sideColumns(managerNames, {
    cell: ({ title, year }) => h('span', { class: 'wrap-anywhere break-keep' }, [`${title}/`, h('wbr'), `${year}证券时报`]),
  }),
  rows: Array.from({ length: mostAwards }, (_, i) => ({
    values: managers.map(({ awards: { [i]: award } }) => award),
  })),
}

export const assets = funds.map((fund) => assetClasses(fund).filter(({ value }) => value))
export const holders = funds.map(holderClasses)

const largest = (title: string, holdings: Holding[][]): TableBlockRecord<SidesRow<Holding>> => ({
  title,
  columns: sideColumns(names, { label: '', width: 240, cell: ({ name, rate }) => `${name} ${rate}` }),
  rows: places.map((name, i) => ({ name, values: holdings.map((list) => list[i]) })),
  idleMore: true,
})
export const holdings: TableBlockRecord[] = [
  largest(
    '重仓行业',
    funds.map(({ industries }) => industries),
  ),
  largest(
    '重仓持股',
    funds.map(({ stocks }) => stocks),
  ),
  {
    title: '重仓债券',
    columns: sideColumns(names, { label: '', width: 210 }),
    // All bonds of these two are of one kind.
    rows: bondKinds.map((kind) => ({ name: kind, values: funds.map(({ assets, bonds }) => bonds[kind] && `${assets[1].toFixed(2)}%`) })),
    idleMore: true,
  },
]
