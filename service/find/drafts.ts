import type { Draft } from '@/api/find/drafts'
import type { ItemFields } from '@/api/find/writing'
import { FindType } from '@/common/codes'
import { isSentAgain, Refusal, type Texts } from '../call'
import { content, day, now, when, type Moment } from '../content'
import { table } from '../data'
import { pictureAddress, withPictures, type PictureSpec } from '../pictures/address'
import { items } from './items'
import { readList } from './publishing'

interface StoredDraft extends Draft {
  fid: number
  uid: number
  type: FindType
  content_imgs: string[]
  create_time: number
}
type SeedDraft = Pick<Draft, 'content' | 'tags' | 'class_id' | 'parent_id'> &
  Moment & { uid: number; type: FindType; title?: string; content_imgs?: PictureSpec[] }

/** So many that only a list that draws what is seen stays quick. */
const many = Array.from({ length: 1000 }, (_, i): SeedDraft => {
  const content = `<p>前台夜班第${1000 - i}天：今晚的零钱罐又多了${(i % 9) + 1}元。</p>`
  return { uid: 60060, type: FindType.post, ago: (i + 1) * (day / 2), content, tags: ['存钱挑战'] }
})
const drafts = table<StoredDraft>('drafts', () =>
  [...content<Omit<SeedDraft, 'uid'>[]>('drafts').map((draft) => ({ ...draft, uid: 60001 })), ...many].map(
    ({ ago, title = '', content, content_imgs = [], ...draft }, i) => [
      i + 1,
      {
        ...{ ...draft, fid: i + 1, create_time: when({ ago }) },
        title: items.get(draft.parent_id ?? 0)?.title ?? title,
        content: withPictures(content),
        content_imgs: content_imgs.map((picture) => pictureAddress(i + 1, picture)),
      },
    ],
  ),
)

const draftsOf = drafts.by('uid')
/** The user's drafts of one kind; the last written stands first. */
export const listDrafts = (uid: number, type: number): StoredDraft[] =>
  draftsOf(uid)
    .filter((draft) => draft.type === type)
    .sort((a, b) => b.create_time - a.create_time || b.fid - a.fid)

/** Nobody else gets at a draft. */
export function findDraft(fid: string, uid: number): StoredDraft {
  const draft = drafts.get(Number(fid))
  if (draft?.uid !== uid) throw new Refusal('草稿不存在')
  return draft
}

/** Without `fid` it is a new one, and also when that one has been published or deleted meanwhile. */
export function keepDraft(uid: number, fields: Partial<Texts<ItemFields>> & { type: string }, fid = ''): void {
  const { title = '', content = '', tags, content_imgs, class_id, parent_id, edu_id } = fields
  const type = Object.values(FindType).find((type) => type === Number(fields.type))
  if (!type) throw new Refusal('不能保存这种草稿')
  const written = {
    ...{ uid, type, title, content },
    ...{ tags: readList<string>(tags, 'string'), content_imgs: readList<string>(content_imgs, 'string') },
    ...{ class_id: Number(class_id) || undefined, parent_id: Number(parent_id) || undefined, edu_id: Number(edu_id) || undefined },
  }
  const [last] = draftsOf(uid, 1)
  const old = drafts.get(Number(fid)) && findDraft(fid, uid)
  if (!old && isSentAgain(written, last, last?.create_time)) return
  const id = old?.fid ?? drafts.newId()
  drafts.put(id, { fid: id, ...written, create_time: now() })
}
/** One that is gone already, or another's, is left alone. */
export function removeDraft(fid: number, uid: number): void {
  if (drafts.get(Number(fid))?.uid === uid) drafts.remove(Number(fid))
}
