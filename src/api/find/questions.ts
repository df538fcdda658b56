import type { AnswerOrder } from '@/common/codes'
import type { Call, PagedList, PageFields } from '../types'
import type { FindItem } from './items'

/** Somebody who could answer a question. */
export interface Answerer {
  uid: number
  nick_name: string
  head_img: string
  /** What he does. */
  post: string
  /** Has been invited to this question. */
  yaoqing_state: boolean
}

type AnswerOrderCode = (typeof AnswerOrder)[keyof typeof AnswerOrder]

export interface QuestionsApi {
  /** Questions that nobody has answered; ten a page. */
  '/Faxiandata/notAnswerAsk': Call<
    { page: number },
    { list?: (Pick<FindItem, 'fid' | 'title' | 'head_img' | 'view_num' | 'answer_num'> & { collection_num: number })[] }
  >
  '/Faxiandata/answer': Call<{ question_id: number | string; orderby: AnswerOrderCode } & PageFields, PagedList<FindItem>>
  /** `tags`: the ids of the question's topics, joined by commas. */
  '/faxiandata/recommendanswer': Call<{ fid: number | string; tags?: string } & Partial<PageFields>, { list: Answerer[] }>
  /** Invites a user to answer the question. */
  '/faxian/yaoqinghuida': Call<{ fid: number | string; teacher_id: number }>
}
