import { onScopeDispose, shallowRef, watch, type MaybeRefOrGetter } from 'vue'
import type { DataOf, FieldsOf, PageFields } from '@/api'
import type { FanProgress, FanRecord } from '@/api/earnings/fans'
import { ask } from '@/common/ajax'
import { usePagedList } from '@/composables/usePagedList'
import { AmbassadorLevel } from './ambassadorLevel'

/** What fans are called at each level. At the first, only a user himself is an ambassador. */
export const fanGrades = ['VIP', ...AmbassadorLevel.slice(1).map(({ name }) => name)]

/** A fan in a list. How far he is comes later, or never. */
export interface Fan extends FanRecord, Partial<FanProgress> {}
export const progressName = ({ grade_now }: Fan): string => `${(fanGrades[grade_now ?? -1] ?? '').toLowerCase()}进度`

/** Pages through people who were invited, and asks for the progress of each, one after the other. */
export function useFans(fields: MaybeRefOrGetter<Omit<FieldsOf<'/mydata/fans'>, keyof PageFields>>) {
  const feed = usePagedList('/mydata/fans', fields, { endsEmpty: true, map: (fan: FanRecord): Fan => fan })
  /** The latest answer. It stays while another list is being asked for. */
  const told = shallowRef<DataOf<'/mydata/fans'>>()
  watch(
    () => feed.reply,
    (reply) => reply && (told.value = reply),
  )

  const asked = new WeakSet<Fan>()
  let isAsking = false
  async function askProgress(): Promise<void> {
    if (isAsking) return
    isAsking = true
    for (let fan: Fan | undefined; (fan = feed.list.find((row) => !asked.has(row)));) {
      asked.add(fan)
      await ask('/mydata/progressbar', { id: fan.uid }).then(
        (progress) => Object.assign(fan!, progress),
        () => {}, // his bar stays empty
      )
    }
    isAsking = false
  }
  watch(() => feed.list, askProgress)
  onScopeDispose(() => (feed.list = [])) // nobody sees the rest
  return { feed, told }
}
