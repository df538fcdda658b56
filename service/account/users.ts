import { randomBytes, randomInt, scryptSync, timingSafeEqual } from 'node:crypto'
import type { UserInfo } from '@/api/account'
import { isPhone, privatePhone } from '@/common/filters'
import { Refusal } from '../call'
import { content, now } from '../content'
import { table } from '../data'
import { md5 } from '../md5'
import { pictureAddress } from '../pictures/address'
import { sampleReferral } from './sampleReferrals'

export interface StoredUser extends Omit<UserInfo, 'uid' | 'mobile'> {
  uid: number
  nick_name: string
  head_img: string
  last_time: number
  /** In full; replies mask it. Empty once the account is cancelled. */
  mobile: string
  /** Salted and hashed, whatever digest arrived. */
  password?: string
  /** Kept like the password. */
  pay_password?: string
  /** An invitation code of his own choice. */
  custom_code?: string
  /** The WeChat and Apple accounts that sign him in, by their `openid`. */
  weixin?: string
  apple?: string
  /** Who invited him. */
  inviter?: number
  /** When he did, in Unix seconds. Those who were here before all others have none. */
  registered?: number
}

interface SeedUser {
  uid: number
  nick_name: string
  /** Empty for those who have chosen no picture. */
  head_img?: ''
  profile: string
  level: number
}

const hash = (digest: string, salt: string) => scryptSync(digest, salt, 32, { N: 1024 })
/** How a password is kept; it arrives as its MD5 digest. */
export function keepPassword(digest: string): string {
  const salt = randomBytes(12).toString('hex')
  return `${salt}:${hash(digest, salt).toString('hex')}`
}
export function isPassword(digest = '', kept = ''): boolean {
  const [salt = '', expected = ''] = kept.split(':')
  return !!expected && timingSafeEqual(hash(digest, salt), Buffer.from(expected, 'hex'))
}

/** The one part of a sign that others can't know, so it is no time that they could guess. */
const newLastTime = () => randomInt(2 ** 48 - 1)

export const users = table<StoredUser>('users', () => {
  const password = keepPassword(md5('korvani1'))
  const payPassword = keepPassword(md5('123456'))
  return content<SeedUser[]>('users').map(({ uid, nick_name, head_img = pictureAddress(uid, { kind: 'avatar' }), profile, level }, i) => [
    uid,
    {
      uid,
      nick_name,
      profile,
      head_img,
      mobile: `1300000${String(i + 1).padStart(4, '0')}`,
      level,
      personalize: 0,
      jump_invite: 1,
      last_time: newLastTime(),
      password,
      pay_password: i % 2 ? payPassword : undefined, // every second one has none
      ...sampleReferral(uid),
    },
  ])
})

/** The sign that the app computes from the same values. Either platform's counts, so that a second browser signs nobody out. */
export const isSign = (sign: string, user: StoredUser, version: string): boolean =>
  !!user.mobile && ['android', 'ios'].some((platform) => sign === md5(`${platform}${version}${user.uid}${user.last_time}`))

/** The invitation code that every user has; no two users share one. */
export const systemCode = (uid: number): string => ((uid * 1_234_567_891) % 36 ** 6).toString(36).toUpperCase().padStart(6, '0')

/** The record that the app keeps of its signed-in user. */
export function userInfo(user: StoredUser): UserInfo {
  const { uid, nick_name, head_img, level, personalize, profile, last_time, jump_invite } = user
  const { alipay, alipay_name, alipay_mobile, wechat, wechat_qr } = user
  const record = { uid, nick_name, head_img, level, personalize, profile, last_time, jump_invite }
  const contacts = { alipay, alipay_name, alipay_mobile, wechat, wechat_qr }
  return { ...record, ...contacts, mobile: privatePhone(user.mobile), invitecode: user.custom_code || systemCode(uid) }
}

const usersByMobile = users.by('mobile')
export const findByMobile = (mobile: string): StoredUser | undefined => (isPhone(mobile) ? usersByMobile(mobile)[0] : undefined)

/** Whom an invitation code leads to, in whatever case it is typed, or his phone number. */
export function findByCode(code: string): StoredUser | undefined {
  const codes = ({ uid, custom_code }: StoredUser) => [custom_code, systemCode(uid)].map((own) => own?.toUpperCase())
  return findByMobile(code) ?? users.all().find((user) => user.mobile && codes(user).includes(code.toUpperCase()))
}

export function userWithMobile(mobile: string): StoredUser {
  const user = findByMobile(mobile)
  if (!user) throw new Refusal('该手机号还没有注册')
  return user
}
export function refuseTaken(mobile: string): void {
  if (findByMobile(mobile)) throw new Refusal('该手机号已经注册')
}

/** Changes some of what is kept of a user, and gives the whole. */
export function changeUser(user: StoredUser, change: Partial<StoredUser>): StoredUser {
  const changed = { ...user, ...change }
  users.put(user.uid, changed)
  return changed
}

/** A new account, kept with its first change. A cancelled one keeps its `uid`, so that nobody ever gets it again. */
export function createUser(mobile: string, nick_name = ''): StoredUser {
  const uid = users.newId()
  return {
    uid,
    nick_name: nick_name || `用户${uid}`,
    head_img: '',
    mobile,
    level: 0,
    personalize: 0,
    jump_invite: 2,
    last_time: newLastTime(),
    registered: now(),
  }
}

/** The new `last_time` signs the user out everywhere else. */
export function setPassword(user: StoredUser, digest: string): StoredUser {
  if (!digest) throw new Refusal('请输入密码')
  return changeUser(user, { password: keepPassword(digest), last_time: newLastTime() })
}

/** Leaves nothing but a name for what others can still see. */
export const cancelUser = (uid: number): void => users.put(uid, { uid, nick_name: '已注销用户', head_img: '', mobile: '', last_time: 0 })
