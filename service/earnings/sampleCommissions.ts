import { GoodsType, OrderType } from '@/common/codes'
import { sampleFans } from '../account/sampleReferrals'
import { users } from '../account/users'
import { daysAgo, now } from '../content'
import { findGoods } from '../order/goods'
import { tradeNumber } from '../order/tradeNumber'
import type { PaidOrder } from './commissions'

// What was bought before the service first starts, as far as somebody earns by it.

export interface SampleOrder extends PaidOrder {
  time: number
  isReturned: boolean
}

const { membership, course, listeningBook } = GoodsType
type Sold = [goods_type: GoodsType, goods_id: number]
const shelf: Sold[] = [
  ...([
    [course, 102],
    [listeningBook, 121],
    [course, 113],
    [listeningBook, 124],
    [course, 111],
    [membership, 1],
  ] as Sold[]),
  ...([
    [listeningBook, 129],
    [course, 108],
    [listeningBook, 133],
    [course, 112],
    [listeningBook, 125],
  ] as Sold[]),
]
const books: Sold[] = [125, 127, 133, 128].map((id) => [listeningBook, id])

function order(uid: number, [goods_type, goods_id]: Sold, time: number, isReturned = false): SampleOrder {
  const goods = findGoods({ goods_type, goods_id, type: OrderType.normal, tuan_id: 0, issue_id: 0 }, uid)
  return { ...goods, goods_type, goods_id, uid, order_sn: tradeNumber(time * 1000), time, isReturned }
}
/** Orders of a user and of his fans, evenly over `days`; one in twelve was given back. */
function* ordersAround(uid: number, count: number, goods = shelf, days = 240): Iterable<SampleOrder> {
  for (let i = 0; i < count; i++) {
    const ago = 1 + Math.floor((i * days) / count)
    const time = daysAgo(ago, 9 + (i % 12), (i * 17) % 60)
    const here = sampleFans(uid).filter((fan) => users.get(fan)!.registered! < time)
    const buyer = i % 5 === 3 ? uid : (here[(i * 7) % here.length] ?? uid)
    yield order(buyer, goods[i % goods.length]!, time, i % 12 === 7)
  }
}

/** The number of an order that was placed elsewhere. */
export const outsideOrder = '20261201093015123001'

export function* sampleOrders(): Iterable<SampleOrder> {
  yield* ordersAround(60001, 96)
  yield* ordersAround(60003, 24)
  yield* ordersAround(60004, 18)
  yield* ordersAround(60060, 1000, books, 330)
  yield { ...order(0, [course, 106], now() - 60 * 60 * 24 * 22), order_sn: outsideOrder }
}
