import { openPage } from '@/platform/page-stack'
import type { Chip } from './HeadChip.vue'

/** Chooses other shares to compare with. */
export const compareChip: Chip = {
  text: '切换对比',
  icon: 'switch',
  onTap: () => openPage('/pages/money/fund/contrast', { type: 'shares' }),
}
