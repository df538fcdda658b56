import type { ListedDraft } from '@/api/find/drafts'
import { ask, tellFailure } from '@/common/ajax'
import { FindState, FindType } from '@/common/codes'
import { setMark } from '@/common/marks'
import { openPage, type QueryValues } from '@/platform/page-stack'
import { lastChange } from './lastChange'

/** What the sheets behind "more" need to know of an item. */
export interface ItemInfo {
  fid: number
  uid: number
  type: FindType
  is_good?: number
  /** Of an answer: its question. */
  parent_id?: number
}

const editors: Record<FindType, [path: string, query?: QueryValues]> = {
  [FindType.article]: ['/pages/find/writeArticle/writeArticle', { modify: 'article' }],
  [FindType.post]: ['/pages/find/post/post'],
  [FindType.question]: ['/pages/find/ask/ask'],
  [FindType.answer]: ['/pages/find/addAnswer/addAnswer'],
}
export function editItem({ type, fid }: ItemInfo): Promise<unknown> {
  const [path, query] = editors[type]
  return openPage(path, { fid, ...query })
}
/** Goes on with a draft; an answer shows the title of its question at once. */
export function openDraft({ type, fid, title }: ListedDraft): void {
  const [path] = editors[type] ?? []
  if (path) void openPage(path, { title: type === FindType.answer ? title : undefined, draftId: fid })
}

/** Tells whether the item is gone. */
export async function deleteItem({ fid }: ItemInfo): Promise<boolean> {
  try {
    await ask('/faxian/faxiandel', { fid })
    lastChange.value = { fid, state: FindState.deleted }
    return true
  } catch (error) {
    tellFailure(error, '删除失败')
    return false
  }
}

/** Marks the item as good, or takes that back. */
export async function featureItem({ fid, is_good }: ItemInfo): Promise<void> {
  await setMark('/faxian/setGood', { fid }, !!is_good)
  lastChange.value = { fid, is_good: is_good ? 0 : 1 }
}
