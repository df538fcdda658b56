import { ask } from './ajax'
import { store } from './store'

/** Whose finished lessons have been told of in this run. */
const recorded = new Set<string>()
/** Tells the service of a lesson that the user has finished, which can bring points. `task_id` names one of a training camp. */
export function recordStudy({ edu_id, task_id }: { edu_id: number; task_id?: number | string }): void {
  const record = `${store.userinfo.uid} ${edu_id} ${task_id}`
  if (recorded.has(record) || store.networkType === 'none') return
  recorded.add(record)
  ask('/edudata/xuexijilu', { task_id }).catch(() => recorded.delete(record)) // the next end of it tells it again
}
