import type { WalletApi } from '@/api/order/wallet'
import { RecordState } from '@/common/codes'
import { paged, platformOf, type Routes } from '../../call'
import { balanceOf, balanceRecords } from '../balances'
import { ordersOf } from '../orders'
import { preparePayment } from '../provider'
import { packs, prepareRecharge } from '../recharges'

function prepare(uid: number, goods_id: string, notes: string) {
  const { trade_no, price } = prepareRecharge(uid, Number(goods_id), notes)
  return preparePayment(trade_no, price)
}
/** What failed groups have cost comes back when the user looks. */
const settleGroups = (uid: number) => void ordersOf(uid)

export const walletRoutes: Routes<WalletApi> = {
  '/wallet/amount': ({ system }, { me }) => {
    const { uid } = me()
    settleGroups(uid)
    return balanceOf(uid, platformOf(system))
  },
  '/wallet/goods': ({ system }) => ({ list: packs[platformOf(system)] }),
  '/wallet/records': (fields, { me, platform }) => {
    const { uid } = me()
    settleGroups(uid)
    const state = Number(fields.state)
    const records = balanceRecords(uid, platform)
    return paged(state ? records.filter(({ amount }) => amount > 0 === (state === RecordState.recharged)) : records, fields)
  },
  '/pay/chongzhiwx': ({ goods_id }, { me }) => prepare(me().uid, goods_id, '微信充值'),
  '/pay/chongzhiali': ({ goods_id }, { me }) => ({
    orderString: new URLSearchParams(prepare(me().uid, goods_id, '支付宝充值')).toString(),
  }),
}
