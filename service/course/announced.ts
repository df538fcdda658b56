import { day, now } from '../content'
import { table } from '../data'

export const [firstStart = 0] = table<number>('firstStart', () => [[1, now()]]).all()
const week = 7 * day

/** When something comes that was `after` seconds ahead at the first start. A day later it is announced anew, for the next week. */
export function announced(after: number): number {
  const first = firstStart + after
  const weeks = Math.ceil((now() - day - first) / week)
  return first + Math.max(weeks, 0) * week
}
