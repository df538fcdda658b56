const files = import.meta.glob<string>('./content/*.json', { query: '?raw', import: 'default', eager: true })

/** The seed content of one file, as it was written. */
export const content = <Content>(name: string): Content => JSON.parse(files[`./content/${name}.json`]!)

/** Times in the seed content are seconds before or after now. */
export interface Moment {
  ago?: number
  in?: number
}
export const day = 24 * 60 * 60
export const now = (): number => Math.floor(Date.now() / 1000)
const start = now()
/** A moment as Unix seconds. Every 24 hours it moves on by a day: however long the service runs, something is still to come. */
export function when({ ago = 0, in: ahead = 0 }: Moment): number {
  const days = Math.floor((now() - start) / day)
  return start + days * day - ago + ahead
}

/** YYYY-MM-DD of a time in Unix seconds. */
export const dateText = (time: number): string => new Date(time * 1000).toLocaleDateString('sv')
/** The same of a moment that is counted from today. */
export const dayOf = ({ ago = 0, in: ahead = 0 }: Moment): string => dateText(now() - ago + ahead)

/** A time of the day, so many days before this one. */
export function daysAgo(days: number, hour = 0, minute = 0): number {
  const date = new Date()
  date.setDate(date.getDate() - days)
  return date.setHours(hour, minute, 0, 0) / 1000
}
/** The first midnight of a month, so many months before that of `time`. */
export function monthStart(ago = 0, time = now()): number {
  const date = new Date(time * 1000)
  return new Date(date.getFullYear(), date.getMonth() - ago).getTime() / 1000
}
