import type { CommissionOrdersApi } from '@/api/earnings/orders'
import { earningKinds } from '@/components/earnings/kinds'
import { paged, Refusal, type Routes } from '../../call'
import { claimOrder, commissionsOf, isOwn, ofKind, sum } from '../commissions'

export const commissionOrdersRoutes: Routes<CommissionOrdersApi> = {
  '/mydata/orderlist': ({ state = '-1', start_time, end_time, order_type, income_type, search = '', ...page }, { me }) => {
    const kind = earningKinds.find((entry) => entry.order_type === Number(order_type))
    const found = ofKind(commissionsOf(me().uid), kind?.type ?? 0)
      .filter((order) => Number(state) < 0 || order.state === Number(state))
      .filter(({ time_order }) => time_order >= (Number(start_time) || 0) && time_order <= (Number(end_time) || Infinity))
      .filter((order) => !Number(income_type) || isOwn(order) === (income_type === '1'))
      .filter(({ order_sn, title }) => order_sn.includes(search) || title.includes(search))
      .reverse()
    const { list, total } = paged(found, page)
    return {
      list: list.map(({ uid: _, buyer: __, time_settled: ___, tuan_id: ____, ...order }) => order),
      total,
      total_price: found.reduce((all, { price }) => all + price, 0),
      income_price: sum(found),
    }
  },
  '/?s=Ucenter/findSearchOrder': ({ order_sn }, { me }) => {
    if (!claimOrder(order_sn, me().uid)) throw new Refusal('没有查询到这个订单，请核对订单编号')
    return {}
  },
}
