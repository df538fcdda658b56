import { computed } from 'vue'
import { ask } from '@/common/ajax'
import { CollectionType, GoodsType, OrderType } from '@/common/codes'
import { setMark } from '@/common/marks'
import { openOrder } from '@/common/order'
import { $judgeLogin, isLogin, tellAndOpen } from '@/common/user'
import { askCourse } from '@/components/course/catalog'
import type { CourseAction } from '@/components/course/footer'
import type { LessonCounts } from '@/components/course/useLesson'
import { useMemberStatus } from '@/components/order/member/useMembership'
import { useOnce } from '@/composables/useOnce'
import { useReply } from '@/composables/useReply'
import { openPage } from '@/platform/page-stack'

/** A club video, and what the buttons of its page do. What a tap has changed comes with the next answer. */
export function useClubVideo(edu_id: number) {
  const { reply: video, failure, load } = useReply(() => askCourse(edu_id))
  /** The user may watch all of it. */
  const isWhole = computed(() => !!video.value && (video.value.auth || video.value.isbuy === 1))
  const src = computed(() => {
    const { content_video, content_video_trial } = video.value?.details ?? {}
    return (isWhole.value ? content_video : content_video_trial) ?? ''
  })
  const isTrial = computed(() => !!src.value && !isWhole.value && video.value!.isbuy === 0)
  const con = computed((): LessonCounts => {
    if (!video.value) return {}
    const { details, is_collection = false, like_status = false } = video.value
    const { comment_num = 0, collection_num = 0, like_num = 0 } = details
    return { comment_num, collection_num, like_num, is_collection, like_status }
  })

  const { status, isMember } = useMemberStatus()
  /** Guests, and who is known to be no member, are told so; the service decides the rest. */
  function asMember(run: () => unknown): void {
    if (!$judgeLogin(false) || (status.value && !isMember.value)) tellAndOpen('您还不是会员', '/pages/my/member/member')
    else void run()
  }
  const order = (ordertype: OrderType, goods_type: GoodsType = GoodsType.clubVideo) =>
    void (isLogin() && openOrder({ ordertype, id: edu_id, goods_type }))

  const change = (send: () => Promise<unknown>) =>
    useOnce(async () => {
      if (!isLogin()) return
      await send()
      await load()
    }).start
  const claim = change(() => ask('/edudata/xunlianyingxuexi', { xunlianying_id: edu_id }))

  const actions: Partial<Record<CourseAction, () => unknown>> = {
    buy: () => order(OrderType.normal),
    flash: () => order(OrderType.limited, GoodsType.course),
    member: () => isLogin() && asMember(() => order(OrderType.member)),
    memberClaim: () => asMember(claim),
  }
  return {
    video,
    failure,
    load,
    isWhole,
    isTrial,
    src,
    con,
    act: (action: CourseAction) => void actions[action]?.(),
    comment: () => void openPage('/pages/index/comment/comment', { eduid: edu_id }),
    collect: change(() => {
      const { sort_id: channel_id } = video.value!.details
      return setMark('/users/collection', { id: edu_id, type: CollectionType.course, channel_id }, con.value.is_collection)
    }),
    like: change(() => setMark('/edudata/like', { edu_id, type: 1, action: 1 }, con.value.like_status)),
  }
}
