import { table } from './data'
import { users } from './users'

/** Coins in fen. What was bought on one platform is spent there; shops give a third kind. */
type Balance = Record<'android' | 'ios' | 'shop', number>

/** Most sample users can pay for a course; every third one can't. */
const balances = table<Balance>('balances', () =>
  users.all().map(({ uid }) => {
    const coins = uid % 3 ? 20000 : 500
    return [uid, { android: coins, ios: coins, shop: 1000 }]
  }),
)

export const balanceOf = (uid: number): Balance => balances.get(uid) ?? { android: 0, ios: 0, shop: 0 }
export function addCoins(uid: number, kind: keyof Balance, fen: number): void {
  const balance = balanceOf(uid)
  balances.put(uid, { ...balance, [kind]: balance[kind] + fen })
}
