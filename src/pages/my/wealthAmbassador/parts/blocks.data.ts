import IconActivity from '~icons/mingcute/group-3-fill'
import IconBoss from '~icons/mingcute/store-2-fill'
import IconClerk from '~icons/mingcute/building-2-fill'
import IconCode from '~icons/mingcute/idcard-fill'
import IconExecutive from '~icons/mingcute/briefcase-fill'
import IconFree from '~icons/mingcute/laptop-fill'
import IconFriends from '~icons/mingcute/wechat-fill'
import IconFounder from '~icons/mingcute/rocket-fill'
import IconMentor from '~icons/mingcute/user-star-fill'
import IconMother from '~icons/mingcute/baby-carriage-fill'
import IconPoints from '~icons/mingcute/coin-2-fill'
import IconSave from '~icons/mingcute/pig-money-fill'
import IconSchool from '~icons/mingcute/mortarboard-fill'
import IconService from '~icons/mingcute/service-fill'
import IconShare from '~icons/mingcute/share-forward-fill'
import IconSign from '~icons/mingcute/medal-fill'
import IconStudent from '~icons/mingcute/school-fill'
import IconTeam from '~icons/mingcute/group-2-fill'
import IconWorker from '~icons/mingcute/suitcase-fill'
import { group } from '@/common/filters'
import type { Offer, Tile } from '@/components/wyn/offer'

/** What each level brings, in pages of six. The mentor tells of the highest. */
export const privileges: Record<string, Tile[][] | undefined> = {
  当前特权: group(
    [
      { icon: IconSign, title: '专属大使标识', lines: ['专属尊贵标识更显眼更多信赖'] },
      { icon: IconSave, title: '自用省钱', lines: ['最高享受100%高佣返现+17.78%平台补贴'] },
      { icon: IconShare, title: '分享赚钱', lines: ['邀请好友下单可享12%佣金奖励'] },
      { icon: IconCode, title: '尊贵邀请码', lines: ['可获得好看好记的特殊邀请码'] },
      { icon: IconPoints, title: '会员积分特权', lines: ['会员专属积分返还兑换'] },
      { icon: IconSchool, title: 'Korvani商学院', lines: ['海量牛人讲座免费听'] },
      { icon: IconMentor, title: '专属导师', lines: ['专业导师手把手带你月入过万'] },
      { icon: IconFriends, title: '官方粉丝交流群', lines: ['加入粉丝的专属交流群'] },
    ],
    6,
  ),
  团长特权: [
    [
      { icon: IconSave, title: '自用更省钱', lines: ['最高享受高达153.78%的商品佣金'] },
      { icon: IconShare, title: '分享更赚钱', lines: ['邀请好友下单可享36%佣金奖励'] },
      { icon: IconTeam, title: '团队奖励', lines: ['享受整个团队佣金奖励'] },
      { icon: IconActivity, title: '团长特权', lines: ['享受下级团长购物佣金奖励'] },
      { icon: IconService, title: '专属大客户经理', lines: ['官方大客户经理1对1专属培训'] },
    ],
  ],
}

export const save: Offer = {
  figures: [
    [{ num: '10000', unit: '名Korvani用户', title: '因为Korvani财富大使的热心传播而避免踩坑损失' }],
    [{ lead: 'Korvani至今已累计帮', num: '10000名用户', unit: '增加复利收入' }],
    [{ num: '18888元/年', title: '成为KorvaniVIP平均可省' }],
  ],
}
export const income: Offer = {
  heading: '3888元/月',
  title: 'Korvani财富大使平均月收入',
  text: '自购省钱拿100%佣金，邀请好友注册下单后还能额外获得好友订单佣金的12%奖励。',
}
export const rest: Offer[] = [
  {
    heading: 'KorvaniAPP的优势',
    text: '超过90%的覆盖率，通过Korvani网PC、APP、小程序等全网覆盖',
    figures: [
      [
        { num: '256', unit: '个', title: '覆盖城市' },
        { num: '100', unit: '万', title: '健康用户' },
      ],
      [
        { num: '90', unit: '%', title: '高佣返利' },
        { num: '1000+', title: '理财机构' },
      ],
    ],
  },
  {
    word: 'CROWD',
    heading: '八大人群都在做Korvani',
    text: '他们说每个粉丝都是在传递爱和甜蜜',
    columns: 4,
    tiles: [
      { icon: IconMother, title: '全职妈妈', lines: ['空间大'] },
      { icon: IconFree, title: '自由职业', lines: ['时间灵活'] },
      { icon: IconClerk, title: '白领', lines: ['有追求'] },
      { icon: IconWorker, title: '上班族', lines: ['空余多'] },
      { icon: IconFounder, title: '创业者', lines: ['0风险'] },
      { icon: IconStudent, title: '大学生', lines: ['有时间'] },
      { icon: IconExecutive, title: '企业高管', lines: ['有资源'] },
      { icon: IconBoss, title: '实体老板', lines: ['有助力'] },
    ],
  },
]
