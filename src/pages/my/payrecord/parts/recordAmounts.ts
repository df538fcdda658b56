import type { BalanceRecord } from '@/api/order/wallet'
import { regtoyuan } from '@/common/filters'

const coins = 'Tindel'
const credit = '增币'
type Amount = [amount: string, unit: string]

/** What a record has brought or cost, and of which kinds when it was paid with both. */
export function recordAmounts({ amount, shop_id, vantel_money, shop_money }: BalanceRecord): {
  isCredit: boolean
  total: Amount
  parts: Amount[]
} {
  const isCredit = Number(amount) > 0
  const isFromShop = isCredit ? !!shop_id : !Number(vantel_money)
  const isSplit = !isCredit && !!Number(vantel_money) && !!Number(shop_money)
  return {
    isCredit,
    total: [`${isCredit ? '+' : ''}${regtoyuan(amount)}`, isFromShop ? credit : coins],
    parts: isSplit
      ? [
          [regtoyuan(vantel_money), coins],
          [regtoyuan(shop_money), credit],
        ]
      : [],
  }
}
