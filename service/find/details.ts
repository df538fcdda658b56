import type { FindDetail } from '@/api/find/details'
import { CollectionType, FindType } from '@/common/codes'
import { users } from '../account/users'
import { collections, dislikes, follows, LikeType } from '../app/marks'
import { Refusal } from '../call'
import { courseRecord, findCourse } from '../course/catalog'
import { isMember, learnersOf, owns } from '../order/purchases'
import { profiles } from '../people/profiles'
import { similarTo } from './feeds'
import { questionClasses } from './publishing'
import { answersTo, findItem, isPublic, isShownTo, items, itemOf, topics, type StoredItem } from './items'

/** The beginning of a text, up to the end of a paragraph. */
const beginning = (html: string) => html.slice(0, html.indexOf('</p>') + 4)

/** What is hidden doesn't go out: its author alone always gets the whole. */
function shownTo(item: StoredItem, viewer: number): Pick<StoredItem, 'content' | 'content_imgs'> & { isMasked: boolean } {
  const { uid, content, content_imgs, is_vip, try_content = '', is_hide_content, edu_id = 0 } = item
  const whole = { content, content_imgs, isMasked: false }
  if (uid === viewer) return whole
  if (is_vip && !isMember(viewer)) return { ...whole, content: try_content }
  const course = findCourse(edu_id)
  if (!is_hide_content || !course || owns(viewer, course)) return whole
  return { content: beginning(content), content_imgs: content_imgs.slice(0, 1), isMasked: true }
}

export function findDetail(fid: string, viewer = 0): FindDetail {
  const item = itemOf(fid)
  const { uid, type, parent_id, tags = [], is_vip = 0, try_content = '', is_good = 0, is_original = true, edu_id = 0 } = item
  if (!isShownTo(item, viewer)) throw new Refusal('内容不存在')
  const { isMasked, ...shown } = shownTo(item, viewer)
  const { like_status, ...listed } = findItem(item, viewer)
  const question = type === FindType.answer ? items.get(parent_id!) : item
  const own = question && answersTo(question.fid).find((answer) => answer.uid === viewer && isPublic(answer))
  const course = findCourse(edu_id)
  const { collection_num = 0, channel_id = 0 } = item
  return {
    info: {
      ...{ ...listed, ...shown, answer_num: question?.answer_num ?? 0, slogan: profiles.get(uid)?.slogan ?? '' },
      ...{ collection_num, channel_id, parent_id, is_vip, try_content, is_good },
      ...questionClasses.find(({ class_id }) => class_id === item.class_id),
    },
    islike: like_status ? 1 : dislikes.get([viewer, LikeType.item, item.fid]) ? 2 : 0,
    collection: !!collections.get([viewer, CollectionType.item, item.fid]),
    follow: follows.get([viewer, uid]) ? 'Y' : 'N',
    tags: tags.flatMap((tag_id) => topics.get(tag_id) ?? []).map(({ tag_id, name }) => ({ tag_id, name })),
    is_original,
    is_hide_content: isMasked,
    project_info: course && { ...courseRecord(course), buynumber: learnersOf(course) },
    answer_id: own?.fid ?? 0,
  }
}

export function relatedTo(fid: string, viewer?: number) {
  const item = itemOf(fid)
  /** Answers stand for their questions, so each question has one. */
  const questions = new Set([item.parent_id])
  const found: StoredItem[] = []
  for (const id of similarTo(item)) {
    const other = items.get(id)!
    if (!users.get(other.uid) || (other.parent_id && questions.has(other.parent_id))) continue
    questions.add(other.parent_id)
    found.push(other)
    if (found.length === 5) break
  }
  return found.map((other) => {
    const question = other.parent_id ? items.get(other.parent_id) : other
    return { ...findItem(other, viewer), collection_num: other.collection_num ?? 0, answer_num: question?.answer_num ?? 0 }
  })
}
