import type { Provider } from '@/platform/login'
import type { PlatformName } from '@/platform/system'
import type { Call } from './types'
import type { ThirdParty } from './users'

export interface WalletApi {
  /** The coins that buy goods of the app on this platform, in fen. */
  '/wallet/amount': Call<{ system: PlatformName }, { vantel: number }>
  /** Whether the user has a pay password. */
  '/wallet/ispaypwd': Call<object, { state: boolean }>
  /** `paypwd` is the MD5 digest of the six digits. */
  '/wallet/editpaypwd': Call<{ code: string; paypwd: string }>
  '/wallet/bindStatus': Call<object, { is_bind_weixin: boolean; is_bind_apple: boolean }>
  /** `login_info` is what the provider tells of the user, as JSON text. */
  '/wallet/bindLogin': Call<ThirdParty & { login_info: string }>
  '/wallet/removeBind': Call<{ type: Provider }>
}
