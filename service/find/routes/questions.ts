import type { QuestionsApi } from '@/api/find/questions'
import { AnswerOrder } from '@/common/codes'
import { paged, type Routes } from '../../call'
import { findItem } from '../items'
import { unanswered } from '../feeds'
import { invite, listAnswers, suggestAnswerers } from '../questions'

export const questionsRoutes: Routes<QuestionsApi> = {
  '/Faxiandata/notAnswerAsk': ({ page }, { user }) => ({
    list: paged(unanswered(), { page }).list.map((item) => ({
      ...findItem(item, user?.uid),
      collection_num: item.collection_num ?? 0,
    })),
  }),
  '/Faxiandata/answer': ({ question_id, orderby, ...page }, { user }) =>
    paged(listAnswers(Number(question_id), Number(orderby) === AnswerOrder.time, user?.uid), page),
  '/faxiandata/recommendanswer': ({ fid, tags = '', ...page }, { user }) => {
    const answerers = suggestAnswerers(fid, tags.split(',').map(Number), user?.uid)
    return page.page ? paged(answerers, page) : { list: answerers }
  },
  '/faxian/yaoqinghuida': ({ fid, teacher_id }, { me }) => {
    invite(fid, Number(teacher_id), me().uid)
    return {}
  },
}
