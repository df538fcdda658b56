import type { BrowsingType } from '@/common/codes'
import type { Call } from '../types'

export interface MarksApi {
  /** Collects a course or lesson (1) or a community item (2), or takes it out again. `channel_id` is the course's. */
  '/users/collection': Call<{ id: number; type: 1 | 2; channel_id?: number | string }>
  /** `os` names the platform, for articles alone. */
  '/my/browsing': Call<{ type: BrowsingType; obj_id: number | string; os?: string }>
}
