import type { Call } from './types'

export interface WalletApi {
  /** In fen: the balance that buys goods of the app on this platform, and the one that shops have given. */
  '/wallet/amount': Call<{ system: 'android' | 'ios' }, { vantel: number; shop: number }>
  /** Whether the user has a pay password. */
  '/wallet/ispaypwd': Call<object, { state: boolean }>
  /** `paypwd` is the MD5 digest of the six digits. */
  '/wallet/editpaypwd': Call<{ code: string; paypwd: string }>
}
