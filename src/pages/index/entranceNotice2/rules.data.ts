import type { Component } from 'vue'
import IconDraft from '~icons/mingcute/edit-2-fill'
import IconLive from '~icons/mingcute/live-fill'
import IconPractice from '~icons/mingcute/chart-line-fill'
import IconShare from '~icons/mingcute/wechat-fill'

export const forms: [name: string, icon: Component][] = [
  ['直播课', IconLive],
  ['微信干货分享', IconShare],
  ['作业打卡', IconDraft],
  ['实操教学', IconPractice],
]

/** Of the camp's group; a remark in bold stands after some. */
export const rules: [rule: string, remark?: string][] = [
  ['未经班主任同意，请不要邀请他人进群。'],
  ['请不要私下添加群成员为好友。遇到陌生人加你，请拒绝，并告诉班主任。'],
  ['请不要刷屏，不要发广告和拼团信息。'],
  ['请不要推荐保险产品、股票代码、P2P平台和其他理财产品。', '荐股是违法行为'],
  ['请不要谈论政治，不要传教和传销，不要攻击他人，更不要欺诈。'],
]

export const closing =
  '这个群只用来学习理财和投资。Korvani提倡合理规划、理性投资，反对投机。为了保护每一位伙伴，违反公约的成员会被移出群聊。'
