import type { AccountApi } from '@/api/account'
import { NotifyType, PointsTask } from '@/common/codes'
import { privatePhone } from '@/common/filters'
import { isNickName, nickNameRule } from '@/common/nickname'
import { Refusal, type Routes } from '../call'
import { now } from '../content'
import { isWithdrawing } from '../earnings/withdrawals'
import { md5 } from '../md5'
import { hasOpenOrder } from '../order/orders'
import { award } from '../order/points'
import { qrPng } from '../pictures/qr'
import { notify } from '../messages/messages'
import { forget } from '../people/users'
import { sendCode, takeCode } from './codes'
import { isProvider, nameFrom, provenAccount, userOfAccount } from './thirdParty'
import {
  cancelUser,
  changeUser,
  createUser,
  findByCode,
  findByMobile,
  isPassword,
  keepPassword,
  refuseTaken,
  setPassword,
  userInfo,
  users,
  userWithMobile,
} from './users'

/** When users have last proved that they hold their present number. */
const provedAt = new Map<number, number>()

const halfHour = 1800

/** Where someone asks for exactly what he has, the first answer was lost. */
export const accountRoutes: Routes<AccountApi> = {
  '/System/sendCodeLogin': ({ mobile, ...picture }) => sendCode('login', userWithMobile(mobile).mobile, picture),
  '/System/sendCodeRegister': ({ mobile, ...picture }) => {
    refuseTaken(mobile)
    return sendCode('register', mobile, picture)
  },
  '/System/sendCodeForgetPasswd': ({ mobile, ...picture }) => sendCode('password', userWithMobile(mobile).mobile, picture),
  '/system/sendSms': ({ mobile, ...picture }) => sendCode('bind', mobile, picture),
  '/system/sendcodeupdatepassword': (picture, { me }) => sendCode('password', me().mobile, picture),
  '/system/sendpaypassword': (picture, { me }) => sendCode('payPassword', me().mobile, picture),
  '/system/sendcodechangemobile': (picture, { me }) => sendCode('oldPhone', me().mobile, picture),
  '/system/sendcodechangenewmobile': ({ mobile, ...picture }, { me }) => {
    me()
    refuseTaken(mobile)
    return sendCode('newPhone', mobile, picture)
  },
  '/system/sendcodebindalipay': ({ mobile, ...picture }, { me }) => {
    me()
    return sendCode('alipay', mobile, picture)
  },
  '/system/sendUserSms': (picture, { me }) => sendCode('cancel', me().mobile, picture),
  '/Users/loginMobilePasswd': ({ mobile, passwd }) => {
    const user = findByMobile(mobile)
    if (!user || !isPassword(passwd, user.password)) throw new Refusal('手机号或密码错误')
    return { user_info: userInfo(user) }
  },
  '/Users/loginMobileCode': ({ mobile, code }) => {
    const user = userWithMobile(mobile)
    takeCode('login', mobile, code)
    return { user_info: userInfo(user) }
  },
  '/Users/registerMobile': ({ mobile, code, passwd, nick_name }) => {
    const known = findByMobile(mobile)
    if (known && known.nick_name === nick_name && isPassword(passwd, known.password)) return { user_info: userInfo(known) }
    refuseTaken(mobile)
    if (!isNickName(nick_name)) throw new Refusal(nickNameRule)
    takeCode('register', mobile, code)
    return { user_info: userInfo(setPassword(createUser(mobile, nick_name), passwd)) }
  },
  '/Users/forgetPasswd': ({ mobile, code, passwd }) => {
    const user = userWithMobile(mobile)
    takeCode('password', mobile, code)
    setPassword(user, passwd)
    return {}
  },
  '/Users/thirdLoginIsBind': (fields) => {
    const user = userOfAccount(provenAccount(fields))
    return user ? { user_info: userInfo(user) } : { bind: 0 }
  },
  '/Users/mobileIsBindThird': ({ mobile, type }) => ({ bind: isProvider(type) && findByMobile(mobile)?.[type] ? 1 : 0 }),
  '/Users/thirdLogin': ({ mobile, code, passwd, login_info, ...account }) => {
    const { type, open_id } = provenAccount(account)
    const owner = userOfAccount({ type, open_id })
    if (owner?.mobile === mobile) return { user_info: userInfo(owner) }
    if (owner) throw new Refusal('该账号已绑定其他用户')
    takeCode('bind', mobile, code)
    const user = changeUser(findByMobile(mobile) ?? createUser(mobile, nameFrom(login_info)), { [type]: open_id })
    return { user_info: userInfo(passwd ? setPassword(user, md5(passwd)) : user) }
  },
  '/Users/bindinvite': ({ binduid }, { me }) => {
    const user = me()
    if (user.inviter === Number(binduid)) return {}
    if (user.inviter) throw new Refusal('您已绑定邀请人')
    const inviter = users.get(Number(binduid))
    if (!inviter?.mobile || inviter.uid === user.uid) throw new Refusal('请输入正确的邀请信息')
    if (inviter.inviter === user.uid) throw new Refusal('对方是您邀请的好友，不能再做您的邀请人')
    changeUser(user, { inviter: inviter.uid, jump_invite: 1 })
    award(inviter.uid, PointsTask.invite)
    notify(inviter.uid, NotifyType.fans, user.uid, '通过你的邀请码成为了你的粉丝')
    return {}
  },
  '/Usersdata/inviteuserinfo': ({ code = '' }) => {
    const inviter = findByCode(code)
    if (!inviter) throw new Refusal('没有找到邀请人')
    const { uid, head_img, nick_name, profile = '' } = inviter
    return { userinfo: { uid, head_img, nick_name, profile } }
  },
  '/usersdata/qrcode': (_, { me, origin }) => {
    const invitelink = `${origin}/h5/#/pages/tabbar/index/index?shareCode=${userInfo(me()).invitecode}`
    return { invitelink, qrcode: qrPng(invitelink) }
  },
  '/users/zhuxiao': ({ code }, { me }) => {
    const { uid, mobile } = me()
    if (hasOpenOrder(uid)) throw new Refusal('您有待付款或拼团中的订单，暂不能注销')
    if (isWithdrawing(uid)) throw new Refusal('您的提现正在处理，到账后才能注销')
    takeCode('cancel', mobile, code)
    forget(uid)
    cancelUser(uid)
    return {}
  },
  '/Users/updateimg': ({ head_img }, { me }) => {
    if (!head_img) throw new Refusal('请上传头像')
    award(changeUser(me(), { head_img }).uid, PointsTask.avatar)
    return {}
  },
  '/Users/updatenickname': (fields: { nick_name?: string; personalize?: string }, { me }) => {
    const { nick_name, personalize } = fields
    if (nick_name !== undefined && !isNickName(nick_name)) throw new Refusal(nickNameRule)
    changeUser(me(), { ...(nick_name && { nick_name }), ...(personalize && { personalize: Number(personalize) }) })
    return {}
  },
  '/mydata/updatepassword': ({ passwd, code }, { me }) => {
    takeCode('password', me().mobile, code)
    return userInfo(setPassword(me(), passwd))
  },
  '/mydata/checkmobile': ({ code }, { me }) => {
    takeCode('oldPhone', me().mobile, code)
    provedAt.set(me().uid, now())
    return {}
  },
  '/mydata/checknewmobile': ({ mobile, code }, { me }) => {
    if (me().mobile === mobile) return {}
    if (now() - (provedAt.get(me().uid) ?? 0) > halfHour) throw new Refusal('请先验证原手机号')
    refuseTaken(mobile)
    takeCode('newPhone', mobile, code)
    provedAt.delete(me().uid)
    changeUser(me(), { mobile })
    return {}
  },
  '/mydata/bindalipay': ({ alipay_name, alipay, alipay_mobile, code }, { me }) => {
    if (!alipay_name || !alipay) throw new Refusal('请填写支付宝账号和姓名')
    const user = me()
    const account = { alipay_name, alipay, alipay_mobile: privatePhone(alipay_mobile) }
    if (user.alipay === alipay && user.alipay_name === alipay_name && user.alipay_mobile === account.alipay_mobile) return {}
    takeCode('alipay', alipay_mobile, code)
    changeUser(user, account)
    return {}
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
