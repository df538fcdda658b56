import type { WalletApi } from '@/api/wallet'
import { balanceOf, platformOf } from '../balances'
import { Refusal, type Routes } from '../call'
import { takeCode } from '../codes'
import { ordersOf } from '../orders'
import { isProvider, provenAccount, userOfAccount } from '../thirdParty'
import { changeUser, keepPassword } from '../users'

export const walletRoutes: Routes<WalletApi> = {
  '/wallet/amount': ({ system }, { me }) => {
    const { uid } = me()
    ordersOf(uid) // gives back what failed groups have cost
    return { vantel: balanceOf(uid)[platformOf(system)] }
  },
  '/wallet/ispaypwd': (_, { me }) => ({ state: !!me().pay_password }),
  '/wallet/editpaypwd': ({ code, paypwd }, { me }) => {
    if (!paypwd) throw new Refusal('请输入支付密码')
    takeCode('payPassword', me().mobile, code)
    changeUser(me(), { pay_password: keepPassword(paypwd) })
    return {}
  },
  '/wallet/bindStatus': (_, { me }) => ({ is_bind_weixin: !!me().weixin, is_bind_apple: !!me().apple }),
  '/wallet/bindLogin': (fields, { me }) => {
    const account = provenAccount(fields)
    const owner = userOfAccount(account)
    if (owner && owner.uid !== me().uid) throw new Refusal('该账号已绑定其他用户')
    changeUser(me(), { [account.type]: account.open_id })
    return {}
  },
  '/wallet/removeBind': ({ type }, { me }) => {
    if (!isProvider(type)) throw new Refusal('没有这种绑定')
    changeUser(me(), { [type]: undefined })
    return {}
  },
}
