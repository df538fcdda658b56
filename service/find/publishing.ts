import type { ItemFields } from '@/api/find/writing'
import { FindState, FindType, NotifyType, PointsTask } from '@/common/codes'
import { isSentAgain, Refusal, type Texts } from '../call'
import { content, now } from '../content'
import { award } from '../order/points'
import { kindName, notify } from '../messages/messages'
import { answersTo, changeItem, items, itemsOf, liveItem, topics, type StoredItem } from './items'

export const questionClasses = content<{ questionClasses: { class_id: number; class_name: string }[] }>('channels').questionClasses

export const topicsNamed = topics.by('name')
/** The topic of this name; one that isn't there yet comes into being. `type` 3 is a stock. */
export function topicNamed(text: string, type: 1 | 3 = 1) {
  const name = text.trim()
  if (!name) throw new Refusal('请输入话题')
  const found = topicsNamed(name).find((topic) => topic.type === type)
  if (found) return found
  const tag_id = topics.newId()
  const topic = { tag_id, name, type, description: '', browse_num: 0, join_num: 0, recommend: false }
  topics.put(tag_id, topic)
  return topic
}

/** A list that a field brings as JSON text; with `type`, every entry has to be of it. */
export function readList<Item>(text = '[]', type?: 'string' | 'object'): Item[] {
  const fits = (entry: unknown) => !type || (entry !== null && typeof entry === type)
  try {
    const value: unknown = JSON.parse(text)
    if (Array.isArray(value) && value.every(fits)) return value as Item[]
  } catch {}
  throw new Refusal('内容格式错误')
}

/** What an item keeps of what was sent. Its text stays as it came: readers clean it. */
function read(fields: Partial<Texts<ItemFields>>) {
  const tags = readList<string>(fields.tags, 'string').map((name) => topicNamed(name).tag_id)
  const marked = readList<{ id: string }>(fields.cont_topic, 'object').map(({ id }) => Number(id))
  return {
    content: fields.content ?? '',
    content_words: fields.content_words ?? '',
    content_imgs: readList<string>(fields.content_imgs, 'string'),
    tags,
    marked: marked.filter((id) => topics.get(id)),
  }
}
const isEmpty = ({ content_words, content, content_imgs }: Pick<StoredItem, 'content_words' | 'content' | 'content_imgs'>) =>
  !content_words && !content_imgs.length && !/<img/i.test(content)

function refuseBad(type: FindType, item: ReturnType<typeof read>, { title = '', class_id }: Partial<Texts<ItemFields>>): void {
  if (type !== FindType.question && isEmpty(item)) throw new Refusal('内容不能为空')
  if ((type === FindType.article || type === FindType.question) && (title.trim().length < 5 || title.length > 30))
    throw new Refusal('标题为5到30个字')
  if (type === FindType.question && !questionClasses.some((entry) => entry.class_id === Number(class_id))) throw new Refusal('请选择分类')
}

const tasks = { [FindType.article]: PointsTask.writeArticle, [FindType.question]: PointsTask.ask, [FindType.answer]: PointsTask.answer }

/** Nobody reviews here: an item is public at once. */
export function publish(uid: number, type: FindType, fields: Partial<Texts<ItemFields>>): void {
  const item = read(fields)
  refuseBad(type, item, fields)
  const question = type === FindType.answer ? liveItem(fields.parent_id ?? '', uid) : undefined
  if (question && question.type !== FindType.question) throw new Refusal('问题不存在')
  const common = { type, uid, state: FindState.published, title: question?.title ?? fields.title ?? '', is_original: true }
  const edu_id = question?.edu_id ?? (Number(fields.edu_id) || undefined)
  const place = { parent_id: question?.fid, class_id: Number(fields.class_id) || undefined, edu_id }
  const written = { ...common, ...item, ...place }
  const [last] = itemsOf(uid, 1)
  if (isSentAgain(written, last, last?.publish_time)) return
  const fid = items.newId()
  items.put(fid, { fid, ...written, publish_time: now() })
  if (question) changeItem(question, { answer_num: (question.answer_num ?? 0) + 1 })
  if (question) notify(question.uid, NotifyType.answer, uid, '回答了你的问题', { fid: question.fid })
  for (const { id } of readList<{ id: string }>(fields.cont_ant, 'object'))
    notify(Number(id), NotifyType.mention, uid, `在${kindName({ type })}中提到了你`, { fid, content: item.content })
  const task = tasks[type as keyof typeof tasks]
  if (task) award(uid, task)
}

export function update(uid: number, fid: string, fields: Partial<Texts<ItemFields>>): void {
  const old = liveItem(fid, uid)
  if (old.uid !== uid) throw new Refusal('只能修改自己的内容')
  const item = read(fields)
  refuseBad(old.type, item, fields)
  const title = old.type === FindType.answer ? old.title : (fields.title ?? old.title)
  changeItem(old, { ...item, title, class_id: Number(fields.class_id) || old.class_id })
  for (const answer of answersTo(old.fid)) changeItem(answer, { title })
}
