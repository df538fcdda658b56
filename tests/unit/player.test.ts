// @vitest-environment jsdom
import { nextTick } from 'vue'
import { beforeEach, expect, test, vi } from 'vitest'
import type { MorningReadingItem } from '@/api/course/records'
import { ask } from '@/common/ajax'
import type { AudioItem } from '@/common/audio/items'
import { changeplay, dropTrials, operation, playLesson, playList, playReadings, plays, shown } from '@/common/audio/player'
import { setSleepTimer } from '@/common/audio/timer'
import { store } from '@/common/store'
import { pauseAudio, playAudio, type AudioEvents, type Sound } from '@/platform/audio'
import { toast } from '@/platform/toast'

const phone = vi.hoisted(() => ({
  audio: {} as AudioEvents,
  call: (_calling: boolean) => {},
  loaded: [] as [src: string, from?: number][],
}))
vi.mock('@/platform/audio', () => ({
  onAudio: (events: AudioEvents) => (phone.audio = events),
  onPhoneCall: (tell: typeof phone.call) => (phone.call = tell),
  loadAudio: async ({ src }: Sound, from?: number) => phone.loaded.push([src, from]),
  playAudio: vi.fn(),
  pauseAudio: vi.fn(),
}))
vi.mock('@/common/ajax', () => ({ ask: vi.fn(async () => ({})) }))

const item = (edu_id: number, rest: Partial<AudioItem> = {}): AudioItem => ({
  edu_id,
  src: `/sound/${edu_id}`,
  title: `${edu_id}`,
  ...rest,
})
const loaded = () => phone.loaded.map(([src]) => src)
let user = 0
beforeEach(() => {
  store.changeUserinfo({ uid: ++user })
  store._continue = true
  store.paused = true
  playList([item(1, { task_id: 'a' }), item(2), item(3, { task_id: 'c' })], 0)
  phone.loaded = []
  vi.clearAllMocks()
})

test('the playlist goes round both ways, and on by itself until the user wants it to stop', () => {
  changeplay(-1)
  changeplay(1)
  phone.audio.ended()
  store._continue = false
  phone.audio.ended()
  expect(loaded()).toEqual(['/sound/3', '/sound/1', '/sound/2'])
  expect(store.paused).toBe(true)
})

test('the end of the only item says so and stays silent', () => {
  store.set_audiolist({ data: [item(1)], status: false })
  phone.audio.ended()
  expect([toast.value?.text, store.paused, loaded()]).toEqual(['当前播放列表只有一节课程', true, []])
})

test('a tap pauses what plays, goes on from there, and starts another item at once', () => {
  operation()
  expect(store.paused).toBe(true)
  operation()
  playList(store.audiolist, 1)
  expect([vi.mocked(pauseAudio).mock.calls.length, vi.mocked(playAudio).mock.calls.length, loaded()]).toEqual([1, 1, ['/sound/2']])
})

test('every finished lesson is recorded once, with its own task, and no trial is', () => {
  store.set_audiolist({ data: [item(4, { trialOf: 102 })], status: true })
  for (let i = 0; i < 8; i++) phone.audio.ended()
  expect(vi.mocked(ask).mock.calls).toEqual([
    ['/edudata/xuexijilu', { task_id: 'a' }],
    ['/edudata/xuexijilu', { task_id: undefined }],
    ['/edudata/xuexijilu', { task_id: 'c' }],
  ])
})

test('a download plays for its user alone; when it fails, the network takes over where it stood, once', () => {
  store.setDownloadAudio({ data: item(2, { src: 'kept:2' }), user })
  changeplay(1)
  phone.audio.time(40)
  phone.audio.error()
  expect(phone.loaded.at(-1)).toEqual(['/sound/2', 40])
  expect(store.paused).toBe(false)
  phone.audio.error()
  expect([store.paused, toast.value?.text]).toEqual([true, '音频播放错误'])
  store.changeUserinfo({ uid: ++user })
  playList([item(2)], 0)
  expect(store.audio.src).toBe('/sound/2')
})

test('a download that plays goes on when its own page opens, and gives way to the network when the phone has lost it', () => {
  store.setDownloadAudio({ data: item(2, { src: 'kept:2', originalSrc: '/sound/2' }), user })
  playList(store.downloadAudioList, 0)
  playLesson(item(2))
  expect([store.paused, loaded()]).toEqual([false, ['kept:2']])
  phone.audio.error()
  expect(loaded()).toEqual(['kept:2', '/sound/2'])
})

test('what a user has downloaded and played comes from the network for the next one', () => {
  const download = item(2, { src: 'kept:2', originalSrc: '/sound/2', toMRDetail: true })
  store.setDownloadAudio({ data: download, user })
  playList(store.downloadAudioList, 0)
  store.changeUserinfo({ uid: ++user })
  expect(store.audiolist).toMatchObject([{ edu_id: 2, src: '/sound/2' }])
})

