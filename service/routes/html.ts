import type { HtmlApi } from '@/api/html'
import type { Routes } from '../call'
import { courseRecord, findCourse, findSnapUp } from '../catalog'
import { when } from '../content'
import { placesLeft } from '../goods'

export const htmlRoutes: Routes<HtmlApi> = {
  '/html/youhuigou': ({ issue_id, youhuigou_id }) => {
    const offer = findSnapUp(Number(youhuigou_id))
    if (offer?.issue_id !== Number(issue_id)) return { list: [] }
    const { price, original_price, start, end, edu_ids } = offer
    return {
      info: { price, original_price, number: placesLeft(offer), time_start: when(start), time_end: when(end) },
      list: edu_ids.map((id) => courseRecord(findCourse(id)!)),
    }
  },
}
