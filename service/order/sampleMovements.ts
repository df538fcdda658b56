import type { PlatformName } from '@/platform/system'
import { users } from '../account/users'
import { daysAgo } from '../content'
import type { Movement } from './balances'
import { tradeNumber } from './tradeNumber'

// The coins that the sample users have when the service first starts.

/** What came and went, and the days since then. The last two are coins and merchant credit, in fen. */
type Line = [ago: number, notes: string, vantel: number, shop?: number]

const history: Line[] = [
  [152, '支付宝充值', 5000],
  [150, '麦穗咖啡：拿铁两杯', -3600],
  [147, '麦穗咖啡赠送', 0, 2000],
  [139, '麦穗咖啡：美式与可颂', -1400, -1200],
  [131, '微信充值', 9800],
  [128, '一碗面馆：午餐', -2600],
  [121, '麦穗咖啡：手冲一杯', -3200],
  [118, '支付宝充值', 3000],
  [110, '拼团：基金入门', -4900],
  [109, '拼团失败退款：基金入门', 4900],
  [102, '一碗面馆：双人套餐', -5800],
  [96, '一碗面馆赠送', 0, 1500],
  [88, '微信充值', 1800],
  [81, '麦穗咖啡：拿铁一杯', -1800],
  [73, '一碗面馆：牛肉面', -1200, -1000],
  [66, '微信充值', 5000],
  [59, '麦穗咖啡：早餐组合', -2200],
  [52, '一碗面馆：午餐', -2800],
  [45, '支付宝充值', 9800],
  [38, '麦穗咖啡：咖啡豆两袋', -9800],
  [30, '麦穗咖啡赠送', 0, 800],
  [24, '麦穗咖啡：美式一杯', 0, -1000],
  [17, '微信充值', 19800],
  [11, '一碗面馆：家庭套餐', -2800],
  [4, '麦穗咖啡：拿铁两杯', -3600],
  [1, '一碗面馆赠送', 0, 600],
]
/** So many that only a list that draws what is seen stays quick. */
const many = Array.from({ length: 999 }, (_, i): Line => {
  const ago = 334 - Math.floor((i + 1) / 3)
  return i % 9 ? [ago, '麦穗咖啡：美式一杯', -1200] : [ago, '微信充值', 9800]
})
const shops = ['麦穗咖啡', '一碗面馆']

/** Most users can pay for a course; every third one can't. */
const start = (uid: number): Line => [340 + (uid % 40), '充值', uid % 3 ? 20000 : 500]
function linesOf(uid: number, platform: PlatformName): Line[] {
  if (uid === 60051) return []
  if (uid === 60001 && platform === 'android') return history
  return [start(uid), ...(uid === 60060 && platform === 'android' ? many : [])]
}

export function* sampleMovements(): Iterable<Movement> {
  for (const { uid } of users.all())
    for (const platform of ['android', 'ios'] as const)
      for (const [i, [ago, notes, vantel, shop = 0]] of linesOf(uid, platform).entries()) {
        const time = daysAgo(ago, 9 + (i % 3) * 4, (i * 17) % 60) + ((i * 23 + uid) % 60)
        const shop_id = shop > 0 ? shops.findIndex((name) => notes.startsWith(name)) + 1 : undefined
        yield { uid, platform, time, notes, trade_no: tradeNumber(time * 1000), vantel, shop, shop_id }
      }
}
