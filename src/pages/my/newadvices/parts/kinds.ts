import type { Component } from 'vue'
import IconAnswer from '~icons/mingcute/chat-4-fill'
import IconComment from '~icons/mingcute/chat-3-fill'
import IconEarnings from '~icons/mingcute/wallet-4-fill'
import IconFans from '~icons/mingcute/user-heart-fill'
import IconInvite from '~icons/mingcute/invite-fill'
import IconLike from '~icons/mingcute/thumb-up-2-fill'
import IconMention from '~icons/mingcute/at-fill'
import IconStation from '~icons/mingcute/announcement-fill'
import IconSystem from '~icons/mingcute/notification-fill'
import type { Message } from '@/api/messages'
import { FindType, GoodsType, NotifyType } from '@/common/codes'
import { formatTime, getFormatTime, regtoyuan } from '@/common/filters'

interface Kind {
  /** What the centre calls it, and the page that it leads to. */
  name: string
  icon: Component
  page: string
  /** What the list of its page is called; without one there is nothing to mark as read. */
  list?: string
}
const folder = '/pages/my/newadvices'
export const kinds: Record<NotifyType, Kind> = {
  [NotifyType.earnings]: { name: '收益通知', icon: IconEarnings, page: `${folder}/earningsnotification` },
  [NotifyType.fans]: { name: '粉丝消息', icon: IconFans, page: `${folder}/fansmessage` },
  [NotifyType.station]: { name: '站务通知', icon: IconStation, page: `${folder}/stationNotice`, list: '通知列表' },
  [NotifyType.like]: { name: '赞同', icon: IconLike, page: `${folder}/agreeWith`, list: '赞同列表' },
  [NotifyType.invite]: { name: '邀请回答', icon: IconInvite, page: `${folder}/inviteAnswers`, list: '邀请列表' },
  [NotifyType.comment]: { name: '评论', icon: IconComment, page: '/pages/find/my/comment/comment' },
  [NotifyType.system]: { name: '系统通知', icon: IconSystem, page: `${folder}/systemNotices` },
  [NotifyType.answer]: { name: '回答了问题', icon: IconAnswer, page: `${folder}/answer`, list: '回答列表' },
  [NotifyType.mention]: { name: '提到我的', icon: IconMention, page: `${folder}/mention`, list: '@列表' },
}

const places: Partial<Record<number, string>> = {
  [FindType.article]: '在文章中@了你',
  [FindType.post]: '在帖子中@了你',
  [FindType.question]: '在问题中@了你',
  [FindType.answer]: '在回答中@了你',
}
/** What a message of somebody says: beside the name, below it as markup, and at the foot. */
export function personLines({ type, title, content, ...about }: Message): { note?: string; html?: string; foot?: string } {
  const { faxian_type = 0, faxian_title, faxian_content_words, publish_time = 0, askNum } = about
  if (type === NotifyType.like) return { note: title, html: faxian_content_words, foot: formatTime(publish_time) }
  if (type === NotifyType.mention) return { note: places[faxian_type], html: content }
  if (type === NotifyType.answer) return { note: '回答了问题', html: faxian_title }
  if (type !== NotifyType.invite) return { note: title }
  return { note: title, html: faxian_title, foot: `${askNum ? `${askNum}回答 · ` : ''}${getFormatTime(publish_time)}` }
}

const goods: Partial<Record<number, string>> = {
  [GoodsType.course]: '课程',
  [GoodsType.membership]: '会员',
  [GoodsType.listeningBook]: '听书',
}
const states: Partial<Record<number, string>> = { 1: '订单已结算', 2: '订单付款', 3: '提现成功', 4: '提现失败' }
/** What is told of an order that brought a commission, or of a withdrawal. */
export function earningLines({ goods_name, goods_type = 0 as GoodsType, order_sn, order_state = 0, ...sums }: Message): string[] {
  const { money = 0, yongjin = 0, tixian_time = 0 } = sums
  const label = goods[goods_type]
  const state = states[order_state] ?? ''
  const common = [goods_name && `商品：${goods_name}`, order_sn && `订单编号：${order_sn}`].filter((line) => !!line) as string[]
  return label
    ? [...common, `订单类型：${label}`, `订单状态：${state}`, `获得普通佣金：${regtoyuan(yongjin)}元`]
    : [...common, `提现金额： ${regtoyuan(money)}元`, `提现时间： ${formatTime(tixian_time)}`, `状态：${state}`]
}
