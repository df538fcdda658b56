import type { ProjectCategory, WealthProject } from '@/api/wealth/clubs'
import { users } from '../account/users'
import { content } from '../content'
import { type Course, courseRecord, courses, findTeacher, isClub } from '../course/catalog'
import { buyersOf, learnersOf } from '../order/purchases'
import { pictureAddress } from '../pictures/address'

export const clubs = courses.filter(isClub)
/** The last one still waits for its first club. */
export const categories = ['家庭理财', '基金研究', '宏观与市场', '读财报', '读书', '同城活动'].map((name, i): ProjectCategory => ({
  sort_id: 1601 + i,
  name,
}))

const people = content<{ uid: number }[]>('users').map(({ uid }) => uid)
/** Who has joined last stands first; before them the sample users were there. */
function memberPictures({ edu_id, buynumber }: Course): string[] {
  const joined = buyersOf(edu_id).sort((a, b) => b.time - a.time)
  const early = Array.from({ length: Math.min(buynumber, 8) }, (_, i) => people[(edu_id * 7 + i * 11) % people.length]!)
  return [...new Set([...joined.map(({ uid }) => uid), ...early])]
    .slice(0, 8)
    .map((uid) => users.get(uid)?.head_img || pictureAddress(uid, { kind: 'avatar' }))
}

export function project(club: Course): WealthProject {
  const { edu_id, title, introduce, img_list: img_info } = courseRecord(club)
  const { nick_name } = findTeacher(club.teacher_id)!
  const members = { join_headimg: memberPictures(club), buynumber: learnersOf(club) }
  return { edu_id, title, introduce, img_info, ...members, recommend: club.recommend, teacher_info: { nick_name } }
}
