import type { QuestionsApi } from '@/api/find/questions'
import { AnswerOrder } from '@/common/codes'
import { paged, type Routes } from '../../call'
import { invite, listAnswers, suggestAnswerers } from '../questions'

export const questionsRoutes: Routes<QuestionsApi> = {
  '/Faxiandata/answer': ({ question_id, orderby, ...page }, { user }) =>
    paged(listAnswers(Number(question_id), Number(orderby) === AnswerOrder.time, user?.uid), page),
  '/faxiandata/recommendanswer': ({ fid, tags = '', ...page }, { user }) =>
    paged(suggestAnswerers(fid, tags.split(',').map(Number), user?.uid), page),
  '/faxian/yaoqinghuida': ({ fid, teacher_id }, { me }) => {
    invite(fid, Number(teacher_id), me().uid)
    return {}
  },
}
