import type { DraftsApi } from '@/api/find/drafts'
import { paged, type Routes } from '../../call'
import { findDraft, keepDraft, listDrafts, removeDraft } from '../drafts'
import { readList } from '../publishing'

export const draftsRoutes: Routes<DraftsApi> = {
  '/Faxiandata/drafts': ({ type, ...page }, { me }) => {
    const { list, total } = paged(listDrafts(me().uid, Number(type)), page)
    return { total, list: list.map(({ content_imgs, ...draft }) => ({ ...draft, images: content_imgs })) }
  },
  '/Faxiandata/draftsinfo': ({ fid }, { me }) => ({ details: findDraft(fid, me().uid) }),
  '/Faxian/publishdrafts': (fields, { me }) => {
    keepDraft(me().uid, fields)
    return {}
  },
  '/faxian/updatedrafts': ({ fid, ...fields }, { me }) => {
    keepDraft(me().uid, fields, fid)
    return {}
  },
  '/faxian/draftsdel': ({ ids }, { me }) => {
    const { uid } = me()
    for (const fid of readList<number>(ids)) removeDraft(fid, uid)
    return {}
  },
}
