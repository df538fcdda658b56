import type { MorningReadingItem } from '@/api/course/records'
import { getMmSs } from '../filters'

/** An item of the playlist, or a downloaded one. */
export interface AudioItem {
  edu_id: number
  /** The sound's address, or where its download is kept. */
  src: string
  /** The network's address where `src` is a download. */
  originalSrc?: string
  title: string
  /** The author. */
  singer?: string
  coverImgUrl?: string
  /** Its length as text. */
  time?: string
  /** The same in seconds, where it is to be seen before the player has loaded the item. */
  seconds?: number
  study?: string
  /** A lesson of a training camp; sent with the study record. */
  task_id?: number | string
  /** The course that this is a trial of; missing for what plays whole. */
  trialOf?: number
  /** A morning reading: the mini player opens its own page. */
  toMRDetail?: boolean
}

/** A service may write ids as text; a reading is found again by its number. */
export const readingAudio = ({
  edu_id,
  title,
  content_audio,
  img,
  content_time,
}: Pick<MorningReadingItem, 'edu_id' | 'title' | 'content_audio' | 'img' | 'content_time'>): AudioItem => ({
  edu_id: Number(edu_id),
  title,
  src: content_audio,
  coverImgUrl: img,
  time: getMmSs(content_time),
  seconds: content_time,
  study: '听书',
  toMRDetail: true,
})

/** User id (empty for a guest) to that user's list. */
export type DownloadMap = Record<string, AudioItem[]>

/** An item as the player shows it. Times stand twice: as text, and in seconds. */
export interface PlayInfo {
  edu_id?: number
  src: string
  /** The network's address where `src` is a download. */
  originalSrc: string
  title: string
  singer: string
  coverImgUrl: string
  current: string
  duration: string
  current_value: number
  duration_value: number
}

/** A service can sign its addresses anew with each answer. */
export const isSameSound = (one: string, other: string): boolean => one.split('?')[0] === other.split('?')[0]

export const silence: PlayInfo = {
  src: '',
  originalSrc: '',
  title: '',
  singer: '',
  coverImgUrl: '',
  current: '00:00',
  duration: '00:00',
  current_value: 0,
  duration_value: 100,
}
