import { remark, thread } from '@/components/comment/comments.sample'
import { faceOf } from '@/components/people/faces.sample'
import bowl from './bowl.svg'
import pot from './pot.svg'
import soup from './soup.svg'
import spoon from './spoon.svg'

// A post about goods, to try the page with.

export const author = { name: '爱喝汤的小满', image: faceOf('爱喝汤的小满') }
export const pictures = Array.from({ length: 5 }, () => soup)

export const post = {
  title: '一口小锅，煮了一个冬天的汤',
  cont: '租房两年，换了三口锅，最后留下这口小的。一个人吃刚好，两个人也够。方子写在评论里，材料都是菜市场能买到的，十块钱出头。',
  post: '一个人的厨房',
  time: '12-18',
}

export const scrollGoods = [
  { src: pot, title: '搪瓷小汤锅 一人食 电磁炉可用', currentPrice: '59.9', commission: '3.2' },
  { src: spoon, title: '长柄木汤勺 不烫手', currentPrice: '12.8', commission: '0.6' },
  { src: bowl, title: '家用陶瓷汤碗 两只装', currentPrice: '26.0', commission: '1.5' },
]

export const goods = Array.from({ length: 5 }, () => ({
  title: '搪瓷小汤锅 一人食 电磁炉可用 家用炖煮',
  platform: '淘宝',
  pict_url: pot,
  zk_final_price: 59.9,
  goods_price: '79.9',
  volume: 1320,
  coupon_amount: '20',
  commission: '3.2',
}))

export const comments = () => [
  thread(
    remark('早起的阿禾', '方子收下了，今晚就煮。', 3, 12),
    remark('爱喝汤的小满', '记得少放盐。', 2, 4),
    remark('早起的阿禾', '好！', 2, 1),
  ),
  thread(remark('厨房新手', '这口锅能直接上明火吗？', 5, 6)),
  thread(
    remark('一碗热饭', '同款用了一年，锅底有点花，别的都好。', 9, 20),
    remark('租房小厨', '用小苏打擦一擦就亮了。', 8, 9),
    remark('一碗热饭', '学到了。', 7, 2),
    remark('周末买菜去', '我也试试。', 6, 0),
  ),
]
