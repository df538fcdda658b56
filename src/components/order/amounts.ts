import type { OrderInfo } from '@/api/order/orders'
import { OrderType } from '@/common/codes'
import { regtoyuan } from '@/common/filters'

export interface AmountRow {
  label: string
  /** In yuan; the last row is what is to be paid. */
  yuan: string
  isDiscount?: boolean
}

/** The bill of an order. */
export function amountRows({ price, price_system, price_yh }: Partial<OrderInfo>, ordertype: number, isMembership: boolean): AmountRow[] {
  if (isMembership) return [{ label: '会员价格', yuan: regtoyuan(price) }]
  const isLimited = ordertype === OrderType.limited
  const hasDiscount = price_yh === undefined ? ordertype !== OrderType.normal : price_yh > 0 // keeps the place until the order is there
  return [
    { label: '课程价格', yuan: regtoyuan(price_system) },
    ...(hasDiscount || isLimited ? [{ label: isLimited ? '限时优惠' : '优惠价格', yuan: regtoyuan(price_yh), isDiscount: true }] : []),
    { label: '需支付', yuan: regtoyuan(price) },
  ]
}
