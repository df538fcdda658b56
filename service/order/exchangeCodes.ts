import { Refusal } from '../call'
import { day, now } from '../content'
import { table } from '../data'
import { extendMembership, year } from './purchases'

interface ExchangeCode {
  /** How long a membership it brings, in seconds. */
  period: number
  time_end: number
  /** Who has used it, and when. */
  uid?: number
  time?: number
}
const codes = table<ExchangeCode, string>('exchangeCodes', () => [
  ['YEAR2K7M', { period: year, time_end: now() + year }],
  ['MONTH4T8Q', { period: 30 * day, time_end: now() + year }],
  ['MONTH6W3N', { period: 30 * day, time_end: now() + year }],
  ['USED9X5B', { period: 30 * day, time_end: now() + year, uid: 60002 }],
  ['LATE6H5F', { period: 30 * day, time_end: now() - day }],
])

/** Gives the membership that a code brings. Each works once. */
export function exchange(text = '', uid: number): void {
  const id = text.trim().toUpperCase()
  const code = codes.get(id)
  if (!code) throw new Refusal('兑换码有误，请核对后再试')
  if (code.uid === uid && now() - (code.time ?? 0) < 600) return // the answer was lost, and he has sent it again
  if (code.uid) throw new Refusal('该兑换码已被使用')
  if (code.time_end <= now()) throw new Refusal('该兑换码已过期')
  codes.put(id, { ...code, uid, time: now() })
  extendMembership(uid, code.period, 'code')
}
