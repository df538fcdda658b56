import { shallowRef } from 'vue'

interface ItemChange {
  like_status?: boolean
  like_num?: number
  collection?: boolean
  is_good?: number
  isDeleted?: true
}
/** What the user has last changed of an item. The same item may stand in lists below, where a tap on the old mark would undo it. */
export const lastChange = shallowRef<ItemChange & { fid: number }>()
