import { ref, watch } from 'vue'
import { store } from '../store'
import { pause } from './player'

/** After how many milliseconds the running timer pauses the player; 0 without one. */
export const sleepDelay = ref(0)
/** Its end by the clock: a phone that slept must not play longer. */
let end = Infinity
let timer: ReturnType<typeof setTimeout> | undefined

export function setSleepTimer(delay: number): void {
  clearTimeout(timer)
  sleepDelay.value = delay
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
