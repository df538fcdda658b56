import { computed, ref } from 'vue'
import type { OrderInfo, PurchaseOrder } from '@/api/order/orders'
import type { MemberPlan } from '@/api/order/membership'
import { ask, failureText } from '@/common/ajax'
import { GoodsType, OrderState, OrderType } from '@/common/codes'
import { amendAddress, onShow, usePage, useRecord } from '@/platform/page-stack'
import { showLoading } from '@/platform/toast'

/** The order that the page confirms: taken up by its number, or created for the goods that the address names. */
export function useOrder() {
  const page = usePage()
  const { query } = page
  const vipobj = useRecord<MemberPlan>('vipobj')
  const orderObj = vipobj ? undefined : useRecord<PurchaseOrder>('orderObj')
  const isBook = Number(orderObj?.goods_type ?? query.goods_type) === GoodsType.listeningBook
  const isMembership = !!vipobj || Number(query.goods_type) === GoodsType.membership

  const order = ref<Partial<OrderInfo>>({ ...orderObj })
  const pintuanNumber = ref(Number(query.pintuanNumber) || 0)
  const tuan_id = query.tuan_id || orderObj?.tuan_id || ''
  /** A closed order is ordered anew, unless it was taken up from the purchase list. */
  const namesGoods = isMembership || (!!query.ordertype && !orderObj?.order_sn)
  /** Why there is no order yet, in words for the user. */
  const failure = ref('')

  /** A reply may lack what it is about. Then there is no order. */
  function take(info?: Partial<OrderInfo>, known?: Partial<OrderInfo>): void {
    const received = { ...known, ...info }
    if (!received.order_sn) throw new Error('The service has given no order')
    order.value = received
  }
  async function create(): Promise<void> {
    const type = isMembership ? OrderType.normal : ((Number(query.ordertype) || undefined) as OrderType | undefined)
    const { info } = await ask('/order/create', {
      goods_type: isMembership ? GoodsType.membership : ((Number(query.goods_type) || GoodsType.course) as GoodsType),
      goods_id: vipobj?.id || vipobj?.goods_id || query.id || '',
      type,
      tuan_id: type === OrderType.joinGroup ? tuan_id : '',
      issue_id: query.issue_id,
    })
    take(info)
    void amendAddress(page, { order_sn: info.order_sn }) // a reload must not order again
  }
  const isClosed = () => {
    const { state = OrderState.unpaid } = order.value
    return state !== OrderState.unpaid && state !== OrderState.paid
  }
  async function request(): Promise<void> {
    const order_sn = order.value.order_sn || query.order_sn
    const endLoading = showLoading(undefined, 200)
    failure.value = ''
    try {
      if (order_sn) {
        const { info } = await ask('/mydata/orderInfo', { order_sn })
        take(info, order.value)
        pintuanNumber.value = Number(info?.number) || 0
      }
      if (!order_sn || (isClosed() && namesGoods)) await create()
      if (isClosed()) failure.value = '订单已关闭，请重新下单'
    } catch (error) {
      failure.value = failureText(error, '下单失败，请重试')
    } finally {
      endLoading()
    }
  }

  const isPayable = () => !!order.value.order_sn && order.value.price !== undefined && !isClosed()
  let running: Promise<void> | undefined
  const load = () => (running ??= request().finally(() => (running = undefined)))
  onShow(() => failure.value && void load()) // the user may have signed in meanwhile

  const ordertype = computed(() => order.value.type ?? Number(query.ordertype))
  return { order, ordertype, pintuanNumber, tuan_id, isMembership, isBook, failure, load, isPayable }
}
