import type { FreeTrialStatus } from '@/api/order/membership'
import type { StoredUser } from '../account/users'
import { Refusal } from '../call'
import { day, now } from '../content'
import { extendMembership, isMember, memberPeriodsOf } from './purchases'

// New users may be members for a week, once and free of charge.

const week = 7 * day

export function trialStatus({ uid, registered = 0 }: StoredUser): FreeTrialStatus {
  const isLate = now() - registered > week
  return { buy_status: !isLate && !memberPeriodsOf(uid).some(({ kind }) => kind === 'trial'), cause: isLate && !isMember(uid) ? 1 : 0 }
}

export function claimTrial(user: StoredUser): object {
  const { buy_status, cause } = trialStatus(user)
  if (!buy_status) throw new Refusal(cause ? '您已注册超过七天，领取超时！' : '您已经领取过了')
  extendMembership(user.uid, week, 'trial')
  return {}
}
