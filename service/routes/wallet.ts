import type { WalletApi } from '@/api/wallet'
import { Refusal, type Routes } from '../call'
import { takeCode } from '../codes'
import { changeUser, keepPassword } from '../users'

export const wallet: Routes<WalletApi> = {
  '/wallet/editpaypwd': ({ code, paypwd }, { me }) => {
    if (!paypwd) throw new Refusal('请输入支付密码')
    takeCode('payPassword', me().mobile, code)
    changeUser(me(), { pay_password: keepPassword(paypwd) })
    return {}
  },
}
