import type { FansApi } from '@/api/earnings/fans'
import { paged, type Routes } from '../../call'
import { fanDetail, fanRecord, fansOf, inviterOf, rankFans, seenBy } from '../fans'
import { progressOf } from '../goals'

export const fansRoutes: Routes<FansApi> = {
  '/mydata/fans': ({ seeuid, grade, search, sort, ...page }, { me }) => {
    const user = search ? me() : seenBy(me(), seeuid ?? '')
    const found = fansOf(user.uid).filter(
      ({ level = 0, mobile, wechat }) => (Number(grade) < 0 || level === Number(grade)) && (!search || [mobile, wechat].includes(search)),
    )
    const { list, total } = paged(rankFans(found, sort), page)
    return { info: inviterOf(user), list: list.map(fanRecord), total }
  },
  '/mydata/progressbar': ({ id }, { me }) => {
    const fan = seenBy(me(), id)
    return { pct: progressOf(fan), grade_now: fan.level ?? 0 }
  },
  '/mydata/fanspopup': ({ fans_id }, { me }) => fanDetail(seenBy(me(), fans_id)),
}
