import type { OrderInfo, OrdersApi } from '@/api/order/orders'
import { GoodsType, OrderType } from '@/common/codes'
import { paged, type Routes } from '../../call'
import { courseRecord, findCourse, findSnapUp, offerTime } from '../../course/catalog'
import { placesLeft, plans } from '../goods'
import { cancelOrder, createOrder, deleteOrder, findOrder, hasBought, type Order, ordersOf, purchaseOrder, stateOf } from '../orders'
import { packs, productOf } from '../recharges'

import '../sampleOrders'

function orderInfo(order: Order): OrderInfo {
  const { order_sn, goods_id, title, img, introduce, price, price_system, type } = order
  const amounts = { price, price_system, price_yh: price_system - price }
  return { order_sn, goods_id, title, img, introduce, ...amounts, type, state: stateOf(order) }
}

export const ordersRoutes: Routes<OrdersApi> = {
  '/order/create': (fields, { me }) => {
    const goods_type = (Number(fields.goods_type) || GoodsType.course) as GoodsType
    const hasOnePrice = goods_type === GoodsType.membership || goods_type === GoodsType.snapUp
    const type = hasOnePrice ? OrderType.normal : (Number(fields.type) as OrderType)
    const wish = {
      goods_type,
      goods_id: Number(fields.goods_id),
      type,
      tuan_id: type === OrderType.joinGroup ? Number(fields.tuan_id) || 0 : 0,
      issue_id: Number(fields.issue_id) || 0,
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
    const { price, original_price, edu_ids } = offer
    return {
      info: { price, original_price, number: placesLeft(offer), ...offerTime(offer) },
      list: edu_ids.map((id) => courseRecord(findCourse(id)!)),
    }
  },
}
