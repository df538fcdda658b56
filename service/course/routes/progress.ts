import type { ProgressApi } from '@/api/course/progress'
import type { Routes } from '../../call'
import { table } from '../../data'

/** How far users have come in their courses, as JSON text: only the app knows its form. */
const progress = table<string, [uid: number, edu_id: number]>('progress')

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
