import type { ItemFields } from '@/api/find/writing'
import { FindType } from '@/common/codes'
import { decode, getImgs, getTags, getText, getUsers } from './changeLabel'
import type { FindKind } from './useFindDetail'

// What the four pages that write to the community have in common, and what each of them asks for.

export interface WriterForm {
  title: string
  /** As it is saved, markers and pictures included. */
  content: string
  /** The topics that it is filed under. */
  topic: string[]
  /** The pictures beside a post. */
  pictures: string[]
  sort?: { class_id: number; class_name: string }
  /** The question that is answered. */
  parent_id?: number | string
  /** The course in whose community it is to stand. */
  edu_id?: number | string
}
export const emptyForm = (): WriterForm => ({ title: '', content: '', topic: [], pictures: [] })

/** Words, markers or pictures; blanks of any kind are none. */
const hasContent = ({ content }: WriterForm): boolean => !!decode(getText(content)).trim() || /<img/i.test(content)

type Check = [fails: (form: WriterForm, isSending: boolean) => boolean, text: string]
export interface Writer {
  type: FindType
  heading: string
  /** A field for the title; an answer has that of its question. */
  titleHint?: string
  hint: string
  /** A grid of pictures beside the text, in place of pictures in it. */
  hasGrid?: boolean
  hasSort?: boolean
  hasTopics?: boolean
  /** The first that fails is told. */
  checks: Check[]
  /** Something that the user would lose by leaving. */
  holds: (form: WriterForm) => boolean
  /** The user's own items of this kind, where he lands afterwards; otherwise he goes back. */
  list?: string
  updated: string
}

const isSending: Check = [(_, sending) => sending, '不能重复发布']
/** The markup of five letters in a paragraph is twelve long. */
const isShort: Check = [(form) => !hasContent(form) || form.content.length < 12, '内容最少输入5个字符']
const hasNoTopic = ({ topic }: WriterForm) => !topic.length

export const writers: Record<FindKind, Writer> = {
  article: {
    type: FindType.article,
    heading: '写文章',
    titleHint: '请输入标题',
    hint: '请输入内容',
    hasTopics: true,
    checks: [
      [({ title }) => title.trim().length < 5 || title.length > 30, '输入的标题为5到30的字符'],
      isShort,
      [hasNoTopic, '至少添加一个话题'],
      isSending,
    ],
    holds: (form) => !!form.title || hasContent(form),
    list: '/pages/find/my/article/article',
    updated: '修改成功',
  },
  post: {
    type: FindType.post,
    heading: '发帖子',
    hint: '分享你此刻的想法',
    hasGrid: true,
    hasTopics: true,
    checks: [isShort, [hasNoTopic, '至少添加一个话题']],
    holds: (form) => !!form.pictures.length || hasContent(form),
    list: '/pages/find/my/post/post',
    updated: '发布成功',
  },
  question: {
    type: FindType.question,
    heading: '提问',
    titleHint: '请写下您的问题并以问号结尾',
    hint: '请填写问题相关描述信息（选填）',
    hasSort: true,
    hasTopics: true,
    checks: [
      isSending,
      [({ title }) => !title.trim(), '问题不能为空'],
      [({ title }) => title.trim().length < 5, '问题不能小于5个字'],
      [({ title }) => title.length > 30, '问题不能大于30个字'],
      [({ sort }) => !sort, '请选择分类'],
      [hasNoTopic, '话题至少添加一个'],
    ],
    holds: (form) => !!form.title || !!form.topic.length || !!form.sort || hasContent(form),
    list: '/pages/find/my/answer/answer',
    updated: '发布成功',
  },
  answer: {
    type: FindType.answer,
    heading: '添加回答',
    hint: '填写回答内容',
    checks: [[(form) => !hasContent(form), '内容不能为空']],
    holds: hasContent,
    updated: '发布成功',
  },
}

/** What is sent for a form; a draft doesn't tell whom it names. Changed posts and questions say their type again, other kinds don't. */
export function writerFields(kind: FindKind, form: WriterForm, isDraft = false): ItemFields {
  const { title, topic, pictures, sort, parent_id, edu_id } = form
  const content = hasContent(form) ? form.content : ''
  const text = {
    content,
    content_words: getText(content),
    content_imgs: JSON.stringify(kind === 'post' ? pictures : getImgs(content)),
    ...(!isDraft && { cont_topic: JSON.stringify(getTags(content)), cont_ant: JSON.stringify(getUsers(content)) }),
  }
  const tags = JSON.stringify(topic)
  return {
    article: { ...text, title, tags },
    post: { type: FindType.post, ...text, tags, edu_id },
    question: { type: FindType.question, ...text, title, tags, class_id: sort?.class_id ?? 0, edu_id },
    answer: { ...text, title, parent_id },
  }[kind]
}
