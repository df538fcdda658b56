import { $showTips, hideToast } from '@/platform/toast'
import { ask } from './ajax'
import { InfoType, PointsTask } from './codes'
import { store } from './store'

type ItemType = InfoType | '' | undefined
const readTexts: Record<number, string> = {
  [InfoType.article]: '阅读文章 +',
  [InfoType.post]: '阅读帖子 +',
  [InfoType.question]: '阅读问题 +',
  [InfoType.answer]: '阅读回答 +',
}
const taskTexts: Record<number, (type: ItemType) => string | undefined> = {
  [PointsTask.read]: (type) => readTexts[Number(type)],
  [PointsTask.readLong]: () => '累积阅读满5分钟 +',
  [PointsTask.watch]: () => '观看视频 +',
  [PointsTask.watchLong]: () => '累积观看视频5分钟 +',
  [PointsTask.comment]: () => '评论成功 +',
  [PointsTask.follow]: () => '关注成功 +',
  [PointsTask.share]: () => '分享成功 +',
  [PointsTask.collect]: () => '收藏成功 +',
  [PointsTask.register]: () => '领取成功 +',
}

/** Shows what an award has brought; no points, no tip. */
export function showTimeTips(task: number, points: number, type?: ItemType): void {
  const text = taskTexts[task]?.(type)
  if (text && points > 0) $showTips(`${text}${points}分`, 1500, 'points')
}

/** Asks for the points of a comment, a follow or a collect, and gives the reply's data. */
export function addIntegral(task_id: PointsTask, info_id: number | string = '', info_type: InfoType | '' = '') {
  const withItem = info_id && info_type && task_id !== PointsTask.follow
  return ask('/Integral/addIntegral', withItem ? { task_id, info_id, info_type } : { task_id })
}
/** The same, and tells what came of it. */
export const earn = (...award: Parameters<typeof addIntegral>): Promise<void> =>
  addIntegral(...award).then(({ integral }) => showTimeTips(award[0], Number(integral)), hideToast)

/** Asks for the points of time spent on an item, and tells them. A refusal says nothing, and gives false. */
async function claimTime(task_id: PointsTask, info_id: number | string, info_type: InfoType | ''): Promise<boolean> {
  try {
    const { integral } = await ask('/Integral/addIntegral', { task_id, info_id, info_type })
    showTimeTips(task_id, Number(integral) || 0, info_type)
    return true
  } catch {
    hideToast()
    return false
  }
}

// The reading timer. A page earns `read` once per visit, after ten seconds of that visit;
// `readLong` comes each time 300 seconds have gathered over any number of visits.
let ticker: ReturnType<typeof setInterval> | undefined
let count = 0
const armed = { read: true, readLong: true }

export function $startFindTime(info_id: number | string = '', info_type: InfoType | '' = ''): void {
  clearInterval(ticker)
  const award = async (flag: keyof typeof armed) => {
    armed[flag] = false
    if (!(await claimTime(PointsTask[flag], info_id, info_type)) || flag === 'read') return
    count = 0
    armed.readLong = true
    store.findLookTime = 0
  }
  ticker = setInterval(() => {
    count++
    if (armed.readLong && store.findLookTime + count >= 300) void award('readLong')
    if (armed.read && count >= 10) void award('read')
  }, 1000)
}

export function $stopFindTime(): void {
  clearInterval(ticker)
  store.findLookTime += count
  count = 0
  armed.read = armed.readLong = true
}

/**
 * Counts how long a club video is watched. Each opening of its page earns `watch` once, after more than ten seconds without a pause,
 * and `watchLong` once, after more than 300 over any number of videos; an award starts both counts anew.
 */
export function watchingTimer(info_id: number) {
  const open = new Set<PointsTask>([PointsTask.watchLong, PointsTask.watch])
  let seconds = 0
  let timer: ReturnType<typeof setInterval> | undefined

  async function award(task: PointsTask): Promise<void> {
    if (!open.delete(task) || !(await claimTime(task, info_id, InfoType.clubVideo))) return
    seconds = 0
    store.videoLookTime = 0
  }
  function stop(): void {
    clearInterval(timer)
    store.videoLookTime += seconds
    seconds = 0
  }
  /** Videos tell more than once that they play. */
  function start(): void {
    clearInterval(timer)
    timer = setInterval(() => {
      seconds++
      if (seconds + store.videoLookTime > 300) void award(PointsTask.watchLong)
      if (seconds > 10) void award(PointsTask.watch)
    }, 1000)
  }
  return { start, stop }
}
