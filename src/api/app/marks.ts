import type { BrowsingType, CollectionType } from '@/common/codes'
import type { Call } from '../types'

export interface MarksApi {
  /** Collects something, or takes it out again. `channel_id` is the channel that it is filed under. */
  '/users/collection': Call<{ id: number; type: CollectionType; channel_id?: number | string }>
  /** `os` names the platform, for articles alone. */
  '/my/browsing': Call<{ type: BrowsingType; obj_id: number | string; os?: string }>
}
