import { computed, ref, watch } from 'vue'
import type { RechargePack } from '@/api/order/wallet'
import { ask, failureText } from '@/common/ajax'
import { PayProvider } from '@/common/codes'
import { sendKeptReceipts } from '@/common/receipts'
import { $judgeLogin } from '@/common/user'
import { getSystem } from '@/common/utils'
import { membershipProduct, payInApp } from '@/components/order/payInApp'
import { notify, usePayment } from '@/components/order/usePayment'
import { useMoveOn } from '@/composables/useMoveOn'
import { useOnce } from '@/composables/useOnce'
import { useReply } from '@/composables/useReply'
import { closePage, onShow, topPage, usePage } from '@/platform/page-stack'
import { $showTips, showLoading } from '@/platform/toast'

const { platform: system } = getSystem()
const inStore = { tellFailure: () => $showTips('支付取消'), refused: '重新进入此页面获取充值结果', lost: '重新进入此页面获取充值结果' }

/** The balance, and what fills it. */
export function useRecharge() {
  const page = usePage()
  const payment = usePayment()
  const { isIOS, paytype, providerList, products, initPaytype, initPayiap } = payment

  const { reply: balance, failure, load: loadBalance } = useReply(() => ask('/wallet/amount', { system }))
  /** In fen; undefined until the service has told. */
  const amount_num = computed(() => balance.value && Number(balance.value.vantel))
  /** What the user had when an order led him here. */
  let before: number | undefined
  watch(amount_num, (fen) => (before ??= fen))
  /** What that order still lacks: less whatever has come in since. */
  const need_amount = computed(() => {
    const needed = Number(page.query.needAmount) || 0
    const { value: fen } = amount_num
    return fen === undefined ? needed : Math.max(0, needed + (before ?? fen) - fen)
  })

  const goods = useReply(async () => (await ask('/wallet/goods', { system })).list ?? [])
  const active = ref(-1)
  /** More than twelve packs can be seen, but not bought. */
  const chosen = computed<RechargePack | undefined>(() => (active.value < 12 ? goods.reply.value?.[active.value] : undefined))

  async function loadGoods(): Promise<void> {
    await goods.load()
    if (isIOS && goods.reply.value) await initPayiap()
  }
  const moveOn = useMoveOn()
  if (!isIOS) initPaytype().catch(() => moveOn('请检查网络状态', closePage, 1500))
  onShow(async () => {
    if (!goods.reply.value) void loadGoods()
    await loadBalance()
    if ((await sendKeptReceipts()).length) await loadBalance()
  })

  /** Also a payment that seems to have failed may have gone through: the old figure must not lead to a second one. */
  async function renewBalance(): Promise<void> {
    balance.value = undefined
    await loadBalance()
  }

  async function buyInStore(): Promise<void> {
    if (!products.value.length) await initPayiap()
    const productid = products.value.filter((id) => id !== membershipProduct)[active.value]
    if (!productid) return notify('暂不支持苹果 iap 支付')
    if (await payInApp({ productid }, inStore)) $showTips('充值成功')
    await renewBalance()
  }

  /** The user chooses how to pay. */
  const ready = ref(false)
  const { start: recharge } = useOnce(async () => {
    if (!$judgeLogin()) return
    if (!chosen.value) return $showTips('请先选择充值金额')
    if (isIOS) return buyInStore()
    if (!providerList.value.some(Boolean)) return $showTips('请先安装微信或支付宝')
    ready.value = true
  })

  async function finish(isPaid: boolean): Promise<void> {
    if (isPaid) {
      const endLoading = showLoading('加载中')
      await new Promise((done) => setTimeout(done, 1000)) // the provider tells the service meanwhile
      endLoading()
      $showTips('充值成功')
    }
    await renewBalance()
  }
  const { start: toBuyAmount } = useOnce(async () => {
    const way = paytype.value // the user may choose another one meanwhile
    const { goods_id } = chosen.value!
    try {
      const path = way === PayProvider.wechat ? '/pay/chongzhiwx' : '/pay/chongzhiali'
      const payinfo = await ask(path, { goods_id }, { title: '加载中' })
      if (topPage() === page) void payment.pay(way, payinfo).then(finish)
    } catch (error) {
      $showTips(failureText(error, '网络错误'))
    } finally {
      ready.value = false
    }
  })

  return {
    isIOS,
    amount_num,
    failure,
    loadBalance,
    need_amount,
    goods,
    loadGoods,
    active,
    paytype,
    providerList,
    ready,
    recharge,
    toBuyAmount,
  }
}
