import type { UploadApi } from '@/api/upload'
import type { Routes } from '../call'
import { uploadToken } from '../uploads'

export const uploadRoutes: Routes<UploadApi> = {
  '/api/qiniutoken': (_, { me }) => ({ token: uploadToken(me().uid) }),
}
