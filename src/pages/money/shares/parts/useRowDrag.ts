import { computed, shallowRef, type Ref } from 'vue'
import { wantsStillness } from '@/platform/motion'

interface Drag {
  /** Of the finger that took hold last; others change nothing. */
  pointerId: number
  index: number
  start: number
  /** How far the finger has come, and how high a row is, in pixels. */
  travel: number
  height: number
}

/** Rows of one height that are dragged to another place by a handle. The others make room, and the order changes when the finger lifts. */
export function useRowDrag<Row>(list: Ref<Row[]>) {
  const drag = shallowRef<Drag>()
  const target = computed(() => {
    if (!drag.value) return -1
    const { index, travel, height } = drag.value
    return Math.min(Math.max(index + Math.round(travel / height), 0), list.value.length - 1)
  })
  const rowOf = ({ currentTarget }: PointerEvent) => (currentTarget as Element).closest('li')!

  function lift(event: PointerEvent, index: number): void {
    ;(event.currentTarget as Element).setPointerCapture(event.pointerId)
    drag.value = { pointerId: event.pointerId, index, start: event.clientY, travel: 0, height: rowOf(event).offsetHeight }
  }
  function move({ pointerId, clientY }: PointerEvent): void {
    if (drag.value?.pointerId === pointerId) drag.value = { ...drag.value, travel: clientY - drag.value.start }
  }
  function drop(event: PointerEvent): void {
    if (drag.value?.pointerId !== event.pointerId) return
    const { index, travel, height } = drag.value
    const place = target.value
    const rows = [...list.value]
    rows.splice(place, 0, ...rows.splice(index, 1))
    drag.value = undefined
    list.value = rows
    const left = travel - (place - index) * height
    if (!wantsStillness())
      rowOf(event).animate([{ transform: `translateY(${left}px)` }, { transform: 'none' }], { duration: 160, easing: 'ease-out' })
  }

  function shift(row: number): string | undefined {
    if (!drag.value) return undefined
    const { index, travel, height } = drag.value
    if (row === index) return `translateY(${travel}px)`
    if (row > index && row <= target.value) return `translateY(${-height}px)`
    return row < index && row >= target.value ? `translateY(${height}px)` : undefined
  }
  return { held: computed(() => drag.value?.index), lift, move, drop, shift }
}
