import type { Contact, FindUser, ProfileFields, UserProfile } from '@/api/people'
import { PointsTask } from '@/common/codes'
import { isNickName, nickNameRule } from '@/common/nickname'
import { changeUser, users, type StoredUser } from '../account/users'
import { professionName, regionName } from '../app/areas'
import { follows, latestFirst } from '../app/marks'
import { Refusal, type Texts } from '../call'
import { content } from '../content'
import { findTeacher } from '../course/catalog'
import { isPublic, itemsOf } from '../find/items'
import { award } from '../order/points'
import { pictureAddress } from '../pictures/address'
import { profiles } from './profiles'

export type Known = Pick<StoredUser, 'uid' | 'nick_name' | 'head_img' | 'profile' | 'level'>

/** A user as lists of the community show him. */
export function findUser({ uid, nick_name, head_img, profile = '' }: Known, viewer = 0): FindUser {
  const { slogan = '', attestation } = profiles.get(uid) ?? findTeacher(uid) ?? {}
  return { uid, nick_name, head_img, slogan, profile, attestation: !!attestation, follow_status: !!follows.get([viewer, uid]) }
}

/** Who has spoken under a course before there were accounts. */
const speakers = new Map(
  content<{ uid: number; nick_name: string; reply: { uid: number; nick_name: string }[] }[]>('comments')
    .flatMap((comment) => [comment, ...comment.reply])
    .map(({ uid, nick_name }) => [uid, { uid, nick_name }]),
)
/** Whoever has a homepage: users, and those teachers and speakers who have no account. */
export function findKnown(uid: number): Known | undefined {
  const known = findTeacher(uid) ?? speakers.get(uid)
  return users.get(uid) ?? (known && { profile: '', ...known, head_img: pictureAddress(uid, { kind: 'avatar' }) })
}
export function userOf(id: string | number): Known {
  const known = findKnown(Number(id))
  if (!known) throw new Refusal('用户不存在')
  return known
}

/** A user as everybody may know him: no phone number, no account. */
export function userProfile(user: Known): UserProfile {
  const { follow_status: _, ...found } = findUser(user)
  const {
    gender = 0,
    profession_id = 0,
    profession_name = '',
    province_id,
    province_name = '',
    city_id,
    city_name = '',
  } = profiles.get(user.uid) ?? {}
  const place = { province_id, province_name, city_id, city_name, address_name: [province_name, city_name].filter(Boolean).join(' ') }
  return { ...found, gender, profession_id, profession_name, ...place }
}

const followedBy = follows.by('uid')
const followersOf = follows.by('id')
/** Whom a user follows. */
export const followed = (uid: number): Known[] =>
  followedBy(uid)
    .sort(latestFirst)
    .flatMap(({ id }) => findKnown(id) ?? [])
export const fans = (uid: number): StoredUser[] =>
  followersOf(uid)
    .sort(latestFirst)
    .flatMap(({ uid: fan }) => users.get(fan) ?? [])

/** Of who has cancelled his account: his profile goes, and so does who follows whom. */
export function forget(uid: number): void {
  profiles.remove(uid)
  for (const { uid: fan, id } of [...followedBy(uid), ...followersOf(uid)]) follows.remove([fan, id])
}

const seeds = content<{ uid: number; follow: number[]; fansnum: number }[]>('users')
/** Well-known users have more fans than the sample users who follow them, until they cancel their account. */
const otherFans = new Map(
  seeds.map(({ uid, fansnum }) => [uid, Math.max(0, fansnum - seeds.filter(({ follow }) => follow.includes(uid)).length)]),
)
export const countFans = (uid: number): number =>
  fans(uid).length + ((profiles.get(uid) && otherFans.get(uid)) ?? findTeacher(uid)?.fans ?? 0)

/** How often people like what a user has published. */
export const countLikes = (uid: number): number =>
  itemsOf(uid)
    .filter(isPublic)
    .reduce((sum, { like_num = 0 }) => sum + like_num, 0)

const emptyProfile = {
  ...{ gender: 0, attestation: false, slogan: '', post: '', profession_id: 0, profession_name: '' },
  ...{ province_name: '', city_name: '', fansnum: 0, likenum: 0 },
}
const sent = <Fields extends object>(fields: Fields): Partial<Fields> =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== undefined)) as Partial<Fields>

/** Changes what is sent of a user's profile and contacts. */
export function changeProfile(user: StoredUser, fields: Partial<Texts<ProfileFields & Contact>>): void {
  const { nick_name, head_img, profile, wechat, wechat_qr, slogan, gender, profession_id } = fields
  if (nick_name !== undefined && !isNickName(nick_name)) throw new Refusal(nickNameRule)
  changeUser(user, sent({ nick_name, head_img, profile, wechat, wechat_qr }))

  const [province_id, city_id] = [Number(fields.province_id), Number(fields.city_id)]
  const [province_name, city_name] = (province_id && regionName(province_id, city_id)?.split(' ')) || []
  const profession_name = professionName(Number(profession_id))
  const changed = {
    ...(profiles.get(user.uid) ?? { uid: user.uid, ...emptyProfile }),
    ...sent({ slogan, gender: gender === undefined ? undefined : Number(gender) }),
    ...(profession_name && { profession_id: Number(profession_id), profession_name }),
    ...(city_name && { province_id, province_name, city_id, city_name }),
  }
  profiles.put(user.uid, changed)
  if (changed.slogan && changed.city_id) award(user.uid, PointsTask.profile)
}
