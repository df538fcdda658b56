import type { Draft } from '@/api/find/drafts'
import type { ItemFields } from '@/api/find/writing'
import { Refusal, type Texts } from '../call'
import { now } from '../content'
import { table } from '../data'
import { readList } from './publishing'

interface StoredDraft extends Draft {
  fid: number
  uid: number
  type: number
  create_time: number
}
const drafts = table<StoredDraft>('drafts')
export const draftsOf = drafts.by('uid')

/** Nobody else gets at a draft. */
export function findDraft(fid: string, uid: number): StoredDraft {
  const draft = drafts.get(Number(fid))
  if (draft?.uid !== uid) throw new Refusal('草稿不存在')
  return draft
}

/** Without `fid` it is a new one. */
export function keepDraft(uid: number, fields: Partial<Texts<ItemFields>> & { type?: string }, fid = drafts.newId()): void {
  const { type, title = '', content = '', tags, content_imgs, class_id, parent_id } = fields
  drafts.put(fid, {
    ...{ fid, uid, type: Number(type), title, content, create_time: now() },
    ...{ tags: readList<string>(tags).map(String), content_imgs: readList<string>(content_imgs).map(String) },
    ...{ class_id: Number(class_id) || undefined, parent_id: Number(parent_id) || undefined },
  })
}
export const removeDraft = (fid: number): void => drafts.remove(fid)
