import type { GroupRecord } from '@/api/order/groups'

export type GroupAction = 'join' | 'open' | 'invite' | 'study' | 'courses' | 'home'
export interface GroupButton {
  text: string
  action: GroupAction
}
/** A member, or a free place. */
interface GroupCell {
  name: string
  head_img?: string
  badge?: '团长' | '团员'
}

export interface GroupView {
  heading: '拼团成功' | '拼团失败' | '距结束'
  isComplete: boolean
  /** Others can still join: the time runs, and who leaves is asked to invite them. */
  isOpen: boolean
  number: number
  /** How many are missing. */
  short: number
  cells: GroupCell[]
  /** The user takes part. Nobody does once the group has failed: the money is back. */
  hasJoined: boolean
  buttons: [GroupButton, GroupButton]
}

const courses: GroupButton = { text: '查看更多课程', action: 'courses' }

function buttonsFor(isOpen: boolean, hasJoined: boolean, isLeader: boolean): GroupView['buttons'] {
  if (!isOpen) return [hasJoined ? { text: '立即学习', action: 'study' } : { text: '重新拼团', action: 'open' }, courses]
  if (!hasJoined) return [{ text: '点击一键参团', action: 'join' }, courses]
  if (isLeader)
    return [
      { text: '邀请好友拼单', action: 'invite' },
      { text: '去首页逛逛', action: 'home' },
    ]
  return [
    { text: '已参团，邀请好友参团', action: 'invite' },
    { text: '查看我的拼团', action: 'study' },
  ]
}

const isLeading = (member?: GroupRecord['list'][number]) => Number(member?.role) === 1

/** How a group looks to a user, or to a guest, at a time in Unix seconds. */
export function groupView({ info, list = [] }: GroupRecord, uid: number | undefined, now: number): GroupView {
  const { number, total, time_end } = info
  const short = Math.max(0, number - total)
  const isComplete = !short
  const isOpen = !isComplete && time_end > now

  const place = list.findIndex((member) => uid && Number(member.uid) === Number(uid))
  const isLeader = isLeading(list[place])
  const hasJoined = place >= 0 && (isOpen || isComplete)

  const shown = list.slice(0, number)
  if (place >= number && !isLeader) shown[1] = list[place]! // who came late still finds himself
  const members = shown.map((member): GroupCell => ({
    name: member.nick_name,
    head_img: member.head_img,
    badge: isLeading(member) ? '团长' : '团员',
  }))
  return {
    heading: isComplete ? '拼团成功' : isOpen ? '距结束' : '拼团失败',
    isComplete,
    isOpen,
    number,
    short,
    cells: [...members, ...Array.from({ length: short }, () => ({ name: '待邀请' }))],
    hasJoined,
    buttons: buttonsFor(isOpen, hasJoined, isLeader),
  }
}
