/** What the calculation service is asked, as it was typed. The figure that it shall find is empty. */
export interface CalcuRequest {
  /** What it shall find: 1 the final assets, 2 the yield, 3 the amount, 4 the duration. */
  calcu_type: string
  /** How often is paid: 1 every week, 2 every two weeks, 3 every month. */
  date_type: string
  /** In yuan. */
  each_issue_money: string
  fixed_year: string
  /** In percent. */
  year_yield_rate: string
  /** In yuan. */
  total_money: string
}

/** Without `data` there is no answer. */
export interface CalcuReply {
  /** The figure that was asked for. */
  data?: number | string
  /** The number of payments. */
  t?: number | string
  /** The final assets in yuan, where the duration was asked for. */
  z?: number | string
}
