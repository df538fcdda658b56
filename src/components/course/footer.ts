import type { CourseDetailReply } from '@/api/course/courses'
import { OrderType } from '@/common/codes'
import { memberDiscount, regFenToYuan } from '@/common/filters'
import type { CourseVariant } from './variant'

/** How the user gets at a course. */
export type CourseAction =
  /** At the list price, the member price or the flash price. */
  | 'buy'
  | 'member'
  | 'flash'
  /** Free of charge, for everyone or for members. */
  | 'claim'
  | 'memberClaim'
  | 'study'
  | 'invite'

export interface FooterButton {
  text: string
  /** Missing where the words only stand there, on a sample. */
  action?: CourseAction
  /** Stands above the text. */
  yuan?: string
}

interface Sale {
  auth: boolean
  isbuy: boolean
  activity: 0 | 1 | 2
  price: number
  memberPrice: number
  flashPrice: number
  ismember: boolean
  variant: CourseVariant
}

const buy: FooterButton = { text: '立即购买', action: 'buy' }
const member = ({ price, memberPrice, variant }: Sale): FooterButton =>
  memberPrice === 0
    ? { text: '会员免费', action: variant.membersClaim ? 'memberClaim' : 'member' }
    : { text: `会员${memberDiscount(memberPrice, price)}折购买`, action: 'member' }
const memberOrBuy = (sale: Sale): FooterButton[] => (sale.ismember && sale.variant.showsBestPrice ? [member(sale)] : [buy, member(sale)])
function flash(sale: Sale): FooterButton[] {
  const { price, memberPrice, flashPrice, variant } = sale
  const button: FooterButton = { yuan: regFenToYuan(flashPrice), text: '限时优惠', action: 'flash' }
  const isDearer = !(memberPrice < price) || (variant.showsBestPrice && memberPrice > flashPrice)
  return isDearer ? [button] : [button, member(sale)]
}

/** The first row that fits decides. Where none does, the group purchase above is the offer. */
const rows: [fits: (sale: Sale) => boolean, buttons: (sale: Sale) => FooterButton[]][] = [
  [({ auth, isbuy, variant }) => auth && !isbuy && !variant.studyJoinsCamp, () => [{ text: '免费领取', action: 'claim' }]],
  [({ auth }) => auth, () => [{ text: '立即学习', action: 'study' }]],
  [({ activity }) => activity === 1, flash],
  [({ memberPrice }) => memberPrice === 0, memberOrBuy],
  [({ isbuy, price, memberPrice }) => !isbuy && memberPrice < price, memberOrBuy],
  [({ isbuy, activity }) => isbuy && activity === 2, () => [{ text: '邀请好友', action: 'invite' }]],
  [({ activity }) => activity === 0, () => [buy]],
]

/** The buttons at the foot of a course page, none when it has no foot. */
export function courseFooter(
  { auth, isbuy, activity, details }: CourseDetailReply,
  ismember: boolean,
  variant: CourseVariant,
): FooterButton[] {
  const sale: Sale = {
    auth,
    isbuy: !!isbuy,
    activity: activity.type,
    price: details.price,
    memberPrice: details.price_vip,
    flashPrice: activity.price,
    ismember,
    variant,
  }
  return rows.find(([fits]) => fits(sale))?.[1](sale) ?? []
}

/** The buttons that sell a club video; none to who may watch it already. */
export function clubFooter({ auth, isbuy, activity, details }: CourseDetailReply): FooterButton[] {
  const { price, price_vip, xianshigou } = details
  if (auth || isbuy !== 0) return []
  const offer = Number(xianshigou) ? { yuan: regFenToYuan(activity.price), text: '限时优惠', action: 'flash' as const } : buy
  if (price_vip === 0) return [offer, { text: '会员免费', action: 'memberClaim' }]
  return price_vip < price ? [offer, { text: `会员${memberDiscount(price_vip, price)}折购买`, action: 'member' }] : [offer]
}

/** The price that costs this user least, for where a course is sold with one button. */
export function bestPrice({ details, activity }: CourseDetailReply, ismember: boolean, now = Date.now() / 1000): OrderType {
  const own = ismember ? details.price_vip : details.price
  const isOnSale = activity.type === 1 && activity.time_end > now && activity.price < own
  return isOnSale ? OrderType.limited : ismember ? OrderType.member : OrderType.normal
}
