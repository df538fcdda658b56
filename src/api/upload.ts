import type { Call } from './types'

export interface UploadApi {
  /** The object store takes a picture only with a token. */
  '/api/qiniutoken': Call<object, { token: string }>
}
