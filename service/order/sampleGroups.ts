import { CourseSort, GoodsType, OrderType } from '@/common/codes'
import type { PlatformName } from '@/platform/system'
import { now } from '../content'
import { courseRecord, findCourse, type Course } from '../course/catalog'
import { once } from '../data'
import { joinGroup, openGroup, setGroupEnd } from './groups'
import { createOrder, findOrder, hasBought, payFromBalance, settle } from './orders'

import './sampleOrders'

/** Gives the new group. */
function open(uid: number, { edu_id, sort_id }: Course, coins?: PlatformName): number {
  const order = createOrder(uid, {
    goods_type: sort_id === CourseSort.book ? GoodsType.listeningBook : GoodsType.course,
    goods_id: edu_id,
    type: OrderType.openGroup,
    tuan_id: 0,
    issue_id: 0,
  })
  if (coins) payFromBalance(order, coins)
  else settle(order.order_sn)
  return findOrder(order.order_sn).tuan_id
}

// One user who has opened groups: a full one, one that has failed, and one that runs out ten minutes after the service first starts.
once('seeded sampleGroups', () => {
  const group = (edu_id: number, coins?: PlatformName) => open(60020, findCourse(edu_id)!, coins)
  joinGroup(group(106), 60021)
  setGroupEnd(group(107), now() - 60 * 60)
  setGroupEnd(group(116, 'android'), now() + 10 * 60)
})

/**
 * Wherever a group purchase is on, they wait for company, each since so many minutes, until they have the course.
 * None of them has an account: nobody signs in to find that he has bought.
 */
const leaders: [uid: number, minutes: number][] = [
  [3003, 37],
  [3004, 254],
  [3001, 561],
  [3002, 893],
]
export function openSampleGroups(edu_id: number): void {
  const course = findCourse(edu_id)
  if (!course || !courseRecord(course).pintuan) return
  for (const [uid, minutes] of leaders)
    if (!hasBought(uid, { goods_type: GoodsType.course, goods_id: edu_id })) openGroup(course, uid, now() - minutes * 60)
}
