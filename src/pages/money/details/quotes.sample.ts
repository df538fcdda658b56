import { balance, change, code, earnings, floating, industry, marketValue, name, price, shares } from '@/components/money/company.sample'
import type { Fact } from '@/components/money/FactGrid.vue'
import { level } from '@/components/money/stockIndex.sample'
import type { Quote } from './parts/QuoteHead.vue'

// The day of the sample share and of the sample index.

interface Day {
  price: number
  before: number
  open: number
  high: number
  low: number
}
const shown = (value: number) => value.toFixed(2)
/** How far the day went up and down, beside the price of the day before. */
const swing = ({ before, high, low }: Day): Fact => ({ label: '振幅', value: `${shown(((high - low) / before) * 100)}%` })
const prices = ({ before, open, high, low }: Day): Fact[] => [
  { label: '最 高', value: shown(high), color: 'text-up' },
  { label: '今 开', value: shown(open), color: 'text-down' },
  { label: '最 低', value: shown(low), color: 'text-down' },
  { label: '昨 收', value: shown(before) },
]

const today: Day = { price: Number(price), before: 20.88, open: 20.8, high: 25.06, low: 20.63 }
/** In 亿. */
const traded = 0.0803
const [lastYear, thisYear] = [earnings[2020]![3]![1], earnings[2021]![3]![1]]
const equity = balance[2021]!.equity
export const share: Quote = {
  name,
  code,
  tags: [industry.at(-1)!, '海上风电'],
  price,
  change: `+${shown(today.price - today.before)}`,
  rate: `+${change}`,
  spans: [
    [shown(today.high), shown(today.low)],
    ['25.06', '16.92'],
    ['31.48', '8.15'],
  ],
  panel: [
    prices(today),
    [
      { label: '成交量', value: `${shown(traded * 100)}万手` },
      { label: '换手率', value: `${shown((traded / floating) * 100)}%` },
      { label: '成交额', value: '1.91亿' },
      swing(today),
    ],
    [
      { label: '市盈(静)', value: shown(marketValue / lastYear), explained: true },
      { label: '每股收益', value: shown(thisYear / shares) },
      { label: '市盈(TTM)', value: shown(marketValue / thisYear), explained: true },
      { label: '每股净资产', value: shown(equity / shares) },
    ],
    [
      { label: '流通股本', value: `${shown(floating)}亿` },
      { label: '总市值', value: `${shown(marketValue)}亿`, explained: true },
      { label: '流通市值', value: `${shown(floating * today.price)}亿` },
      { label: '市净率', value: shown(marketValue / equity), explained: true },
    ],
  ],
}

/** Where buyers and where sellers have turned the price before. */
export const levels = { support: 23.52, resistance: 28.6 }

const indexDay: Day = { price: level, before: 1977.09, open: 1976.48, high: 1989.52, low: 1968.31 }
const indexChange = indexDay.price - indexDay.before
export const index: Quote = {
  price: shown(indexDay.price),
  change: shown(indexChange),
  rate: `${shown((indexChange / indexDay.before) * 100)}%`,
  spans: [
    [shown(indexDay.high), shown(indexDay.low)],
    ['2187.35', '1952.60'],
    ['2641.83', '742.57'],
  ],
  panel: [
    prices(indexDay),
    [
      { label: '成交量', value: '1.26亿手' },
      { label: '上涨', value: '133' },
      { label: '成交额', value: '2860.37亿' },
      { label: '下跌', value: '149' },
      swing(indexDay),
      { label: '平盘', value: '18' },
    ],
  ],
}
