import type { PointsApi } from '@/api/order/points'
import { PointsTask } from '@/common/codes'
import type { Routes } from '../../call'

const points: Record<number, number> = {
  [PointsTask.read]: 2,
  [PointsTask.watch]: 2,
  [PointsTask.readLong]: 10,
  [PointsTask.watchLong]: 10,
  [PointsTask.comment]: 5,
  [PointsTask.follow]: 2,
  [PointsTask.share]: 5,
  [PointsTask.collect]: 2,
}

export const pointsRoutes: Routes<PointsApi> = {
  '/Integral/addIntegral': ({ task_id }, { me }) => {
    me()
    return { integral: points[Number(task_id)] ?? 0 }
  },
}
