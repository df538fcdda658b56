import type { ExchangeOption, WithdrawRecord } from '@/api/earnings/income'
import { CommissionState, NotifyType, WithdrawPlatform, WithdrawState } from '@/common/codes'
import type { StoredUser } from '../account/users'
import { Refusal } from '../call'
import { day, now } from '../content'
import { table } from '../data'
import { notify } from '../messages/messages'
import { extendMembership } from '../order/purchases'
import { commissionsOf, sum } from './commissions'
import { sampleWithdrawals } from './sampleWithdrawals'

// How earnings are paid out: as money, or as days of membership.

export interface Withdrawal extends WithdrawRecord {
  uid: number
}
const withdrawals = table<Withdrawal>('withdrawals', () => [...sampleWithdrawals()].map((row, i) => [i + 1, row]))
const withdrawalsByUser = withdrawals.by('uid')

const timeToPay = 2 * day
function current(row: Withdrawal): Withdrawal {
  const update_time = row.crt_time + timeToPay
  return row.state === WithdrawState.applying && update_time <= now() ? { ...row, state: WithdrawState.done, update_time } : row
}
/** The newest first. */
export const withdrawalsOf = (uid: number): Withdrawal[] => withdrawalsByUser(uid).map(current).reverse()

const isSettled = ({ state }: { state: CommissionState }) => state === CommissionState.settled
export const creditedTo = (uid: number): number => sum(commissionsOf(uid).filter(isSettled))
const moneyIn = (rows: Withdrawal[]) => rows.reduce((all, { money }) => all + money, 0)
export const withdrawnBy = (uid: number): number => moneyIn(withdrawalsOf(uid).filter(({ state }) => state === WithdrawState.done))
export const earningsBalance = (uid: number): number =>
  creditedTo(uid) - moneyIn(withdrawalsOf(uid).filter(({ state }) => state !== WithdrawState.failed))

export const isWithdrawing = (uid: number): boolean => withdrawalsOf(uid).some(({ state }) => state === WithdrawState.applying)

function take(uid: number, money: number, platform: WithdrawPlatform, state: WithdrawState): void {
  if (money > earningsBalance(uid)) throw new Refusal('余额不足')
  withdrawals.put(withdrawals.newId(), { uid, money, platform, state, crt_time: now(), update_time: now() })
}

/** Says first that another is under way: who has lost the answer and tries again hears the truth. */
export function withdraw({ uid, alipay }: StoredUser, money: number): void {
  if (isWithdrawing(uid)) throw new Refusal('不能重复申请')
  if (!alipay) throw new Refusal('请先绑定支付宝')
  if (!Number.isSafeInteger(money) || money < 100) throw new Refusal('最低提现1元')
  take(uid, money, WithdrawPlatform.alipay, WithdrawState.applying)
  tellPayment(uid, money, now())
}
/** The user hears of the money when it has arrived. */
export function tellPayment(uid: number, money: number, tixian_time: number): void {
  const crt_time = tixian_time + timeToPay
  const about = { order_state: 3, money, tixian_time, crt_time, state: crt_time < now() ? 1 : 0 }
  notify(uid, NotifyType.earnings, 0, '提现到账', { son_type: 1, ...about })
}

export const exchangeOptions: ExchangeOption[] = [
  { day: 7, price: 15 },
  { day: 30, price: 45 },
  { day: 3650, price: 4980 },
]
export function exchangeForMembership(uid: number, days: number): void {
  const option = exchangeOptions.find((option) => option.day === days)
  if (!option) throw new Refusal('请选择兑换天数')
  take(uid, option.price * 100, WithdrawPlatform.membership, WithdrawState.done)
  extendMembership(uid, days * day, 'earnings')
}
