import type { UploadApi } from '@/api/upload'
import type { Routes } from '../call'
import { uploadToken } from '../uploads'

export const upload: Routes<UploadApi> = {
  '/api/qiniutoken': (_, { me }) => ({ token: uploadToken(me().uid) }),
}
