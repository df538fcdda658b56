import { ref, type Ref } from 'vue'
import { ask } from '@/common/ajax'
import { store } from '@/common/store'
import { onShow } from '@/platform/page-stack'

/** Whether the user has unread messages. Each time the page shows, it is found out anew. */
export function useUnread(): Ref<boolean> {
  const unread = ref(false)
  onShow(async () => {
    unread.value = false
    if (!store.userinfo.uid) return
    const { list } = await ask('/mydata/notify')
    unread.value = !!list?.some(({ state }) => state === 0)
  })
  return unread
}
