import type { CbondScreenFilter, IndustrySector } from '@/api/money/screen'
import { plainFigure } from '@/common/filters'

export const boards = ['沪主板', '深主板', '科创板', '深创业']
export const scopes = ['可转债', '交换债', '仅已上市', '机构可买']
export const grades = ['AAA', 'AA+', 'AA', 'AA-', 'A+', 'A', 'A-', 'BBB+', 'BBB', 'BBB-', 'BB']
export const limits = [
  { field: 'ths_bond_balance_bond', label: '剩余规模≤', unit: '亿元' },
  { field: 'ths_conversion_premium_rate_cbond', label: '溢价率≤', unit: '%' },
  { field: 'ths_ytm_bond', label: '到期收益率≤', unit: '%' },
  { field: 'ths_bond_amt_cbond', label: '转债日成交额≥', unit: '万元' },
  { field: 'ths_stock_amt_cbond', label: '正股日成交额≥', unit: '万元' },
] as const

export interface BondForm {
  market: string[]
  scope: string[]
  industries: IndustrySector[]
  grade: string
  /** The lowest and the highest. */
  price: string[]
  limits: Record<(typeof limits)[number]['field'], string>
}

const split = (text?: string) => text?.split(',') ?? []

export const toForm = (filter: Partial<CbondScreenFilter>): BondForm => ({
  market: split(filter.market).filter(Boolean),
  scope: split(filter.scope).filter(Boolean),
  industries: filter.sw_code ?? [],
  grade: filter.ths_bond_latest_credict_rating_bond ?? '',
  price: filter.ths_bond_open_cbond ? split(filter.ths_bond_open_cbond) : ['', ''],
  limits: Object.fromEntries(limits.map(({ field }) => [field, filter[field] ?? ''])) as BondForm['limits'],
})

/** Undefined where the prices are no range. */
export function toFilter({ market, scope, industries, grade, price, limits }: BondForm): CbondScreenFilter | undefined {
  const range = price.map(plainFigure)
  const isOpen = range.every((text) => !text)
  const [low, high] = range.map((text) => (text ? Number(text) : Number.NaN))
  if (!isOpen && !(low! <= high!)) return undefined // also where one is missing, or isn't a number
  return {
    market: boards.filter((title) => market.includes(title)).join(','),
    scope: scopes.filter((title) => scope.includes(title)).join(','),
    sw_code: industries,
    ths_bond_latest_credict_rating_bond: grade,
    ths_bond_open_cbond: isOpen ? '' : range.join(','),
    ...(Object.fromEntries(Object.entries(limits).map(([field, text]) => [field, plainFigure(text)])) as typeof limits),
  }
}
