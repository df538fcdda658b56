import type { BondRow } from '@/api/money/bonds'
import { content, dateText, type Moment, when } from '../content'

/** A bond as the seed content has it: some fields go out under a second name. */
interface Bond extends Omit<BondRow, 'short_name' | 'now_price' | 'zhenggu_pb' | 'zhenggubodonglv' | 'ths_maturity_date_cbond'> {
  ths_convertible_debt_short_name_cbond: string
  ths_bond_open_cbond: number
  ths_stock_pb_cbond: number
  ths_annual_volatility_100w_stock: number
  ths_maturity_date_cbond: Moment
}

export const bonds: BondRow[] = content<{ bonds: Bond[] }>('bonds').bonds.map((bond) => ({
  ...bond,
  short_name: bond.ths_convertible_debt_short_name_cbond,
  now_price: bond.ths_bond_open_cbond,
  zhenggu_pb: bond.ths_stock_pb_cbond,
  zhenggubodonglv: bond.ths_annual_volatility_100w_stock,
  ths_maturity_date_cbond: dateText(when(bond.ths_maturity_date_cbond)),
}))
