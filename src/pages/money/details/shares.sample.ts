import { toDecimal2 } from '@/common/filters'
import type { ChartBlockRecord } from '@/components/chart/ChartBlock.vue'
import type { ChartSpec } from '@/components/chart/ChartPanel.vue'
import { compareChip } from '@/components/money/compareChip'
import { balance, businesses, cash, earnings, industry, marketValue, name, price, reports, shares } from '@/components/money/company.sample'
import type { Range } from '@/components/money/RangeChip.vue'
import { dates, years } from '@/components/money/days.sample'
import type { TableBlockRecord } from '@/components/money/TableBlock.vue'
import { band, flow, latest, measures, ranges, strength, valuation, overYears, yearNames } from './parts/quoteBlocks'

// What the page tells of the sample company.

const trade = industry.at(-1)!
/** A value for each year. */
const over = (value: (year: number) => number) => years.map((year) => Number(value(year).toFixed(1)))
const revenue = (year: number) => earnings[year]![3]![0]
const profit = (year: number) => earnings[year]![3]![1]

const last10: Range = { list: ['3年', '5年', '10年'], start: '10年', before: '最近' }
const sinceListed: Range = { list: ranges, start: '最近十年' }

const multiples = [profit(2021), balance[2021]!.equity, revenue(2021), cash[2021]![0]].map((value) => (marketValue / value).toFixed(1))
export const Valuation: ChartBlockRecord = {
  ...valuation(
    [...multiples, '18.7'],
    [
      [33.1, 34.8, 33.9, 35.6, 36.4, 35.2, 34.5, 35.8, 36.7, 34.6],
      [25.8, 27.1, 26.4, 27.9, 28.4, 27.2, 27.5, 28.3, 28.8, 27.2],
      [19.1, 19.9, 18.8, 20.3, 21.2, 20.4, 19.8, 21, 21.4, 20.4],
    ],
  ),
  explains: 'valuation',
  range: last10,
}
export const verdict = ['历史：高于上市以来63.27%的时间。', `行业：高于${trade}行业平均值(26.40)。`]

const prices = [22.37, 21.05, 19.82, 18.56, 17.64, 18.41, 20.35, 21.04, 20.78, Number(price)]
const perShare = [0.7, 0.7, 0.72, 0.74, 0.75, 0.77, 0.79, 0.8, 0.82, profit(2021) / shares]
export const Band: ChartBlockRecord = { ...band(prices, perShare, [38, 33.5, 29, 24.5, 20]), range: last10 }

export const ProfitabilityReturnRate: ChartBlockRecord = {
  title: '盈利能力-回报率',
  explains: 'returnRate',
  chips: [compareChip],
  tabs: measures({
    ROE: (profit(2021) / balance[2021]!.equity) * 100,
    ROIC: 12.6,
    ROA: (profit(2021) / balance[2021]!.assets) * 100,
  }),
  ...overYears([
    [name, over((year) => (profit(year) / balance[year]!.equity) * 100)],
    [trade, [10.4, 10.9, 11.2, 9.8, 10.6]],
  ]),
}
export const ProfitabilityProfitMargin: ChartBlockRecord = {
  title: '盈利能力-利润率',
  explains: 'profitMargin',
  chips: [compareChip],
  tabs: measures({ 毛利率: 33.3, 净利率: (profit(2021) / revenue(2021)) * 100, 营业利润率: 12.4 }),
  ...overYears([
    [name, [34.1, 33.7, 33.2, 32.6, 33.3]],
    [trade, [29.8, 29.1, 28.4, 27.6, 28]],
  ]),
}

const percent = (value: number) => `${toDecimal2(value)}%`
export const MainBusiness: TableBlockRecord = {
  title: '主营构成',
  columns: [
    { label: '名称', prop: 'name' },
    { label: '毛利率', prop: 'gross_profit_margin', width: 130, align: 'right' },
    { label: '营收占比', prop: 'proportion_of_revenue', width: 150, align: 'right' },
  ],
  rows: businesses.map((line) => ({
    name: line.name,
    gross_profit_margin: percent(line.margin),
    proportion_of_revenue: percent((line.income / revenue(2021)) * 100),
  })),
}
/** What a segment brings of the revenue, and its gross margin, in percent. */
const segment = (title: string, share: number[], margin: number[]) => ({
  name: title,
  chart: {
    axes: 'none',
    chartData: {
      categories: yearNames,
      series: [
        { name: '营业占比', color: 'blue', type: 'column', data: share },
        { name: '毛利率', color: 'orange', type: 'line', addPoint: true, data: margin },
      ],
      format: '%',
    },
  } as ChartSpec,
  table: { head: yearNames, rows: [share, margin].map((row) => row.map((value) => `${value.toFixed(1)}%`)) },
})
export const segments = [
  segment('船舶照明', [46.2, 44.8, 43.1, 41.9, 40.7], [33, 32.4, 31.5, 30.8, 31.2]),
  segment('航标与导航灯', [21.4, 23.6, 25.7, 27.2, 28.5], [44.1, 43.5, 42.9, 41.8, 42.6]),
  segment('其余业务', [32.4, 31.6, 31.2, 30.9, 30.8], [28.9, 28.2, 27.6, 26.9, 27.5]),
]

