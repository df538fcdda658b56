import { faceOf } from '@/components/people/faces.sample'

/** A comment to try the page with; its likes are kept as long as the page is open. */
export interface SampleComment {
  userimg: string
  name: string
  cont: string
  /** Hours and minutes. */
  time: string
  isGood: boolean
  goodNum: number
}

const reply = (name: string, cont: string, time: string, goodNum: number, isGood = false): SampleComment => ({
  userimg: faceOf(name),
  name,
  cont,
  time,
  isGood,
  goodNum,
})

export const sample = () => ({
  ...reply('爱喝汤的小满', '照着方子煮了两次，第二次少放半勺盐，刚刚好。锅也比我想的轻，洗起来不费劲。', '12:36', 24),
  comment: [
    reply('早起的阿禾', '同感，少盐更鲜。', '12:48', 3),
    reply('厨房新手', '请问是先放姜还是后放？', '13:05', 6, true),
    reply('一碗热饭', '先放姜，水开了再下肉。', '13:12', 11),
    reply('租房小厨', '宿舍的小锅也能煮，一次半份就行。', '14:20', 8, true),
    reply('周末买菜去', '已经加进这周的菜单了。', '15:41', 2),
  ],
})

/** How many comments there are: below the post, on the page of all, and on the badge. */
export const counts = { listed: 14, all: 44, badge: 40 }
