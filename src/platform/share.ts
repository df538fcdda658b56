import { standIn } from './stand-in'

/** Where a phone shares to: WeChat's chats and its timeline, and QQ. */
export const shareTargets = { chat: '微信好友', moments: '朋友圈', qq: 'QQ' } as const
export type ShareTarget = keyof typeof shareTargets

/** A card that leads to a page, or a picture alone. */
export type ShareContent = { link: string; title: string; summary: string; picture: string } | { picture: string }

/** False when the user gave up; rejects when the phone couldn't share. */
export async function share(target: ShareTarget, content: ShareContent): Promise<boolean> {
  const outcome = await standIn(`分享到${shareTargets[target]}`, 'link' in content ? [content.title, content.summary, content.link] : [])
  if (outcome === 'failure') throw new Error('The phone could not share')
  return outcome === 'success'
}
