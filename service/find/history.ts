import type { HistoryEntry, HistoryGroup } from '@/api/find/items'
import { BrowsingType, FindType } from '@/common/codes'
import { visitsOf } from '../app/marks'
import { paged } from '../call'
import { dateText } from '../content'
import { countFans, findKnown } from '../people/users'
import { isPublic, items, writtenBy } from './items'

const names: Partial<Record<BrowsingType, HistoryEntry['type']>> = {
  [BrowsingType.article]: '文章',
  [BrowsingType.answer]: '回答',
  [BrowsingType.question]: '问题',
  [BrowsingType.user]: '个人主页',
}

const countAnswers = (uid: number) => writtenBy(uid).filter(({ type }) => type === FindType.answer).length

function entryOf(type: BrowsingType, id: number): HistoryEntry | undefined {
  const name = names[type]
  if (name === '个人主页') {
    const user = findKnown(id)
    return user && { type: name, info_id: id, title: user.nick_name, likeNum: countFans(id), askNum: countAnswers(id) }
  }
  const item = name && items.get(id)
  if (!item || !isPublic(item)) return
  const { title, content_words, collection_num = 0, answer_num = 0 } = item
  const more = name === '问题' ? { likeNum: collection_num, askNum: answer_num } : { cont: content_words }
  return { type: name, info_id: id, title, ...more }
}

/** What a user has looked at in the community, the latest first; ten things a page, by days. */
export function listHistory(uid: number, page: string): HistoryGroup[] {
  const seen = visitsOf(uid).flatMap(({ type, obj_id, time }) => {
    const entry = entryOf(type, Number(obj_id))
    return entry ? [{ day: dateText(time), entry }] : []
  })
  const days: HistoryGroup[] = []
  for (const { day, entry } of paged(seen, { page }).list) {
    if (days.at(-1)?.time !== day) days.push({ time: day, list: [] })
    days.at(-1)!.list.push(entry)
  }
  return days
}
