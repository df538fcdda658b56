import type { Share } from '@/components/chart/ShareRing.vue'
import type { Choice } from './PopupSwitch.vue'

// What is known of funds and of those who run them, and how it is put into words and shapes.

/** A place among funds of the same type. */
export interface Ranked {
  rank: number
  of: number
}
export interface Holding {
  name: string
  /** The market it is traded at. */
  region?: string
  /** Its share of the fund, in percent. */
  rate: string
  /** How the holding has changed since the last report. */
  change?: string
}
type Five = [number, number, number, number, number]
export const periods = ['近3月', '近1年', '近3年', '近5年', '成立以来累计', '成立以来年化'] as const
export const bondKinds = ['企业债', '国债', '金融债', '资产支持证券', '可转债'] as const

export interface Fund {
  name: string
  code: string
  type: string
  risk: string
  size: string
  /** When it was founded. */
  since: string
  /** The deepest fall since then. */
  drawdown: string
  returns: Record<(typeof periods)[number], Ranked & { rate: string }>
  /** Returns in percent, year by year. */
  annual: Five
  /** How the return has grown in the last month, in percent. */
  month: number[]
  /** Value for money, returns and risk, then volatility, downside risk and drawdown, which the risk consists of. */
  marks: (Ranked & { name: string; grade: string })[]
  /** Of three years, by Sharpe ratio and by excess return. */
  ranks: { sharpe: Ranked; excess: Ranked }
  /** Given by Morningstar. */
  stars?: number
  /** In stocks, bonds, cash, other funds and the rest, in percent. */
  assets: Five
  /** Held by institutions, by people and by the company's own, in percent. */
  holders: [number, number, number]
  /** The largest first. */
  industries: Holding[]
  stocks: Holding[]
  /** The largest of each kind. */
  bonds: Partial<Record<(typeof bondKinds)[number], Holding>>
}

/** A fund that a manager runs or has run, for how long and with what return. */
export interface Post {
  name: string
  time: string
  back: string
}
export const awardKinds = ['金牛奖', '明星奖', '金基金奖'] as const
/** One of the prizes that the newspaper 证券时报 gives. */
export interface Award {
  fund: string
  year: string
  title: string
}
export interface Manager {
  name: string
  head_img: string
  company: string
  /** In the profession, in years and days. */
  time: [years: number, days: number]
  /** What he or she is best at. */
  type: string
  /** Return in a year, on average. */
  annualized: string
  drawdown: string
  /** Of all funds together. */
  size: string
  /** How often the company was changed. */
  moves: number
  biography: string
  awards: Award[]
  /** Run today; the first is the one at the same place in `funds`. */
  posts: Post[]
  annual: Five
  /** Of all funds together. */
  assets: Five
  industries: Holding[]
  stocks: Holding[]
}

/** What funds can be measured by. */
export const benchmarks: Choice = {
  text: '切换基准',
  icon: 'switch',
  title: '切换基准',
  list: ['沪深300', '中证500', '创业板指', '上证500', '上证指数', '深圳成指', '中证债综合'],
}

export const signed = (value: number, digits = 1) => `${value > 0 ? '+' : ''}${value.toFixed(digits)}%`
export const place = ({ rank, of }: Ranked) => `${rank}/${of}`
export const workingYears = ({ time: [full, rest] }: Manager) => `${(full + rest / 365).toFixed(2)}年`
export const awardCount = ({ awards }: Manager, kind = '') => awards.filter(({ title }) => title.endsWith(kind)).length

/** How far each value lies below the highest one before it, in percent: zero or less. */
export function falls(course: number[]): number[] {
  let top = -100
  return course.map((value) => {
    top = Math.max(top, value)
    return Number((((100 + value) / (100 + top) - 1) * 100).toFixed(2))
  })
}

/** Classes with their shares, as rings take them. */
export const assetClasses = ({ assets: [stock, bond, cash, fund, other] }: Fund | Manager): Share[] => [
  { name: '股票', value: stock },
  { name: '债券', value: bond },
  { name: '现金', value: cash },
  { name: '基金', value: fund, color: 'purple' },
  { name: '其他', value: other, color: 'grey' },
]

// Notes for an `OpenBox`. What stands in a `span` is set off.

const figure = (text: string | number) => `<span>${text}</span>`
export const fundMerits = ({ ranks, stars }: Fund) => [
  { title: '夏普', cont: `近三年夏普比率同类排名${figure(place(ranks.sharpe))}` },
  { title: '收益', cont: `近三年超额收益同类排名${figure(place(ranks.excess))}` },
  ...(stars ? [{ title: '评价', cont: `获得晨星${figure(`${stars}星`)}评级` }] : []),
]
export const managerMerits = ({ posts, size, type, annualized, drawdown }: Manager) => [
  { title: '规模', cont: `在管基金${figure(posts.length)}只，总规模${figure(size)}` },
  { title: '表现', cont: `最擅长${figure(type)}基金，年化回报${figure(annualized)}，最大回撤${figure(drawdown)}` },
]
