import IconActivity from '~icons/mingcute/celebrate-fill'
import IconAdviser from '~icons/mingcute/user-star-fill'
import IconBadge from '~icons/mingcute/vip-2-fill'
import IconCourse from '~icons/mingcute/mortarboard-fill'
import IconDiscount from '~icons/mingcute/sale-fill'
import IconGroup from '~icons/mingcute/group-2-fill'
import IconInsurance from '~icons/mingcute/umbrella-fill'
import IconLive from '~icons/mingcute/live-fill'
import IconMagazine from '~icons/mingcute/book-2-fill'
import IconMaterial from '~icons/mingcute/file-star-fill'
import IconProduct from '~icons/mingcute/safe-shield-2-fill'
import IconRebate from '~icons/mingcute/refund-cny-fill'
import IconReport from '~icons/mingcute/document-3-fill'
import IconStore from '~icons/mingcute/store-2-fill'
import IconTool from '~icons/mingcute/tool-fill'
import type { Tile } from '@/components/wyn/offer'

/** What members may do, in two pages. */
export const rights: Tile[][] = [
  [
    { icon: IconAdviser, title: '专属财富顾问', lines: ['您的专属财富顾问', '随时随地免费咨询'] },
    { icon: IconLive, title: 'VIP闭门直播', lines: ['特邀投资大咖名师', '闭门直播，会员专享'] },
    { icon: IconGroup, title: 'VIP私董会', lines: ['高净值结伴同行', '资深人脉分享成功'] },
    { icon: IconProduct, title: '研选理财', lines: ['持牌机构定制会员', '专属理财和实盘投资组合'] },
    { icon: IconTool, title: '专享工具', lines: ['专业理财股票工具', '会员免费专享'] },
    { icon: IconReport, title: '脱水研报', lines: ['王牌分析师定期分享', '发现有投资价值的公司'] },
    { icon: IconDiscount, title: 'VIP专属折扣', lines: ['KorvaniVIP独享', '线上产品9.5折扣'] },
    { icon: IconStore, title: '门店会员', lines: ['独享全场图书', '周边饮品 会员折扣'] },
    { icon: IconCourse, title: '会员专享课', lines: ['会员专享返利优惠', '自用分享赚得更多'] },
  ],
  [
    { icon: IconMagazine, title: '会员内刊', lines: ['Korvani会员专属内', '刊免费抢先看'] },
    { icon: IconMaterial, title: 'VIP精品材料', lines: ['精选市场第一手精品', '材料，资讯快人一步'] },
    { icon: IconBadge, title: '会员标识', lines: ['会员专属标识', '彰显会员身份'] },
    { icon: IconRebate, title: '返利特权', lines: ['会员专属返利优惠', '自用分享赚得更多'] },
    { icon: IconInsurance, title: '保险定制', lines: ['持牌保险经纪专业', '定制全家保险方案'] },
    { icon: IconActivity, title: '活动专享', lines: ['会员竞品活动免费参与', '与投资大咖零距离'] },
  ],
]
