import type { MemberPlan } from '@/api/order/membership'
import { CourseSort, GoodsType, OrderType } from '@/common/codes'
import { Refusal } from '../call'
import { courseRecord, findCourse, findSnapUp, offerTime, type Course, type SnapUp } from '../course/catalog'
import { now } from '../content'
import { table } from '../data'
import { canJoin, groupIsClosed } from './groups'
import { pictureAddress } from '../pictures/address'
import { isMember } from './purchases'

// What can be ordered, and at which price.

export const plans: MemberPlan[] = [
  { id: 1, goods_id: 1, goods_type: GoodsType.membership, title: 'Korvani会员年卡', price: 51800, unit: '年', apple_id: 'vvip_388' },
]

/** What an order asks for; orders that agree in all of it are the same. */
export interface Wish {
  goods_type: GoodsType
  goods_id: number
  type: OrderType
  tuan_id: number
  issue_id: number
}
export interface Goods {
  title: string
  introduce: string
  img: string
  goods_sort_name: string
  /** The list price, and what this order asks. */
  price_system: number
  price: number
}

function coursePrice(course: Course, wish: Wish, uid: number): number {
  const { type } = wish
  const { pintuan, xianshigou } = courseRecord(course)
  const offer = course.activity.price!
  if (type === OrderType.normal) return course.price
  if (type === OrderType.member) {
    if (!isMember(uid)) throw new Refusal('您还不是会员')
    return course.price_vip
  }
  if (type === OrderType.limited) {
    if (!xianshigou) throw new Refusal('限时优惠已结束')
    return offer
  }
  if (!pintuan) throw new Refusal('拼团活动已结束')
  if (type === OrderType.joinGroup && !canJoin(wish, uid)) throw new Refusal(groupIsClosed)
  return offer
}

export const offerIsOver = '福利活动已结束，请联系群里班主任'
/** How often each snap-up offer was sold. */
const sales = table<number>('snapUpSales')
const salesOf = ({ youhuigou_id }: SnapUp) => sales.get(youhuigou_id) ?? 0
export const placesLeft = (offer: SnapUp): number => offer.number - salesOf(offer)
export function takePlace(offer: SnapUp): void {
  if (placesLeft(offer) <= 0) throw new Refusal(offerIsOver)
  sales.put(offer.youhuigou_id, salesOf(offer) + 1)
}

const courseTypes: GoodsType[] = [GoodsType.course, GoodsType.listeningBook, GoodsType.clubVideo]

/** Refuses what isn't sold, or not to this user. */
export function findGoods(wish: Wish, uid: number): Goods {
  const { goods_type, goods_id, issue_id, type } = wish
  const plan = plans.find((plan) => plan.id === goods_id)
  if (goods_type === GoodsType.membership && plan) {
    const { title, price } = plan
    const img = pictureAddress('membership', { kind: 'cover', title: '会员', palette: 'night', scene: 'rings' })
    return { title, introduce: '一年内享会员价与会员专属内容', img, goods_sort_name: '会员', price_system: price, price }
  }
  const bundle = findSnapUp(goods_id)
  if (goods_type === GoodsType.snapUp && bundle?.issue_id === issue_id) {
    const { title, introduce, price, original_price, edu_ids } = bundle
    const { time_start, time_end } = offerTime(bundle)
    if (time_start > now()) throw new Refusal('福利活动未开始，请联系群里班主任')
    if (time_end <= now() || placesLeft(bundle) <= 0) throw new Refusal(offerIsOver)
    const { img_list } = courseRecord(findCourse(edu_ids[0]!)!)
    return { title, introduce, img: img_list, goods_sort_name: '优惠购', price_system: original_price, price }
  }
  const course = courseTypes.includes(goods_type) && findCourse(goods_id)
  if (!course || !Object.values(OrderType).includes(type)) throw new Refusal('商品不存在')
  const { title, introduce, img_list, sort_id } = courseRecord(course)
  const goods_sort_name = sort_id === CourseSort.book ? '听书' : '课程'
  return { title, introduce, img: img_list, goods_sort_name, price_system: course.price, price: coursePrice(course, wish, uid) }
}
