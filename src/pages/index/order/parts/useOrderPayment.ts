import { computed, type Ref } from 'vue'
import type { MemberPlan } from '@/api/order/membership'
import { ask, failureText } from '@/common/ajax'
import { dropTrials } from '@/common/audio/player'
import { GoodsType, OrderState, PayProvider } from '@/common/codes'
import { store } from '@/common/store'
import { isLogin, tellAndOpen } from '@/common/user'
import { $md5, getSystem } from '@/common/utils'
import { useMoveOn } from '@/composables/useMoveOn'
import { useOnce } from '@/composables/useOnce'
import { useReply } from '@/composables/useReply'
import { membershipProduct, payInApp } from '@/components/order/payInApp'
import { notify, tellPaymentFailure, usePayment } from '@/components/order/usePayment'
import { replacePage, topPage, usePage } from '@/platform/page-stack'
import { $showTips } from '@/platform/toast'
import { afterPayment } from './afterPayment'
import { useCoins } from './useCoins'
import type { useOrder } from './useOrder'

export const setPassword = '/pages/other/setpaypassword/setpaypassword'

const buyMembership = (order_sn: string): Promise<boolean> =>
  payInApp(
    { productid: membershipProduct, username: String(store.userinfo.uid), order_sn },
    { tellFailure: tellPaymentFailure, refused: '开通取消', lost: '重新进入此页面获取开通结果' },
  )

/** What the pay button does, from the tap to the page that follows. */
export function useOrderPayment(
  { order, ordertype, tuan_id, isMembership, failure, load, isPayable }: ReturnType<typeof useOrder>,
  { plan, planReady }: { plan: Ref<Partial<MemberPlan>>; planReady?: Promise<void> },
  openKeypad: () => void,
) {
  const page = usePage()
  const payment = usePayment()
  const { isIOS, paytype } = payment
  const { amount_num, issetPay, coinsFailure, loadBalance } = useCoins()
  const moveOn = useMoveOn()
  /** Whether this snap-up offer was bought before. */
  const { reply: bought, load: loadBought } = useReply(() =>
    ask('/order/isBuyYouhuigou', { youhuigou_id: order.value.goods_id ?? page.query.id ?? '' }),
  )
  if (page.query.pageType === 'snapUp') void loadBought()
  const amount_flag = computed(() => order.value.price !== undefined && order.value.price <= (amount_num.value ?? 0))

  const isPaid = () => order.value.state === OrderState.paid
  const { start: finishPay } = useOnce(async () => {
    order.value.state = OrderState.paid
    const { order_sn = '', goods_id = 0, title = '' } = order.value
    if (!isMembership) dropTrials(page.query.pageType === 'snapUp' ? undefined : Number(goods_id))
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
  })
  /** Asks for the order again and moves on when it is paid: an answer may have been lost, or another tab was faster. */
  async function checkPaid(): Promise<boolean> {
    await load()
    if (isPaid()) await finishPay()
    return isPaid()
  }

  /** Who goes back while the payment is prepared doesn't want to pay, and whose session ends signs in first. */
  const hasLeft = () => topPage() !== page || !store.userinfo.uid

  async function payByProvider(way: PayProvider): Promise<void> {
    const order_sn = order.value.order_sn!
    try {
      const payinfo = await ask(way === PayProvider.wechat ? '/pay/wxpay' : '/pay/alipay', { order_sn }, { title: '加载中...' })
      if (typeof payinfo === 'object' && 'paid' in payinfo) return finishPay()
      if (hasLeft()) return
      // The user may come back from the provider without an answer, so the next tap doesn't wait for it.
      void payment.pay(way, payinfo).then((paid) => void (paid && finishPay()))
    } catch (error) {
      if (!hasLeft()) notify(failureText(error, '下单失败，请重试'))
    }
  }

  function payFromBalance(): void {
    const needAmount = order.value.price! - amount_num.value!
    if (needAmount > 0)
      return tellAndOpen('Tindel余额不足，正在为您跳转到充值\n页面，请稍后...', '/pages/my/account/account', { needAmount }, 1500)
    if (!issetPay.value) return tellAndOpen('检测到您未设置支付密码，即将\n跳转设置...', setPassword, { issetPay: false }, 1500)
    openKeypad()
  }

  const { busy, start } = useOnce((run: () => Promise<unknown>) => run())
  const pay = () =>
    start(async () => {
      if (!isLogin()) return
      if (isPaid()) return finishPay()
      if (bought.value?.buy_state) return $showTips('不能重复购买！')
      const way = paytype.value // the user may choose another one meanwhile
      await planReady
      const isInApp = isIOS && isMembership && !!plan.value.apple_id
      const byBalance = !isInApp && way === PayProvider.balance
      const shown = order.value.price
      const [isPaidNow] = await Promise.all([checkPaid(), byBalance && loadBalance()])
      if (isPaidNow || hasLeft()) return
      if (!isPayable()) return $showTips(failure.value)
      if (shown !== undefined && shown !== order.value.price) return $showTips('价格已更新，请确认后支付')
      if (byBalance) return amount_num.value === undefined ? $showTips(coinsFailure.value) : payFromBalance()
      if (!isInApp) return payByProvider(way)
      if (await buyMembership(order.value.order_sn!)) await finishPay()
    })
  const payByAmount = (password: string) =>
    start(async () => {
      const { order_sn = '' } = order.value
      await ask('/pay/vantel', { order_sn, paypwd: $md5(password), os: getSystem().platform }, { title: '加载中' })
      await finishPay()
    })

  return { ...payment, amount_num, amount_flag, busy, pay, payByAmount, checkPaid }
}