const grades = ['买入', '增持', '中性', '减持', '卖出']
const gradeColors = ['rise', 'orange', 'purple', 'fall', 'yellow'] as const
const goals = reports.flatMap((report) => (report.price ? Number(report.price) : []))
const goal = goals.reduce((sum, each) => sum + each, 0) / goals.length
/** What the analysts expect on average. */
export const outlook = {
  grade: '增持',
  price: goal.toFixed(2),
  rise: `+${((goal / Number(price) - 1) * 100).toFixed(2)}%`,
}
const yearEnds = [14.2, 11.5, 16.8, 21.9, Number(price)]
export const Perspective: ChartBlockRecord = {
  title: '机构观点',
  explains: 'perspective',
  chips: [{ text: '全部研报', icon: 'news' }],
  tabs: [
    { label: '评级', value: `${reports.length}家` },
    { label: '目标价', value: outlook.price },
  ],
  charts: [
    {
      type: 'column',
      axes: 'names',
      chartData: {
        categories: grades,
        series: [
          {
            name: '评级',
            data: grades.map((grade, i) => ({ value: reports.filter((report) => report.grade === grade).length, color: gradeColors[i] })),
          },
        ],
        format: '家',
      },
      legend: [],
    },
    {
      chartData: {
        categories: years.map(String),
        series: [
          { name: '股价', color: 'blue', data: yearEnds },
          { name: '目标均价', color: 'rise', type: 'line', addPoint: true, data: [15.6, 14.9, 17.2, 22.8, Number(outlook.price)] },
        ],
      },
    },
  ],
}
const notes = [
  '前三季度收入8.92亿元，同比增长近13%，海上风电警示灯开始批量交货。预计全年净利润1.3亿元左右，维持“买入”。要留意的是风电项目常在年底集中验收，单季数字起伏较大。',
  '沿海灯塔换新进入第二年，灯和维护签在一份合同里，维护费每年都收。若明年续约能有八成，净利润约1.6亿元。按28倍市盈率，目标价28.36元。',
  '毛利率连续三个季度回升，航标与导航灯的占比继续提高。上调全年净利润预测，目标价29.10元，评级由“增持”升为“买入”。',
  '港口照明订单排到明年春天，产能已接近用满。铜价每涨一成，毛利率大约少一个百分点；出口运费仍在高位，两件事都会拖累利润。',
]
export const opinions = reports.map(({ time }, i) => ({ time, content: notes[i] }))

export const Strength: ChartBlockRecord = {
  ...strength([
    { name: `${name}-RPS10`, data: [6, 9, 8, 12, 10, 14, 17, 19, 16, 28] },
    { name: trade, data: [-3, -5, -8, -6, -9, -11, -8, -7, -5, -6] },
  ]),
  explains: 'strength',
  chips: [compareChip],
}

/** By how much the price has changed since the first of the months, in whole percents. */
const gains = prices.map((each) => Math.round((each / prices[0]! - 1) * 100))
/** Something in percent beside the price. */
const besidePrice = (name: string, data: number[]): ChartSpec => {
  const lines = [
    { name, color: 'blue' as const, data },
    { name: '股价(右)', color: 'orange' as const, data: gains },
  ]
  const chartData = { categories: dates, series: lines, format: '%' }
  return { chartData, legend: latest(chartData) }
}
export const Shareholders: ChartBlockRecord = {
  title: '股东户数',
  range: sinceListed,
  charts: [besidePrice('股息户数(左)', [2, 5, 9, 14, 18, 22, 24, 25, 26, 28])],
}
export const Shareholding: ChartBlockRecord = {
  title: '机构持股',
  tabs: ['北向资金', '基金', '保险', 'QFII', '券商', '社保'],
  charts: [
    besidePrice('北向持股占流通A股', [17, 18, 18, 20, 22, 23, 25, 26, 27, 28]),
    {
      axes: 'names',
      chartData: {
        categories: years.map(String),
        series: [
          { name: '全部基金', color: 'orange', data: [8.2, 9.6, 12.1, 14.8, 16.3] },
          { name: '十大基金', color: 'orange60', type: 'line', addPoint: true, data: [5.1, 5.8, 7.4, 8.9, 9.7] },
          {
            name: '股价表现',
            color: 'blue',
            type: 'line',
            addPoint: true,
            data: [-8, ...yearEnds.slice(1).map((end, i) => Math.round((end / yearEnds[i]! - 1) * 100))],
          },
        ],
        format: '%',
      },
    },
  ],
}

const months = ['01', '02', '03', '04', '05', '06', '07', '08', '09']
export const ShareholdersDetails: TableBlockRecord = {
  title: '重要股东明细',
  range: { list: months.map((month) => `2021-${month}-10`), start: '2021-01-10' },
  tabs: ['十大股东明细', '公募基金'],
  columns: [
    { label: '名称', prop: 'name' },
    { label: '持股比例', prop: 'scale', width: 140, align: 'right' },
    { label: '质押占持股', prop: 'shareholding', width: 160, align: 'right' },
  ],
  rows: [
    { name: '顾潮生', scale: '24.15%', shareholding: '12.94%' },
    { name: 'H股名义持有人', scale: '19.62%', shareholding: '0.00%' },
    { name: '沪深港通名义持有人', scale: '16.80%', shareholding: '0.00%' },
    { name: '汀岸成长混合', scale: '5.42%', shareholding: '0.00%' },
    { name: '舟山听潮投资合伙企业', scale: '5.20%', shareholding: '63.58%' },
    { name: '沈灯明', scale: '2.58%', shareholding: '8.41%' },
  ],
  first: 4,
}

export const MoneyFlow = flow(
  '主力资金流向历史',
  '主力净流入',
  [820, -460, 310, 1240, -980, -350, 640, 1580, -720, 410, -1130, 960, 1450, -540, 1120, 760, 2380, 6140],
  [13900, 10600],
  '万',
)
