import IconArchives from '~icons/mingcute/file-info-fill'
import IconContrast from '~icons/mingcute/transfer-3-fill'
import IconMembers from '~icons/mingcute/chart-pie-fill'
import IconReports from '~icons/mingcute/news-fill'
import IconTables from '~icons/mingcute/table-2-fill'
import type { ToolMenuEntry } from '@/components/money/quotes/ToolMenu.vue'

// Where one can read more about a share, and about an index.

const archives = { icon: IconArchives, ground: 'blue', url: '/pages/money/shares/archives' } as const
const reports = { icon: IconReports, ground: 'violet', url: '/pages/money/shares/reports' } as const
const contrast = { icon: IconContrast, ground: 'green', url: '/pages/money/fund/contrast?type=shares' } as const

export const shareMenu: ToolMenuEntry[] = [
  { name: '简介', ...archives },
  { name: '三张表', icon: IconTables, ground: 'orange', url: '/pages/money/shares/threeTables' },
  { name: '研报', ...reports },
  { name: '对比', ...contrast },
]
export const indexMenu: ToolMenuEntry[] = [
  { name: '财务指标', ...archives },
  { name: '成分股', icon: IconMembers, ground: 'orange', url: '/pages/money/shares/constituentStock' },
  { name: '相关基金', ...reports },
  { name: '指数对比', ...contrast },
]
