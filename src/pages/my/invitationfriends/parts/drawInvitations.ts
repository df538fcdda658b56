import { ask, AskError, dropIfLeft } from '@/common/ajax'
import { cutText } from '@/common/filters'
import { drawPoster, type PosterItem } from '@/common/poster'
import { store } from '@/common/store'

/** In the order of their names. */
const grounds = Object.values(import.meta.glob<string>('./*.svg', { import: 'default', eager: true, query: '?url' }))
const size = { width: 720, height: 1200 }

/** The posters and the links in them. Where the service gave none, the poster has no QR code. */
export interface Invitations {
  posters: Blob[]
  links: string[]
}

/** What stands on a poster. A name longer than ten signs is cut, though not through an emoji. */
export function invitationItems(ground: string, { head_img, nick_name = '' }: typeof store.userinfo, code?: string): PosterItem[] {
  const name = nick_name.length > 10 ? `${cutText(nick_name, 10)}...` : nick_name
  return [
    { kind: 'picture', src: ground, x: 0, y: 0, ...size },
    { kind: 'picture', src: head_img, x: 26, y: 1040, width: 118, height: 118, round: true },
    { kind: 'text', text: name, x: 166, y: 1056, size: 26, color: '#fff' },
    ...(code ? [{ kind: 'picture', src: `data:image/png;base64,${code}`, x: 578, y: 1042, width: 116, height: 116 } as const] : []),
  ]
}

/** Draws the user's invitations, or gives those that were drawn for him before. */
export async function drawInvitations(): Promise<Invitations> {
  if (store.shareImgList.length) return { posters: store.shareImgList, links: store.shareUrlList }
  const user = store.userinfo
  if (!user.uid) throw new AskError('请先登录', undefined)
  const codes: { qrcode?: string; invitelink?: string }[] = []
  let failure: unknown
  for (const i of grounds.keys()) {
    const code = await ask('/usersdata/qrcode', { type: i ? 2 : 1 }).catch((error: unknown) => void (failure = error))
    codes.push(code ?? {})
  }
  if (!codes.some(({ qrcode }) => qrcode)) throw failure ?? new AskError('', undefined)

  const draw = (ground: string, i: number) =>
    drawPoster(document.createElement('canvas'), size, invitationItems(ground, user, codes[i]!.qrcode))
  const posters = await Promise.all(grounds.map(draw))
  dropIfLeft(user.uid)
  const links = codes.map(({ invitelink = '' }) => invitelink)
  const isWhole = codes.every(({ qrcode, invitelink }) => qrcode && invitelink)
  if (isWhole && user === store.userinfo) Object.assign(store, { shareImgList: posters, shareUrlList: links })
  return { posters, links }
}
