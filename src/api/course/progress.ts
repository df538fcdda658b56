import type { Call } from '../types'

export interface ProgressApi {
  /** `content` is the `LearningProgress` of a course as JSON text; without one the user hasn't begun. */
  '/edudata/record': Call<{ edu_id: number | string }, { info?: { content: string } }>
  '/edudata/storagerecord': Call<{ edu_id: number | string; content: string }>
}
