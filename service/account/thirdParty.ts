import type { ThirdParty } from '@/api/account'
import { isNickName } from '@/common/nickname'
import type { Provider } from '@/platform/login'
import { Refusal, type Texts } from '../call'
import { md5 } from '../md5'
import { users, type StoredUser } from './users'

export const isProvider = (type: string): type is Provider => type === 'weixin' || type === 'apple'

/** Confirms with the provider that an account is the user's; in the trial only who holds the credential can name its `open_id`. */
export function provenAccount({ type, open_id, credential }: Texts<ThirdParty>): Pick<ThirdParty, 'type' | 'open_id'> {
  if (!isProvider(type) || !credential || md5(type + credential) !== open_id) throw new Refusal('授权已失效，请重新登录')
  return { type, open_id }
}

const usersBy = { weixin: users.by('weixin'), apple: users.by('apple') }
/** Whom the account signs in; at most one user. */
export const userOfAccount = ({ type, open_id }: Pick<ThirdParty, 'type' | 'open_id'>): StoredUser | undefined => usersBy[type](open_id)[0]

/** The name that the provider knows the user by; empty when it can't be a nickname here. */
export function nameFrom(profile: string): string {
  try {
    const { nickname } = JSON.parse(profile) as { nickname?: unknown }
    return typeof nickname === 'string' && isNickName(nickname) ? nickname : ''
  } catch {
    return ''
  }
}
