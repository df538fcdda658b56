import type { LiveRecord, LiveState } from '@/api/edudata/live'
import { content, when, type Moment } from './content'
import { table } from './data'
import { pictureAddress, type PictureSpec } from './pictures/address'

export interface Live extends Moment {
  live_id: number
  title: string
  introduce: string
  intro: string
  live_state: LiveState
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

/** Who wants to be reminded of which broadcast. */
export const reminders = table<{ time: number }, [uid: number, live_id: number]>('reminders')

export function startOf(live: Live): Date {
  const start = new Date(when(live) * 1000)
  const [hour, minute] = live.clock?.split(':').map(Number) ?? [start.getHours(), start.getMinutes() < 30 ? 0 : 30]
  start.setHours(hour!, minute, 0, 0)
  return start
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
  const { live_id, title, introduce, live_state, picture, remind_num } = live
  return { live_id, title, introduce, live_state, remind_num, img_list: pictureAddress(`live${live_id}`, { ...picture, kind: 'book' }) }
}
