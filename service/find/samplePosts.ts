import { FindState, FindType } from '@/common/codes'
import type { CommentSeed } from '../app/comments'
import { content, day } from '../content'
import type { SeedItem } from './items'

// One user's diary of a thousand days, and what people say on its last page: long lists for trying how quick they are.

const topic = 41
const days = 1000
const fidOf = (n: number) => 10_000 + n
/** The last day was long ago, so that lists of what is new begin with others. */
const ago = (n: number) => (400 + days - n) * day

const bought: [name: string, price: number][] = [
  ['抱罗粉', 15],
  ['清补凉', 12],
  ['公交', 4],
  ['椰子', 8],
  ['夜宵炒粉', 18],
  ['洗衣液', 29],
  ['手机话费', 50],
  ['糟粕醋火锅', 46],
  ['电动车换胎', 120],
  ['老爸茶', 11],
  ['给妈妈寄的芒果', 68],
  ['防晒衣', 79],
  ['感冒药', 23],
]
const notes = [
  '大堂来了一只猫，没有办入住。',
  '有客人问海边怎么走，我说出门就是。他说那先睡一会儿。',
  '下雨没出门，钱包也休息了一天。',
  '夜班很安静，把上周的账又对了一遍，对上了。',
  '同事喊我喝奶茶，我说这周的额度没了，他请了。',
  '发工资，先把房租和备用的钱挪走，剩下的才叫工资。',
  '退房的客人留下半箱水果，今天的水果钱省了。',
  '台风停航，满房。我也算参与了一次供不应求。',
  '想买的耳机放进购物车第三十天，已经想不起为什么想买。',
  '早班。日出不收门票，看了十分钟。',
  '房东说明年不涨租，我把这句话截了图。',
  '今天什么都没买，感觉像中了一个很小的奖。',
  '丢了一把伞，捡回一把伞，账面持平。',
  '客人夸我普通话好，没有给小费，但是值得记一笔。',
  '把外卖换成自己煮面，味道差一点，钱包好一点。',
  '妈妈打来电话，问我钱够不够花。够的。',
  '停电两个小时，大家都出来聊天，一晚上没有花钱。',
  '超市临期酸奶半价，我和它都赶时间。',
  '整理抽屉，翻出三张没用完的卡，加起来八十六块。',
]
const scenes = ['hills', 'coins', 'steps', 'desk', 'city'] as const

function textOf(n: number): string {
  if (n === days)
    return '第1000天。三年前只想知道钱去哪儿了，现在知道了：大部分吃掉了，一部分寄回了家，剩下的还在。明天不写了，明天去看海。'
  const [first, second] = [bought[n % bought.length]!, bought[(n * 5 + 3) % bought.length]!]
  const list = first === second ? [first] : [first, second]
  const sum = list.reduce((total, [, price]) => total + price, 0)
  return `第${n}天。${list.map((thing) => thing.join('')).join('，')}，一共${sum}元。${notes[(n * 7) % notes.length]}`
}

export const samplePosts = (): SeedItem[] =>
  Array.from({ length: days }, (_, i) => {
    const n = i + 1
    const isLast = n === days
    return {
      ...{
        fid: fidOf(n),
        type: FindType.post,
        uid: 60060,
        title: '',
        state: FindState.published,
        ago: ago(n),
        channel_id: 4,
        tags: [topic],
      },
      ...{ content: `<p>${textOf(n)}</p>`, content_words: textOf(n) },
      content_imgs:
        n % 10 ? [] : scenes.slice(0, 1 + ((n / 10) % 3)).map((scene, at) => ({ kind: 'photo', seed: `${fidOf(n)}-${at}`, scene })),
      ...{ view_num: isLast ? 26_310 : 40 + ((n * 37) % 300), like_num: isLast ? 3120 : (n * 13) % 41, comment_num: isLast ? days : 0 },
    }
  })

const greetings = [
  '恭喜满一千天！',
  '从第一天追到今天。',
  '路过，又来看一遍。',
  '看哭了，也看饿了。',
  '海口的朋友来报到。',
  '原来真的有人能写完。',
  '前台小姐姐辛苦了。',
  '这是我见过最好看的流水账。',
  '收藏了，难过的时候翻一翻。',
  '替你高兴。',
  '一行一行看完的。',
]
const remarks = [
  '我写到第{n}天，向你学习。',
  '我今天也开始写，第一行是一碗粉。',
  '最喜欢大堂那只猫。',
  '海好看吗？',
  '“剩下的还在”，这句我抄下来了。',
  '算了一下，你吃了一百多碗抱罗粉。',
  '明天不写了，有点舍不得。',
  '我坚持了三天，已经很骄傲了。',
  '寄回家的那部分，妈妈都记得。',
  '钱去哪儿了，我也想知道。',
  '下次去海口，住你们酒店。',
  '丢一把伞捡一把伞那天，我笑了很久。',
  '我家那本账写了{n}天，断了两次，又接上了。',
]

export function sampleComments(): (CommentSeed & { on: number })[] {
  const uids = content<{ uid: number }[]>('users').map(({ uid }) => uid)
  return Array.from({ length: days }, (_, i) => ({
    ...{
      id: 20_001 + i,
      on: fidOf(days),
      uid: uids[(i * 17) % uids.length]!,
      like_num: (i * 7) % 23,
      ago: ago(days) - (i + 1) * 9 * 60 * 60,
    },
    content: greetings[i % greetings.length]! + remarks[i % remarks.length]!.replace('{n}', String(20 + (i % 300))),
  }))
}
