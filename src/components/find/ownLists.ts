import type { FindItem } from '@/api/find/items'
import { FindType } from '@/common/codes'
import { store } from '@/common/store'
import { usePagedList, type PagedListHandle } from '@/composables/usePagedList'
import { toFindItem } from './find'

interface OwnList {
  title: string
  /** Leads to the page where such an item is written. */
  button?: string
  writer?: string
  tabs?: string[]
  /** Shows how far the review of each item has come. */
  examine?: boolean
  useFeed: (tab: () => number) => PagedListHandle<FindItem>
}

/** What the user has written, a kind for each tab. */
const written = (...types: FindType[]): Pick<OwnList, 'examine' | 'useFeed'> => ({
  examine: true,
  useFeed: (tab) => usePagedList('/Usersdata/content', () => ({ type: types[tab()]!, seeuid: store.userinfo.uid! }), { map: toFindItem }),
})
const collectedKinds = ['news', 'ask', 'answer'] as const

/** The pages that list what is the user's own. */
const ownLists = {
  article: {
    title: '我的文章',
    button: '发布文章',
    writer: '/pages/find/writeArticle/writeArticle',
    ...written(FindType.article),
  },
  post: {
    title: '我的帖子',
    button: '发布帖子',
    writer: '/pages/find/post/post',
    ...written(FindType.post),
  },
  answer: {
    title: '我的问答',
    button: '提问',
    writer: '/pages/find/ask/ask',
    tabs: ['我的问题', '我的回答'],
    ...written(FindType.question, FindType.answer),
  },
  collection: {
    title: '我的收藏',
    tabs: ['文章', '回答', '提问', '收藏', '关注'],
    useFeed: (tab) =>
      usePagedList('/?s=Faxian/faxianList', () => ({ tab: collectedKinds[tab()], token: '' as const }), {
        isFixed: true,
        pageName: 'p',
        map: toFindItem,
      }),
  },
} satisfies Record<string, OwnList>
export type OwnListName = keyof typeof ownLists
export const ownList = (name: OwnListName): OwnList => ownLists[name]
