import type { FaxianApi } from '@/api/faxian'
import { Refusal, type Routes } from '../call'
import { items } from '../community'
import { now } from '../content'
import { dismissals, likes, toggle } from '../marks'

function itemOf(fid: string) {
  const item = items.get(Number(fid))
  if (!item) throw new Refusal('内容不存在')
  return item
}

export const faxian: Routes<FaxianApi> = {
  '/faxian/like': ({ fid }, { me }) => {
    const item = itemOf(fid)
    const isLiked = toggle(likes, me().uid, 2, item.fid)
    items.put(item.fid, { ...item, like_num: (item.like_num ?? 0) + (isLiked ? 1 : -1) })
    return {}
  },
  '/faxian/unlike': ({ fid }, { user }) => {
    if (user) dismissals.put([user.uid, itemOf(fid).fid], { time: now() })
    return {}
  },
}
