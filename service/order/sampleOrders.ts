import { GoodsType, OrderType } from '@/common/codes'
import { once } from '../data'
import type { Wish } from './goods'
import { cancelOrder, createOrder, settle } from './orders'

// What the sample user has bought before the service first starts.
once('seeded sampleOrders', () => {
  const uid = 60001
  const order = (goods_id: number, wish: Partial<Wish> = {}): string =>
    createOrder(uid, { goods_type: GoodsType.course, goods_id, type: OrderType.normal, tuan_id: 0, issue_id: 0, ...wish }).order_sn
  settle(order(127, { goods_type: GoodsType.listeningBook }))
  cancelOrder(order(108), uid)
  settle(order(1, { goods_type: GoodsType.snapUp, issue_id: 31 }))
  settle(order(124, { goods_type: GoodsType.listeningBook, type: OrderType.openGroup }))
  order(101, { type: OrderType.limited })
})
