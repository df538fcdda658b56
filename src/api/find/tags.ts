import type { Call } from '../types'

/** A topic or a stock (3) that texts name. */
export interface FindTag {
  tag_id: number
  name: string
  type: number
}

export interface TagsApi {
  '/System/recommendtag': Call<object, { list?: FindTag[] }>
  '/system/taglist': Call<{ tag: string }, { list?: FindTag[] }>
  /** Gives the tag of this name; one that isn't there yet comes into being. `type`: 1 typed, 2 a course, 3 a stock. */
  '/system/addTag': Call<{ tag: string; type?: 1 | 2 | 3 }, FindTag>
}
