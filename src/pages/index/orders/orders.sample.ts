import type { AmountRow } from '@/components/order/amounts'
import img from './cover.svg'

export const goods = {
  img,
  label: '视屏课堂',
  title: '[Brannock]小白也能看懂的我看你行',
  note: '权力是“争”来的，不是“等”来的。',
  price: '9.9',
  tag: '拼团',
}
export const bill: AmountRow[] = [
  { label: '课程价格', yuan: '59.9' },
  { label: '需支付', yuan: goods.price },
]
