import type { GroupRecord } from '@/api/order/groups'
import { CourseSort } from '@/common/codes'
import cover from './cover.svg'

/** Amounts are in fen. */
export const course = {
  img_info: cover,
  img_list: cover,
  title: '[Brannock]小白也能看懂的我看你行',
  introduce: '权力是“争”来的，不是“等”来的。',
  sort_id: CourseSort.course,
  price: 5990,
}
export const groupPrice = 990

/** One of three has come, and a day is left. */
export const group = (now: number): GroupRecord => ({
  info: { number: 3, total: 1, time_end: now + 24 * 60 * 60 - 1 },
  list: [{ uid: 0, nick_name: '昵称', role: 1 }],
})
