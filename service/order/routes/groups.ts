import type { GroupsApi } from '@/api/order/groups'
import { paged, Refusal, type Routes } from '../../call'
import { groupRecord, openGroupsOf } from '../groups'
import { findOrder } from '../orders'
import { openSampleGroups } from '../sampleGroups'

export const groupsRoutes: Routes<GroupsApi> = {
  '/order/ptlistgoods': ({ goods_id, ...page }) => {
    openSampleGroups(Number(goods_id))
    return paged(openGroupsOf(Number(goods_id)), page)
  },
  '/order/ptinfo': ({ tuan_id }) => groupRecord(Number(tuan_id)),
  '/faxiandata/tuanid': ({ order_sn }, { me }) => {
    const { tuan_id } = findOrder(order_sn, me().uid)
    if (!tuan_id) throw new Refusal('订单未支付')
    return { tuan_id }
  },
}
