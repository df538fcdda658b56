import type { MembershipApi } from '@/api/order/membership'
import type { Routes } from '../../call'
import { plans } from '../goods'
import { isMember, memberships } from '../purchases'

export const membershipRoutes: Routes<MembershipApi> = {
  '/usersdata/ismember': (_, { me }) => {
    const { uid } = me()
    return { ismember: isMember(uid) ? 1 : 0, time_end: memberships.get(uid)?.time_end }
  },
  '/Usersdata/membergoods': () => ({ list: plans }),
}
