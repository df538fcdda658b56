import IconCoins from '~icons/mingcute/coin-2-fill'
import IconWechat from '~icons/mingcute/wechat-pay-fill'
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
export const paymentList = [
  { title: '微信支付', hint: '10亿微信用户的首选', icon: IconWechat, tone: 'text-wechat' },
  { title: '余额支付', hint: '10亿微信用户的首选', icon: IconCoins, tone: 'text-accent' },
]
