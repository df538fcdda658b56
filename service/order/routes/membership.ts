import type { MembershipApi } from '@/api/order/membership'
import type { Routes } from '../../call'
import { dateText } from '../../content'
import { advisers } from '../advisers'
import { exchange } from '../exchangeCodes'
import { plans } from '../goods'
import { isMember, memberPeriodsOf, memberUntil } from '../purchases'
import { claimTrial, trialStatus } from '../trial'

export const membershipRoutes: Routes<MembershipApi> = {
  '/usersdata/ismember': (_, { me }) => {
    const { uid } = me()
    return { ismember: isMember(uid) ? 1 : 0, time_end: memberUntil(uid) }
  },
  '/usersdata/memberorder': (_, { me }) => memberPeriodsOf(me().uid).reverse(),
  '/my/exchangemember': ({ exchange_code }, { me, tell }) => {
    const { uid } = me()
    exchange(exchange_code, uid)
    tell(`兑换成功，会员有效期至${dateText(memberUntil(uid)!)}`)
    return {}
  },
  '/Usersdata/membergoods': () => ({ list: plans }),
  '/Usersdata/guwen': ({ limit_number }) => ({ list: advisers.slice(0, Number(limit_number) || undefined) }),
  '/order/buymember7status': (_, { me }) => trialStatus(me()),
  '/order/buymember7': (_, { me }) => claimTrial(me()),
}
