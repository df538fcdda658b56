import type { PurchaseOrder } from '@/api/order/orders'
import { GoodsType, OrderState, OrderType } from '@/common/codes'
import type { PlatformName } from '@/platform/system'
import { moveCoins } from './balances'
import { Refusal } from '../call'
import { findCourse, findSnapUp } from '../course/catalog'
import { now } from '../content'
import { table } from '../data'
import { bookCommissions } from '../earnings/commissions'
import { findGoods, offerIsOver, placesLeft, plans, takePlace, type Goods, type Wish } from './goods'
import { groupState, joinGroup, openGroup, waitingGroup } from './groups'
import { extendMembership, openCourse, purchases, year } from './purchases'
import { tradeNumber } from './tradeNumber'

export interface Order extends Wish, Goods {
  /** Begins with the time, so that orders stand in their sequence. */
  order_sn: string
  uid: number
  state: OrderState
  time_pay_end: number
  /** The coins that have paid it, or the provider's payment. */
  coins?: PlatformName
  payment?: string
  /** It has left the list. */
  isDeleted?: boolean
}
const orders = table<Order, string>('orders')
const ordersByUser = orders.by('uid')

const timeToPay = 2 * 60 * 60

const isOfGroup = ({ type }: Order) => type === OrderType.openGroup || type === OrderType.joinGroup
/** A group that didn't fill up in time has failed: coins go back to who paid with them. */
function afterGroup(order: Order): Order {
  if (order.state !== OrderState.paid || !isOfGroup(order) || groupState(order) !== 'failed') return order
  const { uid, coins, price, title, order_sn } = order
  if (coins && price) moveCoins(uid, coins, price, { notes: `拼团失败退款：${title}`, trade_no: order_sn })
  return change(order, { state: OrderState.groupFailed })
}
function change(order: Order, changes: Partial<Order>): Order {
  const changed = { ...order, ...changes }
  orders.put(order.order_sn, changed)
  return changed
}

/** The newest first. */
export const ordersOf = (uid: number): Order[] =>
  ordersByUser(uid)
    .filter(({ isDeleted }) => !isDeleted)
    .map(afterGroup)
    .reverse()

export function findOrder(order_sn: string, uid?: number): Order {
  const order = order_sn ? orders.get(order_sn) : undefined
  if (!order || (uid !== undefined && order.uid !== uid)) throw new Refusal('订单不存在')
  return afterGroup(order)
}

const isOpen = ({ state, time_pay_end }: Order) => state === OrderState.unpaid && time_pay_end > now()
/** Its state, as who wants to pay it must know it: what is still unpaid past its time is closed. */
export const stateOf = (order: Order): OrderState =>
  order.state === OrderState.unpaid && !isOpen(order) ? OrderState.expired : order.state

/** One that waits to be paid, or for others to join. */
export const hasOpenOrder = (uid: number): boolean =>
  ordersOf(uid).some((order) => isOpen(order) || (order.state === OrderState.paid && groupState(order) === 'open'))

/** Memberships can be bought again and again; everything else once. */
export function hasBought(uid: number, { goods_type, goods_id }: Pick<Wish, 'goods_type' | 'goods_id'>): boolean {
  if (goods_type === GoodsType.membership) return false
  if (goods_type !== GoodsType.snapUp) return !!purchases.get([uid, goods_id]) || !!waitingGroup(uid, goods_id)
  return ordersOf(uid).some((order) => order.goods_type === goods_type && order.goods_id === goods_id && order.state === OrderState.paid)
}
const refuseBought = (uid: number, wish: Wish) => {
  if (hasBought(uid, wish)) throw new Refusal('不能重复购买！')
}

/** Gives the open order of a user who asks for the same again. */
export function createOrder(uid: number, wish: Wish): Order {
  refuseBought(uid, wish)
  const isSame = (order: Order) => (Object.keys(wish) as (keyof Wish)[]).every((key) => order[key] === wish[key])
  const open = ordersOf(uid).find((order) => isOpen(order) && isSame(order))
  if (open) return open
  const goods = findGoods(wish, uid)
  const order = { ...wish, ...goods, order_sn: tradeNumber(), uid, state: OrderState.unpaid, time_pay_end: now() + timeToPay }
  orders.put(order.order_sn, order)
  return order
}

