import { watch } from 'vue'
import type { MorningReadingItem } from '@/api/records'
import { loadAudio, onAudio, onPhoneCall, pauseAudio, playAudio, seekAudio } from '@/platform/audio'
import { openPage } from '@/platform/page-stack'
import { ask } from './ajax'
import type { AudioItem } from './audio-items'
import { formatSeconds, getMmSs } from './filters'
import { $showTips } from './methods'
import { store } from './store'

// The one player of the app. Pages fill the playlist and call what stands here; the store tells what plays.

/** Starts the chosen item, or pauses what plays. `force` starts it even while another one plays. */
export function operation(force = false): void {
  if (!store.paused && (store.renderIsPlay || !force)) return pause()
  store.stopDelete = true
  void start()
}
function pause(): void {
  store.paused = store.n_pause = true
  void pauseAudio()
}
/** An item that is loaded already goes on from where it is. */
async function start(): Promise<void> {
  store.paused = false
  const goesOn = store.renderIsPlay
  if (!goesOn) store.set_playinfo(store.audio)
  try {
    await (goesOn ? playAudio() : loadAudio(store.playinfo))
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
  if (length === 1) return $showTips('当前播放列表只有一节课程', 1000)
  store.stopDelete = true
  playRow((store.renderIndex + step + length) % length)
}
/** Moves by some seconds within the item that plays. */
export const step = (seconds: number): void => seek(store.playinfo.current_value + seconds)
export function seek(seconds: number): void {
  if (store.renderIsPlay) void seekAudio(seconds)
}

/** Makes these items the playlist and plays one of them; a tap on the one that plays pauses it. */
export function playList(items: AudioItem[], index: number): void {
  store.set_audiolist({ data: items, status: false })
  store.set_renderIndex(index)
  operation(true)
}
export const playReadings = (readings: MorningReadingItem[], index: number): void =>
  playList(
    readings.map(({ edu_id, title, content_audio, img, content_time }) => ({
      edu_id,
      title,
      src: content_audio,
      coverImgUrl: img,
      time: getMmSs(content_time),
      study: '听书',
      toMRDetail: true,
    })),
    index,
  )
/** Adds a lesson to the playlist and starts it. The lesson that is chosen already stays as it is, unless the user may hear more of it now. */
export function playLesson(lesson: AudioItem): void {
  const listed = store.audiolist.find(({ edu_id }) => edu_id === lesson.edu_id)
  if (listed) Object.assign(listed, lesson)
  else store.set_audiolist({ data: [lesson], status: true })
  if (store.audio.edu_id === lesson.edu_id && store.audio.originalSrc === lesson.src) return
  store.set_audio(lesson)
  operation(true)
}

/** The page fetches the lesson and its course. */
export const openAudioLesson = (edu_id: number) => openPage('/pages/index/audioDetail/audioDetail', { edu_id, type: 2 })

/** When playback is to stop, by the clock: a phone that slept must not play longer. */
let sleepAt = Infinity
let sleepTimer: ReturnType<typeof setTimeout> | undefined
/** Pauses after some milliseconds; without them it cancels. */
export function setSleepTimer(delay?: number): void {
  clearTimeout(sleepTimer)
  sleepAt = delay ? Date.now() + delay : Infinity
  if (delay) sleepTimer = setTimeout(sleep, delay)
}
function sleep(): void {
  setSleepTimer()
  if (!store.paused) pause()
}

/** Whose finished lessons have been told of in this run. */
const recorded = new Set<string>()
function recordStudy(): void {
  const item = store.audiolist.find(({ edu_id }) => edu_id === store.playinfo.edu_id)
  const record = `${store.userinfo.uid} ${item?.edu_id}`
  if (!item || recorded.has(record)) return
  recorded.add(record)
  ask('/edudata/xuexijilu', { task_id: item.task_id }).catch(() => {})
}

onAudio({
  length: (seconds) => store.set_playinfo({ duration: formatSeconds(seconds), duration_value: seconds }),
  time(seconds) {
    store.set_playinfo({ current: formatSeconds(seconds), current_value: seconds })
    if (Date.now() >= sleepAt) sleep()
  },
  play() {
    store.paused = store.n_pause = false
  },
  pause() {
    store.paused = true
  },
  ended() {
    store.paused = true
    store.set_playinfo({ current: '00:00', current_value: 0 })
    recordStudy()
    if (store._continue) changeplay(1)
  },
  /** Where a download can't be played, its network address takes over. */
  error() {
    const { src, originalSrc } = store.playinfo
    if (src !== originalSrc) {
      store.set_playinfo({ src: originalSrc })
      void loadAudio(store.playinfo)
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

/** What has left the playlist, such as the trial of a course bought since, falls silent. */
watch(
  () => !store.paused && !store.audiolist.some(({ edu_id }) => edu_id === store.playinfo.edu_id),
  (isLost) => isLost && void pauseAudio(),
)
