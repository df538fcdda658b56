import { computed, onScopeDispose, ref, toValue, watch, type ComputedRef, type MaybeRefOrGetter } from 'vue'
import { calcDHMS } from '@/common/filters'
import { onHide, onShow } from '@/platform/page-stack'

export interface Countdown {
  days: number
  /** All hours that are left, for a countdown without days. */
  hours: string
  /** Two digits each; days stay out of the hours. */
  hh: string
  mm: string
  ss: string
  ended: boolean
}

/** Counts down to an end in Unix seconds. It keeps the end, not a counter, so a phone that slept shows the right time at once. */
export function useCountdown(endTime: MaybeRefOrGetter<number | undefined>, onEnd?: () => void): ComputedRef<Countdown> {
  const tick = ref(0)
  let timer: ReturnType<typeof setTimeout> | undefined
  const left = computed(() => (void tick.value, calcDHMS(toValue(endTime))))
  const countdown = computed(() => {
    const [days, ...rest] = left.value
    const [hh, mm, ss] = rest.map((part) => String(part).padStart(2, '0')) as [string, string, string]
    const hours = String(days * 24 + Number(hh)).padStart(2, '0')
    return { days, hours, hh, mm, ss, ended: left.value.every((part) => part === 0) }
  })
  const stop = () => clearTimeout(timer)
  /** An end that comes while the page is hidden is told when it shows again. */
  function count(): void {
    stop()
    if (countdown.value.ended) return
    tick.value++
    if (countdown.value.ended) onEnd?.()
    else timer = setTimeout(count, 1000 - (Date.now() % 1000))
  }
  watch(() => toValue(endTime), count, { immediate: true })
  onShow(count)
  onHide(stop)
  onScopeDispose(stop)
  return countdown
}
