import type { MarksApi } from '@/api/app/marks'
import type { Routes } from '../../call'
import { now } from '../../content'
import { table } from '../../data'
import { collections, toggle } from '../marks'

interface Visit {
  type: number
  obj_id: string
  time: number
}

const visits = table<Visit, [uid: number, type: number, id: string]>('visits')

export const marksRoutes: Routes<MarksApi> = {
  '/users/collection': ({ id, type }, { me }) => {
    toggle(collections, me().uid, Number(type), Number(id))
    return {}
  },
  '/my/browsing': ({ type, obj_id }, { me }) => {
    visits.put([me().uid, Number(type), obj_id], { type: Number(type), obj_id, time: now() })
    return {}
  },
}
