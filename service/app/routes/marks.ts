import type { MarksApi } from '@/api/app/marks'
import type { BrowsingType } from '@/common/codes'
import type { Routes } from '../../call'
import { now } from '../../content'
import { collections, toggle, visits } from '../marks'

export const marksRoutes: Routes<MarksApi> = {
  '/users/collection': ({ id, type }, { me }) => {
    toggle(collections, me().uid, Number(type), Number(id))
    return {}
  },
  '/my/browsing': ({ type, obj_id }, { me }) => {
    const { uid } = me()
    visits.put([uid, Number(type), obj_id], { uid, type: Number(type) as BrowsingType, obj_id, time: now() })
    return {}
  },
}
