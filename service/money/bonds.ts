import type { BondFund, BondHolder, BondRow, BondSeries, CbondDetailReply } from '@/api/money/bonds'
import type { BondConditions } from '@/api/money/quotes'
import { content, dateText, day, dayOf, now, type Moment } from '../content'

/** A bond as the seed content has it: some fields go out under a second name. */
interface Bond extends Omit<BondRow, 'short_name' | 'now_price' | 'zhenggu_pb' | 'zhenggubodonglv' | 'ths_maturity_date_cbond'> {
  ths_convertible_debt_short_name_cbond: string
  ths_bond_open_cbond: number
  ths_stock_pb_cbond: number
  ths_annual_volatility_100w_stock: number
  ths_maturity_date_cbond: Moment
}
/** What goes out by itself, beside the fields of the bond. */
interface Lists {
  scope: string[]
  holder: BondHolder[]
  fund_holder: BondFund[]
  /** One value a week, up to now. */
  history: Record<BondSeries, number[]>
}

type Seed = Record<string, string | number | Moment | null>
const { bonds: seeds, waiting, delisted } = content<{ bonds: (Bond & Lists)[]; waiting: Seed[]; delisted: Seed[] }>('bonds')

/** What is known of a bond, with its dates as text. */
const known = (fields: object): Record<string, string | number> =>
  Object.fromEntries(
    Object.entries(fields)
      .filter(([, value]) => value !== null)
      .map(([name, value]) => [name, typeof value === 'object' ? dayOf(value) : value]),
  )
function row({ scope: _, holder: _holder, fund_holder: _funds, history: _history, ...bond }: Bond & Lists): BondRow {
  return {
    ...known(bond),
    short_name: bond.ths_convertible_debt_short_name_cbond,
    now_price: bond.ths_bond_open_cbond,
    zhenggu_pb: bond.ths_stock_pb_cbond,
    zhenggubodonglv: bond.ths_annual_volatility_100w_stock,
  } as BondRow
}
export const waitingBonds = () => waiting.map(known)
export const delistedBonds = () => delisted.map(known)

const kinds = ['可转债', '交换债']
/** What a condition limits, and whether it is the most or the least that passes. */
const limits = [
  ['ths_bond_balance_bond', 'ths_bond_balance_cbond', 'most'],
  ['ths_conversion_premium_rate_cbond', 'ths_conversion_premium_rate_cbond', 'most'],
  ['ths_ytm_bond', 'ths_ytm_bond', 'most'],
  ['ths_bond_amt_cbond', 'ths_bond_amt_cbond', 'least'],
  ['ths_stock_amt_cbond', 'ths_stock_amt_cbond', 'least'],
] as const
/** What is no number limits nothing; a bond without the value doesn't pass a limit. */
function isWithin(value: unknown, least = '', most = ''): boolean {
  const [low, high] = [least, most].map((text) => (text.trim() ? Number(text) : Number.NaN)) as [number, number]
  if (Number.isNaN(low) && Number.isNaN(high)) return true
  return typeof value === 'number' && !(value < low) && !(value > high)
}

/** The listed bonds that meet all conditions, the lowest premium first. */
export function bondsThat(conditions: BondConditions): BondRow[] {
  const list = (text?: string) => text?.split(',').filter(Boolean) ?? []
  const isAmong = (wanted: string[], value: unknown) => !wanted.length || wanted.includes(String(value))
  const [boards, industries, scope] = [conditions.market, conditions.sw_code, conditions.scope].map(list) as [string[], string[], string[]]
  const wantedKinds = scope.filter((name) => kinds.includes(name))
  const traits = scope.filter((name) => !kinds.includes(name))
  const [low, high] = conditions.ths_bond_open_cbond?.split(',') ?? []
  const passes = (bond: Bond & Lists & Record<string, unknown>): boolean =>
    isAmong(boards, bond.market) &&
    isAmong(industries, bond.sw_code) &&
    (!wantedKinds.length || wantedKinds.some((name) => bond.scope.includes(name))) &&
    traits.every((name) => bond.scope.includes(name)) &&
    isAmong(list(conditions.ths_bond_latest_credict_rating_bond), bond.ths_bond_latest_credict_rating_bond) &&
    isWithin(bond.ths_bond_open_cbond, low, high) &&
    limits.every(([name, field, end]) => isWithin(bond[field], ...(end === 'least' ? [conditions[name]] : [undefined, conditions[name]])))
  return seeds
    .filter((bond) => passes(bond as typeof bond & Record<string, unknown>))
    .sort((a, b) => a.ths_conversion_premium_rate_cbond - b.ths_conversion_premium_rate_cbond)
    .map(row)
}

/** The listed ones are known best. */
const records = new Map<unknown, Partial<Lists>>([...waiting, ...delisted, ...seeds].map((bond) => [bond.codes, bond]))
const weekly = <Name extends BondSeries>(name: Name, values: number[]) =>
  values.map((value, i) => ({ dates: dateText(now() - (values.length - 1 - i) * 7 * day), [name]: value }))

/** All that is known of a bond, without `codes` of the first one; what it lacks is left out. Its holders are for members. */
export function bondDetail(codes: string, isMember: boolean): CbondDetailReply | undefined {
  const bond = codes ? records.get(codes) : seeds[0]
  if (!bond) return
  const { scope: _, holder = [], fund_holder = [], history = {} as Lists['history'], ...fields } = bond
  return {
    detail: known(fields),
    ...(holder.length && { holder: isMember ? holder : '会员查看' }),
    ...(fund_holder.length && { fund_holder }),
    ...Object.fromEntries(Object.entries(history).map(([name, values]) => [name, weekly(name as BondSeries, values)])),
  }
}
