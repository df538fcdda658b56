/** What is known of a sector; `judged` ones take the colour of their sign. */
export const fields = [
  { label: '涨幅', name: 'increase', judged: true },
  { label: '3日涨幅', name: 'three_day_increase', judged: true },
  { label: '领涨股', name: 'leading_gainers' },
  { label: '涨跌家数', name: 'number_of_ups_and_downs' },
  { label: '涨速', name: 'speed_up', judged: true },
  { label: '金额', name: 'money' },
  { label: '总手', name: 'chief_hand' },
  { label: '最新', name: 'newest', judged: true },
  { label: '换手', name: 'change_hands' },
  { label: '三日换手', name: 'three_day_change_hands' },
  { label: '量比', name: 'volume_ratio' },
  { label: '振幅', name: 'amplitude' },
  { label: '连涨天数', name: 'continuous_rising_days', judged: true },
  { label: '本月涨幅', name: 'increase_this_month', judged: true },
  { label: '今年涨幅', name: 'increase_this_year', judged: true },
  { label: '近一个月涨幅', name: 'increase_in_recent_month', judged: true },
  { label: '近一年涨幅', name: 'increase_in_recent_year', judged: true },
  { label: '总市值', name: 'total_market_value' },
  { label: '流通市值', name: 'circulation_market_value' },
] as const

export type HotSectorRow = Record<'name' | 'number' | (typeof fields)[number]['name'], string>
