import type { MessagesApi } from '@/api/messages'
import type { Routes } from '../call'
import { latestMessages } from './messages'

export const messagesRoutes: Routes<MessagesApi> = {
  '/mydata/notify': (_, { me }) => ({ list: latestMessages(me().uid) }),
}
