import { watch } from 'vue'
import { showActionSheet } from '@/platform/toast'
import { store } from '../store'
import { pause } from './player'

/** After how many milliseconds the running timer pauses the player; 0 without one. */
let sleepDelay = 0
/** Its end by the clock: a phone that slept must not play longer. */
let end = Infinity
let timer: ReturnType<typeof setTimeout> | undefined

export function setSleepTimer(delay: number): void {
  clearTimeout(timer)
  sleepDelay = delay
  end = delay ? Date.now() + delay : Infinity
  if (delay) timer = setTimeout(sleep, delay)
}
function sleep(): void {
  setSleepTimer(0)
  pause()
}
watch(
  () => store.playinfo.current_value,
  () => Date.now() >= end && sleep(),
)

const times = [15, 30, 60, 90]
const toEnd = times.length
/** Asks when the player is to fall silent. */
export async function chooseSleepTime(): Promise<void> {
  const list = [...times.map((minutes) => `${minutes}分钟`), '播完当前', '关闭倒计时']
  const current = sleepDelay || store._continue ? times.indexOf(sleepDelay / 60_000) : toEnd
  const chosen = await showActionSheet(list, { current, label: '定时关闭' })
  if (chosen === undefined) return
  if (chosen === toEnd) store._continue = false // nothing follows the item that plays, for as long as the app runs
  setSleepTimer((times[chosen] ?? 0) * 60_000)
}
