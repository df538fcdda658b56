import { WithdrawPlatform, WithdrawState } from '@/common/codes'
import { day, now } from '../content'
import type { Withdrawal } from './withdrawals'

const { alipay, wechat, membership } = WithdrawPlatform
const { applying, done, failed } = WithdrawState
type Line = [ago: number, money: number, platform?: WithdrawPlatform, state?: WithdrawState, notes?: string]

/** What the first sample user has taken out, and the days since then. */
const history: Line[] = [
  ...([218, 196, 181, 167, 149, 131, 118, 96, 74] as const).map((ago, i): Line => [ago, 1500 + i * 300, i < 4 ? wechat : alipay]),
  [61, 4500, membership],
  [47, 6000],
  [33, 5000, alipay, failed, '收款账号与真实姓名不一致，请核对后重新提交'],
  [32, 5000],
  [12, 1500, membership],
  [5, 3000, alipay, failed],
  [0.8, 2000, alipay, applying],
]

export function* sampleWithdrawals(): Iterable<Withdrawal> {
  for (const [ago, money, platform = alipay, state = done, notes] of history) {
    const crt_time = now() - Math.round(ago * day)
    const update_time = state === applying || platform === membership ? crt_time : crt_time + 2 * day
    yield { uid: 60001, money, platform, state, notes, crt_time, update_time }
  }
}
