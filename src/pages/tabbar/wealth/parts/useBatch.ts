import { reactive, ref, shallowRef } from 'vue'
import type { FieldsOf, PageFields } from '@/api'
import { ask } from '@/common/ajax'
import { useFresh } from '@/composables/useFresh'
import { useOnce } from '@/composables/useOnce'
import type { ItemOf, ListPath } from '@/composables/usePagedList'

/** A few of many. `next` brings others in their place, and begins again after the last; `busy` while it does. */
export function useBatch<P extends ListPath>(path: P, fields: Omit<FieldsOf<P>, keyof PageFields>, size: number) {
  /** Undefined until the first answer, or its failure. */
  const list = shallowRef<ItemOf<P>[]>()
  /** Nothing could be had. */
  const failed = ref(false)
  const follow = useFresh(() => load())
  let page = 1
  let question = 0
  async function load(wanted = page): Promise<void> {
    const asked = ++question
    try {
      const reply: any = await follow(ask(path, { ...fields, page: wanted, page_number: size } as any))
      if (asked !== question) return
      list.value = (reply.list ?? []).slice(0, size)
      page = wanted
      failed.value = false
    } catch (error) {
      failed.value = !list.value?.length
      throw error
    } finally {
      list.value ??= []
    }
  }
  const { busy, start: next } = useOnce(() => load((list.value?.length ?? 0) < size ? 1 : page + 1), 500)
  return reactive({ list, failed, busy, load, next })
}
export type Batch<Item> = { list?: Item[]; failed: boolean; busy: boolean; next: () => Promise<void> }
