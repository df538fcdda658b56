import type { PlatformName } from '@/platform/system'
import { table } from '../data'
import { users } from '../account/users'

/** Coins in fen. What was bought on one platform is spent there. */
type Balance = Record<PlatformName, number>

/** Most sample users can pay for a course; every third one can't. */
const balances = table<Balance>('balances', () =>
  users.all().map(({ uid }) => {
    const coins = uid % 3 ? 20000 : 500
    return [uid, { android: coins, ios: coins }]
  }),
)

/** A platform as a request names it. */
export const platformOf = (name: string): PlatformName => (name === 'ios' ? 'ios' : 'android')

export const balanceOf = (uid: number): Balance => balances.get(uid) ?? { android: 0, ios: 0 }
export function addCoins(uid: number, platform: PlatformName, fen: number): void {
  const balance = balanceOf(uid)
  balances.put(uid, { ...balance, [platform]: balance[platform] + fen })
}
