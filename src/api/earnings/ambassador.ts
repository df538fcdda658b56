import type { Call } from '../types'

/** A goal on the way to the next level. */
export interface UpgradeTask {
  /** `_` stands for the number of people or the amount, `^` for the days. */
  content: string
  /** People to invite; 0 where a commission in yuan is to be earned within some days. */
  number: number
  yongjin: number
  days: number
  /** 1 counts people, 2 commission. */
  unit: number
  /** How many people, or how many fen, there are so far. */
  cunzai_number: number
}

export interface AmbassadorApi {
  /** `customCode` is empty until the user has chosen a code of his own. */
  '/usersdata/invitecode': Call<object, { customCode: string; systemCode: string }>
  /** How many people the user has invited himself. */
  '/usersdata/zhiyaonumber': Call<object, { number: number }>
  /** Sets the user's own code, once. */
  '/Users/updatecode': Call<{ invite_code: string }>
  /** What leads to the next level, and how far the user has come. */
  '/mydata/upgradetask': Call<object, { list?: UpgradeTask[] }>
}
