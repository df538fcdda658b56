import type { ProgressApi } from '@/api/course/progress'
import type { Routes } from '../../call'
import { progress } from '../progress'

export const progressRoutes: Routes<ProgressApi> = {
  '/edudata/record': ({ edu_id }, { me }) => {
    const content = progress.get([me().uid, Number(edu_id)])
    return content ? { info: { content } } : {}
  },
  '/edudata/storagerecord': ({ edu_id, content }, { me }) => {
    progress.put([me().uid, Number(edu_id)], content)
    return {}
  },
}
