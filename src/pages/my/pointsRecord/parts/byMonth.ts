import type { ExchangeRecord } from '@/api/order/points'

/** Puts each record under its month, wherever that stands already. */
export function byMonth(records: ExchangeRecord[]): { time: string; list: ExchangeRecord[] }[] {
  const months = new Map<string, ExchangeRecord[]>()
  for (const record of records) months.set(record.month, [...(months.get(record.month) ?? []), record])
  return [...months].map(([time, list]) => ({ time, list }))
}
