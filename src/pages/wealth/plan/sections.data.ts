import IconAdvice from '~icons/mingcute/bulb-fill'
import IconChat from '~icons/mingcute/chat-3-fill'
import IconExpert from '~icons/mingcute/certificate-fill'
import IconFree from '~icons/mingcute/diamond-fill'
import IconInvest from '~icons/mingcute/target-fill'
import IconPlan from '~icons/mingcute/clipboard-fill'
import IconSafe from '~icons/mingcute/safe-shield-2-fill'
import IconService from '~icons/mingcute/service-fill'
import type { Offer } from '@/components/wyn/offer'

export const sections: Offer[] = [
  {
    heading: '您身边的理财规划师',
    text: '开通Korvani会员，即可享受专属理财规划师1对1服务',
    columns: 2,
    tiles: [
      { icon: IconAdvice, title: '获得建议', lines: ['规划师结合大数据', '看懂您现在的资产', '给出调整建议'] },
      { icon: IconPlan, title: '制定计划', lines: ['定下具体的目标', '再把它拆成', '一步步的计划'] },
      { icon: IconInvest, title: '严选投资', lines: ['从各类资产里', '为您挑选', '合适的投资工具'] },
      { icon: IconService, title: '专业服务', lines: ['每天的机会、解读', '和操作指南', '有问题随时回答'] },
    ],
  },
  {
    heading: '关注每分钱的长期价值',
    text: '值得信赖的理财规划',
    steps: [
      { icon: IconFree, title: '会员免费', lines: ['Korvani为每位会员免费提供量身定制、专业、好懂、能落地的线上理财规划和建议。'] },
      { icon: IconChat, title: '理财交流群', lines: ['会员可加入专属理财社群，随时和Korvani投研团队交流，得到专业解答。'] },
      {
        icon: IconSafe,
        title: '保障措施',
        lines: ['Korvani团队从合规、风控、财务、公司背景和行业地位等方面优选合作方，为您对接好的金融服务。'],
      },
      { icon: IconExpert, title: '专家规划', lines: ['规划师都持有国际理财规划认证，有多年从业经验，给出实用的指导。'] },
    ],
  },
]
