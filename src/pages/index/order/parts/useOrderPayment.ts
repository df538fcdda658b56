import { computed, ref, type Ref } from 'vue'
import type { OrderInfo } from '@/api/order'
import type { MemberPlan } from '@/api/usersdata'
import { ask, failureText } from '@/common/ajax'
import { GoodsType, OrderState, PayProvider } from '@/common/codes'
import { $showTips } from '@/common/methods'
import { store } from '@/common/store'
import { $md5, getSystem } from '@/common/utils'
import { useMoveOn } from '@/composables/useMoveOn'
import { useOnce } from '@/composables/useOnce'
import { notify, usePayment } from '@/composables/usePayment'
import { openPage, replacePage, usePage, type QueryValues } from '@/platform/page-stack'
import { afterPayment } from './afterPayment'
import { payInApp } from './payInApp'
import { useBalance } from './useBalance'
import type { useOrder } from './useOrder'

export const setPassword = '/pages/other/setpaypassword/setpaypassword'

/** What the pay button does, from the tap to the page that follows. `askPassword` gives nothing when the user changes his mind. */
export function useOrderPayment(
  { order, ordertype, tuan_id, isMembership, failure, load, ready }: ReturnType<typeof useOrder>,
  { plan, planReady }: { plan: Ref<Partial<MemberPlan>>; planReady?: Promise<void> },
  askPassword: () => Promise<string | undefined>,
) {
  const page = usePage()
  const payment = usePayment()
  const { isIOS, paytype } = payment
  const { amount_num, issetPay, balanceReady } = useBalance()
  const moveOn = useMoveOn()
  let isPaid = false
  /** This snap-up offer was bought before. */
  const buy_state = ref(false)
  const amount_flag = computed(() => order.value.price !== undefined && order.value.price <= (amount_num.value ?? 0))

  async function finishPay(): Promise<void> {
    if (isPaid) return
    isPaid = true
    const { order_sn = '', goods_id = 0, title = '' } = order.value
    store.remove_audiolist(goods_id)
    const { text, path, query } = afterPayment({
      type: ordertype.value,
      goods_type: isMembership ? GoodsType.membership : GoodsType.course,
      order_sn,
      goods_id,
      title,
      tuan_id,
      pageType: page.query.pageType,
    })
    await moveOn(text, () => replacePage(path, query))
  }

  async function payByProvider({ order_sn = '' }: Partial<OrderInfo>): Promise<void> {
    try {
      const path = paytype.value === PayProvider.wechat ? '/pay/wxpay' : '/pay/alipay'
      const payinfo = await ask(path, { order_sn }, { title: '加载中...' })
      if ('paid' in payinfo) return finishPay()
      // The user may come back from the provider without an answer, so the next tap doesn't wait for it.
      void payment.pay('orderString' in payinfo ? String(payinfo.orderString) : payinfo).then((paid) => void (paid && finishPay()))
    } catch (error) {
      notify(failureText(error, '下单失败，请重试'))
    }
  }

  async function payFromBalance({ order_sn = '', price = 0 }: Partial<OrderInfo>): Promise<void> {
    const [isReady] = await Promise.all([balanceReady(), load()])
    // An earlier answer may have been lost on its way, and the coins are gone for this very order.
    if (order.value.state === OrderState.paid) return finishPay()
    if (!isReady) return
    const needAmount = price - amount_num.value!
    const lead = (text: string, path: string, query: QueryValues) => moveOn(text, () => void openPage(path, query), 1500)
    if (needAmount > 0) return lead('Tindel余额不足，正在为您跳转到充值\n页面，请稍后...', '/pages/my/account/account', { needAmount })
    if (!issetPay.value) return lead('检测到您未设置支付密码，即将\n跳转设置...', setPassword, { issetPay: false })
    const password = await askPassword()
    if (!password) return
    try {
      await ask('/pay/vantel', { order_sn, paypwd: $md5(password), os: getSystem().platform }, { title: '加载中' })
      await finishPay()
    } catch (error) {
      if (failureText(error)) $showTips(failureText(error))
    }
  }

  const { busy, start: pay } = useOnce(async () => {
    if (isPaid) return
    if (buy_state.value) return $showTips('不能重复购买！')
    if (!(await ready())) return $showTips(failure.value)
    await planReady
    if (isIOS && isMembership && plan.value.apple_id) return (await payInApp(order.value.order_sn!)) && finishPay()
    return paytype.value === PayProvider.balance ? payFromBalance(order.value) : payByProvider(order.value)
  })

  return { ...payment, amount_num, amount_flag, buy_state, busy, pay }
}
