import type { UpgradeTask } from '@/api/earnings/ambassador'
import type { StoredUser } from '../account/users'
import { day, now } from '../content'
import { commissionsOf, sum } from './commissions'
import { fansOf } from './fans'

/** What leads from each level to the next: people to invite, and what to earn within some days. */
const goals: Pick<UpgradeTask, 'number' | 'yongjin' | 'days'>[][] = [
  [
    { number: 30, yongjin: 0, days: 0 },
    { number: 0, yongjin: 500, days: 30 },
  ],
  [
    { number: 50, yongjin: 0, days: 0 },
    { number: 0, yongjin: 1000, days: 30 },
  ],
]

/** The goals of a user's level, and how far he has come. The highest level has none. */
export function goalsOf({ uid, level = 0 }: StoredUser): UpgradeTask[] {
  return (goals[level] ?? []).map((goal) => {
    if (goal.number) return { ...goal, content: '直接邀请_位好友', unit: 1, cunzai_number: fansOf(uid).length }
    const earned = commissionsOf(uid).filter(({ time_order }) => time_order > now() - goal.days * day)
    return { ...goal, content: '近^天获得佣金_元', unit: 2, cunzai_number: sum(earned) }
  })
}

/** How much of all his goals a user has reached, in hundredths. */
export function progressOf(user: StoredUser): number {
  const shares = goalsOf(user).map(({ unit, number, yongjin, cunzai_number }) =>
    Math.min(1, cunzai_number / (unit === 1 ? number : yongjin * 100)),
  )
  return shares.length ? Math.floor((100 * shares.reduce((all, share) => all + share)) / shares.length) : 100
}
