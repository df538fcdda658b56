import { h } from 'vue'
import type { Share } from '@/components/chart/ShareRing.vue'
import type { Holding } from '@/components/money/cast'
import { funds, managers, stocks } from '@/components/money/cast.sample'
import type { Fact } from '@/components/money/FactGrid.vue'
import type { TableBlockRecord } from '@/components/money/TableBlock.vue'
import { judged } from '@/components/wyn/table/columns'

// The file of the first sample fund.

const fund = funds[0]!
export const manager = managers[0]!
const company = `${manager.company}管理有限公司`

export const profile: Fact[] = [
  { label: '基金名称', value: fund.name },
  { label: '基金代码', value: fund.code.slice(0, 6) },
  { label: '基金分类', value: fund.type },
  { label: '成立日期', value: fund.since },
  { label: '基金规模', value: fund.size },
  { label: '基金经理', value: manager.name },
  { label: '基金管理人', value: company },
  { label: '基金托管人', value: '珩原证券股份有限公司' },
  { label: '风险等级', value: fund.risk.replace('风险', '') },
  { label: '风险提示', value: '本基金是混合型基金，预期收益和预期风险高于债券型基金和货币市场基金，低于股票型基金。' },
].map((fact) => ({ ...fact, wide: true }))

export const managerFacts: Fact[] = [
  { label: '在管基金规模', value: manager.size },
  { label: '擅长类型', value: manager.type },
  { label: '在管基金数量', value: manager.posts.length },
  { label: '最大回撤', value: manager.drawdown },
]

export const introduction =
  '汀岸基金成立于2012年9月，总部设在厦门，由两家证券公司和一家港口企业共同发起。公司管理着27只公募基金，以权益投资见长。研究员入职第一年不写报告，先跟着会计师事务所盘点仓库；每位基金经理每季度都要向持有人写一封信，说明买了什么、错在哪里。'
export const companyFacts: Fact[] = [
  { label: '公司名称', value: company },
  { label: '官网链接', value: 'www.tingan.example' },
  { label: '客服电话', value: '0592-0098126' },
  { label: '公司地址', value: '福建省厦门市思明区听潮路98号' },
].map((fact) => ({ ...fact, wide: true }))

/** The latest first. */
export const notices = [
  { time: '2021-10-27', content: `${fund.name}型证券投资基金2021年第3季度报告` },
  { time: '2021-08-30', content: `${fund.name}型证券投资基金2021年中期报告` },
  { time: '2021-07-02', content: `关于${fund.name}型证券投资基金调整大额申购限额的公告` },
  { time: '2021-06-18', content: `${fund.name}型证券投资基金招募说明书（更新）` },
]

export const assets: Share[] = [
  { name: '股票', value: fund.assets[0] },
  { name: '债券', value: fund.assets[1] },
  { name: '资产支持', value: 0 },
  { name: '买入反售', value: fund.assets[2] + fund.assets[4] },
]
export const holdings: TableBlockRecord<Holding> = {
  title: '重仓持股',
  note: '2021-09-30',
  columns: [
    {
      label: '股票名称',
      fixed: true,
      cell: ({ name }) => [name, h('span', { class: 'ml-8 text-22 text-ink-3' }, stocks.find((stock) => stock.name === name)?.code)],
    },
    { label: '占净值比', prop: 'rate', width: 140, align: 'center' },
    { label: '持股数变动', width: 160, align: 'center', cell: judged('change') },
  ],
  rows: fund.stocks.slice(0, 4),
}

const dividends = [
  { record_date: '2021-01-18', detail: '10派0.85元', dividend_day: '2021-01-20' },
  { record_date: '2020-01-16', detail: '10派0.73元', dividend_day: '2020-01-20' },
  { record_date: '2018-01-17', detail: '10派0.62元', dividend_day: '2018-01-19' },
]
export const dividendTable: TableBlockRecord<(typeof dividends)[number]> = {
  title: '分红详情',
  columns: [
    { label: '权益登记日', prop: 'record_date' },
    { label: '分红详情', prop: 'detail', width: 180, align: 'right' },
    { label: '派息日', prop: 'dividend_day', width: 200, align: 'right' },
  ],
  rows: dividends,
}
const splits = [
  { time: '2021', calculate: '1：1.0054', split_date: '2021-07-15' },
  { time: '2020', calculate: '1：1.0061', split_date: '2020-07-15' },
  { time: '2019', calculate: '1：1.0048', split_date: '2019-07-15' },
  { time: '2018', calculate: '1：1.0052', split_date: '2018-07-16' },
  { time: '2017', calculate: '1：1.0057', split_date: '2017-07-17' },
  { time: '2016', calculate: '1：1.0049', split_date: '2016-07-15' },
]
export const splitTable: TableBlockRecord<(typeof splits)[number]> = {
  title: '拆分详情',
  columns: [
    { label: '时间', prop: 'time' },
    { label: '份额计算', prop: 'calculate', width: 180, align: 'right' },
    { label: '拆分日', prop: 'split_date', width: 200, align: 'right' },
  ],
  rows: splits,
}
