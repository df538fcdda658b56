import { computed, reactive } from 'vue'

/** Which rows of a list are chosen, by their ids. Rows that come later leave the choice as it is. */
export function useSelection<Id>(ids: () => Id[]) {
  const chosen = reactive(new Set<Id>()) as Set<Id>
  const hasAll = computed(() => !!ids().length && ids().every((id) => chosen.has(id)))
  const toggle = (id: Id) => chosen.delete(id) || chosen.add(id)
  const toggleAll = () => (hasAll.value ? chosen.clear() : ids().forEach((id) => chosen.add(id)))
  /** In the order of the list. */
  const inOrder = () => ids().filter((id) => chosen.has(id))
  return { chosen, hasAll, toggle, toggleAll, inOrder }
}
