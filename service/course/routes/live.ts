import type { LiveApi } from '@/api/course/live'
import { paged, Refusal, type Routes } from '../../call'
import { courseRecord, findCourse } from '../catalog'
import { byStart, liveDetail, liveRecord, lives, remind, startText, stateOf } from '../lives'

function liveOf(live_id: string) {
  const live = lives.find((live) => live.live_id === Number(live_id))
  if (!live) throw new Refusal('直播不存在')
  return live
}

export const liveRoutes: Routes<LiveApi> = {
  '/edudata/liveData': () => {
    const [next] = lives.filter((live) => stateOf(live) === '即将开播').sort(byStart)
    return next ? { ...liveRecord(next), live_time: startText(next) } : {}
  },
  '/edudata/liveList': ({ live_state, page }) => {
    const hasEnded = live_state === '2'
    const found = lives.filter((live) => (stateOf(live) === '已结束') === hasEnded).sort(byStart)
    const { list } = paged(hasEnded ? found.reverse() : found, { page })
    return { list: list.map((live) => ({ ...liveRecord(live), datetime: startText(live) })) }
  },
  '/edudata/liveRemind': ({ live_id }, { me }) => {
    remind(me().uid, liveOf(live_id))
    return {}
  },
  '/edudata/liveDetail': ({ live_id }, { user, origin }) => liveDetail(liveOf(live_id), origin, user?.uid),
  '/edudata/liveRelationEdu': ({ live_id }) => liveOf(live_id).edu_ids.map((edu_id) => courseRecord(findCourse(edu_id)!)),
}
