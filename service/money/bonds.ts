import type { BondFund, BondHolder, BondRow, BondSeries, CbondDetailReply } from '@/api/money/bonds'
import { content, dateText, day, now, when, type Moment } from '../content'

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

const seeds = content<{ bonds: (Bond & Lists)[] }>('bonds').bonds

export const bonds: BondRow[] = seeds.map((bond) => ({
  ...bond,
  short_name: bond.ths_convertible_debt_short_name_cbond,
  now_price: bond.ths_bond_open_cbond,
  zhenggu_pb: bond.ths_stock_pb_cbond,
  zhenggubodonglv: bond.ths_annual_volatility_100w_stock,
  ths_maturity_date_cbond: dateText(when(bond.ths_maturity_date_cbond)),
}))

const records = new Map(seeds.map((bond) => [bond.codes, bond]))
const weekly = <Name extends BondSeries>(name: Name, values: number[]) =>
  values.map((value, i) => ({ dates: dateText(now() - (values.length - 1 - i) * 7 * day), [name]: value }))

/** All that is known of a bond, without `codes` of the first one; what it lacks is left out. Its holders are for members. */
export function bondDetail(codes: string, isMember: boolean): CbondDetailReply | undefined {
  const bond = codes ? records.get(codes) : seeds[0]
  if (!bond) return
  const { scope: _, holder, fund_holder, history, ...fields } = bond
  const known = Object.entries(fields).filter(([, value]) => (value as unknown) !== null)
  return {
    detail: Object.fromEntries(known.map(([name, value]) => [name, typeof value === 'object' ? dateText(when(value)) : value])),
    ...(holder.length && { holder: isMember ? holder : '会员查看' }),
    ...(fund_holder.length && { fund_holder }),
    ...Object.fromEntries(Object.entries(history).map(([name, values]) => [name, weekly(name as BondSeries, values)])),
  }
}
