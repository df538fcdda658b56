import type { MydataApi } from '@/api/mydata'
import { privatePhone } from '@/common/filters'
import { paged, Refusal, type Routes } from '../call'
import { takeCode } from '../codes'
import { now } from '../content'
import { latestMessages } from '../messages'
import { findCourse } from '../catalog'
import { findOrder, ordersOf, purchaseOrder } from '../orders'
import { changeUser, refuseTaken, setPassword, userInfo } from '../users'
import { orderInfo } from './order'

/** When users have last proved that they hold their present number. */
const provedAt = new Map<number, number>()
const halfHour = 1800

export const mydataRoutes: Routes<MydataApi> = {
  '/mydata/notify': (_, { me }) => ({ list: latestMessages(me().uid) }),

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
    if (now() - (provedAt.get(me().uid) ?? 0) > halfHour) throw new Refusal('请先验证原手机号')
    refuseTaken(mobile)
    takeCode('newPhone', mobile, code)
    provedAt.delete(me().uid)
    changeUser(me(), { mobile })
    return {}
  },
  '/mydata/bindalipay': ({ alipay_name, alipay, alipay_mobile, code }, { me }) => {
    if (!alipay_name || !alipay) throw new Refusal('请填写支付宝账号和姓名')
    takeCode('alipay', alipay_mobile, code)
    changeUser(me(), { alipay_name, alipay, alipay_mobile: privatePhone(alipay_mobile) })
    return {}
  },

  '/mydata/orderInfo': ({ order_sn }, { me }) => {
    const order = findOrder(order_sn, me().uid)
    return { info: { ...orderInfo(order), number: findCourse(order.goods_id)?.activity.number } }
  },
  '/mydata/myorderlist': (fields, { me }) => {
    const { list, total } = paged(ordersOf(me().uid), fields)
    return { list: list.map(purchaseOrder), total }
  },
}
