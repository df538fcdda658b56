/** The months of a year that have begun. */
export const monthCount = (year: number, today: Date): number => (year === today.getFullYear() ? today.getMonth() + 1 : 12)

/** The days of a month (1 to 12) that have begun. */
export const dayCount = (year: number, month: number, today: Date): number =>
  year === today.getFullYear() && month === today.getMonth() + 1 ? today.getDate() : new Date(year, month, 0).getDate()
