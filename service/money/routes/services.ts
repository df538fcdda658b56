import type { MoneyServicesApi } from '@/api/money/services'
import type { Routes } from '../../call'

/** The pages that the money tab leads to, in its order. */
const services = [
  {
    title: '新股新债',
    describe: '今天能申购什么，哪些快要上市',
    icon: 'orange/calendar-add-fill',
    link: '/pages/money/newShares/newDebt',
  },
  {
    title: '云坡转债',
    describe: '一只可转债的价格、条款和持有人',
    icon: 'red/exchange-cny-fill',
    link: '/pages/money/details/convertibleBond?id=127913.SZ',
  },
  { title: '债券详情', describe: '示例：一只债券的要素和时间线', icon: 'blue/bill-fill', link: '/pages/money/details/bond' },
  { title: 'A/H比价', describe: '示例：同一家公司在两地的价格', icon: 'green/balance-fill', link: '/pages/money/details/comparison' },
  {
    title: '定投计算器',
    describe: '每周或每月存一点，多年后有多少',
    icon: 'violet/pig-money-fill',
    link: '/pages/wealth/Calculator/Calculator',
  },
]

export const moneyServicesRoutes: Routes<MoneyServicesApi> = {
  '/licai/data': () => ({ list: services.map(({ icon, ...service }) => ({ ...service, img: `/picture/entry/${icon}.svg` })) }),
}
