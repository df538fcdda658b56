import type { FanDetail, FanRecord, InviterContact } from '@/api/earnings/fans'
import { privatePhone, regtoyuan } from '@/common/filters'
import { userInfo, users, type StoredUser } from '../account/users'
import { Refusal } from '../call'
import { day, daysAgo, monthStart, now } from '../content'
import { commissionsOf, isOwn, report, type Commission } from './commissions'

// The people whom a user has invited, and what they bring him.

const fansByInviter = users.by('inviter')
/** Who came last stands first. */
export const fansOf = (uid: number): StoredUser[] =>
  fansByInviter(uid).sort((a, b) => (b.registered ?? 0) - (a.registered ?? 0) || b.uid - a.uid)

/** A user may ask about himself, his fans and their fans. */
export function seenBy({ uid }: StoredUser, id: string): StoredUser {
  const user = users.get(Number(id))
  const inviter = users.get(user?.inviter ?? 0)
  if (!user || ![user.uid, inviter?.uid, inviter?.inviter].includes(uid)) throw new Refusal('只能查看自己的粉丝')
  return user
}

/** Where a user reaches who has invited him. */
export function inviterOf({ inviter = 0 }: StoredUser): InviterContact {
  const user = users.get(inviter)
  return { code: (user && userInfo(user).invitecode) ?? '', wx: user?.wechat ?? '' }
}

/** What a fan's orders bring his inviter, the oldest first. */
const broughtBy = ({ uid, inviter = 0 }: StoredUser): Commission[] => commissionsOf(inviter).filter(({ buyer }) => buyer === uid)
const lastOrder = ({ uid }: StoredUser): number | undefined => commissionsOf(uid).filter(isOwn).at(-1)?.time_order
const countFans = ({ uid }: StoredUser, since: number): number => fansOf(uid).filter(({ registered = 0 }) => registered >= since).length

export function fanRecord(fan: StoredUser): FanRecord {
  const { uid, nick_name, head_img, mobile, registered = 0 } = fan
  const brought = broughtBy(fan)
  return {
    ...{ uid, nick_name, head_img, mobile: privatePhone(mobile), register_time: registered },
    income_today: regtoyuan(report(brought, daysAgo(0)).fans),
    income_month: regtoyuan(report(brought, monthStart()).fans),
    zhiyao_today: countFans(fan, daysAgo(0)),
    zhiyao_month: countFans(fan, monthStart()),
  }
}

export function fanDetail(fan: StoredUser): FanDetail {
  const lastMonth = report(broughtBy(fan), monthStart(1), monthStart())
  const [lastFan] = fansOf(fan.uid)
  return {
    wechat: fan.wechat ?? '',
    ...{ yugu: lastMonth.fans, jiesuan: lastMonth.income },
    zhiyao_num: fansOf(fan.uid).length,
    xiadan: lastOrder(fan) ?? '',
    zhiyao_time: lastFan?.registered ?? '',
  }
}

const ranks: Record<string, (fan: StoredUser) => number> = {
  a: (fan) => lastOrder(fan) ?? 0,
  b: (fan) => report(broughtBy(fan), now() - 7 * day).fans,
  c: (fan) => countFans(fan, now() - 7 * day),
}
/** `sort`: the letter of a rank, and 1 for the smallest first. */
export function rankFans(fans: StoredUser[], sort = ''): StoredUser[] {
  const [letter = '', direction] = sort.split('_')
  const rank = ranks[letter]
  if (!rank) return fans
  const sign = direction === '1' ? 1 : -1
  return fans
    .map((fan) => ({ fan, rank: rank(fan) }))
    .sort((a, b) => sign * (a.rank - b.rank))
    .map(({ fan }) => fan)
}
