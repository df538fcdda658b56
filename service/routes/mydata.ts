import type { MydataApi } from '@/api/mydata'
import type { Routes } from '../call'
import { latestMessages } from '../messages'

export const mydata: Routes<MydataApi> = {
  '/mydata/notify': (_, { me }) => ({ list: latestMessages(me().uid) }),
}
