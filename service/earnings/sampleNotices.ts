import { CommissionState, NotifyType, WithdrawPlatform, WithdrawState } from '@/common/codes'
import { once } from '../data'
import { notify } from '../messages/messages'
import { commissionsOf, isOwn, tellOrder } from './commissions'
import { tellPayment, withdrawalsOf } from './withdrawals'

// What the first sample user has been told of his latest earnings.
once('seeded sampleEarningsNotices', () => {
  const uid = 60001
  const earned = commissionsOf(uid).filter((row) => !isOwn(row) && row.state !== CommissionState.invalid)
  for (const row of earned.slice(-12)) {
    const { time_order, time_settled } = row
    tellOrder({ ...row, state: CommissionState.paid }, { crt_time: time_order, state: 1 })
    if (time_settled) tellOrder(row, { crt_time: time_settled, state: 1 })
  }
  for (const { state, platform, money, crt_time: tixian_time, update_time: crt_time } of withdrawalsOf(uid).slice(0, 7)) {
    if (state === WithdrawState.failed) {
      const about = { order_state: 4, money, tixian_time, crt_time, state: 1 }
      notify(uid, NotifyType.earnings, 0, '邀请活动奖励提现失败', { son_type: 2, ...about })
    } else if (platform === WithdrawPlatform.alipay) tellPayment(uid, money, tixian_time)
  }
})
