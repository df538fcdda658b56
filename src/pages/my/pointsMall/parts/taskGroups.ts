import type { PointsMallReply, PointsMallTask } from '@/api/order/points'

export interface PointsTaskGroup {
  title: string
  list: PointsMallTask[]
}

/** Who has just registered sees the tasks for beginners first. */
export function taskGroups({ day_task = [], account_task = [], selection_task = [], reg_seven }: PointsMallReply): PointsTaskGroup[] {
  const daily = { title: '每日任务', list: day_task }
  const beginners = { title: '新手任务', list: account_task }
  return [...(reg_seven ? [beginners, daily] : [daily, beginners]), { title: '精选权益', list: selection_task }]
}
