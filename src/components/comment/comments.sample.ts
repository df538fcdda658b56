import { reactive } from 'vue'
import { ReportType } from '@/common/codes'
import { faceOf } from '@/components/people/faces.sample'
import { useComments, type Remark, type Thread } from './useComments'

let id = 0
/** Somebody who has said something so many hours ago. */
export const remark = (nick_name: string, content: string, hours: number, like_num: number): Remark => ({
  id: ++id,
  uid: 0,
  nick_name,
  head_img: faceOf(nick_name),
  content,
  create_time: Math.floor(Date.now() / 1000) - hours * 3600,
  like_num,
  like_status: false,
})
export const thread = (comment: Remark, ...reply: Remark[]): Thread => ({ ...comment, reply, total: reply.length })

const none = async () => {}
/** Comments to try a page with: nobody is asked, and what is done to them lasts as long as the page. */
export function useSampleComments(list: Thread[], openThread: () => unknown = none) {
  const feed = reactive({
    list,
    page: 1,
    loadkey: false,
    loading: false,
    loaded: true,
    empty: false,
    failed: false,
    reset: none,
    refresh: none,
    next: none,
  })
  return { feed, comments: useComments({ report: ReportType.comment, like: none, remove: none, openThread, changed: none }) }
}
