import IconBand from '~icons/mingcute/chart-vertical-fill'
import IconBook from '~icons/mingcute/book-2-fill'
import IconBuyBack from '~icons/mingcute/refresh-3-fill'
import IconDividend from '~icons/mingcute/coin-2-fill'
import IconFund from '~icons/mingcute/chart-pie-2-fill'
import IconMore from '~icons/mingcute/chart-bar-fill'
import IconNorth from '~icons/mingcute/compass-fill'
import IconPayout from '~icons/mingcute/percentage-fill'
import IconProfit from '~icons/mingcute/trending-up-fill'
import IconRaised from '~icons/mingcute/arrow-up-circle-fill'
import IconRating from '~icons/mingcute/star-fill'
import IconShort from '~icons/mingcute/trending-down-fill'
import IconStrength from '~icons/mingcute/flash-fill'
import IconValue from '~icons/mingcute/tag-fill'
import type { RankingGroup } from '@/components/wealth/ranking'

const themes = [
  { title: '北向资金持股', icon: IconNorth },
  { title: '公募基金持股', icon: IconFund },
  { title: '北向资金增持', icon: IconMore },
  { title: '股价相对强度', icon: IconStrength },
  { title: '评级买入家数', icon: IconRating },
  { title: '评级调高家数', icon: IconRaised },
  { title: '预测利润增长', icon: IconProfit },
  { title: '公司回购金额', icon: IconBuyBack },
  { title: '智能估值分位', icon: IconBand },
  { title: '股息收益率', icon: IconDividend },
  { title: '分红募资比', icon: IconPayout },
  { title: '做空', icon: IconShort },
  { title: '低PE', icon: IconValue },
  { title: '低PB', icon: IconBook },
]
export const groups: RankingGroup[] = [{ themes: themes.map((theme) => ({ ...theme, opens: '/pages/wealth/sharesList/list' })) }]
