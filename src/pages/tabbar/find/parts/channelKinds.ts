import type { FeedItem, FindChannel } from '@/api/find/channels'
import type { FindItem } from '@/api/find/items'
import { ask } from '@/common/ajax'
import { FindType } from '@/common/codes'
import { toFindItem } from '@/components/find/find'

/** A class that a channel can be narrowed to; without an id it stands for the whole. */
export interface ChannelClass {
  id?: number
  name: string
}
interface ChannelKind {
  path:
    | '/Faxiandata/followlist'
    | '/Faxiandata/recommendList'
    | '/Faxiandata/question'
    | '/Faxiandata/communityList'
    | '/faxiandata/channelList'
  /** What the list is asked for with; `chosen` is a class, or 0. */
  fields?: (id: number, chosen: number) => object
  classes?: (id: number) => Promise<ChannelClass[]>
  /** Begins with its first class each time it is opened, counts what is read, and lets the reader see less of it. */
  isReading?: boolean
  /** Guests are asked to sign in. */
  isPersonal?: boolean
  /** Each item as its card shows it. */
  map?: (item: FeedItem) => FindItem
}

const ofChannel = (id: number, chosen: number) => ({ channel_id: chosen || id })
const reading = {
  fields: ofChannel,
  isReading: true,
  async classes(channel_id: number) {
    const { list = [] } = await ask('/Faxiandata/faxianChannel', { channel_id })
    return list.map(({ cid, class_name, channel_name = '' }) => ({ id: cid, name: class_name || channel_name }))
  },
}
const kinds: Record<string, ChannelKind> = {
  关注: { path: '/Faxiandata/followlist', isPersonal: true },
  推荐: { path: '/Faxiandata/recommendList', ...reading },
  问答: {
    path: '/Faxiandata/question',
    fields: (_, class_id) => ({ class_id }),
    async classes() {
      const { list = [] } = await ask('/Faxiandata/classlist', { page: 1, page_number: 10, fid: 1, parent_id: 0 })
      return list.map(({ class_id, class_name }) => ({ id: class_id, name: class_name }))
    },
  },
  社区: {
    path: '/Faxiandata/communityList',
    isPersonal: true,
    map: (item) => toFindItem({ ...item, type: FindType.post, profile: item.slogan }), // the author's one line, which is made for a card
  },
  日历: { path: '/faxiandata/channelList', fields: ofChannel },
}
/** How a channel is filled: its name decides. */
export const kindOf = ({ name }: FindChannel): ChannelKind => kinds[name] ?? { path: '/faxiandata/channelList', ...reading }
