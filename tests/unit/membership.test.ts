import { expect, test } from 'vitest'
import type { StoredUser } from '../../service/account/users'
import { day, now } from '../../service/content'
import { extendMembership, isMember, memberPeriodsOf, memberUntil } from '../../service/order/purchases'
import { claimTrial, trialStatus } from '../../service/order/trial'

test('a period of membership takes nothing from the one before, however it was come by', () => {
  const uid = 1
  const trial = extendMembership(uid, 7 * day, 'trial')
  const bought = extendMembership(uid, 365 * day, 'purchase', { title: '年卡', price: 51800, order_sn: '7' })
  const code = extendMembership(uid, 30 * day, 'code')
  expect(Math.abs(trial.time_start - now())).toBeLessThan(5)
  expect([bought.time_start, code.time_start]).toEqual([trial.time_end, bought.time_end])
  expect(memberUntil(uid)).toBe(trial.time_start + 402 * day)
  expect(memberPeriodsOf(uid).map(({ price }) => price)).toEqual([0, 51800, 0])
  expect([isMember(uid), isMember(2)]).toEqual([true, false])
})

test('the free week is given once, and only within a week of registration', () => {
  const user = (uid: number, days?: number) => ({ uid, registered: days === undefined ? days : now() - days * day }) as StoredUser
  const fresh = user(3, 6)
  expect(trialStatus(fresh)).toEqual({ buy_status: true, cause: 0 })
  claimTrial(fresh)
  expect(trialStatus(fresh)).toEqual({ buy_status: false, cause: 0 })
  expect(() => claimTrial(fresh)).toThrow('已经领取')
  expect(memberUntil(3)).toBeLessThanOrEqual(now() + 7 * day)
  expect(trialStatus(user(3, 8))).toEqual({ buy_status: false, cause: 0 }) // his week still runs
  for (const late of [user(4, 8), user(5)]) {
    expect(trialStatus(late)).toEqual({ buy_status: false, cause: 1 })
    expect(() => claimTrial(late)).toThrow('领取超时')
  }
})
