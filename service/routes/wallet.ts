import type { WalletApi } from '@/api/wallet'
import { balanceOf } from '../balances'
import { Refusal, type Routes } from '../call'
import { takeCode } from '../codes'
import { changeUser, keepPassword } from '../users'

export const wallet: Routes<WalletApi> = {
  '/wallet/amount': ({ system }, { me }) => {
    const { shop, ...coins } = balanceOf(me().uid)
    return { vantel: coins[system === 'ios' ? 'ios' : 'android'], shop }
  },
  '/wallet/ispaypwd': (_, { me }) => ({ state: !!me().pay_password }),
  '/wallet/editpaypwd': ({ code, paypwd }, { me }) => {
    if (!paypwd) throw new Refusal('请输入支付密码')
    takeCode('payPassword', me().mobile, code)
    changeUser(me(), { pay_password: keepPassword(paypwd) })
    return {}
  },
}
