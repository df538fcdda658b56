import { ref, watch } from 'vue'
import { usePage } from '@/platform/page-stack'

/** The open tab of a page's header. What it shows begins at its top. */
export function usePageTab() {
  const page = usePage()
  const tab = ref(0)
  watch(tab, () => page.element?.querySelector('main')?.scrollTo(0, 0))
  return tab
}
