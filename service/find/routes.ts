import type { FindApi } from '@/api/find'
import { FindState } from '@/common/codes'
import { dismissals, likes, toggle } from '../app/marks'
import { Refusal, type Routes } from '../call'
import { now } from '../content'
import { findCourse } from '../course/catalog'
import { items, type StoredItem } from './community'

function itemOf(fid: string) {
  const item = items.get(Number(fid))
  if (!item) throw new Refusal('内容不存在')
  return item
}

const isTeacherOf = ({ edu_id = 0 }: StoredItem, uid: number) => findCourse(edu_id)?.teacher_id === uid

export const findRoutes: Routes<FindApi> = {
  '/faxian/like': ({ fid }, { me }) => {
    const item = itemOf(fid)
    const isLiked = toggle(likes, me().uid, 2, item.fid)
    items.put(item.fid, { ...item, like_num: (item.like_num ?? 0) + (isLiked ? 1 : -1) })
    return {}
  },
  '/faxian/unlike': ({ fid }, { user }) => {
    if (user) dismissals.put([user.uid, itemOf(fid).fid], { time: now() })
    return {}
  },
  '/faxian/reprint': ({ fid }) => {
    const item = itemOf(fid)
    items.put(item.fid, { ...item, reprint_num: (item.reprint_num ?? 0) + 1 })
    return {}
  },
  '/faxian/faxiandel': ({ fid }, { me }) => {
    const item = itemOf(fid)
    const { uid } = me()
    if (item.uid !== uid && !isTeacherOf(item, uid)) throw new Refusal('只能删除自己的内容')
    items.put(item.fid, { ...item, state: FindState.deleted })
    return {}
  },
  '/faxian/setGood': ({ fid }, { me }) => {
    const item = itemOf(fid)
    if (!isTeacherOf(item, me().uid)) throw new Refusal('只有课程老师可以设为精华')
    items.put(item.fid, { ...item, is_good: item.is_good ? 0 : 1 })
    return {}
  },
}
