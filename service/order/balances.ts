import type { BalanceRecord, TindelBalance } from '@/api/order/wallet'
import type { PlatformName } from '@/platform/system'
import { Refusal } from '../call'
import { now } from '../content'
import { table } from '../data'
import { sampleMovements } from './sampleMovements'

/** Coins that came or went, in fen. What was bought on one platform is spent there. */
export interface Movement extends TindelBalance {
  uid: number
  platform: PlatformName
  time: number
  notes: string
  trade_no: string
  /** The merchant who has given credit. */
  shop_id?: number
}

// The one ledger: a balance is the sum of its movements, and nothing else changes it.
const movements = table<Movement>('movements', () => [...sampleMovements()].map((movement, i) => [i + 1, movement]))
const movementsByUser = movements.by('uid')
const movementsOf = (uid: number, platform: PlatformName) => movementsByUser(uid).filter((movement) => movement.platform === platform)

export function balanceOf(uid: number, platform: PlatformName): TindelBalance {
  const own = movementsOf(uid, platform)
  const sum = (kind: keyof TindelBalance) => own.reduce((total, movement) => total + movement[kind], 0)
  return { vantel: sum('vantel'), shop: sum('shop') }
}

/** Adds coins to a balance, or takes them when `fen` is negative. */
export function moveCoins(uid: number, platform: PlatformName, fen: number, about: Pick<Movement, 'notes' | 'trade_no'>): void {
  if (!Number.isSafeInteger(fen)) throw new Error(`Coins move in whole fen, not ${fen}`)
  if (balanceOf(uid, platform).vantel + fen < 0) throw new Refusal('余额不足')
  movements.put(movements.newId(), { uid, platform, time: now(), ...about, vantel: fen, shop: 0 })
}

/** The newest first. */
export const balanceRecords = (uid: number, platform: PlatformName): BalanceRecord[] =>
  movementsOf(uid, platform)
    .map(({ notes, trade_no, time, vantel, shop, shop_id }) => ({
      notes,
      trade_no,
      crt_time: time,
      amount: vantel + shop,
      shop_id,
      vantel_money: Math.abs(vantel),
      shop_money: Math.abs(shop),
    }))
    .reverse()
