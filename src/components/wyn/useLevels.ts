import { computed, reactive, ref } from 'vue'
import type { NamedItem } from '@/api/app/system'
import { ask } from '@/common/ajax'

/**
 * Lists whose entries lead to lists of their own, such as provinces, their cities and the districts of these.
 * The first of each is chosen at the start, with a `start` of -1 none.
 */
export function useLevels(path: '/System/area' | '/System/profession', depth: number, start = 0) {
  /** Each list under the entry that it belongs to: a late answer can't end up beside another one. */
  const lists = reactive(new Map<number, NamedItem[]>())
  /** Where the chosen entry stands, on each level. */
  const picked = ref<number[]>(Array(depth).fill(start))
  /** The lists that the chosen entries lead to. One that hasn't come yet is missing. */
  const levels = computed(() => {
    const found = [lists.get(0)]
    for (const place of picked.value.slice(0, -1)) {
      const list = found.at(-1)
      const entry = list?.[place]
      found.push(entry ? lists.get(entry.id) : list && [])
    }
    return found
  })
  const chosen = computed(() => levels.value.flatMap((list, i) => list?.[picked.value[i]!] ?? []))

  /** Asks for what is missing, also for what couldn't be had before. */
  async function load(): Promise<void> {
    for (let i = 0, parent_id: number | undefined = 0; i < depth && parent_id !== undefined; i++) {
      if (!lists.has(parent_id)) lists.set(parent_id, (await ask(path, { parent_id })).list ?? [])
      parent_id = lists.get(parent_id)![picked.value[i]!]?.id
    }
  }
  return { levels, picked, chosen, load }
}
