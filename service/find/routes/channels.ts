import type { ChannelsApi, FindChannel } from '@/api/find/channels'
import { paged, type Routes } from '../../call'
import { channelsOn, classesOf, keepChannels } from '../channels'
import { byFollowed, calendar, calendarChannel, inChannel, mostVisited, posts, questions, recommendations } from '../feeds'
import { readList } from '../publishing'

export const channelsRoutes: Routes<ChannelsApi> = {
  '/Faxiandata/myChannelList': ({ device_code }) => channelsOn(device_code),
  '/faxian/channel': ({ device_code, my }) => {
    keepChannels(device_code, readList<FindChannel>(my))
    return {}
  },
  '/Faxiandata/faxianChannel': ({ channel_id }) => ({ list: classesOf(Number(channel_id)) }),
  '/Faxiandata/recommendList': (page, { user }) => recommendations(page, user?.uid),
  '/faxiandata/channelList': ({ channel_id, ...page }, { user }) =>
    Number(channel_id) === calendarChannel ? calendar(page) : inChannel(Number(channel_id), page, user?.uid),
  '/Faxiandata/question': ({ class_id, ...page }, { user }) => questions(Number(class_id), page, user?.uid),
  '/Faxiandata/followlist': (page, { me }) => byFollowed(page, me().uid),
  '/Faxiandata/communityList': (page, { user }) => posts(page, user?.uid),
  '/Faxiandata/visitUsers': (page, { me }) => paged(mostVisited(me().uid), page),
}
