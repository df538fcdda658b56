import IconAward from '~icons/mingcute/trophy-fill'
import IconBank from '~icons/mingcute/bank-fill'
import IconKinds from '~icons/mingcute/chart-pie-2-fill'
import IconPeople from '~icons/mingcute/group-3-fill'
import IconRating from '~icons/mingcute/star-fill'
import IconSafe from '~icons/mingcute/safe-shield-2-fill'
import IconSharpe from '~icons/mingcute/target-fill'
import IconYield from '~icons/mingcute/trending-up-fill'
import type { RankingGroup } from '@/components/wealth/ranking'

export const groups: RankingGroup[] = [
  { heading: '基金人气', themes: [{ title: '认购人数', icon: IconPeople, opens: '/pages/wealth/fundList/list' }] },
  { heading: '基金分类', themes: [{ title: '基金分类榜单', icon: IconKinds }] },
  {
    heading: '基金经理',
    themes: [
      { title: '常获奖', icon: IconAward },
      { title: '高收益', icon: IconYield },
      { title: '底回撤', icon: IconSafe },
    ],
  },
  {
    heading: '基金产品',
    themes: [
      { title: '高夏普', icon: IconSharpe },
      { title: '高收益', icon: IconYield },
      { title: '底回撤', icon: IconSafe },
      { title: '高评级', icon: IconRating },
      { title: '机构青睐', icon: IconBank },
    ],
  },
]
