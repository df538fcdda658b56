import type { FindItem } from '@/api/find/items'
import { openPage, type QueryValues } from '@/platform/page-stack'
import { replaceImgs } from './changeLabel'
import { FindType } from '@/common/codes'
import { $judgeLogin } from '@/common/user'

const pages: Record<FindType, string> = {
  [FindType.article]: 'newsDetail',
  [FindType.post]: 'communityDetail',
  [FindType.question]: 'askDetail',
  [FindType.answer]: 'answerDetail',
}
/** The detail page of a community item of this type. */
export const itemPage = (type: FindType): string | undefined => pages[type] && `pages/find/listDetails/${pages[type]}/${pages[type]}`

/** Gives false when items of this type have no page. */
export function openItem(type: FindType, fid: number, query?: QueryValues): boolean {
  const page = itemPage(type)
  if (page) void openPage(`/${page}`, { id: fid, ...query })
  return !!page
}

export const openHomepage = (uid: number): void => void openPage('/pages/find/homepage/homepage', { id: uid })

/** The page that invites people to answer a question. */
export function openInvitations(fid?: number, tags?: { tag_id: number }[]): void {
  if ($judgeLogin()) void openPage('/pages/find/inviteAnswers/inviteAnswers', { fid, tags: tags?.map(({ tag_id }) => tag_id).join() })
}

/** A received item as lists show it; not every list sends all fields or names them alike. */
export const toFindItem = ({ like_state, slogan, ...item }: FindItem & { like_state?: boolean; slogan?: string }): FindItem => ({
  ...item,
  content: replaceImgs(item.content ?? '', 'span'),
  profile: item.profile || slogan || '',
  like_status: item.like_status ?? like_state ?? false,
})

/** The picture service's small form of a picture. */
export const thumbnail = (address: string): string => `${address}?imageView2/0/format/jpg/q/50`
