import type { FundLaunchEntry } from './FundLaunch.vue'
import type { FundPickEntry } from './FundPicks.vue'
import { returns } from './returns.data'

const pick = (title: string, interpret: string): FundPickEntry => ({
  title,
  chg: '+11.90%',
  intro: '连续5年正收益',
  tags: ['中高风险', '明星经理'],
  interpret,
})
const index = pick('珩原中证500增强', '适合投资新手 兼顾收益和风险')
export const picks = [index, index]
export const hot = [
  pick('珩原先进制造混合', '多地出台设备更新补贴，工厂的订单开始回暖。'),
  pick('远屿绿色能源混合', '储能装机比去年同期多了一倍，电池材料的价格企稳。'),
]

const launch: FundLaunchEntry = {
  title: '汀岸均衡成长混合',
  tags: ['中高风险', '混合型', '明星经理'],
  cont: '“慢慢挑好公司，长长久久地拿着”',
}
export const launches = [launch, launch, launch]

/** All are the same fund, with gains and losses at different places. */
export const rows = Array.from({ length: 5 }, (_, row) => ({
  title: '珩原中证500增强',
  number: '007498',
  daily_ups_and_downs: row % 2 ? '-4.33' : '4.33',
  total_asset_scale: '1.13亿',
  net_asset_value: '3.0258',
  ...(Object.fromEntries(returns.map(({ prop }, i) => [prop, (row + i) % 3 ? '1.72' : '-1.72'])) as Record<
    (typeof returns)[number]['prop'],
    string
  >),
  rate: '1.72%',
}))
export type FundTableRow = (typeof rows)[number]
