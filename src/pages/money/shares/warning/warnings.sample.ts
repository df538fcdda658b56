import { change, name, price } from '@/components/money/company.sample'

// Warnings on the sample company. The code is that of its share in Hong Kong.
export interface WarningEntry {
  title: string
  cont: string
}
const once = (title: string): WarningEntry => ({ title, cont: '仅预警一次' })

export const stock = { title: name, price, rate: change }
export const warnings = [once('MACD零轴上金叉1'), once('MACD零轴上金叉2')]

export interface WarningStock {
  title: string
  number: string
  price: string
  rate: string
  list: WarningEntry[]
}
export const stocks: WarningStock[] = [
  [once('MACD零轴上金叉1'), once('MACD零轴上金叉1')],
  [once('MACD零轴上金叉2')],
  [once('MACD零轴上金叉3')],
  [once('MACD零轴上金叉4')],
].map((list) => ({ ...stock, number: '00004', list }))
