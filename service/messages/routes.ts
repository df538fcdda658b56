import type { MessagesApi } from '@/api/messages'
import { paged, type Routes } from '../call'
import { latestMessages, listMessages, message, readMessages, unreadMessages } from './messages'

export const messagesRoutes: Routes<MessagesApi> = {
  '/mydata/notify': (_, { me }) => ({ list: latestMessages(me().uid) }),
  /** What is sent counts as read; it is shown as it was before. */
  '/mydata/notifytypelist': ({ type, son_type, ...page }, { user }) => {
    const { list, total } = paged(user ? listMessages(user.uid, Number(type), Number(son_type) || undefined) : [], page)
    readMessages(list)
    return { list: list.map(message), total }
  },
  '/mydata/notifyread': ({ type }, { me }) => {
    readMessages(unreadMessages(me().uid, Number(type) || undefined))
    return {}
  },
}
