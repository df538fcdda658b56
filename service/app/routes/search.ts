import type { SearchApi } from '@/api/app/search'
import { paged, type Routes } from '../../call'
import { table } from '../../data'
import { channels } from '../search'

const hotWords = '基金 应急金 记账 指数基金 可转债 保险 存钱 定投 信用卡 资产配置 养老 房贷 税 防骗 国债 工资'.split(' ')

let shown = 0

const history = table<{ uid: number; text: string; time: number }, [uid: number, text: string]>('searches')
const entriesOf = history.by('uid')
const historyOf = (uid = 0) => entriesOf(uid).sort((a, b) => b.time - a.time)

/** Users whose results page has just asked for the channels: what it asks next is a search, everything else a suggestion. */
const searching = new Set<number>()

export const searchRoutes: Routes<SearchApi> = {
  '/search/tags': () => ({ list: Array.from({ length: 8 }, () => ({ name: hotWords[shown++ % hotWords.length]! })) }),
  '/search/log': (_, { user }) => ({
    list: historyOf(user?.uid)
      .slice(0, 20)
      .map(({ text }) => text),
  }),
  '/search/logdel': (_, { user }) => {
    for (const { uid, text } of historyOf(user?.uid)) history.remove([uid, text])
    return {}
  },
  '/Search/channel': (_, { user }) => {
    if (user) searching.add(user.uid)
    return { list: channels.map(([name], i) => ({ channel_id: i + 1, name })) }
  },
  '/search/data': ({ channel_id, str = '', ...page }, { user }) => {
    const text = str.slice(0, 50)
    if (user && searching.delete(user.uid) && text.trim()) history.put([user.uid, text], { uid: user.uid, text, time: Date.now() })
    return paged(channels[Number(channel_id) - 1]?.[1](text, user?.uid) ?? [], page)
  },
}
