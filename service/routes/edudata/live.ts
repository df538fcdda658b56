import type { LiveApi } from '@/api/edudata/live'
import { paged, type Routes } from '../../call'
import { now } from '../../content'
import { liveRecord, lives, reminders, startText } from '../../lives'

const isOver = ({ live_state }: { live_state: string }) => live_state === '已结束'

export const live: Routes<LiveApi> = {
  '/edudata/liveData': () => {
    const next = lives.find(({ live_state }) => live_state === '即将开播')
    return next ? { ...liveRecord(next), live_time: startText(next) } : {}
  },
  '/edudata/liveList': ({ live_state, page }) => {
    const found = lives.filter((live) => isOver(live) === (live_state === '2'))
    const { list } = paged(found, { page })
    return { list: list.map((live) => ({ ...liveRecord(live), datetime: startText(live) })) }
  },
  '/edudata/liveRemind': ({ live_id }, { me }) => {
    reminders.put([me().uid, Number(live_id)], { time: now() })
    return {}
  },
}
