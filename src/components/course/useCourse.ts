import { ref } from 'vue'
import { ask, failureText } from '@/common/ajax'
import { CourseType } from '@/common/codes'
import { askCourse } from './catalog'
import type { CourseVariant } from './variant'
import { $BHistory, $judgeLogin, isMe } from '@/common/user'
import { useMemberStatus } from '@/components/order/member/useMembership'
import { useReply } from '@/composables/useReply'
import { usePage } from '@/platform/page-stack'
import { showLoading } from '@/platform/toast'
import { useCatalog } from './useCatalog'

/** What a course page shows. Every load asks for all of it anew; what is drawn stays until the replies are there. */
export function useCourse(variant: CourseVariant) {
  const { id = '', pageType, issue_id = '', youhuigou_id = '' } = usePage().query
  const isOffer = variant.hasCommunity && pageType === 'snapUp'

  const catalog = useCatalog()
  const { detail } = catalog
  const failure = ref('')
  const { isMember, knownMember } = useMemberStatus()
  const {
    reply: help,
    failure: helpFailure,
    load: loadHelp,
  } = useReply(async () => {
    const { list = [] } = await ask('/edudata/coursehelp', { use: 'help' })
    return list.map(({ describe }) => describe).join('\n')
  })
  /** The snap-up offer that the course was opened from. */
  const {
    reply: offer,
    failure: offerFailure,
    load: loadOffer,
  } = useReply(async () => (await ask('/html/youhuigou', { issue_id, youhuigou_id })).info)
  /** Whether a camp's exam and diploma are open. */
  const {
    reply: unlocked,
    failure: unlockedFailure,
    load: loadUnlocked,
  } = useReply(() => ask('/edudata/unlockstatus', { edu_id: id }), { waiting: false })

  let turn = 0
  async function load(): Promise<void> {
    const mine = ++turn
    failure.value = ''
    const endLoading = detail.value ? undefined : showLoading(undefined, 200)
    const answer = askCourse(id)
    const starred = detail.value?.is_collection
    if (isOffer) void loadOffer()
    void loadHelp()
    try {
      const reply = await answer
      if (mine !== turn) return
      // The star was tapped since, so the answer is older than the tap.
      if (detail.value?.is_collection !== starred) reply.is_collection = detail.value!.is_collection
      const isTeacher = variant.teacherIsBuyer && isMe(reply.teacher_info.uid)
      void catalog.build(isTeacher ? { ...reply, isbuy: 1, auth: true } : reply)
    } catch (error) {
      failure.value = failureText(error, '加载失败，请稍后重试')
      return
    } finally {
      endLoading?.()
    }
    $BHistory({ type: variant.browsingType, obj_id: id })
    const { auth, details } = detail.value!
    if (variant.hasCommunity && details.type === CourseType.camp && auth && $judgeLogin(false)) void loadUnlocked()
  }

  return {
    id,
    isOffer,
    issue_id,
    youhuigou_id,
    detail,
    failure,
    catalog,
    isMember,
    knownMember,
    help,
    helpFailure,
    loadHelp,
    offer,
    offerFailure,
    unlocked,
    unlockedFailure,
    load,
  }
}
export type CourseState = ReturnType<typeof useCourse>
