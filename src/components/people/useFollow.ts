import { shallowRef, watch, type Ref } from 'vue'
import { tellFailure } from '@/common/ajax'
import { PointsTask } from '@/common/codes'
import { setMark } from '@/common/marks'
import { earn } from '@/common/points'
import { $judgeLogin } from '@/common/user'
import { onShow } from '@/platform/page-stack'
import { $showTips } from '@/platform/toast'
import { useOnce } from '@/composables/useOnce'

/** What the user has last done. The same person may stand on several pages, and a tap on an old button would undo it. */
const latest = shallowRef<{ uid: number; is_follow: boolean }>()

/** Runs when the page shows again, and meanwhile the user has followed somebody or has stopped. */
export function onFollowed(run: () => unknown): void {
  let known = latest.value
  onShow(() => {
    if (latest.value !== known) void run()
    known = latest.value
  })
}

/**
 * Follows someone, or stops it, and says how it went. `send` asks the service; a reply without the new state has flipped it.
 * `earns`: a new follow brings points here.
 */
export function useFollow(
  uid: () => number,
  followed: Ref<boolean | undefined>,
  send = (before?: boolean): Promise<{ is_follow?: boolean }> => setMark('/Users/follow', { id: uid(), type: 'users' }, before),
  { earns = false, done = '关注成功', undone = '取消成功' } = {},
) {
  watch(latest, (now) => now?.uid === uid() && (followed.value = now.is_follow), { flush: 'sync' })
  const { busy, start: follow } = useOnce(async () => {
    if (!$judgeLogin()) return
    const before = followed.value
    try {
      const { is_follow = !before } = await send(before)
      latest.value = { uid: uid(), is_follow }
      $showTips(is_follow ? done : undone)
      if (is_follow && earns) void earn(PointsTask.follow)
    } catch (error) {
      tellFailure(error, before ? '取消失败' : '关注失败')
    }
  })
  return { busy, follow }
}
