import type { DayReport, MonthReport } from '@/api/earnings/income'
import { nearestMidnight } from '@/common/dates'
import { getYearMonth, getYMDTime2 } from '@/common/filters'
import { dayColumns, monthColumns, type ReportColumn } from '@/components/earnings/reports'

interface Card {
  title: string
  columns: ReportColumn[]
}
type DayRow = DayReport & { day: number }

export const monthCards = (rows: (MonthReport & { time_start: number })[]): Card[] =>
  rows.map(({ time_start, ...report }) => ({ title: `${getYearMonth(nearestMidnight(time_start))}月报`, columns: monthColumns(report) }))

/** The midnights of the last seven days, in Unix seconds, today first. */
const lastDays = (today: Date): number[] =>
  Array.from({ length: 7 }, (_, ago) => new Date(today.getFullYear(), today.getMonth(), today.getDate() - ago).getTime() / 1000)

/** The picked day, or else the last seven. A day without orders has zeros. */
export function dayCards(rows: DayRow[], picked?: number, today = new Date()): Card[] {
  const days = picked ? [picked] : lastDays(today)
  return days.map((day) => {
    const row = rows.find((row) => nearestMidnight(row.day) === day) ?? { number: 0, own: 0, fans: 0 }
    return { title: `${getYMDTime2(day)}日报`, columns: dayColumns(row) }
  })
}
