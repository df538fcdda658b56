import type { InfoType, PointsTask } from '@/common/codes'
import type { Call } from '../types'

export interface PointsApi {
  '/Integral/addIntegral': Call<
    { task_id: PointsTask | number; info_id?: number | string; info_type?: InfoType | '' },
    { integral?: number }
  >
}
