import type { FindCommentsApi } from '@/api/find/comments'
import { paged, type Routes } from '../../call'
import { findComment, findComments } from '../comments'
import { changeItem, itemOf } from '../community'

const itemOfComment = (id: string) => {
  const { on, thread = 0 } = findComments.find(id)
  return itemOf(on ?? findComments.find(thread).on!)
}

export const findCommentsRoutes: Routes<FindCommentsApi> = {
  '/Faxiandata/comment': ({ fid, ...page }, { user }) => {
    const item = itemOf(fid)
    const { list, total } = paged(findComments.list(item.fid), page)
    return { total, show_total: item.comment_num ?? 0, list: list.map((comment) => findComment(comment, item.uid, user?.uid)) }
  },
  '/faxian/comment': ({ fid, content = '', level, parent_id }, { me }) => {
    const item = itemOf(fid)
    findComments.add(me().uid, item.fid, content, level === '2' ? findComments.find(parent_id) : undefined)
    changeItem(item, { comment_num: (item.comment_num ?? 0) + 1 })
    return {}
  },
  '/faxian/commentlike': ({ comment_id }, { me }) => {
    findComments.like(comment_id, me().uid)
    return {}
  },
  '/faxian/cancelcommentaction': ({ comment_id }, { me }) => {
    findComments.like(comment_id, me().uid)
    return {}
  },
  '/faxian/commentdel': ({ comment_id }, { me }) => {
    const item = itemOfComment(comment_id)
    changeItem(item, { comment_num: (item.comment_num ?? 0) - findComments.remove(comment_id, me().uid) })
    return {}
  },
}
