import type { MyApi } from '@/api/my'
import { Refusal, type Routes } from '../call'
import { now } from '../content'
import { table } from '../data'

interface Visit {
  type: number
  obj_id: string
  time: number
}
const visits = table<Visit, [uid: number, type: number, id: string]>('visits')

const feedback = table<{ content: string }, [uid: number, time: number]>('feedback')

export const myRoutes: Routes<MyApi> = {
  '/my/browsing': ({ type, obj_id }, { me }) => {
    visits.put([me().uid, Number(type), obj_id], { type: Number(type), obj_id, time: now() })
    return {}
  },
  '/my/fankui': ({ content }, { me }) => {
    if (!content) throw new Refusal('请输入意见')
    feedback.put([me().uid, Date.now()], { content })
    return {}
  },
}
