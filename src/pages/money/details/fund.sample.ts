import { h } from 'vue'
import type { ChartBlockRecord } from '@/components/chart/ChartBlock.vue'
import type { Share } from '@/components/chart/ShareRing.vue'
import { assetClasses, benchmarks, falls, place, signed, type Holding } from '@/components/money/cast'
import { days, funds, index, years } from '@/components/money/cast.sample'
import type { TableBlockRecord } from '@/components/money/TableBlock.vue'
import AppTag from '@/components/wyn/AppTag.vue'
import { judged, type TableColumnSpec } from '@/components/wyn/table/columns'

// What the page tells of the first sample fund.

const fund = funds[0]!
/** What it buys, in a word and in a sentence. */
export const field = '先进制造'
export const focus = '在照明、乳品和装备制造里，寻找现金流稳定、愿意慢慢长大的公司，股票仓位常年在七到九成。'
const own = '本基金'
const periods = ['近1月', '近3月', '近6月', '近1年', '近3年', '成立以来']

export const Profit: ChartBlockRecord = {
  heads: ['收益走势', '实时估值'],
  choice: benchmarks,
  charts: [
    {
      last: true,
      chartData: {
        categories: days,
        series: [
          { name: own, data: fund.month },
          { name: index.name, data: index.month },
          { name: '同类均值', color: 'orange40', data: [0, 0.2, 0.7, 0.1, -0.3, -0.2, 0.4, 1.1, 0.9, 1.87] },
        ],
        format: '%',
      },
    },
  ],
  periods,
  disableScroll: true,
}
export const FundAnnual: ChartBlockRecord = {
  title: '年度回报',
  choice: benchmarks,
  charts: [
    {
      type: 'column',
      axes: 'names',
      last: true,
      chartData: {
        categories: years,
        series: [
          { name: own, data: fund.annual },
          { name: index.name, data: index.annual },
        ],
        format: '%',
      },
    },
  ],
}
export const FundDynamic: ChartBlockRecord = {
  title: '动态回撤',
  choice: benchmarks,
  charts: [
    {
      last: true,
      chartData: {
        categories: days,
        series: [
          { name: own, data: falls(fund.month) },
          { name: index.name, data: falls(index.month) },
        ],
        format: '%',
      },
    },
  ],
  periods,
  disableScroll: true,
}

const ranking = (section: string, chg: string, average: string, current_value: number, average_value: number) => ({
  section,
  chg,
  average,
  current_value,
  average_value,
})
const { 近3月: quarter, 近1年: year } = fund.returns
const rankings = [
  ranking('近1周', '+1.39%', '+0.62%', 316, 2398),
  ranking('近1月', signed(fund.month.at(-1)!, 2), '+1.87%', 142, 2385),
  ranking('近3月', quarter.rate, '+2.14%', quarter.rank, quarter.of),
  ranking('近6月', '+12.76%', '+6.93%', 187, 2246),
  ranking('近1年', year.rate, '+11.46%', year.rank, year.of),
  ranking('今年以来', signed(fund.annual[4], 2), '+8.35%', 139, 2118),
]
/** The latest first. */
export const netValues = [
  { time: '2021-11-19', net_asset_value: '2.4186', accumulated_net: '2.6386', daily_increase: '+1.69%' },
  { time: '2021-11-18', net_asset_value: '2.3784', accumulated_net: '2.5984', daily_increase: '-0.42%' },
  { time: '2021-11-17', net_asset_value: '2.3884', accumulated_net: '2.6084', daily_increase: '+0.36%' },
  { time: '2021-11-16', net_asset_value: '2.3799', accumulated_net: '2.5999', daily_increase: '+0.28%' },
  { time: '2021-11-15', net_asset_value: '2.3732', accumulated_net: '2.5932', daily_increase: '-0.51%' },
  { time: '2021-11-12', net_asset_value: '2.3854', accumulated_net: '2.6054', daily_increase: '+0.73%' },
]
export const Ranking: TableBlockRecord<(typeof rankings)[number]> = {
  heads: ['业绩排名', '历史净值'],
  choice: benchmarks,
  columns: [
    { label: '区间', prop: 'section', width: 144, fixed: true },
    { label: '涨跌幅', width: 130, align: 'center', cell: judged('chg') },
    { label: '同类平均', width: 136, align: 'center', cell: judged('average') },
    {
      label: '同类排名',
      align: 'right',
      cell: ({ current_value, average_value }) =>
        h('span', { class: 'flex items-center' }, [
          current_value,
          h('span', { class: 'mr-12 text-ink-3' }, `/${average_value}`),
          h(AppTag, { tone: 'grey' }, () => '一般'),
        ]),
    },
  ],
  rows: rankings,
  second: {
    columns: [
      { label: '日期', prop: 'time', fixed: true },
      { label: '单位净值', prop: 'net_asset_value', width: 140, align: 'center' },
      { label: '累计净值', prop: 'accumulated_net', width: 140, align: 'center' },
      { label: '日涨幅', width: 140, align: 'center', cell: judged('daily_increase') },
    ],
    rows: netValues,
    idleMore: true,
  },
}

