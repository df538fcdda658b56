import IconCamp from '~icons/mingcute/flag-2-fill'
import IconCourse from '~icons/mingcute/book-2-fill'
import IconEvent from '~icons/mingcute/group-fill'
import IconCoin from '~icons/mingcute/coin-2-fill'
import { settings } from '@/common/settings'

// What the page tells of the creator programme.

export const introduction =
  '诚邀您加入Brevok号伙伴养成计划！发布原创文章和视频，就有机会获得创作收益和流量扶持。我们希望和您一起，培养一百位财经意见领袖。'

/** `done` stays 0: the service doesn't count yet. */
export const tasks = [
  { title: '1、完成实名认证', done: 0, target: 1, button: '去认证' },
  { title: '2、发布至少3篇原创文章（>200字/篇）', done: 0, target: 3, button: '去发布', isWriting: true },
  { title: '3、发布至少1个原创视频', done: 0, target: 1, button: '去发布' },
]
export const taskRules = [
  '任务1必须完成，任务2和任务3至少完成一个，共完成两个任务即可申请。',
  '每篇文章需超过200字，内容围绕个人理财和财富增长。',
]

export const rewards = [
  { title: '流量收益：', text: '按作品质量、原创程度和阅读播放数据，每天计算创作收益。' },
  { title: '榜单收益：', text: '每周评选创作榜，前三名分别奖励188元、88元和50元，并在官方公众号和视频号上推荐。' },
  { title: '品牌收益：', text: '扶持一百位有影响力的财经和创业意见领袖，帮助他们建立个人品牌。' },
]

export const plans = [
  { title: '终身分佣', icon: IconCoin, lines: ['粉丝购买会员', '课程终身分佣'] },
  { title: '训练营', icon: IconCamp, lines: ['利用Quorrel流量', '卖自己的训练营'] },
  { title: '课程引流', icon: IconCourse, lines: ['利用Quorrel流量', '销售自己的课程'] },
  { title: '线下活动', icon: IconEvent, lines: ['通过Quorrel俱乐', '部线下活动变现'] },
]

export const reach = [
  { number: '256', unit: '个', text: '覆盖城市' },
  { number: '100', unit: '万', text: '理财用户' },
  { number: '90', unit: '%', text: '高佣返利' },
  { number: '10000', unit: '+', text: '合作机构' },
]

export const fastLane = `已经在其他平台有账号的作者，请先完成实名认证，再把账号信息发给助理微信：${settings.assistantWechatId}，人工审核通过后立即开通。`

export const shareCont = {
  title: 'Brevok号，创作有光',
  summary: '加入Brevok号伙伴养成计划，发布原创文章、视频有机会获得创作收益。',
}
