import type { UpgradeTask } from '@/api/earnings/ambassador'
import { regtoyuan } from '@/common/filters'

export interface GoalView {
  text: string
  /** How far the user has come, in words and in hundredths; nothing where a later service counts something else. */
  progress?: string
  percent?: number
  /** What brings him on; without it the goal is reached. */
  action?: { name: string; path: string }
}

const invite = { name: '去邀请', path: '/pages/my/invitationfriends/invitationfriends' }
const earn = { name: '赚佣金', path: '/pages/index/courseAll/courseAll?id=3' }

/** How a goal on the way to the next level is shown. */
export function goalView({ content = '', unit, days, ...amounts }: Partial<UpgradeTask>): GoalView {
  const [number, yongjin, reached] = [amounts.number, amounts.yongjin, amounts.cunzai_number].map((value) => Number(value) || 0) as [
    number,
    number,
    number,
  ]
  const text = number ? content.replace('_', String(number)) : content.replace('_', String(yongjin)).replace('^', String(days ?? ''))
  const show = (progress: string, isOpen: boolean, ratio: number, action: GoalView['action']) =>
    isOpen ? { text, progress, percent: Math.floor(ratio), action } : { text, progress, percent: 100 }

  if (Number(unit) === 1) return show(`${reached}人/${number}人`, reached < number, (100 * reached) / number, invite)
  // Whole yuan decide: a few fen keep nobody from his goal.
  if (Number(unit) === 2) return show(`${regtoyuan(reached)}元/${yongjin}元`, Math.round(reached / 100) < yongjin, reached / yongjin, earn)
  return { text }
}
