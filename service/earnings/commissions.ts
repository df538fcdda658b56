import type { CommissionOrder } from '@/api/earnings/orders'
import { CommissionState, GoodsType, NotifyType } from '@/common/codes'
import { earningKinds } from '@/components/earnings/kinds'
import { users } from '../account/users'
import { day, now } from '../content'
import { table } from '../data'
import { notify, type Told } from '../messages/messages'
import type { Goods, Wish } from '../order/goods'
import { groupState } from '../order/groups'
import { sampleOrders } from './sampleCommissions'

// What orders bring to users. Whatever is told of earnings is counted from here and from the withdrawals.

export interface Commission extends CommissionOrder {
  /** Who earns it, and who has bought. Both are 0 for an outside order that nobody has asked for yet. */
  uid: number
  buyer: number
  /** When it was credited. */
  time_settled?: number
  /** The group purchase that it depends on. */
  tuan_id?: number
}
export type PaidOrder = Pick<Wish, 'goods_type' | 'goods_id'> &
  Pick<Goods, 'title' | 'img' | 'goods_sort_name' | 'price'> & { order_sn: string; uid: number; tuan_id?: number }

/** Hundredths of the price: for one's own order and for that of a fan. The platform's subsidy is a part of it. */
const rates = { own: { total: 10, subsidy: 2 }, fan: { total: 20, subsidy: 4 } }

function commission(uid: number, { uid: buyer, ...order }: PaidOrder, time_order: number): Commission {
  const { goods_type, goods_id, title, img, goods_sort_name, price, order_sn, tuan_id } = order
  const rate = uid === buyer ? rates.own : rates.fan
  const part = (percent: number) => Math.floor((price * percent) / 100)
  const about = { order_sn, goods_type, goods_id, title, img, goods_sort_name, price }
  return { ...about, uid, buyer, tuan_id, state: CommissionState.paid, total: part(rate.total), subsidy: part(rate.subsidy), time_order }
}
/** What an order brings: to who has bought, and to his inviter. */
function commissionsFrom(order: PaidOrder, time = now()): Commission[] {
  const inviter = users.get(order.uid)?.inviter
  const earners = inviter ? [order.uid, inviter] : [order.uid]
  return order.price ? earners.map((uid) => commission(uid, order, time)) : []
}

const timeToSettle = 10 * day
const nothing = { state: CommissionState.invalid, total: 0, subsidy: 0 }
function* seed(): Iterable<[[number, string], Commission]> {
  for (const { time, isReturned, ...order } of sampleOrders())
    for (const row of commissionsFrom(order, time)) yield [[row.uid, row.order_sn], { ...row, ...(isReturned && nothing) }]
}
const commissions = table<Commission, [uid: number, order_sn: string]>('commissions', seed)
const commissionsByUser = commissions.by('uid')

/** When a group fails, its members get their money back, and nobody earns anything. */
function current(row: Commission): Commission {
  if (row.state !== CommissionState.paid) return row
  if (groupState(row) === 'failed') return { ...row, ...nothing }
  const time_settled = row.time_order + timeToSettle
  return time_settled <= now() ? { ...row, state: CommissionState.settled, time_settled } : row
}
/** What a user earns, the oldest first. */
export const commissionsOf = (uid: number): Commission[] => commissionsByUser(uid).map(current)

const kindOf = (goods_type: GoodsType) => earningKinds.find(({ type }) => type === goods_type) ?? earningKinds[2]
/** Bundles and club videos count as courses. */
export const ofKind = (rows: Commission[], type: number): Commission[] =>
  type ? rows.filter(({ goods_type }) => kindOf(goods_type).type === type) : rows

/** Books what a paid order brings, and tells the inviter: now, and when it is credited. An open group may still fail. */
export function bookCommissions(order: PaidOrder): void {
  for (const row of commissionsFrom(order)) {
    commissions.put([row.uid, row.order_sn], row)
    if (isOwn(row)) continue
    tellOrder(row)
    if (groupState(row) !== 'open') tellOrder({ ...row, state: CommissionState.settled }, { crt_time: row.time_order + timeToSettle })
  }
}
export function tellOrder({ uid, title, goods_type, order_sn, state, total }: Commission, when: Told = {}): void {
  const kind = kindOf(goods_type)
  const isSettled = state === CommissionState.settled
  const about = { goods_name: title, goods_type: kind.type || undefined, order_sn, order_state: isSettled ? 1 : 2, yongjin: total }
  const heading = isSettled ? '一笔佣金已结算' : `你推荐的好友购买了${kind.title}`
  notify(uid, NotifyType.earnings, 0, heading, { son_type: 1, ...about, ...when })
}

/** Whether the user earns by this order. One from outside is given to the first who asks for it. */
export function claimOrder(order_sn: string, uid: number): boolean {
  if (commissions.get([uid, order_sn])) return true
  const free = commissions.get([0, order_sn])
  if (!free) return false
  commissions.remove([0, order_sn])
  commissions.put([uid, order_sn], { ...free, uid, buyer: uid })
  return true
}

export const sum = (rows: Commission[]): number => rows.reduce((all, { total }) => all + total, 0)
export const isOwn = ({ uid, buyer }: Commission): boolean => uid === buyer

/** What a time has brought: the number of orders, what they are to bring, and what was credited. `to` is no longer a part of it. */
export function report(rows: Commission[], from: number, to = Infinity) {
  const isWithin = (time = 0) => time >= from && time < to
  const ordered = rows.filter(({ time_order }) => isWithin(time_order))
  return {
    number: ordered.length,
    income: sum(rows.filter(({ time_settled }) => isWithin(time_settled))),
    own: sum(ordered.filter(isOwn)),
    fans: sum(ordered.filter((row) => !isOwn(row))),
  }
}
