import type { BrowsingType } from '@/common/codes'
import type { Call } from './types'

export interface MyApi {
  /** `os` names the platform, for articles alone. */
  '/my/browsing': Call<{ type: BrowsingType; obj_id: number | string; os?: string }>
  '/my/fankui': Call<{ content: string }>
}
