import type { ClubsApi } from '@/api/wealth/clubs'
import { paged, type Routes } from '../../call'
import { featured } from '../../find/feeds'
import { purchases } from '../../order/purchases'
import { categories, clubs, project } from '../clubs'

export const clubsRoutes: Routes<ClubsApi> = {
  '/system/vantelChannel': () => ({
    list: [
      { id: 1, name: '视频' },
      { id: 2, name: '俱乐部' },
      { id: 3, name: '人脉' },
    ],
  }),
  '/edudata/project': ({ recommend, sort_id, interested, ...page }, { user }) => {
    const category = categories.find((entry) => entry.sort_id === Number(sort_id))
    const found = clubs.filter(
      (club) =>
        (!sort_id || club.category === category?.name) &&
        (!Number(recommend) || club.recommend) &&
        (!Number(interested) || !purchases.get([user?.uid ?? 0, club.edu_id])),
    )
    // What might interest the user begins with the newest.
    const { list, total } = paged(Number(interested) ? found.reverse() : found, page)
    return { list: list.map(project), total }
  },
  '/edudata/projectCate': () => categories,
  '/Faxiandata/goodFaxian': (page, { user }) => featured(page, user?.uid),
}
