import type { WithdrawRecord } from '@/api/earnings/income'
import { WithdrawPlatform, WithdrawState } from '@/common/codes'
import { getSpecificTime } from '@/common/filters'

const { applying, done, failed } = WithdrawState
const { alipay, wechat, membership } = WithdrawPlatform

const states: Partial<Record<number, { title: string; row: string; time: string; text: string }>> = {
  [applying]: { title: '申请中', row: '提现申请中', time: '申请', text: '正在处理中...' },
  [done]: { title: '成功', row: '', time: '成功', text: '提现成功' },
  [failed]: { title: '失败', row: '提现失败', time: '失败', text: '提现失败' },
}
const kinds: Partial<Record<number, string>> = { [alipay]: '提现', [wechat]: '提现', [membership]: '兑换' }

function mainLine(state: number, isExchange: boolean, notes?: string): string {
  const kind = isExchange ? '兑换' : '提现'
  if (state === applying) return `您有一笔${kind}处理中`
  if (state === failed) return notes || `您本次${kind}失败`
  return state === done || isExchange ? `您本次${kind}申请已处理成功` : ''
}

/** What is said of a withdrawal: in a line of the list, and on a page of its own. */
export function withdrawView({ notes, crt_time, update_time, ...record }: Partial<WithdrawRecord>) {
  const [state, platform] = [Number(record.state), Number(record.platform)]
  const told = states[state]
  const isExchange = platform === membership
  const target = platform === alipay ? '支付宝' : '微信'
  return {
    row: state !== done ? (told?.row ?? '') : isExchange ? '兑换成功' : `提现到：${target}`,
    title: `${kinds[platform] ?? ''}${told?.title ?? ''}`,
    main: mainLine(state, isExchange, notes),
    time: `${told?.time ?? ''}时间: ${getSpecificTime(state === applying ? crt_time : update_time) ?? ''}`,
    state: told?.text ?? '',
    rules: isExchange ? ('兑换会员规则' as const) : ('提现须知' as const),
  }
}
