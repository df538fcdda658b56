import { ref, type Ref } from 'vue'
import type { ServerReply } from '@/api'
import type { AskError } from '@/common/ajax'
import { PointsTask } from '@/common/codes'
import { $judgeLogin, $showTips } from '@/common/methods'
import { addIntegral, showTimeTips } from '@/common/points'
import { hideToast } from '@/platform/toast'

/**
 * Follows someone, or stops it, and says how it went. `send` asks the service; a reply without the new state has flipped it.
 * `earns`: a new follow brings points here.
 */
export function useFollow(followed: Ref<boolean>, send: () => Promise<{ is_follow?: boolean }>, earns = false) {
  const busy = ref(false)

  async function follow(): Promise<void> {
    if (busy.value || !$judgeLogin()) return
    busy.value = true
    const before = followed.value
    try {
      const { is_follow = !before } = await send()
      followed.value = is_follow
      $showTips(is_follow ? '关注成功' : '取消成功')
      if (is_follow && earns)
        addIntegral(PointsTask.follow).then(({ integral }) => showTimeTips(PointsTask.follow, Number(integral)), hideToast)
    } catch (error) {
      const reply = (error as AskError).cause as Partial<ServerReply>
      $showTips(reply.errmsg || (before ? '取消失败' : '关注失败'))
    } finally {
      busy.value = false
    }
  }
  return { follow, busy }
}
