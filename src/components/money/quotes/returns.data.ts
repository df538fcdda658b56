/** Of which times the service tells what a fund has brought. */
export const returns = [
  { label: '近一周收益率', prop: 'yield_in_recent_one_week' },
  { label: '近一个月收益率', prop: 'yield_in_recent_one_month' },
  { label: '近三个月收益率', prop: 'yield_in_recent_three_month' },
  { label: '近六个月收益率', prop: 'yield_in_recent_six_month' },
  { label: '近一年收益率', prop: 'yield_in_recent_year' },
  { label: '今年以来收益率', prop: 'yield_this_year' },
  { label: '年化收益率', prop: 'annualized_rate_of_return' },
  { label: '成立以来收益率', prop: 'yield_since_establishment' },
] as const
