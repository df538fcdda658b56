import type { DayReport, MonthReport } from '@/api/earnings/income'

/** A column of a report: an amount in fen, or a number of orders. What isn't there yet is left blank. */
export interface ReportColumn {
  name: string
  fen?: number
  count?: number
  note?: string
}

export const monthColumns = ({ income, own, fans }: Partial<MonthReport> = {}): ReportColumn[] => [
  { name: '结算收入', fen: income, note: '订单完成' },
  { name: '预估收入', fen: own, note: '我的订单' },
  { name: '预估收入', fen: fans, note: '粉丝订单' },
]
export const dayColumns = ({ number, own, fans }: Partial<DayReport> = {}): ReportColumn[] => [
  { name: '付款笔数', count: number },
  { name: '预估收益', fen: own },
  { name: '粉丝预估', fen: fans },
]
