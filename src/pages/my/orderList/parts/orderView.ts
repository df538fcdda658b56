import type { PurchaseOrder } from '@/api/order/orders'
import { GoodsType, OrderState, OrderType } from '@/common/codes'
import type { QueryValues } from '@/platform/page-stack'

// How the purchase list shows an order: every row of a table whose condition holds.

export type OrderAction = 'delete' | 'cancel' | 'invite' | 'pay' | 'study'
export type Target = [path: string, query?: QueryValues]
type Rule<Value> = [condition: (order: PurchaseOrder) => boolean, value: Value]

const { normal, member, limited, openGroup, joinGroup } = OrderType
const { unpaid, paid, expired, cancelled, groupFailed } = OrderState

const isGroup = ({ type }: PurchaseOrder) => type === openGroup || type === joinGroup
const isClosed = ({ state }: PurchaseOrder) => state === expired || state === cancelled
const isWaiting = (order: PurchaseOrder) => isGroup(order) && order.state === paid && !order.tuan_state

const tags: { [Type in OrderType]?: string } = { [openGroup]: '拼团', [joinGroup]: '拼团', [limited]: '限时优惠', [member]: '9.5折' }

const texts: Rule<{ text: string; isQuiet?: boolean }>[] = [
  [isWaiting, { text: '拼团已支付' }],
  [(order) => isGroup(order) && order.state === unpaid, { text: '拼团未支付' }],
  [(order) => isGroup(order) && order.state === groupFailed, { text: '拼团失败' }],
  [(order) => isGroup(order) && order.state === paid && !!order.tuan_state, { text: '拼团成功' }],
  [(order) => !isGroup(order) && order.state === paid, { text: '支付成功' }],
  [(order) => [normal, limited].some((type) => type === order.type) && (order.state === unpaid || isClosed(order)), { text: '未支付' }],
  [isClosed, { text: '已取消', isQuiet: true }],
]

const buttons: Rule<{ action: OrderAction; text: string }>[] = [
  [isClosed, { action: 'delete', text: '删除订单' }],
  [({ state }) => state === unpaid, { action: 'cancel', text: '取消订单' }],
  [isWaiting, { action: 'invite', text: '邀请好友' }],
  [({ state }) => state === unpaid, { action: 'pay', text: '继续支付' }],
  [({ state, goods_type }) => goods_type !== GoodsType.membership && state === paid, { action: 'study', text: '去学习' }],
]

/** The page of the goods: the first row that fits. Some snap-up offers have none. */
const targets: Rule<(order: PurchaseOrder) => Target | undefined>[] = [
  [
    ({ type, goods_type }) => type === normal && goods_type === GoodsType.snapUp,
    (order) => {
      const { youhuigou_type, youhuigou_edu_id: id, youhuigou_edu_type: type, youhuigou_issue_id: issue_id, goods_id, state } = order
      if (youhuigou_type === 1) return ['/pages/index/courseDetail/courseDetail', { id, type }]
      if (youhuigou_type !== 2) return
      const pageType = state === cancelled || state === paid ? 'snapUpRead' : 'snapUp' // who has paid isn't asked to buy again
      const query = { id: 3, pageType, issue_id, youhuigou_id: goods_id, orderObj: state === unpaid ? order : undefined }
      return ['/pages/index/courseAll/courseAll', query]
    },
  ],
  [({ goods_type }) => goods_type === GoodsType.membership, () => ['/pages/my/member/member']],
  [
    ({ goods_type }) => goods_type === GoodsType.listeningBook,
    ({ goods_id: id, goods_type: type }) => ['/pages/index/tingshuDetail/courseDetail', { id, type }],
  ],
  [
    ({ goods_type }) => goods_type === GoodsType.clubVideo,
    ({ goods_id: id }) => ['/pages/wealth/details/videoDetail/videoDetail', { id, type: 3 }],
  ],
  [() => true, ({ goods_id: id, goods_type: type }) => ['/pages/index/courseDetail/courseDetail', { id, type }]],
]

const fitting = <Value>(rules: Rule<Value>[], order: PurchaseOrder): Value[] =>
  rules.filter(([condition]) => condition(order)).map(([, value]) => value)

export const orderView = (order: PurchaseOrder) => ({
  tag: tags[order.type],
  texts: fitting(texts, order),
  /** Until when it can be paid; 0 where no time runs. */
  deadline: order.state === unpaid ? order.time_pay_end : 0,
  buttons: fitting(buttons, order),
  target: fitting(targets, order)[0]!(order),
})

/** An order as the list keeps it: unpaid past its deadline, it has expired. */
export function receivedOrder(order: PurchaseOrder): PurchaseOrder {
  const { apple_id, state, time_pay_end } = order
  const isLate = state === unpaid && time_pay_end && time_pay_end * 1000 < Date.now()
  return { ...order, apple_id: apple_id && String(apple_id).split('_')[0], state: isLate ? expired : state }
}
