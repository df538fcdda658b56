import type { MessagesApi } from '@/api/messages'
import { paged, type Routes } from '../call'
import { latestMessages, listMessages, message, readMessages } from './messages'

export const messagesRoutes: Routes<MessagesApi> = {
  '/mydata/notify': (_, { me }) => ({ list: latestMessages(me().uid) }),
  /** Opening a list reads all that is new in it; what is sent is shown as it was before. */
  '/mydata/notifytypelist': ({ type, son_type, ...page }, { user }) => {
    if (!user) return { list: [], total: 0 }
    const { list, total } = paged(listMessages(user.uid, Number(type), Number(son_type) || undefined), page)
    readMessages(user.uid, Number(type))
    return { list: list.map(message), total }
  },
  '/mydata/notifyread': ({ type }, { me }) => {
    readMessages(me().uid, Number(type) || undefined)
    return {}
  },
}
