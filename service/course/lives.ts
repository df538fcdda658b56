import type { LiveDetail, LiveRecord, LiveState } from '@/api/course/live'
import { NotifyType } from '@/common/codes'
import { notify } from '../messages/messages'
import { announced } from './announced'
import { findTeacher, videoAddress } from './catalog'
import { content, when, type Moment } from '../content'
import { table } from '../data'
import { follows } from '../app/marks'
import { pictureAddress, type PictureSpec } from '../pictures/address'

interface Live extends Moment {
  live_id: number
  title: string
  introduce: string
  intro: string
  /** The hour to which its day is set. */
  clock?: string
  teacher_id: number
  price: number
  sign_count: number
  remind_num?: number
  edu_ids: number[]
  picture: PictureSpec
  content: string
}
export const lives = content<Live[]>('lives')

/** Who is reminded of which broadcast, and when. */
const reminders = table<{ time: number }, [uid: number, live_id: number]>('reminders')
/** The message comes when the broadcast begins; however often he asks, he gets one. */
export function remind(uid: number, live: Live): void {
  const time = startOf(live).getTime() / 1000
  if (reminders.get([uid, live.live_id])?.time === time) return
  reminders.put([uid, live.live_id], { time })
  notify(uid, NotifyType.system, 0, '你报名的直播开始了', { content: live.title, crt_time: time })
}

function startOf(live: Live): Date {
  const start = new Date((live.in ? announced(live.in) : when(live)) * 1000)
  const [hour, minute] = live.clock?.split(':').map(Number) ?? [start.getHours(), start.getMinutes() < 30 ? 0 : 30]
  start.setHours(hour!, minute, 0, 0)
  return start
}

export const byStart = (a: Live, b: Live): number => startOf(a).getTime() - startOf(b).getTime()

const duration = 2 * 3600_000
export function stateOf(live: Live): LiveState {
  const time = Date.now() - startOf(live).getTime()
  if (time < 0) return '即将开播'
  return time < duration ? '直播进行中' : '已结束'
}

/** Such as 今天 20:00 or 12月5日 20:00. */
export function startText(live: Live): string {
  const start = startOf(live)
  const midnight = new Date().setHours(0, 0, 0, 0)
  const days = Math.floor((start.getTime() - midnight) / 86_400_000)
  const day = { [-1]: '昨天', 0: '今天', 1: '明天' }[days] ?? `${start.getMonth() + 1}月${start.getDate()}日`
  return `${day} ${start.getHours()}:${String(start.getMinutes()).padStart(2, '0')}`
}

export function liveRecord(live: Live): LiveRecord {
  const { live_id, title, introduce, picture, remind_num } = live
  const img_list = pictureAddress(`live${live_id}`, { ...picture, kind: 'book' })
  return { live_id, title, introduce, live_state: stateOf(live), remind_num, img_list }
}

export function liveDetail(live: Live, origin: string, viewer = 0): LiveDetail {
  const { live_id, title, intro, price, sign_count, picture, teacher_id, content } = live
  const live_state = stateOf(live)
  const { nick_name, slogan, profile } = findTeacher(teacher_id)!
  const start = startOf(live)
  return {
    ...{ title, intro, price, sign_count, live_state, content },
    cover2: pictureAddress(`live${live_id}`, { ...picture, title: '' }), // the page's own buttons lie over it
    datetime: startText(live),
    live_time: `${start.getFullYear()}-${start.getMonth() + 1}-${start.getDate()} ${start.toTimeString().slice(0, 8)}`,
    playback: live_state === '已结束' ? `${origin}${videoAddress(live_id)}` : '',
    group_qrcode: '/picture/qr/korvani-service-account.svg',
    userinfo: {
      ...{ nick_name, slogan, profile, account_id: teacher_id },
      head_img: pictureAddress(teacher_id, { kind: 'avatar' }),
      is_follow: !!follows.get([viewer, teacher_id]),
    },
  }
}
