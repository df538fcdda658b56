import type { PaymentApi } from '@/api/order/payment'
import { GoodsType, OrderState } from '@/common/codes'
import { isPassword } from '../../account/users'
import { platformOf, Refusal, type Routes } from '../../call'
import { table } from '../../data'
import { moveCoins } from '../balances'
import { plans } from '../goods'
import { findOrder, payableOrder, payFromBalance, settle } from '../orders'
import { preparePayment, readReceipt, type Receipt } from '../provider'
import { extendMembership, year } from '../purchases'
import { packs, productOf } from '../recharges'

/** Gives what the provider needs, or nothing when there is nothing left to pay. */
function prepare(order_sn: string, uid: number) {
  const { state, price } = payableOrder(order_sn, uid)
  if (state === OrderState.paid) return
  if (price) return preparePayment(order_sn, price)
  settle(order_sn)
}

const receiptIsBad = '购买凭证无效'
/** The receipts that have brought their goods, by transaction, and to whom. */
const receipts = table<{ uid: number }, string>('receipts')

/** However late: the money is paid. So it brings a year of its own when the order was paid in another way meanwhile. */
function takeMembership({ productid, username }: Receipt, order_sn: string, uid: number): void {
  const order = findOrder(order_sn, uid)
  const plan = order.goods_type === GoodsType.membership ? plans.find(({ id }) => id === order.goods_id) : undefined
  if (plan?.apple_id !== productid || username !== String(uid)) throw new Refusal(receiptIsBad)
  if (order.state === OrderState.paid) extendMembership(uid, year, 'purchase', order)
  else settle(order_sn)
}
function takeCoins({ productid, transaction_id }: Receipt, uid: number): void {
  const pack = packs.ios.find((pack) => productOf(pack) === productid)
  if (!pack) throw new Refusal(receiptIsBad)
  moveCoins(uid, 'ios', pack.price, { notes: '苹果充值', trade_no: transaction_id })
}

export const paymentRoutes: Routes<PaymentApi> = {
  '/pay/wxpay': ({ order_sn }, { me }) => prepare(order_sn, me().uid) ?? { paid: 1 },
  '/pay/alipay': ({ order_sn }, { me }) => {
    const fields = prepare(order_sn, me().uid)
    return fields ? { orderString: new URLSearchParams(fields).toString() } : { paid: 1 }
  },
  '/pay/vantel': ({ order_sn, paypwd, os }, { me }) => {
    const { uid, pay_password } = me()
    const order = payableOrder(order_sn, uid)
    if (order.state === OrderState.paid) return {}
    if (!isPassword(paypwd, pay_password)) throw new Refusal('支付密码错误')
    payFromBalance(order, platformOf(os))
    return {}
  },
  '/pay/apple': ({ receipt_data, order_sn }, { me }) => {
    const { uid } = me()
    const receipt = readReceipt(receipt_data)
    const taken = receipt && receipts.get(receipt.transaction_id)
    if (!receipt || (taken && taken.uid !== uid)) throw new Refusal(receiptIsBad)
    if (taken) return {}
    if (order_sn) takeMembership(receipt, order_sn, uid)
    else takeCoins(receipt, uid)
    receipts.put(receipt.transaction_id, { uid })
    return {}
  },
}
