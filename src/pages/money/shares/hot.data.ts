/** What is known of a sector, as its texts stand in the samples below; `judged` ones take the colour of their sign. */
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

const samples = `
白酒 885525 -4.33% -2.18% 曲隐股份 3/17 -0.12% 375.91亿 5193万 79289.35 1.54% 4.87% 1.32 5.06% 1 -3.75% -8.92% -5.61% 6.48% 3.88万亿 3.71万亿
半导体 881121 3.26% 5.91% 晶垒装备 118/24 0.35% 862.47亿 9874万 8126.50 3.42% 9.16% 1.58 4.12% 3 7.84% 18.35% 9.27% 31.06% 2.96万亿 1.83万亿
光伏设备 881279 2.74% -1.36% 晶昼新能 41/12 0.21% 514.08亿 6238万 14572.18 2.86% 8.03% 1.21 3.95% 2 -2.67% 42.19% -4.10% 56.73% 2.41万亿 1.69万亿
证券 881157 0.68% 1.42% 珩原证券 32/15 0.04% 287.35亿 2.14亿 1538.62 1.07% 2.95% 0.94 1.83% 1 1.96% -5.27% 3.08% -7.45% 3.52万亿 2.77万亿
中药 881141 1.95% 4.60% 草木堂 58/11 0.16% 203.76亿 1.08亿 2947.31 2.31% 6.24% 1.47 2.68% 4 11.52% 16.08% 13.90% 19.33% 1.06万亿 8934亿
银行 881155 -0.41% -0.97% 沅城银行 14/26 -0.03% 168.22亿 3.05亿 1086.94 0.18% 0.57% 0.88 0.92% -2 -1.24% -3.86% -0.75% -1.69% 9.47万亿 6.58万亿
工程机械 881268 -1.87% -3.05% 塔臂股份 9/31 -0.09% 76.53亿 7416万 2215.07 1.12% 3.48% 1.05 2.76% -3 -4.38% -21.70% -6.02% -17.94% 5127亿 4480亿
`
const names = ['name', 'number', ...fields.map(({ name }) => name)] as const
export const rows = samples
  .trim()
  .split('\n')
  .map((line) => Object.fromEntries(line.split(' ').map((text, i) => [names[i], text])) as HotSectorRow)
