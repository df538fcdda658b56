import { ref, toValue, type MaybeRefOrGetter, type Ref } from 'vue'

/** What a button runs: a tap does nothing while the last one is being answered, nor for another `rest` milliseconds. */
export function useOnce<Args extends unknown[]>(
  run: (...args: Args) => Promise<unknown>,
  rest: MaybeRefOrGetter<number | undefined> = 0,
): { busy: Ref<boolean>; start: (...args: Args) => Promise<void> } {
  const busy = ref(false)
  async function start(...args: Args): Promise<void> {
    if (busy.value) return
    busy.value = true
    try {
      await run(...args)
    } finally {
      const pause = toValue(rest)
      if (pause) setTimeout(() => (busy.value = false), pause)
      else busy.value = false
    }
  }
  return { busy, start }
}
