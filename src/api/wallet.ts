import type { Call } from './types'

export interface WalletApi {
  /** `paypwd` is the MD5 digest of the six digits. */
  '/wallet/editpaypwd': Call<{ code: string; paypwd: string }>
}
