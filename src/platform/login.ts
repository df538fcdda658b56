import { $md5 } from '@/common/utils'
import { standIn } from './stand-in'
import { readStorage, writeStorage } from './storage'

export type Provider = 'weixin' | 'apple'
export interface Authorisation {
  openid: string
  /** Shows the service that the account behind the `openid` is the user's. */
  credential: string
  /** What the provider tells of the user, as JSON text. */
  profile: string
}

const names = { weixin: '微信登录', apple: 'Apple登录' }

/** Signs in with the phone's WeChat or Apple account. Rejects when the user or the provider refuses. */
export async function authorise(provider: Provider): Promise<Authorisation> {
  const outcome = await standIn(names[provider])
  if (outcome !== 'success') throw new Error(`${names[provider]}: ${outcome}`)
  // This browser's account in the trial: only who holds the credential can name the `openid` that belongs to it.
  const key = `standIn.${provider}`
  const credential = readStorage(key) || Array.from(crypto.getRandomValues(new Uint32Array(4)), (part) => part.toString(36)).join('')
  writeStorage(key, credential)
  return { openid: $md5(provider + credential), credential, profile: JSON.stringify({ nickname: '小满' }) }
}
