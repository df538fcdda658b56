import { $showTips } from '@/platform/toast'
import { ask } from './ajax'
import { isLogin } from './user'

/** Signs the user up for the reminder of a broadcast. */
export async function remindOfLive(live_id: number): Promise<void> {
  if (!isLogin()) return
  try {
    await ask('/edudata/liveRemind', { live_id })
    $showTips('操作成功')
  } catch (error) {
    console.log(error)
  }
}
