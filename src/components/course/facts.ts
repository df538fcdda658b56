import type { CourseDetailReply } from '@/api/course/courses'
import { CourseType } from '@/common/codes'
import { getYearMonthDay, memberDiscount, regtoyuan } from '@/common/filters'
import type { CourseVariant } from './variant'

/** A camp that lasts, with a community of its own. */
export const isClub = ({ details }: CourseDetailReply): boolean => details.top_sort_id === 16

/** What stands in the place of the price, or the price in yuan. */
export function coursePrice(detail: CourseDetailReply, { wideCover }: CourseVariant): { text: string } | { yuan: string; old?: string } {
  const { details, isbuy, xunlianying_status } = detail
  const { type, price, price_original } = details
  if (wideCover && type === CourseType.camp && xunlianying_status) return { text: xunlianying_status }
  if (wideCover && isbuy) return { text: '学习中' }
  if (price === 0) return { text: '免费' }
  return { yuan: regtoyuan(price), old: price_original && price_original !== price ? regtoyuan(price_original) : undefined }
}

export interface CourseFact {
  label: string
  text: string
  /** Leads to the member page. */
  joins?: true
}

function memberFact(detail: CourseDetailReply, { member, hasCommunity }: CourseVariant): CourseFact[] {
  const { type, price, price_vip } = detail.details
  if (!(price_vip < price) || (hasCommunity && isClub(detail))) return []
  const free = !hasCommunity ? '免费畅听' : type === CourseType.text ? '免费阅读' : type === CourseType.video ? '' : '免费畅听'
  const offer = price_vip ? `优享${memberDiscount(price_vip, price)}折` : free
  return [{ label: '会员', text: offer && `开通${member}会员${offer}`, joins: true }]
}

function campFacts(detail: CourseDetailReply, { hasCommunity }: CourseVariant): CourseFact[] {
  const { isbuy, banji_id, banji_name, yingqi_time_start: start, yingqi_time_end: end } = detail
  const shown = hasCommunity ? isbuy && start && !isClub(detail) : banji_id
  if (!shown) return []
  const term = { label: hasCommunity ? '训练营开营时间' : '训练营有效期', text: `${getYearMonthDay(start)}~${getYearMonthDay(end)}` }
  const group = { label: '报名班级', text: banji_name }
  return start ? [term, group] : [group] // a class may be formed before its days are known
}

/** The rows under the title. */
export function courseFacts(detail: CourseDetailReply, lessons: number, variant: CourseVariant): CourseFact[] {
  const { buynumber = 0, faxian_num = 0, good_faxian_num = 0, update_state } = detail
  const common = [...memberFact(detail, variant), ...campFacts(detail, variant)]
  if (variant.hasCommunity && isClub(detail)) {
    const counts = `${buynumber}人学·${lessons}节课 · ${faxian_num}主题 · ${good_faxian_num}精华`
    return [...common, { label: '说明', text: counts }, { label: '期限', text: update_state }]
  }
  return [
    ...common,
    { label: '说明', text: `${buynumber}人加入学习·永久有效` },
    { label: '更新', text: lessons ? `已完结（共${lessons}节)` : '已完结' },
  ]
}
