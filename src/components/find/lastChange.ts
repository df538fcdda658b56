import { shallowRef } from 'vue'
import type { CampItem } from '@/api/find/items'

/**
 * What was last learnt of an item: the user has changed it, or its own page was told. The same item may stand in lists below,
 * where a tap on the old mark would undo it.
 */
export const lastChange = shallowRef<Partial<CampItem> & { fid: number }>()
