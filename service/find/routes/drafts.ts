import type { DraftsApi } from '@/api/find/drafts'
import type { Routes } from '../../call'
import { findDraft, keepDraft } from '../drafts'

export const draftsRoutes: Routes<DraftsApi> = {
  '/Faxian/publishdrafts': (fields, { me }) => {
    keepDraft(me().uid, fields)
    return {}
  },
  '/faxian/updatedrafts': ({ fid, ...fields }, { me }) => {
    keepDraft(me().uid, fields, findDraft(fid, me().uid).fid)
    return {}
  },
  '/Faxiandata/draftsinfo': ({ fid }, { me }) => ({ details: findDraft(fid, me().uid) }),
}
