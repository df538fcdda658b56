import { shallowRef } from 'vue'

/** The last like that the user gave or took back. The same item may stand in a list below, where a tap on the old mark would undo it. */
export const lastLike = shallowRef<{ fid: number; like_status: boolean; like_num: number }>()
