import IconAmount from '~icons/mingcute/arrow-up-circle-fill'
import IconBeginner from '~icons/mingcute/baby-fill'
import IconBuy from '~icons/mingcute/shopping-cart-1-fill'
import IconCarefree from '~icons/mingcute/umbrella-fill'
import IconClause from '~icons/mingcute/document-3-fill'
import IconConfigure from '~icons/mingcute/safe-shield-2-fill'
import IconCost from '~icons/mingcute/arrow-down-circle-fill'
import IconFarsighted from '~icons/mingcute/telescope-fill'
import IconGraduate from '~icons/mingcute/mortarboard-fill'
import IconHealth from '~icons/mingcute/heartbeat-fill'
import IconKinds from '~icons/mingcute/grid-fill'
import IconLearn from '~icons/mingcute/book-2-fill'
import IconLessons from '~icons/mingcute/headphone-fill'
import IconPlan from '~icons/mingcute/target-fill'
import IconPractice from '~icons/mingcute/pencil-ruler-fill'
import IconSavings from '~icons/mingcute/pig-money-fill'
import IconTeam from '~icons/mingcute/group-3-fill'
import IconTime from '~icons/mingcute/time-fill'
import type { Offer } from '@/components/wyn/offer'

export const question: Offer = {
  heading: '你是否遇到这些问题?',
  tiles: [
    { icon: IconKinds, title: '险种太多', lines: ['名字都差不多', '分不清该买哪种'] },
    { icon: IconClause, title: '条款太长', lines: ['又长又绕', '看完还是不懂'] },
    { icon: IconHealth, title: '健康告知难', lines: ['不知怎么填', '怕以后不赔'] },
  ],
}

export const sections: Offer[] = [
  {
    heading: '1对1的保险实操课，学完就会配',
    text: 'Pomberin带保险小白从零开始，学会给自己和家人配一份花钱少、够用的保障。',
    columns: 4,
    tiles: [
      { icon: IconAmount, title: '提升保额' },
      { icon: IconCost, title: '降低保费' },
      { icon: IconConfigure, title: '小钱撬动大保障' },
      { icon: IconSavings, title: '经济适用' },
    ],
  },
  {
    heading: 'Pomberin老师团队',
    steps: [
      { title: '从业十年以上', lines: ['成员来自银行、保险公司和律师事务所，从业都在十年以上。'] },
      { title: '持证上岗', lines: ['持有CFA、CFP、CPA和律师等专业资格。'] },
      { title: '中立客观', lines: ['已为一万多位用户做过家庭保障方案，只给中立、客观的建议。'] },
    ],
  },
  {
    heading: '1对1预约服务',
    steps: [
      {
        title: '选择您的1对1沟通咨询方式',
        lines: ['1、电话加在线咨询9.9元：按您方便的时间通话30分钟，并可在线联系', '2、在线咨询限时免费：工作时间内随时提问'],
      },
      {
        title: '保险咨询师与您1对1沟通',
        lines: ['1、了解家人的健康状况', '2、梳理已经买过的商业保险', '3、一起定下合适的保费预算'],
      },
      { title: '获取您的家庭专属保障方案', lines: ['1、按沟通结果制定的方案', '2、一份中立的产品测评指南'] },
      { title: '1对1完成方案解读及调整', lines: ['1、逐条讲解整份方案', '2、按您的意见做最后调整'] },
    ],
    note: '*以上服务由Pomberin的合作方、持牌机构禾舟保险经纪有限公司提供。',
  },
  {
    heading: '适合人群',
    columns: 2,
    tiles: [
      { icon: IconCarefree, title: '还没有保险的人', lines: ['想给自己和家人', '买下第一份保障'] },
      { icon: IconBeginner, title: '保险小白', lines: ['刚开始了解保险', '不想掉进坑里'] },
      { icon: IconPlan, title: '有规划的人', lines: ['不愿因为一场大病', '让全家重新变穷'] },
      { icon: IconFarsighted, title: '有远见的人', lines: ['已经有了基本保障', '还想再多一层'] },
    ],
  },
  {
    heading: '保险实战课将提供',
    covers: [
      { icon: IconTeam, title: '内容团队×保险团队精心打磨' },
      { icon: IconLessons, title: '14节线上保险大课' },
    ],
  },
  {
    heading: '学习模式',
    columns: 4,
    tiles: [
      { icon: IconBuy, title: '购课成功' },
      { icon: IconTime, title: '随时开课' },
      { icon: IconLearn, title: '自由学习' },
      { icon: IconGraduate, title: '学成毕业' },
    ],
  },
  {
    heading: '每天，你需要完成',
    title: '线上课程(30-40min)',
    tiles: [
      { icon: IconLessons, title: '线上音频课打卡' },
      { icon: IconPractice, title: '知识与实操相结合' },
      { icon: IconConfigure, title: '跟随课程完成保险配置' },
    ],
  },
]