const [worth, income, risk, ...risks] = fund.marks
const values = ['18.92%', '11.37%', '9.84%']
export const marks = [
  { ...worth!, measures: ['夏普比率1.62'] },
  { ...income!, measures: ['阿尔法系数12.37%'] },
  { ...risk!, measures: risks.map((mark, i) => `${mark.name}${values[i]} ${place(mark)}`) },
]

const changes = ['+2.10%', '-1.30%', '-0.90%', '+0.10%']
const reportYears = ['2016', '2017', '2018', '2019', '2020', '2021']
/** A ring, and how its classes came there from year to year. */
export const FundAsset = {
  title: '资产配置',
  heads: ['资产类别', '占比规模', '较上期'],
  shares: assetClasses(fund)
    .filter(({ value }) => value)
    .map((share, i): Share => ({ ...share, change: changes[i] })),
  years: reportYears,
  history: [
    [79.4, 83.1, 71.6, 84.9, 88.3, 86.2],
    [11.2, 8.4, 15.7, 6.8, 4.6, 5.1],
    [8.7, 7.5, 11.3, 7.1, 6.2, 7.6],
  ],
}
export const Structure = {
  title: '持有人结构',
  heads: ['持有人类别', '占比规模'],
  shares: ['机构', '个人', '内部员工'].map((name, i): Share => ({ name, value: fund.holders[i]! })),
  years: reportYears,
  history: [
    [12.6, 18.9, 24.3, 31.7, 35.2, 38.4],
    [87.1, 80.7, 75.2, 67.8, 64.4, 61.2],
    [0.3, 0.4, 0.5, 0.5, 0.4, 0.4],
  ],
}

const reportDay = '2021-09-30'
const reports = ['2021三季报', '2021中报', '2021一季报', '2020年报', '2020三季报', '2020中报', '2020一季报', '2019年报']
const share: TableColumnSpec<Holding> = { label: '占净值比', prop: 'rate', width: 140, align: 'center' }
const change: TableColumnSpec<Holding> = { width: 176, align: 'center', cell: judged('change') }
const holdings = (title: string, kind: string, changed: string, rows: Holding[]): TableBlockRecord<Holding> => ({
  title,
  note: reportDay,
  columns: [
    {
      label: kind,
      fixed: true,
      cell: ({ region, name }) => h('span', { class: 'flex flex-wrap items-center gap-8' }, [h(AppTag, () => region), name]),
    },
    share,
    { ...change, label: changed },
  ],
  rows,
  first: 4,
})
export const Investment: TableBlockRecord<Holding> = {
  title: '投资组合',
  choice: {
    text: reports[0]!,
    icon: 'down',
    title: '',
    list: [...reports, '2019三季报', '2019中报', '2019一季报', '2018年报'],
  },
  tabs: ['股票行业', '债券券种'],
  columns: [{ label: '行业名称', prop: 'name', fixed: true }, share, { ...change, label: '较2021中报' }],
  rows: fund.industries,
  first: 4,
}
export const FundShareholding = holdings('重仓持股', '股票名称', '持股数变动', fund.stocks)
export const DebtHolding = holdings('重仓持债', '债券名称', '持债数变动', [
  { ...fund.bonds.可转债!, region: '深市', change: '6.2%' },
  { name: '临汀转债', region: '沪市', rate: '0.98%', change: '-11.5%' },
  { name: '灯塔转债', region: '沪市', rate: '0.81%', change: '4.7%' },
  { name: '波分转债', region: '深市', rate: '0.67%', change: '18.3%' },
  { name: '栗香转债', region: '深市', rate: '0.52%', change: '-2.6%' },
  { name: '芪山转债', region: '沪市', rate: '0.39%', change: '1.4%' },
  { name: '税舟转债', region: '深市', rate: '0.29%', change: '-7.8%' },
  { name: '源井转债', region: '深市', rate: '0.20%', change: '0.9%' },
])

const award = (year: string, prize: string, institution: string, manager: string, manager_length = 1) => ({
  year,
  prize,
  institution,
  manager,
  manager_length,
})
const awards = [
  award('2017', '年度平衡混合型明星奖', '证券时报', '许汀禾', 2),
  award('2017', '最受持有人信赖基金', '珩原基金研究中心', '许汀禾'),
  award('2016', '一年期混合型金牛奖', '证券时报', '周既白'),
  award('2016', '年度稳健回报基金', '珩原基金研究中心', '周既白'),
  award('2015', '年度新锐基金', '证券时报', '周既白'),
]
export const Log: TableBlockRecord<(typeof awards)[number]> = {
  title: '获奖记录',
  columns: [
    { label: '年度', prop: 'year', width: 120, fixed: true },
    { label: '奖项', prop: 'prize', width: 180 },
    { label: '颁奖机构', prop: 'institution', width: 180 },
    {
      label: '基金经理',
      align: 'right',
      cell: ({ manager, manager_length }) => [h('span', { class: 'text-accent-deep' }, manager), manager_length > 1 && '等'],
    },
  ],
  rows: awards,
  first: 4,
}

/** What happens to who buys it now. */
export const purchase = [
  { name: '11月30日15:00前', date: '申购提交' },
  { name: '12月1日', date: '确认份额' },
  { name: '12月1日晚间', date: '查看收益' },
]
