import type { Call } from '../types'

/** Questions about one thing; their answers are asked for one by one. */
export interface ProblemGroup {
  img: string
  title: string
  list: { id: number; title: string }[]
}

export interface HelpApi {
  '/mydata/problem': Call<object, { list?: ProblemGroup[] }>
  /** `content` is HTML. */
  '/mydata/probleminfo': Call<{ id: string }, { info?: { title: string; content: string } }>
}
