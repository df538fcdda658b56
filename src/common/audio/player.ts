import { computed, watch } from 'vue'
import type { MorningReadingItem } from '@/api/course/records'
import { loadAudio, onAudio, onPhoneCall, pauseAudio, playAudio, seekAudio } from '@/platform/audio'
import { openPage, type QueryValues } from '@/platform/page-stack'
import { $showTips } from '@/platform/toast'
import { formatSeconds } from '../filters'
import { store } from '../store'
import { recordStudy } from '../study'
import { readingAudio, type AudioItem } from './items'

// The one player of the app. Pages fill the playlist and call what stands here; the store tells what plays.

/** What players show: the loaded item and how far it has come, or the chosen one that waits. */
export const shown = computed(() => (store.renderIsPlay ? store.playinfo : store.audio))
export const isPlaying = computed(() => store.renderIsPlay && !store.paused)
/** The playlist's entry of what players show. */
export const shownItem = computed(() => store.audiolist.find(({ edu_id }) => edu_id === shown.value.edu_id))
/** Whether this item is the one that is heard. */
export const plays = (edu_id?: number): boolean => isPlaying.value && Number(edu_id) === store.audio.edu_id

/** Starts the chosen item, or pauses what plays. `force` starts it even while another one plays, `from` a place in seconds. */
export function operation(force = false, from?: number): void {
  if (!store.paused && (store.renderIsPlay || !force)) return pause()
  store.stopDelete = true
  void start(from)
}
export function pause(): void {
  if (store.paused) return
  store.paused = store.n_pause = true
  void pauseAudio()
}
let fellBack = false
/** An item that is loaded already goes on from where it is. */
async function start(from?: number): Promise<void> {
  store.paused = store.n_pause = fellBack = false
  const goesOn = store.renderIsPlay
  if (!goesOn) store.set_playinfo(store.audio)
  try {
    await (goesOn ? playAudio() : loadAudio(store.playinfo, from))
  } catch {
    store.paused = true
  }
}

/** Starts a row of the playlist. */
export function playRow(index: number): void {
  store.set_renderIndex(index)
  void start()
}
/** The next item for 1, the previous one for -1; the playlist goes round. */
export function changeplay(step: 1 | -1): void {
  const { length } = store.audiolist
  if (length < 2) return $showTips('当前播放列表只有一节课程', 1000)
  store.stopDelete = true
  playRow((store.renderIndex + step + length) % length)
}
/** Moves within the item that is loaded. */
export function seek(seconds: number): void {
  if (!store.renderIsPlay) return
  const place = Math.min(Math.max(0, seconds), store.playinfo.duration_value)
  tellTime(place)
  void seekAudio(place)
}
const tellTime = (seconds: number) => store.set_playinfo({ current: formatSeconds(seconds), current_value: seconds })

/**
 * Makes these items the playlist and plays one of them; a tap on the one that plays pauses it.
 * A downloaded one is listed with the network's address: its file is there for one user alone, and the playlist outlives him.
 */
export function playList(items: AudioItem[], index: number): void {
  const data = items.map(({ originalSrc, ...item }) => ({ ...item, src: originalSrc ?? item.src }))
  store.set_audiolist({ data, status: false })
  store.set_renderIndex(index)
  operation(true)
}
export const playReadings = (readings: MorningReadingItem[], index: number): void => playList(readings.map(readingAudio), index)
/** Adds a lesson to the playlist and starts it. The one that the player has already stays as it is, unless the user may hear more of it now. */
export function playLesson(lesson: AudioItem): void {
  const listed = store.audiolist.find(({ edu_id }) => edu_id === lesson.edu_id)
  if (listed) Object.assign(listed, lesson)
  else store.set_audiolist({ data: [lesson], status: true })
  const { edu_id, current_value } = store.playinfo
  const wasChosen = store.audio.edu_id === lesson.edu_id
  store.set_audio(lesson)
  if (!wasChosen || !store.renderIsPlay) operation(true, edu_id === lesson.edu_id ? current_value : 0) // a trial is the beginning of its lesson
}

const leavePlaylist = (leaves: (item: AudioItem) => boolean): void =>
  store.audiolist.filter(leaves).forEach(({ edu_id }) => store.remove_audiolist(edu_id))
/** Takes the trials of a course that is the user's own now out of the playlist, or all trials when several courses are. */
export const dropTrials = (course?: number): void => leavePlaylist(({ trialOf }) => !!trialOf && (!course || trialOf === course))

/**
 * Opens an item's own page. `open` may put it in the place of the one that is there. What the player has comes with `fromPlayer`: by
 * the time the page is there, it may hold another item.
 */
export function openAudio(item: AudioItem, open: (path: string, query: QueryValues) => unknown = openPage): void {
  const { edu_id, toMRDetail } = item
  const fromPlayer = edu_id === shown.value.edu_id ? item : undefined // a record, since the address can be shared
  if (toMRDetail) void open('/pages/index/morningReadDetail/morningReadDetail', { edu_id, fromPlayer })
  else void open('/pages/index/audioDetail/audioDetail', { edu_id, type: 2, fromPlayer })
}

onAudio({
  length: (seconds) => store.set_playinfo({ duration: formatSeconds(seconds), duration_value: seconds }),
  time: tellTime,
  play() {
    store.paused = store.n_pause = false
  },
  pause() {
    store.paused = true
  },
  ended() {
    store.paused = true
    tellTime(0)
    if (shownItem.value && !shownItem.value.trialOf) recordStudy(shownItem.value)
    if (store._continue) changeplay(1)
  },
  /** Between the network's address and the user's download, the other one takes over; so does an address that was signed since. */
  error() {
    const { edu_id, src, current_value } = store.playinfo
    const other = [...store.audiolist, ...store.downloadAudioList].find((item) => item.edu_id === edu_id && item.src !== src)?.src
    if (other && !fellBack) {
      fellBack = true
      store.set_playinfo({ src: other })
      void loadAudio(store.playinfo, current_value)
      return
    }
    store.paused = true
    $showTips('音频播放错误')
  },
  key(key) {
    if (key === 'previous' || key === 'next') changeplay(key === 'next' ? 1 : -1)
    else if (store.paused === (key === 'play')) operation()
  },
})

let interrupted = false
onPhoneCall((calling) => {
  if (calling && !store.paused) {
    interrupted = true
    void pauseAudio()
  }
  if (calling) return
  if (interrupted && !store.n_pause) void playAudio()
  interrupted = false
})

/** A user's lessons leave with him; readings are free for all. */
watch(
  () => store.userinfo.uid,
  (_, former) => former && leavePlaylist(({ toMRDetail }) => !toMRDetail),
  { flush: 'sync' },
)
/** What has left the playlist, such as the trial of a course bought since, falls silent. */
watch(
  () => !store.paused && !store.audiolist.some(({ edu_id }) => edu_id === store.playinfo.edu_id),
  (isLost) => isLost && void pauseAudio(),
)
