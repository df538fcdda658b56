import { computed, ref, watch } from 'vue'
import type { AudioItem } from '@/common/audio/items'
import { openAudio, shownItem } from '@/common/audio/player'
import { store } from '@/common/store'
import { onShow, replacePage, topPage, usePage } from '@/platform/page-stack'

/**
 * What the page of a lesson or a reading is about. A link names it; the page gives it to the player once its answer is there, and sets
 * `hasPlayer`. From then on it goes along with the player, whoever chooses what that plays.
 */
export function usePlayerPage({ isReading }: { isReading: boolean }) {
  const page = usePage()
  const edu_id = ref(Number(page.query.edu_id) || 0)
  /** True from the start where the player has opened the page, or has this already. */
  const hasPlayer = ref(!!page.records.fromPlayer || store.audio.edu_id === edu_id.value)

  /** What only waits in the player gives way to a lesson, which its page starts by itself. */
  const held = computed(() => (hasPlayer.value && (isReading || store.renderIsPlay) ? shownItem.value : undefined))
  const belongsHere = ({ toMRDetail = false }: AudioItem) => toMRDetail === isReading
  function follow(): void {
    if (!held.value) return
    if (belongsHere(held.value)) edu_id.value = held.value.edu_id
    else if (topPage() === page) openAudio(held.value, replacePage) // it has a page of its own
  }
  watch(() => held.value?.edu_id, follow)
  onShow(follow)

  /** The user sees the page, and no other is about to take its place. */
  const isCurrent = () => topPage() === page && (!held.value || belongsHere(held.value))
  return { edu_id, hasPlayer, isCurrent }
}
