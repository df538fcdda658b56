import { day, now } from '../content'
import type { StoredUser } from './users'

/** Whom the sample users have invited, the latest first. */
const invited: Record<number, number[]> = {
  60001: [
    ...[60006, 60020, 60004, 60009, 60012, 60028, 60007, 60013, 60010, 60021, 60014, 60022, 60015, 60023],
    ...[60016, 60024, 60017, 60025, 60018, 60026, 60027, 60029, 60030, 60031, 60032],
  ],
  60002: [60050, 60052, 60053],
  60003: [60048, 60049],
  60004: [60033, 60034, 60035, 60036, 60037, 60038],
  60005: [60011, 60008, 60003, 60002, 60001],
  60008: [60039, 60040, 60041, 60042, 60043],
  60011: [60044, 60045, 60046, 60047],
  60028: [60054, 60055],
  60060: [60056, 60057, 60058],
}
export const sampleFans = (uid: number): number[] => invited[uid] ?? []

type Contacts = Pick<StoredUser, 'wechat' | 'alipay' | 'alipay_name' | 'alipay_mobile'>
const contacts: Record<number, Contacts> = {
  60001: { wechat: 'mili_saves', alipay: 'mili@example.com', alipay_name: '米莉', alipay_mobile: '130****0001' },
  60004: { wechat: 'tuantuanma12' },
  60005: { wechat: 'linzhou_reads' },
  60006: { wechat: 'manbanpai' },
  60028: { wechat: 'meijie_tuan' },
  60060: { alipay: 'mumuxi@example.com', alipay_name: '林夕', alipay_mobile: '130****0060' },
}

/** Who has come this week, and how many days ago. */
const newest: Record<number, number> = { 60036: 0, 60037: 2, 60055: 4 }

/** How a sample user came here, and where he is reached. The other invitations are from 9 to 250 days old. */
export function sampleReferral(uid: number): Partial<StoredUser> {
  const [inviter, fans = []] = Object.entries(invited).find(([, fans]) => fans.includes(uid)) ?? []
  const ago = newest[uid] ?? 9 + Math.round((241 * fans.indexOf(uid)) / (fans.length - 1))
  return { ...contacts[uid], ...(inviter && { inviter: Number(inviter), registered: now() - ago * day }) }
}
