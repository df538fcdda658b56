import type { RechargePack } from '@/api/order/wallet'
import type { PlatformName } from '@/platform/system'
import { moveCoins } from './balances'
import { Refusal } from '../call'
import { table } from '../data'
import { tradeNumber } from './tradeNumber'

// Packs of coins, and how they reach the balance.

const packsFrom = (first: number, prices: number[]): RechargePack[] => prices.map((price, i) => ({ goods_id: first + i, price }))
/** The App Store has prices of its own. */
export const packs: Record<PlatformName, RechargePack[]> = {
  android: packsFrom(1, [600, 990, 1800, 3000, 5000, 9800, 19800, 38800, 64800]),
  ios: packsFrom(101, [600, 1800, 3000, 6800, 9800, 19800, 38800]),
}
/** The name of a pack in the App Store. */
export const productOf = ({ price }: RechargePack): string => `tindel_${price / 100}`

/** A recharge that a provider was asked to take the money for. */
interface Recharge {
  uid: number
  price: number
  notes: string
  isPaid?: boolean
}
const recharges = table<Recharge, string>('recharges')
export const isRecharge = (trade_no: string): boolean => !!recharges.get(trade_no)

/** Credits nothing yet. Gives the number under which the provider will tell of the payment. */
export function prepareRecharge(uid: number, goods_id: number, notes: string): { trade_no: string; price: number } {
  const pack = packs.android.find((pack) => pack.goods_id === goods_id)
  if (!pack) throw new Refusal('请先选择充值金额')
  const trade_no = tradeNumber()
  recharges.put(trade_no, { uid, price: pack.price, notes })
  return { trade_no, price: pack.price }
}
/** Once, however often it is told. */
export function creditRecharge(trade_no: string): void {
  const recharge = recharges.get(trade_no)!
  const { uid, price, notes, isPaid } = recharge
  if (isPaid) return
  moveCoins(uid, 'android', price, { notes, trade_no })
  recharges.put(trade_no, { ...recharge, isPaid: true })
}
