import type { FindType, GoodsType, NotifyType } from '@/common/codes'
import type { Call, PagedList, PageFields } from './types'

export interface NotifyRecord {
  type: NotifyType
  title: string
  /** Unix seconds. */
  crt_time: number
  /** 0: unread. */
  state: number
  /** Who caused the message; nobody when the app did. */
  nick_name?: string
}
/** Who has mentioned the user, where that stands in place of the text. */
interface Mentioner {
  account_id: number
  nickname: string
  usericon?: string
}

/** A message in the list of its type; each type has some of the fields. */
export interface Message extends NotifyRecord, Partial<EarningsFields> {
  id?: number
  uid?: number
  head_img?: string
  /** Text, or markup where somebody is mentioned. */
  content?: string | Mentioner
  /** The community item that it is about; 5 is an answer, too. */
  faxian_type?: FindType | 5
  fid?: number
  faxian_title?: string
  faxian_content_words?: string
  publish_time?: number
  /** How many answers the question has. */
  askNum?: number
}
/** An order that brought a commission, or a withdrawal. Amounts are in fen. */
interface EarningsFields {
  goods_name: string
  goods_type: GoodsType
  order_sn: string
  /** 1 settled, 2 paid, 3 withdrawn, 4 withdrawal failed. */
  order_state: number
  money: number
  yongjin: number
  tixian_time: number
}

export interface MessagesApi {
  /** The latest message of each type. */
  '/mydata/notify': Call<object, { list?: NotifyRecord[] }>
  /** `son_type` of earnings: 1 commissions, 2 rewards. */
  '/mydata/notifytypelist': Call<PageFields & { type: NotifyType; son_type?: number }, PagedList<Message>>
  /** Without `type` all of them. */
  '/mydata/notifyread': Call<{ type?: NotifyType }>
}
