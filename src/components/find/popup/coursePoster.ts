import type { CourseRecord } from '@/api/course/records'
import { regFenToYuan } from '@/common/filters'
import { drawPoster, type PosterItem } from '@/common/poster'

/** What has no price, such as a morning reading, isn't for sale. */
export type PosterCourse = Pick<CourseRecord, 'img_info' | 'img_list' | 'title' | 'introduce'> & { price?: number }

const width = 650
const height = 800
const side = Math.round(0.23 * width)
const codeAt = { x: Math.round(0.05 * width), y: Math.round(height - 0.27 * width) }
const logo = 12
const orange = '#e18034'

/** The poster that invites to a course; its QR code holds the link. */
export function drawCoursePoster({ img_info, img_list, title, introduce, price }: PosterCourse, link: string): Promise<Blob> {
  const disc = { kind: 'box', y: 578, width: 28, height: 28, radius: 14, color: '#000' } as const
  const offer: PosterItem[] = [
    { kind: 'box', x: 20, y: 486, width: 106, height: 28, radius: 6, color: orange },
    { kind: 'text', text: '限时优惠', x: 72, y: 500, size: 24, color: '#fff', align: 'center' },
    { kind: 'text', text: `￥${regFenToYuan(price ?? 0)}`, x: 132, y: 500, size: 24, color: orange },
  ]
  const items: PosterItem[] = [
    { kind: 'picture', src: img_info, x: 0, y: 0, width, height: 0.4 * height },
    { kind: 'text', text: title, x: 20, y: 360, size: 32, bold: true, width: width - 100, lines: 1 },
    { kind: 'text', text: introduce, x: 20, y: 410, size: 24, color: 'rgb(0 0 0 / 0.8)', width: width - 100, lines: 2, lineHeight: 36 },
    ...(price === undefined ? [] : offer),
    { kind: 'box', x: 0, y: 0.74 * height, width, height: 0.26 * height, color: '#fafafa' },
    { ...disc, x: -14 },
    { ...disc, x: width - 14 },
    { kind: 'code', text: link, ...codeAt, side },
    { kind: 'picture', src: img_list, x: codeAt.x + (side - logo) / 2, y: codeAt.y + (side - logo) / 2, width: logo, height: logo },
    { kind: 'text', text: 'Korvani学员', x: 210, y: 660, size: 24 },
    { kind: 'text', text: '邀你一起进阶', x: 210, y: 716, size: 24 },
    { kind: 'text', text: '长按识别二维码订阅大咖好课', x: 210, y: 750, size: 24 },
  ]
  return drawPoster(document.createElement('canvas'), { width, height }, items)
}
