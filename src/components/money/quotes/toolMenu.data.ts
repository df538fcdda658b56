import IconCalculator from '~icons/mingcute/pig-money-fill'
import IconCopy from '~icons/mingcute/building-2-fill'
import IconLessons from '~icons/mingcute/mortarboard-fill'
import IconNew from '~icons/mingcute/calendar-add-fill'
import IconRanking from '~icons/mingcute/chart-bar-fill'
import IconSelect from '~icons/mingcute/aiming-2-fill'
import IconValuation from '~icons/mingcute/chart-vertical-fill'
import type { ToolMenuEntry } from './ToolMenu.vue'

const valuation: ToolMenuEntry = {
  name: '指数估值',
  icon: IconValuation,
  ground: 'green',
  url: '/pages/wealth/IndexTrafficLight/IndexTrafficLight',
}
const calculator: ToolMenuEntry = {
  name: '定投计算器',
  icon: IconCalculator,
  ground: 'violet',
  url: '/pages/wealth/Calculator/Calculator',
}
const newIssues = { icon: IconNew, ground: 'orange', url: '/pages/money/newShares/newDebt' } as const
const lessons: ToolMenuEntry = { name: '股票好课', icon: IconLessons, ground: 'blue' }

export const sharesMenu: ToolMenuEntry[] = [
  valuation,
  calculator,
  { name: '股票榜单', icon: IconRanking, ground: 'red', url: '/pages/wealth/sharesList/sharesList' },
  { name: '新股申购', ...newIssues },
  { name: '抄作业', icon: IconCopy, ground: 'blue', url: '/pages/money/copyOperation/copyOperation' },
  { name: '智能选股', icon: IconSelect, ground: 'red', url: '/pages/money/smartSelect/select?type=shares' },
  lessons,
]
export const fixedIncomeMenu: ToolMenuEntry[] = [valuation, calculator, { name: '新股新债', ...newIssues }, lessons]
