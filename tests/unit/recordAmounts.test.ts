import { expect, test } from 'vitest'
import type { BalanceRecord } from '@/api/order/wallet'
import { recordAmounts } from '@/pages/my/payrecord/parts/recordAmounts'

test.each<[amounts: Partial<BalanceRecord>, shown: string]>([
  [{ amount: -500, vantel_money: 300, shop_money: 200 }, '-5.00Tindel 3.00Tindel 2.00增币'],
  [{ amount: -500, shop_money: 500 }, '-5.00增币'],
  [{ amount: 250, shop_id: 8, shop_money: 250 }, '+2.50增币'],
  [{ amount: 990, vantel_money: 990 }, '+9.90Tindel'],
])('a record tells which coins have moved: %o', (amounts, shown) => {
  const record = { notes: '', trade_no: '', crt_time: 0, vantel_money: 0, shop_money: 0, amount: 0, ...amounts }
  const { total, parts } = recordAmounts(record)
  expect([total, ...parts].map((amount) => amount.join('')).join(' ')).toBe(shown)
})
