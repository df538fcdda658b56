import type { OrderInfo, OrderApi } from '@/api/order'
import { GoodsType, OrderType } from '@/common/codes'
import { paged, type Routes } from '../call'
import { plans } from '../goods'
import { openGroupsOf } from '../groups'
import '../sampleOrders'
import { cancelOrder, createOrder, deleteOrder, hasBought, type Order } from '../orders'

export const orderInfo = ({ order_sn, goods_id, title, img, introduce, price, price_system, type, state }: Order): OrderInfo => ({
  order_sn,
  goods_id,
  title,
  img,
  introduce,
  price,
  price_system,
  price_yh: price_system - price,
  type,
  state,
})

export const orderRoutes: Routes<OrderApi> = {
  '/order/create': ({ goods_type, goods_id, type, tuan_id, issue_id }, { me }) => {
    const wish = {
      goods_type: (Number(goods_type) || GoodsType.course) as GoodsType,
      goods_id: Number(goods_id),
      type: Number(type) as OrderType,
      tuan_id: Number(tuan_id) || 0,
      issue_id: Number(issue_id) || 0,
    }
    return { info: orderInfo(createOrder(me().uid, wish)) }
  },
  '/order/isBuyYouhuigou': ({ youhuigou_id }, { me }) => ({
    buy_state: hasBought(me().uid, { goods_type: GoodsType.snapUp, goods_id: Number(youhuigou_id) }),
  }),
  '/order/ptlistgoods': (fields) => paged(openGroupsOf(Number(fields.goods_id)), fields),
  '/order/appleporderlist': () => ({ list: plans.map(({ apple_id }) => apple_id) }),
  '/order/cancel': ({ order_sn }, { me }) => {
    cancelOrder(order_sn, me().uid)
    return {}
  },
  '/order/del': ({ order_sn }, { me }) => {
    deleteOrder(order_sn, me().uid)
    return {}
  },
}
