import type { OrderFilter } from '@/api/earnings/orders'

/** What the panel offers to narrow the list by. Months read 2021-03; one that is empty is no bound. */
export interface OrderChoice extends Pick<OrderFilter, 'order_type' | 'income_type'> {
  start: string
  end: string
}

/** The midnight before a month, or after it. */
function edge(month: string, after = 0): number {
  const [year, number] = month.split('-').map(Number)
  return new Date(year!, number! - 1 + after).getTime() / 1000
}
export const orderFilter = (state: number, { start, end, ...codes }: OrderChoice): OrderFilter => ({
  ...codes,
  state,
  start_time: start ? edge(start) : 0,
  end_time: end ? edge(end, 1) - 1 : 0,
  search: '',
})
