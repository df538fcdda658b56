export interface WarningCondition {
  label: string
  /** The figure that was typed, or the place of the chosen `spans`. */
  value: string | number
  /** Only of what is typed. */
  unit?: string
  /** The place of the chosen `cards`. */
  index: number
}
const typed = (unit: string, ...labels: string[]): WarningCondition[] => labels.map((label) => ({ label, value: '', unit, index: 0 }))
const chosen = (...labels: string[]): WarningCondition[] => labels.map((label) => ({ label, value: 0, index: 0 }))

export const kinds = [
  { label: '股价预警', list: typed('港币', '股价涨到', '股价跌到', '当日涨超', '当日跌超') },
  { label: '盘口预警', list: typed('%', '日成交额超', '日成交量超', '日换手率超') },
  {
    label: '指标预警',
    list: chosen(
      ...['MACD零轴上金叉', 'MACD零轴上死叉', 'MACD零轴下金叉', 'MACD零轴下死叉'],
      ...['RSI超买', 'RSI超卖', '上穿均线', '下穿均线'],
    ),
  },
]
export const spans = ['日线', '周线', '月线']
export const cards = ['仅预警一次', '每日一次', '持续预警']
