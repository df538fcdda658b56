export interface ToolMenuEntry {
  name: string
  img: string
  /** The page that a tap opens. */
  url?: string
}

const picture = (name: string) => `/picture/entry/${name}.svg`
const valuation = {
  name: '指数估值',
  img: picture('green/chart-vertical-fill'),
  url: '/pages/wealth/IndexTrafficLight/IndexTrafficLight',
}
const calculator = { name: '定投计算器', img: picture('violet/pig-money-fill'), url: '/pages/wealth/Calculator/Calculator' }
const newIssues = { img: picture('orange/calendar-add-fill'), url: '/pages/money/newShares/newDebt' }
const lessons = { name: '股票好课', img: picture('blue/mortarboard-fill') }

export const sharesMenu: ToolMenuEntry[] = [
  valuation,
  calculator,
  { name: '股票榜单', img: picture('red/chart-bar-fill'), url: '/pages/wealth/sharesList/sharesList' },
  { name: '新股申购', ...newIssues },
  { name: '抄作业', img: picture('blue/building-2-fill'), url: '/pages/money/copyOperation/copyOperation' },
  { name: '智能选股', img: picture('red/aiming-2-fill'), url: '/pages/money/smartSelect/select?type=shares' },
  lessons,
]
export const fixedIncomeMenu: ToolMenuEntry[] = [valuation, calculator, { name: '新股新债', ...newIssues }, lessons]
