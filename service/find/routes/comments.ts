import type { FindCommentsApi, ReceivedComment } from '@/api/find/comments'
import { paged, type Page, type Routes } from '../../call'
import { NotifyType } from '@/common/codes'
import { kindName, notify, readMessages } from '../../messages/messages'
import { commentsFor, findComment, findComments, remark, threadOf } from '../comments'
import { changeItem, itemOf, liveItem } from '../items'

type StoredComment = ReturnType<typeof findComments.find>
function received(comments: StoredComment[], page: Page) {
  const { list, total } = paged(comments, page)
  return {
    total,
    list: list.map((comment): ReceivedComment => {
      const { fid, type, title, content_words } = threadOf(String(comment.id)).item
      const { id, nick_name, content, create_time } = findComments.remark(comment)
      return { id, fid, type, title: title || content_words, nick_name, content, create_time }
    }),
  }
}

export const findCommentsRoutes: Routes<FindCommentsApi> = {
  '/mydata/comment': (page, { me }) => {
    const { uid } = me()
    readMessages(uid, NotifyType.comment)
    return received(commentsFor(uid, uid), page)
  },
  '/mydata/reply': (page, { me }) => {
    const { uid } = me()
    readMessages(uid, NotifyType.comment)
    return received(findComments.received(uid), page)
  },
  '/faxiandata/commentdetails': ({ comment_id, ...page }, { user }) => {
    if (!findComments.has(comment_id)) return { total: 0, list: [] }
    const { comment, item } = threadOf(comment_id)
    const { list, total } = paged(findComments.answers(comment.id), page)
    return {
      total,
      details: findComment(comment, item.uid, user?.uid),
      list: list.map((answer) => remark(answer, item.uid, user?.uid)),
    }
  },
  '/Faxiandata/comment': ({ fid, ...page }, { user }) => {
    const item = itemOf(fid)
    const { list, total } = paged(findComments.list(item.fid), page)
    return { total, show_total: item.comment_num ?? 0, list: list.map((comment) => findComment(comment, item.uid, user?.uid)) }
  },
  '/faxian/comment': ({ fid, content = '', level, parent_id }, { me }) => {
    const { uid } = me()
    const item = liveItem(fid, uid)
    const answered = level === '2' ? findComments.find(parent_id) : undefined
    if (!findComments.add(uid, item.fid, content, answered)) return {}
    const title = answered ? `回复了你：${content}` : `评论了你的${kindName(item)}：${content}`
    notify(answered?.uid ?? item.uid, NotifyType.comment, uid, title, { fid: item.fid })
    changeItem(item, { comment_num: (item.comment_num ?? 0) + 1 })
    return {}
  },
  '/faxian/commentlike': ({ comment_id }, { me }) => {
    findComments.like(comment_id, me().uid, true)
    return {}
  },
  '/faxian/cancelcommentaction': ({ comment_id }, { me }) => {
    findComments.like(comment_id, me().uid, false)
    return {}
  },
  '/faxian/commentdel': ({ comment_id }, { me }) => {
    if (!findComments.has(comment_id)) return {}
    const { item } = threadOf(comment_id)
    changeItem(item, { comment_num: (item.comment_num ?? 0) - findComments.remove(comment_id, me().uid) })
    return {}
  },
}
