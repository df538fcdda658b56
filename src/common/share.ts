import { topPage, type Query } from '@/platform/page-stack'
import { readStorage } from '@/platform/storage'
import { ask } from './ajax'
import { PointsTask, type InfoType } from './codes'
import { earn } from './points'
import { store } from './store'

const logo = `${location.origin}${import.meta.env.BASE_URL}icon.svg`

/** What a page gives to share. */
export interface ShareCont {
  title?: string
  summary?: string
  imageUrl?: string
  /** Without one, the page on top is shared. */
  url?: string
  /** The community item whose reprints count. */
  fid?: number
  /** What points are given for. */
  info_id?: number
  info_type?: InfoType
}

/** A page in the app's public web version, with the sharer's invitation code. */
export function publicLink({ path, query }: { path: string; query: Query }): string {
  const { comment: _, ...rest } = query // it opens the sheet for a comment, but who comes by a link reads first
  const pairs = Object.entries(rest).map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(value!)}`)
  const code = readStorage('invite_code') || store.userinfo.invitecode || '' // until the my tab has asked, that of the sign-in
  return `${store.publicPath}${path}?${[...pairs, `shareCode=${code}`].join('&')}`
}
export const shareLink = ({ url }: ShareCont = {}): string => url || publicLink(topPage()!)

/** What a page can't tell, the app's own name and words do. */
export const shareCard = (cont: ShareCont = {}) => ({
  link: shareLink(cont),
  title: cont.title || 'Korvani',
  summary: cont.summary || '学理财、看行情',
  picture: cont.imageUrl || logo,
})

/** Nobody waits for the count, so a failure is nobody's matter. */
export const countReprint = ({ fid }: ShareCont = {}): void => {
  if (fid) void ask('/faxian/reprint', { fid })
}

export async function awardShare({ info_id, info_type }: ShareCont = {}): Promise<void> {
  if (info_id && info_type) await earn(PointsTask.share, info_id, info_type)
}
