import { computed, inject, type ComputedRef } from 'vue'
import { pageKey } from '@/platform/page-stack'

/** Where a popup is drawn: over everything on its page, whatever it stands in. Missing outside of pages. */
export function usePopupPlace(): ComputedRef<HTMLElement | undefined> {
  const page = inject(pageKey, undefined)
  return computed(() => page?.element)
}
