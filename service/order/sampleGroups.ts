import { GoodsType, OrderType } from '@/common/codes'
import type { PlatformName } from '@/platform/system'
import { now } from '../content'
import { table } from '../data'
import { joinGroup, setGroupEnd } from './groups'
import { createOrder, findOrder, payFromBalance, settle } from './orders'

import './sampleOrders'

// One user who has opened groups: a full one, one that has failed, and one that runs out ten minutes after the service first starts.
table('sampleGroups', () => {
  const uid = 60020
  function open(goods_id: number, coins?: PlatformName): number {
    const order = createOrder(uid, {
      goods_type: GoodsType.course,
      goods_id,
      type: OrderType.openGroup,
      tuan_id: 0,
      issue_id: 0,
    })
    if (coins) payFromBalance(order, coins)
    else settle(order.order_sn)
    return findOrder(order.order_sn).tuan_id
  }
  joinGroup(open(106), 60021)
  setGroupEnd(open(107), now() - 60 * 60)
  setGroupEnd(open(116, 'android'), now() + 10 * 60)
  return []
})
