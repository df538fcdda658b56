import type { FindDetailsApi } from '@/api/find/details'
import { dislikes, likes, LikeType, toggle } from '../../app/marks'
import type { Routes } from '../../call'
import { changeItem, itemOf, liveItem } from '../items'
import { findDetail, relatedTo } from '../details'

export const findDetailsRoutes: Routes<FindDetailsApi> = {
  '/Faxiandata/details': ({ fid }, { user }) => {
    const detail = findDetail(fid, user?.uid)
    const item = itemOf(fid)
    changeItem(item, { view_num: (item.view_num ?? 0) + 1 })
    return detail
  },
  '/faxiandata/related': ({ fid }, { user }) => ({ list: relatedTo(fid, user?.uid) }),
  '/faxian/dislike': ({ fid }, { me }) => {
    const { uid } = me()
    const item = liveItem(fid, uid)
    const vote = [uid, LikeType.item, item.fid] as const
    if (toggle(dislikes, ...vote) && likes.get([...vote])) {
      likes.remove([...vote])
      changeItem(item, { like_num: (item.like_num ?? 0) - 1 })
    }
    return {}
  },
}
