import type { MembershipApi } from '@/api/order/membership'
import type { Routes } from '../../call'
import { plans } from '../goods'
import { isMember, memberPeriodsOf, memberUntil } from '../purchases'

export const membershipRoutes: Routes<MembershipApi> = {
  '/usersdata/ismember': (_, { me }) => {
    const { uid } = me()
    return { ismember: isMember(uid) ? 1 : 0, time_end: memberUntil(uid) }
  },
  '/usersdata/memberorder': (_, { me }) => memberPeriodsOf(me().uid).reverse(),
  '/Usersdata/membergoods': () => ({ list: plans }),
}
