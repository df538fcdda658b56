import { randomBytes, scryptSync, timingSafeEqual } from 'node:crypto'
import type { UserInfo } from '@/api/records'
import { md5 } from './md5'
import { content, now } from './content'
import { table } from './data'

export interface StoredUser extends Omit<UserInfo, 'uid' | 'mobile'> {
  uid: number
  nick_name: string
  head_img: string
  last_time: number
  /** In full; replies mask it. */
  mobile: string
  /** Salted and hashed, whatever digest arrived. */
  password?: string
  /** Kept like the password. */
  pay_password?: string
  /** An invitation code of his own choice. */
  custom_code?: string
}

interface SeedUser {
  uid: number
  nick_name: string
  head_img: string
  profile: string
  level: number
}

const hash = (digest: string, salt: string) => scryptSync(digest, salt, 32, { N: 1024 })
/** How a password is kept; it arrives as its MD5 digest. */
export function keepPassword(digest: string): string {
  const salt = randomBytes(12).toString('hex')
  return `${salt}:${hash(digest, salt).toString('hex')}`
}
export function isPassword(digest: string, kept = ''): boolean {
  const [salt = '', expected = ''] = kept.split(':')
  return !!expected && timingSafeEqual(hash(digest, salt), Buffer.from(expected, 'hex'))
}

export const users = table<StoredUser>('users', () => {
  const password = keepPassword(md5('korvani1'))
  return content<SeedUser[]>('users').map(({ uid, nick_name, profile, level }, i) => [
    uid,
    {
      uid,
      nick_name,
      profile,
      head_img: `/picture/avatar/${uid}.svg`,
      mobile: `1300000${String(i + 1).padStart(4, '0')}`,
      level,
      personalize: 0,
      jump_invite: 1,
      last_time: now(),
      password,
    },
  ])
})

/** The sign that the app computes from the same values. Either platform's counts, so that a second browser signs nobody out. */
export const isSign = (sign: string, user: StoredUser, version: string): boolean =>
  ['android', 'ios'].some((platform) => sign === md5(`${platform}${version}${user.uid}${user.last_time}`))

/** The invitation code that every user has; no two users share one. */
export const systemCode = (uid: number): string => ((uid * 1_234_567_891) % 36 ** 6).toString(36).toUpperCase().padStart(6, '0')

/** The record that the app keeps of its signed-in user. */
export const userInfo = ({ password: _, pay_password: _pay, custom_code, mobile, ...user }: StoredUser): UserInfo => ({
  ...user,
  invitecode: custom_code || systemCode(user.uid),
  mobile: mobile.replace(/^(\d{3})\d{4}/, '$1****'),
})
