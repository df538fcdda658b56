import type { MemberTradeRecord } from '@/api/order/membership'
import type { Course } from '../course/catalog'
import { content, day, now } from '../content'
import { table } from '../data'
import { tradeNumber } from './tradeNumber'

// What users have bought, and what that opens to them.

export const purchases = table<{ uid: number; edu_id: number; time: number }, [uid: number, edu_id: number]>('purchases')
export const purchasesOf = purchases.by('uid')
export const buyersOf = purchases.by('edu_id')
/** How many learn a course, with those whom the catalogue has counted. */
export const learnersOf = ({ edu_id, buynumber }: Course): number => buynumber + buyersOf(edu_id).length
/** Opens a course to a user, from now on or since `time`. */
export const openCourse = (uid: number, edu_id: number, time = now()): void => purchases.put([uid, edu_id], { uid, edu_id, time })

export const year = 365 * day
const periodTitles = { purchase: 'Korvani会员年卡', code: '兑换会员', trial: '7天免费会员', earnings: '收益兑换会员' }
/** A period of membership, and how the user has come by it. */
export interface MemberPeriod extends MemberTradeRecord {
  uid: number
  kind: keyof typeof periodTitles
}
type Paid = Pick<MemberPeriod, 'title' | 'price' | 'order_sn'>

/** The sample members joined half a year ago; one of them has renewed since. */
const memberPeriods = table<MemberPeriod>('memberPeriods', () => {
  const members = content<{ uid: number; ismember: number }[]>('users').filter(({ ismember }) => ismember)
  const joined = now() - 165 * day
  const period = (uid: number, time_start: number, pay_time: number): MemberPeriod => {
    const paid = { title: periodTitles.purchase, price: 51800, order_sn: tradeNumber(pay_time * 1000) }
    return { ...paid, uid, kind: 'purchase', time_start, time_end: time_start + year, pay_time }
  }
  return [...members.map(({ uid }) => period(uid, joined, joined)), period(60004, joined + year, now() - 9 * day)].map((row, i) => [
    i + 1,
    row,
  ])
})
/** Each begins where the one before it ended, or later. */
export const memberPeriodsOf = memberPeriods.by('uid')
/** Unix seconds; undefined for who never was a member. */
export const memberUntil = (uid: number): number | undefined => memberPeriodsOf(uid).at(-1)?.time_end

/** The one way to become a member, and to stay one for longer. Gives the period that this adds. */
export function extendMembership(uid: number, seconds: number, kind: MemberPeriod['kind'], paid?: Paid): MemberPeriod {
  const time_start = Math.max(now(), memberUntil(uid) ?? 0)
  const { title, price, order_sn } = paid ?? { title: periodTitles[kind], price: 0, order_sn: tradeNumber() }
  const period = { title, price, order_sn, uid, kind, time_start, time_end: time_start + seconds, pay_time: now() }
  memberPeriods.put(memberPeriods.newId(), period)
  return period
}

export const isMember = (uid = 0): boolean => (memberUntil(uid) ?? 0) > now()
/** Whether a user may learn all of a course: bought, free of charge, or his own as its teacher. */
export const owns = (uid = 0, { edu_id, price, teacher_id }: Course): boolean =>
  price === 0 || teacher_id === uid || !!purchases.get([uid, edu_id])
