import type { FindItem } from '@/api/find/items'
import { FindState, FindType } from '@/common/codes'
import { faceOf } from '@/components/people/faces.sample'
import evening from './evening.svg'

/** What people write, as pages with sample data show it. */
export const samplePosts: FindItem[] = Array.from({ length: 6 }, (_, fid) => ({
  fid,
  type: FindType.post,
  title: '',
  content: '<p>收盘后记一笔：今天没有操作，把上个月写下的买入理由又读了一遍，还站得住。</p>',
  content_words: '收盘后记一笔：今天没有操作，把上个月写下的买入理由又读了一遍，还站得住。',
  content_imgs: [evening],
  uid: 0,
  nick_name: '慢慢看盘的阿禾',
  head_img: faceOf('慢慢看盘的阿禾'),
  profile: '每天只看一次账户',
  publish_time: 1634543400,
  view_num: 16,
  answer_num: 0,
  comment_num: 0,
  reprint_num: 0,
  like_num: 1,
  like_status: false,
  state: FindState.published,
}))
