import type { WritingApi } from '@/api/find/writing'
import { FindType } from '@/common/codes'
import { paged, Refusal, type Routes } from '../../call'
import { publish, questionClasses, update } from '../publishing'

const published: number[] = [FindType.article, FindType.post, FindType.question]

export const writingRoutes: Routes<WritingApi> = {
  '/faxian/publish': ({ type, ...fields }, { me }) => {
    if (!published.includes(Number(type))) throw new Refusal('不能发布这种内容')
    publish(me().uid, Number(type) as FindType, fields)
    return {}
  },
  '/Faxian/answer': (fields, { me }) => {
    publish(me().uid, FindType.answer, fields)
    return {}
  },
  '/faxian/update': ({ fid, ...fields }, { me }) => {
    update(me().uid, fid, fields)
    return {}
  },
  '/Faxiandata/classlist': (fields) => paged(questionClasses, fields),
}
