import type { MemberPlan } from '@/api/order/membership'
import type { PaymentApi } from '@/api/order/payment'
import { GoodsType, OrderState } from '@/common/codes'
import { isPassword } from '../../account/users'
import { Refusal, type Routes } from '../../call'
import { table } from '../../data'
import { addCoins, balanceOf, platformOf } from '../balances'
import { plans } from '../goods'
import { findOrder, ordersOf, payableOrder, settle } from '../orders'
import { preparePayment, readReceipt } from '../provider'

const receiptIsBad = '购买凭证无效'
/** The receipts that have brought their goods, by transaction. */
const receipts = table<{ order_sn: string }, string>('receipts')

/** Gives what the provider needs, or nothing when there is nothing left to pay. */
function prepare(order_sn: string, uid: number) {
  const order = payableOrder(order_sn, uid)
  if (order.price === 0) settle(order_sn)
  return order.price === 0 || order.state === OrderState.paid ? undefined : preparePayment(order)
}

export const paymentRoutes: Routes<PaymentApi> = {
  '/pay/wxpay': ({ order_sn }, { me }) => prepare(order_sn, me().uid) ?? { paid: 1 },
  '/pay/alipay': ({ order_sn }, { me }) => {
    const fields = prepare(order_sn, me().uid)
    return fields ? { orderString: new URLSearchParams(fields).toString() } : { paid: 1 }
  },
  '/pay/vantel': ({ order_sn, paypwd, os }, { me }) => {
    const { uid, pay_password } = me()
    const { state, price } = payableOrder(order_sn, uid)
    if (state === OrderState.paid) return {}
    const platform = platformOf(os)
    if (!isPassword(paypwd, pay_password)) throw new Refusal('支付密码错误')
    if (balanceOf(uid)[platform] < price) throw new Refusal('余额不足')
    addCoins(uid, platform, -price)
    settle(order_sn, platform)
    return {}
  },
  '/pay/apple': ({ receipt_data, order_sn }, { me }) => {
    const { uid } = me()
    const receipt = readReceipt(receipt_data)
    if (receipt?.username !== String(uid)) throw new Refusal(receiptIsBad)
    if (receipts.get(receipt.transaction_id)) return {}
    const order = findOrder(order_sn ?? '', uid) // however late: the money is paid
    const isItsPlan = (plan: MemberPlan) => plan.id === order.goods_id && plan.apple_id === receipt.productid
    if (order.goods_type !== GoodsType.membership || !plans.some(isItsPlan)) throw new Refusal(receiptIsBad)
    settle(order.order_sn)
    receipts.put(receipt.transaction_id, { order_sn: order.order_sn })
    return {}
  },
  '/wallet/amount': ({ system }, { me }) => {
    const { uid } = me()
    ordersOf(uid) // gives back what failed groups have cost
    return { vantel: balanceOf(uid)[platformOf(system)] }
  },
}
