import type { Call, PagedList, PageFields } from '../types'
import type { FindItem } from './items'

/** A part of the community that is read by itself; its name decides how it looks. */
export interface FindChannel {
  id: number
  name: string
  /** A fixed one can't be moved or taken away. */
  type: 'fixed' | 'common'
}

/** An item of a feed, which names some fields in its own way. */
export type FeedItem = FindItem & { slogan: string; like_state: boolean }
type Feed<Fields = object> = Call<PageFields & Fields, PagedList<FeedItem>>
/** `channel_id` is that of a channel, or the `cid` of a class in it. */
type ChannelFeed = Feed<{ channel_id: number }>

export interface ChannelsApi {
  /** The channels that are shown on this phone, and the others. */
  '/Faxiandata/myChannelList': Call<{ device_code: string }, { my?: FindChannel[]; all?: FindChannel[] }>
  /** `my` and `all`: JSON lists of whole records. */
  '/faxian/channel': Call<{ my: string; all: string; device_code: string }>
  /** What a channel is divided into. */
  '/Faxiandata/faxianChannel': Call<{ channel_id: number }, { list?: { cid?: number; class_name?: string; channel_name?: string }[] }>
  '/Faxiandata/recommendList': ChannelFeed
  '/faxiandata/channelList': ChannelFeed
  /** `class_id` 0: of all classes. */
  '/Faxiandata/question': Feed<{ class_id: number }>
  /** By people whom the user follows. */
  '/Faxiandata/followlist': Feed
  '/Faxiandata/communityList': Feed
  /** Whose homepages the user opens most. */
  '/Faxiandata/visitUsers': Call<PageFields, PagedList<{ uid: number; nick_name: string; head_img: string }>>
}
