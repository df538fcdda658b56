import { ask } from '@/common/ajax'
import { isLogin } from '@/common/user'
import { $showTips } from '@/platform/toast'
import { useOnce } from '@/composables/useOnce'

/** Gives what signs the user up for the reminder of a broadcast. */
export function useLiveReminder(): (live_id: number) => Promise<void> {
  const { start } = useOnce(async (live_id: number) => {
    if (!isLogin()) return
    await ask('/edudata/liveRemind', { live_id })
    $showTips('操作成功')
  })
  return start
}
