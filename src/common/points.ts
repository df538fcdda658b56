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

// The reading timer. A page earns `read` once per visit, after ten seconds of that visit;
// `readLong` comes each time 300 seconds have gathered over any number of visits.
let ticker: ReturnType<typeof setInterval> | undefined
let count = 0
const armed = { read: true, readLong: true }

export function $startFindTime(info_id: number | string = '', info_type: InfoType | '' = ''): void {
  clearInterval(ticker)
  const award = async (flag: keyof typeof armed) => {
    armed[flag] = false
    const task_id = PointsTask[flag]
    try {
      const { integral } = await ask('/Integral/addIntegral', { task_id, info_id, info_type })
      if (flag === 'readLong') {
        count = 0
        armed.readLong = true
        store.findLookTime = 0
      }
      showTimeTips(task_id, Number(integral) || 0, info_type)
    } catch {
      hideToast()
    }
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
