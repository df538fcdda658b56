import IconAdvice from '~icons/mingcute/copy-2-fill'
import IconBond from '~icons/mingcute/certificate-fill'
import IconBook from '~icons/mingcute/headphone-fill'
import IconBrand from '~icons/mingcute/user-star-fill'
import IconCalculator from '~icons/mingcute/counter-2-fill'
import IconCourse from '~icons/mingcute/mortarboard-fill'
import IconDiscount from '~icons/mingcute/sale-fill'
import IconEarth from '~icons/mingcute/earth-2-fill'
import IconFund from '~icons/mingcute/chart-pie-2-fill'
import IconGift from '~icons/mingcute/gift-fill'
import IconHighlight from '~icons/mingcute/bulb-fill'
import IconMap from '~icons/mingcute/map-fill'
import IconNew from '~icons/mingcute/flash-fill'
import IconPlanet from '~icons/mingcute/planet-fill'
import IconRank from '~icons/mingcute/trophy-fill'
import IconReport from '~icons/mingcute/document-3-fill'
import IconRocket from '~icons/mingcute/rocket-fill'
import IconSavings from '~icons/mingcute/pig-money-fill'
import IconShop from '~icons/mingcute/store-2-fill'
import IconStock from '~icons/mingcute/stock-fill'
import IconTicket from '~icons/mingcute/ticket-fill'
import IconValue from '~icons/mingcute/chart-vertical-fill'
import IconVideo from '~icons/mingcute/video-fill'
import type { Offer } from '@/components/wyn/offer'
import apps from './apps.svg'
import shelf from './shelf.svg'

// What speaks for a membership, in two runs: before and after it is compared with having none.

export const benefits: Offer[] = [
  {
    heading: '518元/年≈1元/天',
    tiles: [
      { icon: IconBook, title: '50本财富听书' },
      { icon: IconReport, title: '50份投研报告' },
      { icon: IconPlanet, title: '50个Quorrel解析' },
      { icon: IconDiscount, title: 'Korvani全场9.5折' },
      { icon: IconCourse, title: '海量会员专属课程' },
      { icon: IconTicket, title: 'Quorrel活动门票优先' },
    ],
  },
  {
    heading: '1个VIP,两份APP权益',
    title: '每个人都要学会打理的两个钱袋子',
    img: apps,
    ways: [
      { from: ['创业', '工作', '副业'], title: '赚钱', text: '用时间/能力来赚钱', tip: '50个Quorrel解析让赚钱更高效' },
      { from: ['保险', '基金', '股票'], title: '理财', text: '让钱生钱', tip: '50份投研报告让投资更专业' },
    ],
  },
  { heading: '打破信息差，抹平认知差', title: '一手的赚钱情报，把握每一个风口', isLink: true },
  {
    heading: 'Quorrel智投开通就送,价值3000+',
    title: '智选基金、股票、ETF，10秒读懂',
    columns: 4,
    tiles: [
      { icon: IconStock, title: '智能选股' },
      { icon: IconFund, title: '智能选基' },
      { icon: IconBond, title: '固收ETF' },
      { icon: IconNew, title: '新股申购' },
      { icon: IconHighlight, title: '投资亮点' },
      { icon: IconValue, title: '指数估值' },
      { icon: IconCalculator, title: '定投计算器' },
      { icon: IconRank, title: '股票榜单' },
      { icon: IconRank, title: '基金榜单' },
      { icon: IconAdvice, title: '抄作业' },
    ],
    note: '*更有个股财报分析简评，如PE/PB BAND、排雷等丰富功能',
  },
]

export const extras: Offer[] = [
  {
    heading: '成长礼包',
    title: '2门创业理财入门课+理财地图',
    covers: [
      { icon: IconRocket, title: '创业入门课' },
      { icon: IconSavings, title: '理财入门课' },
      { icon: IconMap, title: '理财地图' },
      { icon: IconGift, title: '成长礼包' },
    ],
  },
  {
    heading: '千册图书免费读',
    title: '上千册理财创业图书，会员免费借阅',
    img: shelf,
    note: '*会员期限内可免费借阅1次，每次三本，第二次开始借阅只收取快递费（押金另收）。',
  },
  {
    heading: '航海实战',
    title: '真刀真枪，项目实战',
    text: '行业高手带队，每年至少4-5场项目实战，和高手一起抱团赚钱！',
    covers: [
      { icon: IconEarth, title: '跨境电商' },
      { icon: IconShop, title: '短视频小店' },
      { icon: IconBrand, title: '商业IP' },
      { icon: IconVideo, title: '视频带货' },
    ],
    note: '*航海实战只有会员才有资格报名，部分项目因聘请高手带队可能单独收费。',
  },
]

export const usage: Offer = {
  heading: '使用流程',
  steps: [
    { title: '开通方法：', lines: ['在本页底部下单开通，或用实体卡的激活码兑换。'] },
    {
      title: '使用方法：',
      lines: ['1、下单后在首页的VIP会员模块,点击任意服务进入使用', '2、下单后在APP底部的会员频道,找到你的专属财富顾问即可享受服务。'],
    },
  ],
}
