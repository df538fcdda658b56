import type { MarksApi } from '@/api/app/marks'
import type { BrowsingType } from '@/common/codes'
import type { Routes } from '../../call'
import { countCollection } from '../../find/items'
import { collections, moment, toggle, visits } from '../marks'

export const marksRoutes: Routes<MarksApi> = {
  '/users/collection': ({ id, type }, { me }) => {
    const { uid } = me()
    const isNew = toggle(collections, uid, Number(type), Number(id))
    countCollection(uid, Number(type), Number(id), isNew ? 1 : -1)
    return {}
  },
  '/my/browsing': ({ type, obj_id }, { me }) => {
    const { uid } = me()
    const id: [number, number, string] = [uid, Number(type), obj_id]
    const times = (visits.get(id)?.times ?? 0) + 1
    visits.put(id, { uid, type: Number(type) as BrowsingType, obj_id, time: moment(), times })
    return {}
  },
}
