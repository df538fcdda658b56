/** The months of a year that have begun. */
export const monthCount = (year: number, today: Date): number => (year === today.getFullYear() ? today.getMonth() + 1 : 12)

/** The days of a month (1 to 12) that have begun. */
export const dayCount = (year: number, month: number, today: Date): number =>
  year === today.getFullYear() && month === today.getMonth() + 1 ? today.getDate() : new Date(year, month, 0).getDate()

export const startOfDay = (time: number): number => new Date(time).setHours(0, 0, 0, 0)

/** A day's midnight here, in Unix seconds, from its midnight elsewhere: phone and service can be far apart. */
export function midnightOf(time: number | string): number {
  const seconds = Number(time) / (String(time).length === 13 ? 1000 : 1)
  const date = new Date((seconds + 13 * 60 * 60) * 1000) // midnights come from 13 hours before that of UTC to 10 after it
  return new Date(date.getUTCFullYear(), date.getUTCMonth(), date.getUTCDate()).getTime() / 1000
}

/** The midnights of a month (0 to 11), and how many weekdays stand before the first, Sunday being the first of a week. */
export function monthDays(year: number, month: number): { before: number; list: number[] } {
  const count = new Date(year, month + 1, 0).getDate()
  return {
    before: new Date(year, month, 1).getDay(),
    list: Array.from({ length: count }, (_, i) => new Date(year, month, i + 1).getTime()),
  }
}
