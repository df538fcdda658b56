import type { MyApi } from '@/api/my'
import type { Routes } from '../call'
import { now } from '../content'
import { table } from '../data'

interface Visit {
  type: number
  obj_id: string
  time: number
}
export const visits = table<Visit, [uid: number, type: number, id: string]>('visits')

export const my: Routes<MyApi> = {
  '/my/browsing': ({ type, obj_id }, { me }) => {
    visits.put([me().uid, Number(type), obj_id], { type: Number(type), obj_id, time: now() })
    return {}
  },
}