test('a sound whose address is signed anew goes on, and goes over to the new address once the old one is refused', () => {
  playLesson(item(7, { src: '/sound/7?sign=a' }))
  phone.audio.time(30)
  playLesson(item(7, { src: '/sound/7?sign=b' }))
  expect([store.paused, shown.value.current, loaded()]).toEqual([false, '00:30', ['/sound/7?sign=a']])
  phone.audio.error()
  expect(phone.loaded.at(-1)).toEqual(['/sound/7?sign=b', 30])
})

test('an item that is downloaded while it plays is still the one that plays', () => {
  store.setDownloadAudio({ data: item(1, { src: 'kept:1' }), user })
  store.set_renderIndex(0)
  phone.audio.time(30)
  expect(shown.value.current).toBe('00:30')
  operation()
  expect(loaded()).toEqual([])
})

test('a lesson that is opened again goes on, unless it is bought by now and longer than its trial', () => {
  playLesson(item(7, { src: '/sound/7-trial', time: '03分00秒' }))
  playLesson(item(7, { src: '/sound/7-trial', time: '03分00秒' }))
  playLesson(item(7, { time: '15分42秒' }))
  expect(loaded()).toEqual(['/sound/7-trial', '/sound/7'])
  expect(store.audiolist.map(({ edu_id, time }) => [edu_id, time])).toContainEqual([7, '15分42秒'])
})

test('a reading that waits to be started tells how long it is', () => {
  store.set_audio(item(9, { seconds: 479 }))
  expect(shown.value).toMatchObject({ duration: '07:59', duration_value: 479 })
})

test('a reading whose id comes as text is the one that its page asks for', () => {
  const id = '9' as unknown as number
  playReadings([{ edu_id: id, title: '晨读', content_audio: '/sound/9', img: '', content_time: 60 } as MorningReadingItem], 0)
  expect([store.audio.edu_id, plays(id)]).toEqual([9, true])
})

test('an item that leaves the playlist while it plays falls silent', async () => {
  await nextTick()
  store.remove_audiolist(1)
  await nextTick()
  expect(pauseAudio).toHaveBeenCalled()
  expect(store.audio.edu_id).toBe(2)
})

test.each<[string, () => void, number[]]>([
  ['a purchase takes the trials of its course', () => dropTrials(102), [1, 5, 6]],
  ['a purchase of several courses takes all trials', () => dropTrials(), [1, 6]],
  ['a user who leaves takes his lessons', () => store.changeUserinfo({}), [6]],
])('%s out of the playlist', (_, happens, left) => {
  const trials = [item(3, { trialOf: 102 }), item(4, { trialOf: 102 }), item(5, { trialOf: 103 })]
  playList([item(1), ...trials, item(6, { toMRDetail: true })], 2)
  happens()
  expect(store.audiolist.map(({ edu_id }) => edu_id)).toEqual(left)
  expect(left).toContain(store.audio.edu_id)
})

test('what follows an item stays the same when others before it leave', () => {
  playList([item(4, { trialOf: 102 }), item(5), item(6), item(7)], 1)
  dropTrials(102)
  changeplay(1)
  expect(loaded().at(-1)).toBe('/sound/6')
})

test.each([
  ['a call interrupts the sound', () => {}, 1],
  ['the user had paused', () => operation(), 0],
  ['the last item had ended', () => ((store._continue = false), phone.audio.ended()), 0],
])('after a call the sound goes on only if the call interrupted it: %s', (_, before, resumed) => {
  before()
  for (const calling of [true, true, false]) {
    phone.call(calling)
    if (calling) phone.audio.pause()
  }
  expect(playAudio).toHaveBeenCalledTimes(resumed)
})

test('the sleep timer pauses at its last setting, and leaves alone what is paused', () => {
  vi.useFakeTimers()
  setSleepTimer(15 * 60_000)
  vi.advanceTimersByTime(10 * 60_000)
  setSleepTimer(30 * 60_000)
  vi.advanceTimersByTime(29 * 60_000)
  expect(store.paused).toBe(false)
  vi.advanceTimersByTime(60_000)
  expect(store.paused).toBe(true)
  setSleepTimer(60_000)
  vi.advanceTimersByTime(60_000)
  expect(pauseAudio).toHaveBeenCalledTimes(1)
  vi.useRealTimers()
})

test('the sleep timer keeps to the clock when the phone has slept', async () => {
  vi.useFakeTimers()
  setSleepTimer(60_000)
  vi.setSystemTime(Date.now() + 61_000) // no timer has run
  phone.audio.time(12)
  await nextTick()
  expect(store.paused).toBe(true)
  vi.useRealTimers()
})
