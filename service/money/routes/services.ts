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
  { title: '债券详情', describe: '示例：一只债券的要素和收益率曲线', icon: 'blue/bill-fill', link: '/pages/money/details/bond' },
  { title: '股票详情', describe: '示例：一只股票的估值、盈利和资金流向', icon: 'red/stock-fill', link: '/pages/money/details/shares' },
  {
    title: '指数详情',
    describe: '示例：一个指数的估值、股息和成分股',
    icon: 'orange/chart-line-fill',
    link: '/pages/money/details/sharesIndex',
  },
  { title: 'A/H比价', describe: '示例：同一家公司在两地的价格', icon: 'green/balance-fill', link: '/pages/money/details/comparison' },
  {
    title: '可转债筛选',
    describe: '记下挑选可转债的条件，随时可改',
    icon: 'violet/filter-3-fill',
    link: '/pages/money/screen/convertibleBond',
  },
  { title: '债券筛选', describe: '示例：按信用、年限、收益挑选债券', icon: 'blue/filter-3-fill', link: '/pages/money/screen/bond' },
  {
    title: '股息率筛选',
    describe: '示例：按分红和估值挑选股票',
    icon: 'orange/filter-3-fill',
    link: '/pages/money/screen/dividendYield',
  },
  { title: '新股筛选', describe: '示例：按换手率和开板状态挑选新股', icon: 'green/filter-3-fill', link: '/pages/money/screen/newShares' },
  {
    title: '可转债提醒',
    describe: '示例：价格和溢价率到了就提醒',
    icon: 'red/notification-fill',
    link: '/pages/money/remind/convertibleBond',
  },
  { title: '新股提醒', describe: '示例：打开涨停板时提醒', icon: 'orange/notification-fill', link: '/pages/money/remind/newShares' },
  { title: 'QDII提醒', describe: '示例：溢价率到了就提醒', icon: 'blue/notification-fill', link: '/pages/money/remind/qdll' },
  { title: '新股日历', describe: '示例：新股上市以来的涨跌和每签获利', icon: 'red/calendar-fill', link: '/pages/money/newShares/calendar' },
  { title: '抄作业', describe: '示例：大机构拿着哪些股票', icon: 'blue/building-2-fill', link: '/pages/money/copyOperation/copyOperation' },
  { title: '热门板块', describe: '示例：各个板块的涨跌、成交和市值', icon: 'orange/fire-fill', link: '/pages/money/shares/hot' },
  { title: '沪深港通', describe: '示例：北向资金今天买卖了什么', icon: 'green/transfer-fill', link: '/pages/money/shares/hushengang' },
  { title: '涨跌分布', describe: '示例：按涨跌幅度看股票', icon: 'violet/chart-bar-fill', link: '/pages/money/shares/fluctuation' },
  {
    title: '自选股分组',
    describe: '示例：给自选股分组、改名和排序',
    icon: 'blue/folder-star-fill',
    link: '/pages/money/shares/groupAdmin',
  },
  { title: '智能选基', describe: '示例：勾选条件，找到合适的基金', icon: 'orange/aiming-2-fill', link: '/pages/money/smartSelect/select' },
  {
    title: '智能选股',
    describe: '示例：勾选条件，找到合适的股票',
    icon: 'red/aiming-2-fill',
    link: '/pages/money/smartSelect/select?type=shares',
  },
  {
    title: '定投计算器',
    describe: '每周或每月存一点，多年后有多少',
    icon: 'violet/pig-money-fill',
    link: '/pages/wealth/Calculator/Calculator',
  },
  {
    title: '指数估值',
    describe: '哪些指数便宜，哪些贵，看红绿灯',
    icon: 'green/chart-vertical-fill',
    link: '/pages/wealth/IndexTrafficLight/IndexTrafficLight',
  },
  {
    title: '基金榜单',
    describe: '示例：按人气、经理和产品给基金排名',
    icon: 'orange/trophy-fill',
    link: '/pages/wealth/fundList/fundList',
  },
  { title: '股票榜单', describe: '示例：十四种给股票排名的办法', icon: 'red/chart-bar-fill', link: '/pages/wealth/sharesList/sharesList' },
  {
    title: 'Quorrel俱乐部',
    describe: '示例：一个俱乐部的介绍、目录和讨论',
    icon: 'violet/group-3-fill',
    link: '/pages/wealth/details/courseDetail/courseDetail',
  },
  { title: '证券开户', describe: '合作券商的新客礼包', icon: 'blue/bank-card-fill', link: '/pages/wealth/accountOpening/accountOpening' },
  { title: 'Pomberin', describe: '保险实战课和1对1咨询', icon: 'green/umbrella-fill', link: '/pages/wealth/moneySecurity/moneySecurity' },
  { title: 'Ferrowin', describe: '会员专享的理财规划', icon: 'orange/target-fill', link: '/pages/wealth/plan/plan' },
]

export const moneyServicesRoutes: Routes<MoneyServicesApi> = {
  '/licai/data': () => ({ list: services.map(({ icon, ...service }) => ({ ...service, img: `/picture/entry/${icon}.svg` })) }),
}
