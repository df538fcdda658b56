import type { CampItem, FindItemsApi } from '@/api/find/items'
import { FindState, FindType, NotifyType, PointsTask } from '@/common/codes'
import { dislikes, dismissals, likes, LikeType, toggle } from '../../app/marks'
import { paged, Refusal, type Routes } from '../../call'
import { now } from '../../content'
import { findCourse } from '../../course/catalog'
import { award } from '../../order/points'
import { kindName, notify } from '../../messages/messages'
import { campItems, changeItem, collectedBy, findItem, isPublic, isTeacherOf, itemOf, items, liveItem, writtenBy } from '../items'
import { listHistory } from '../history'
import { readList } from '../publishing'

/** The filters of a camp's own community, by their number. */
const filters: ((item: CampItem, teacher: number) => boolean)[] = [
  () => true,
  ({ is_good }) => !!is_good,
  ({ uid }, teacher) => uid === teacher,
  ({ content_imgs }) => !!content_imgs?.length,
  ({ answer_num }) => !answer_num,
]

/** The kinds of what is collected, by what the app sends for them: `ask` stands for answers, and `answer` for questions. */
const collected: Record<string, FindType> = { news: FindType.article, ask: FindType.answer, answer: FindType.question }

export const findItemsRoutes: Routes<FindItemsApi> = {
  '/Faxiandata/projectFaxian': ({ edu_id, type, course_detail_type, ...page }, { user }) => {
    const { teacher_id = 0 } = findCourse(Number(edu_id)) ?? {}
    const filter = filters[Number(course_detail_type)] ?? filters[0]!
    return paged(
      campItems(Number(edu_id), user?.uid).filter((item) => item.type === Number(type) && filter(item, teacher_id)),
      page,
    )
  },
  '/Usersdata/content': ({ type, seeuid, ...page }, { user }) => {
    const written = writtenBy(Number(seeuid), user?.uid).filter((item) => (Number(type) ? item.type === Number(type) : isPublic(item)))
    const { list, total } = paged(written, page)
    return { total, list: list.map((item) => findItem(item, user?.uid)) }
  },
  '/?s=Faxian/faxianList': ({ p, tab }, { me }) => {
    const { uid } = me()
    const type = collected[tab ?? '']
    const found = collectedBy(uid).filter((item) => !type || item.type === type)
    return paged(found, { page: p }).list.map((item) => findItem(item, uid))
  },
  '/?s=Faxian/communityBrowse': ({ p }, { me }) => listHistory(me().uid, p),
  '/faxian/like': ({ fid }, { me }) => {
    const { uid } = me()
    const item = liveItem(fid, uid)
    const isLiked = toggle(likes, uid, LikeType.item, item.fid)
    if (isLiked) {
      award(uid, PointsTask.like)
      notify(item.uid, NotifyType.like, uid, `赞同了你的${kindName(item)}`, { fid: item.fid })
    }
    dislikes.remove([uid, LikeType.item, item.fid])
    changeItem(item, { like_num: (item.like_num ?? 0) + (isLiked ? 1 : -1) })
    return {}
  },
  '/faxian/unlike': ({ fid }, { user }) => {
    if (user) dismissals.put([user.uid, itemOf(fid).fid], { time: now() })
    return {}
  },
  '/faxian/reprint': ({ fid }) => {
    const item = itemOf(fid)
    changeItem(item, { reprint_num: (item.reprint_num ?? 0) + 1 })
    return {}
  },
  '/faxian/faxiandel': ({ fid }, { me }) => {
    const item = itemOf(fid)
    const { uid } = me()
    if (item.uid !== uid && !isTeacherOf(item, uid)) throw new Refusal('只能删除自己的内容')
    changeItem(item, { state: FindState.deleted })
    const question = items.get(item.parent_id ?? 0)
    if (question && isPublic(item)) changeItem(question, { answer_num: (question.answer_num ?? 1) - 1 })
    return {}
  },
  '/faxian/tousu': ({ images, content = '' }, { me }) => {
    me()
    if (content.length < 6) throw new Refusal('投诉描述不于6个字')
    if (!readList(images).length) throw new Refusal('请上传图片')
    return {}
  },
  '/faxian/setGood': ({ fid }, { me }) => {
    const item = itemOf(fid)
    if (!isTeacherOf(item, me().uid)) throw new Refusal('只有课程老师可以设为精华')
    changeItem(item, { is_good: item.is_good ? 0 : 1 })
    return {}
  },
}
