import type { ProgressApi } from '@/api/course/progress'
import type { Routes } from '../../call'
import { now } from '../../content'
import { progress } from '../progress'
import { studiedBy } from '../studies'

export const progressRoutes: Routes<ProgressApi> = {
  '/edudata/xuexizhongxin': ({ type, buy_status }, { me }) => {
    return { list: studiedBy(me().uid, Number(type), buy_status === '1' ? 'bought' : 'studied') }
  },
  '/edudata/record': ({ edu_id }, { me }) => {
    const { content } = progress.get([me().uid, Number(edu_id)]) ?? {}
    return content ? { info: { content } } : {}
  },
  '/edudata/storagerecord': ({ edu_id, content }, { me }) => {
    const { uid } = me()
    progress.put([uid, Number(edu_id)], { uid, edu_id: Number(edu_id), content, time: now() })
    return {}
  },
}