/** The order when it may be paid now; one that is paid already comes back as it is. */
export function payableOrder(order_sn: string, uid: number): Order {
  const order = findOrder(order_sn, uid)
  if (order.state === OrderState.paid) return order
  if (!isOpen(order)) throw new Refusal('订单已关闭，请重新下单')
  if (isOfGroup(order)) findGoods(order, uid) // refuses it when the group has filled up, or the offer has ended
  if (order.goods_type === GoodsType.snapUp && placesLeft(findSnapUp(order.goods_id)!) <= 0) throw new Refusal(offerIsOver)
  refuseBought(uid, order)
  return order
}

/** Marks an order as paid and hands over the goods. The same payment may be told again; a second one is refused. */
export function settle(order_sn: string, paidBy: Pick<Order, 'coins' | 'payment'> = {}): void {
  const order = findOrder(order_sn)
  const { uid, type, goods_type, goods_id, state, payment } = order
  if (payment && payment === paidBy.payment) return
  if (state === OrderState.paid || state === OrderState.groupFailed) throw new Refusal('订单已支付')
  refuseBought(uid, order)
  const course = findCourse(goods_id)
  let { tuan_id } = order
  if (goods_type === GoodsType.membership) extendMembership(uid, year, 'purchase', order)
  else if (goods_type === GoodsType.snapUp) {
    const offer = findSnapUp(goods_id)!
    for (const edu_id of offer.edu_ids) openCourse(uid, edu_id)
    takePlace(offer)
  } else if (type === OrderType.openGroup) tuan_id = openGroup(course!, uid)
  else if (type === OrderType.joinGroup) joinGroup(tuan_id, uid)
  else openCourse(uid, goods_id)
  bookCommissions(change(order, { state: OrderState.paid, tuan_id, isDeleted: false, ...paidBy }))
}

export function payFromBalance({ uid, price, title, order_sn }: Order, coins: PlatformName): void {
  if (price) moveCoins(uid, coins, -price, { notes: title, trade_no: order_sn })
  settle(order_sn, { coins })
}

export function cancelOrder(order_sn: string, uid: number): void {
  const order = findOrder(order_sn, uid)
  if (order.state === OrderState.unpaid) change(order, { state: OrderState.cancelled })
  else if (order.state !== OrderState.cancelled) throw new Refusal('订单已支付，不能取消')
}
export function deleteOrder(order_sn: string, uid: number): void {
  const order = findOrder(order_sn, uid)
  if (isOpen(order) || order.state === OrderState.paid) throw new Refusal('请先取消订单')
  change(order, { isDeleted: true })
}

/** An order as the purchase list shows it. */
export function purchaseOrder(order: Order): PurchaseOrder {
  const { order_sn, goods_id, goods_type, goods_sort_name, title, introduce, img, price, type, state, tuan_id, time_pay_end } = order
  const bundle = goods_type === GoodsType.snapUp ? findSnapUp(goods_id) : undefined
  const single = bundle?.edu_ids.length === 1 ? findCourse(bundle.edu_ids[0]!) : undefined
  return {
    order_sn,
    goods_id,
    goods_type,
    goods_sort_name,
    title,
    introduce,
    img,
    price,
    type,
    state,
    tuan_state: groupState(order) === 'complete' ? 1 : 0,
    tuan_id,
    time_pay_end,
    apple_id: goods_type === GoodsType.membership ? (plans.find(({ id }) => id === goods_id)?.apple_id ?? '') : '',
    youhuigou_type: bundle ? (single ? 1 : 2) : 0,
    youhuigou_edu_id: single?.edu_id ?? 0,
    youhuigou_edu_type: single?.type ?? 0,
    youhuigou_issue_id: order.issue_id,
  }
}
