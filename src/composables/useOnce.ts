import { ref, toValue, type MaybeRefOrGetter, type Ref } from 'vue'
import { tellFailure } from '@/common/ajax'

/**
 * What a button runs: a tap does nothing while the last one is being answered, nor for another `rest` milliseconds.
 * What the service refuses is told here, with `otherwise` where it gives no reason, unless `run` has words of its own for it.
 */
export function useOnce<Args extends unknown[]>(
  run: (...args: Args) => Promise<unknown>,
  rest: MaybeRefOrGetter<number | undefined> = 0,
  otherwise?: string,
): { busy: Ref<boolean>; start: (...args: Args) => Promise<void> } {
  const busy = ref(false)
  async function start(...args: Args): Promise<void> {
    if (busy.value) return
    busy.value = true
    try {
      await run(...args)
    } catch (error) {
      tellFailure(error, otherwise)
    } finally {
      const pause = toValue(rest)
      if (pause) setTimeout(() => (busy.value = false), pause)
      else busy.value = false
    }
  }
  return { busy, start }
}
