import type { DayReport, MonthReport } from '@/api/earnings/income'
import { midnightOf } from '@/common/dates'
import { getYearMonth, getYMDTime2 } from '@/common/filters'
import { dayColumns, monthColumns, type ReportColumn } from '@/components/earnings/reports'

interface Card {
  title: string
  columns: ReportColumn[]
}
type DayRow = DayReport & { day: number }

export const monthCards = (rows: (MonthReport & { time_start: number })[]): Card[] =>
  rows.map(({ time_start, ...report }) => ({
    title: `${getYearMonth(midnightOf(time_start)) ?? ''}月报`,
    columns: monthColumns(report),
  }))

const dayCard = ({ day, ...report }: DayRow): Card => ({ title: `${getYMDTime2(midnightOf(day))}日报`, columns: dayColumns(report) })
const emptyDay = (day: number): DayRow => ({ number: 0, own: 0, fans: 0, day })

/** What came for the picked day, or else the last seven days, today first. A day without orders has zeros. */
export function dayCards(rows: DayRow[], picked?: number, today = new Date()): Card[] {
  if (picked) return (rows.length ? rows : [emptyDay(picked)]).map(dayCard)
  return Array.from({ length: 7 }, (_, ago) => {
    const day = new Date(today.getFullYear(), today.getMonth(), today.getDate() - ago).getTime() / 1000
    return dayCard(rows.find((row) => midnightOf(row.day) === day) ?? emptyDay(day))
  })
}
