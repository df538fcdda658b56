import type { FindItem } from '@/api/find/items'
import { FindState, FindType } from '@/common/codes'
import { remark, thread } from '@/components/comment/comments.sample'
import { faceOf } from '@/components/people/faces.sample'

// A club, to see how its page looks.

export const sampleClub = () => ({
  title: '[基金训练营] 轻松生钱 赚取第二份工资',
  intro: '每周一课，每天一问，用一年时间把基金从听说变成看懂。',
  price: '19.9',
  counts: '10.7k+人学 · 22节课· 44.9k+主题· 3.9k+精华',
  datetime: '2021-5-11至2022-5-11',
  userinfo: {
    usericon: faceOf('Korvani'),
    nickname: 'Korvani',
    profession: 'Korvani官方账号',
    is_follow: false,
    description:
      '我们把理财讲成人话：不推荐代码，不预测涨跌，只教怎么看懂一份说明书、怎么算清一笔费用、怎么在下跌的时候睡得着。十二位老师轮流值班，每个问题都有人回答，每份作业都有人看。',
  },
  content: `<ul><li>五十二周，每周一节十五分钟的课</li><li>每天一个小问题，三分钟答完</li><li>每月一次答疑，老师和助教都在</li></ul>
<h3>适合谁</h3><p>想买基金，又不知道从哪里看起；<br />买过基金，但说不清自己买的是什么。</p>
<h3>学完以后</h3><p>看得懂招募说明书里最要紧的六处；<br />有一份写在纸上的计划，知道什么时候买、什么时候停。</p>`,
  is_collect: false,
  commonProblem: `<ol><li>课程是音频和图文，随时可以听，也可以看。</li><li>购买以后长期有效，不限次数。</li><li>会员可以免费加入，不用另外付款。</li><li>这是线上内容，购买以后不能退款，请先试听。</li></ol>`,
})

export const lessons: { title: string; time: string; status?: string; try?: string; study?: string }[] = [
  { title: '第二份工资从哪里来', time: '16分45秒', status: '已学习', try: '试听' },
  { title: '一只基金的一天', time: '14分20秒' },
  { title: '费用：看不见的那一口', time: '18分06秒' },
]

const post: Omit<FindItem, 'fid'> = {
  type: FindType.post,
  title: '',
  content: '第三周打卡：把手里的四只基金放进表格，才发现其中三只买的是同一批股票。原来我分散的只是名字。',
  content_words: '第三周打卡：把手里的四只基金放进表格，才发现其中三只买的是同一批股票。原来我分散的只是名字。',
  content_imgs: [],
  uid: 0,
  nick_name: '慢慢来的小周',
  head_img: faceOf('慢慢来的小周'),
  profile: '每周存两百',
  publish_time: Math.floor(Date.now() / 1000) - 7200,
  view_num: 326,
  answer_num: 0,
  comment_num: 12,
  reprint_num: 3,
  like_num: 48,
  like_status: false,
  state: FindState.published,
}
export const posts: FindItem[] = [1, 2, 3].map((fid) => ({ ...post, fid }))

export const questions = [1, 2, 3].map((key) => ({
  key,
  subject: '定投了半年还是亏，要不要先停下来？',
  txt: '早起的石榴',
  usericon: faceOf('早起的石榴'),
  answer_count: 2,
  follow_count: 16,
}))

export const reviews = () => [
  thread(remark('数学课代表', '费用那一节值回票价：我把家里的基金都换成了便宜的那一份。', 20, 31)),
  thread(remark('二宝妈阿禾', '每天三分钟，洗碗的时候就听完了。', 46, 18), remark('Korvani', '碗也洗干净了吗？', 45, 9)),
]
