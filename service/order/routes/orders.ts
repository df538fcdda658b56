import type { OrderInfo, OrdersApi } from '@/api/order/orders'
import { GoodsType, OrderType } from '@/common/codes'
import { paged, type Routes } from '../../call'
import { when } from '../../content'
import { courseRecord, findCourse, findSnapUp } from '../../course/catalog'
import { placesLeft, plans } from '../goods'
import { cancelOrder, createOrder, deleteOrder, findOrder, hasBought, type Order, ordersOf, purchaseOrder } from '../orders'
import { packs, productOf } from '../recharges'

import '../sampleOrders'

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

export const ordersRoutes: Routes<OrdersApi> = {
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
  '/order/appleporderlist': () => ({ list: [...packs.ios.map(productOf), ...plans.map(({ apple_id }) => apple_id)] }),
  '/order/cancel': ({ order_sn }, { me }) => {
    cancelOrder(order_sn, me().uid)
    return {}
  },
  '/order/del': ({ order_sn }, { me }) => {
    deleteOrder(order_sn, me().uid)
    return {}
  },
  '/mydata/orderInfo': ({ order_sn }, { me }) => {
    const order = findOrder(order_sn, me().uid)
    return { info: { ...orderInfo(order), number: findCourse(order.goods_id)?.activity.number } }
  },
  '/mydata/myorderlist': (fields, { me }) => {
    const { list, total } = paged(ordersOf(me().uid), fields)
    return { list: list.map(purchaseOrder), total }
  },
  '/html/youhuigou': ({ issue_id, youhuigou_id }) => {
    const offer = findSnapUp(Number(youhuigou_id))
    if (offer?.issue_id !== Number(issue_id)) return { list: [] }
    const { price, original_price, start, end, edu_ids } = offer
    return {
      info: { price, original_price, number: placesLeft(offer), time_start: when(start), time_end: when(end) },
      list: edu_ids.map((id) => courseRecord(findCourse(id)!)),
    }
  },
}
