import { PointsTask, TaskStatus } from '@/common/codes'

/** What a tap on a task does. A guest signs in first, where that wouldn't be in vain. */
export type TaskAction = { guests?: true } & (
  | { run: 'signIn' | 'claim' }
  | { tell: string }
  /** A tab opens with the channel that the store names. */
  | { open: string; channel?: { findCurrNavName: string } | { wealthCurrName: string } }
)

const community: TaskAction = { open: '/pages/tabbar/find/find', channel: { findCurrNavName: '推荐' } }
const videos: TaskAction = { open: '/pages/tabbar/wealth/wealth', channel: { wealthCurrName: '视频' } }
const closed: TaskAction = { tell: '未开通', guests: true }

const actions: Record<number, TaskAction> = {
  [PointsTask.signIn]: { run: 'signIn' },
  [PointsTask.invite]: { open: '/pages/my/invitationfriends/invitationfriends' },
  [PointsTask.read]: community,
  [PointsTask.watch]: videos,
  [PointsTask.readLong]: community,
  [PointsTask.watchLong]: videos,
  [PointsTask.ask]: { open: '/pages/find/ask/ask' },
  [PointsTask.writeArticle]: { open: '/pages/find/writeArticle/writeArticle' },
  10: closed,
  [PointsTask.answer]: { open: '/pages/find/recommendAnswer/recommendAnswer' },
  12: closed,
  [PointsTask.comment]: community,
  [PointsTask.follow]: { open: '/pages/find/likeMore/likeMore' },
  [PointsTask.share]: community,
  [PointsTask.collect]: community,
  [PointsTask.like]: community,
  [PointsTask.register]: { run: 'claim' },
  19: closed,
  [PointsTask.avatar]: { open: '/pages/my/establish/establish' },
  [PointsTask.profile]: { open: '/pages/find/editData/editData' },
  22: closed,
  [PointsTask.learn]: { open: '/pages/index/courseAll/courseAll?id=3' },
}

/** Whether there is something to do for a task, or to claim. */
export const isOpen = (status: number | string): boolean => Number(status) === TaskStatus.open || Number(status) === TaskStatus.claimable

export function taskAction(id: number | string, status: number | string): TaskAction | undefined {
  if (!isOpen(status)) return
  if (Number(id) === PointsTask.register && Number(status) === TaskStatus.open)
    return { open: '/pages/other/register/register', guests: true }
  return actions[Number(id)]
}
