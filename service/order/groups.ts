import type { GroupRecord, OpenGroup } from '@/api/order/groups'
import { Refusal } from '../call'
import { announced } from '../course/announced'
import type { Course } from '../course/catalog'
import { day, now } from '../content'
import { table } from '../data'
import { userOf } from '../people/users'
import { openCourse } from './purchases'

// Group purchases: one user opens a group at the group price, and all may learn once enough have joined.

interface Group {
  tuan_id: number
  edu_id: number
  /** How many make it complete. */
  number: number
  time_end: number
  /** The first one opened it. */
  members: number[]
}
const groups = table<Group>('groups')
const groupsOfCourse = groups.by('edu_id')

const isComplete = ({ members, number }: Group) => members.length >= number
const isOpen = (group: Group) => !isComplete(group) && group.time_end > now()

const stateOf = (group: Group) => (isComplete(group) ? 'complete' : isOpen(group) ? 'open' : 'failed')
/** How the group of an order stands: one for the same course. Undefined where there is none. */
export function groupState({ tuan_id = 0, goods_id }: { tuan_id?: number; goods_id: number }) {
  const group = groups.get(tuan_id)
  return group?.edu_id === goods_id ? stateOf(group) : undefined
}

/** The open group of a course in which the user waits for others. */
export const waitingGroup = (uid: number, edu_id: number): Group | undefined =>
  groupsOfCourse(edu_id).find((group) => group.members.includes(uid) && isOpen(group))

export const groupIsClosed = '该团已满或已结束，请选择其他团'
export const canJoin = ({ tuan_id, goods_id }: { tuan_id: number; goods_id: number }, uid: number): boolean => {
  const group = groups.get(tuan_id)
  return group?.edu_id === goods_id && isOpen(group) && !group.members.includes(uid)
}

export function openGroup({ edu_id, activity }: Course, uid: number, time = now()): number {
  const tuan_id = groups.newId()
  const time_end = Math.min(announced(activity.in!), time + day)
  groups.put(tuan_id, { tuan_id, edu_id, number: activity.number!, time_end, members: [uid] })
  return tuan_id
}
/** Lets in who has paid, even where others were faster; a group whose time is over stays as it has ended. */
export function joinGroup(tuan_id: number, uid: number): void {
  const group = groups.get(tuan_id)!
  if (stateOf(group) === 'failed') return
  const members = [...new Set([...group.members, uid])]
  groups.put(tuan_id, { ...group, members })
  if (isComplete({ ...group, members })) for (const member of members) openCourse(member, group.edu_id)
}

/** For samples that have ended, or soon will. */
export const setGroupEnd = (tuan_id: number, time_end: number): void => groups.put(tuan_id, { ...groups.get(tuan_id)!, time_end })

export function groupRecord(tuan_id: number): GroupRecord {
  const group = groups.get(tuan_id)
  if (!group) throw new Refusal('拼团不存在')
  const { number, time_end, members } = group
  return {
    info: { number, total: members.length, time_end },
    list: members.map((uid, i) => {
      const { head_img, nick_name } = userOf(uid)
      return { uid, head_img, nick_name, role: i ? 2 : 1 }
    }),
  }
}

export const openGroupsOf = (edu_id: number): OpenGroup[] =>
  groupsOfCourse(edu_id)
    .filter(isOpen)
    .map(({ tuan_id, number, time_end, members }) => {
      const { head_img, nick_name } = userOf(members[0]!)
      return { tuan_id, head_img, nick_name, number, count: members.length, time_end }
    })
