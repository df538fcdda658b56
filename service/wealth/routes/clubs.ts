import type { ClubsApi } from '@/api/wealth/clubs'
import { projectFault, type ProjectForm } from '@/common/project'
import { paged, Refusal, type Routes } from '../../call'
import { now } from '../../content'
import { table } from '../../data'
import { featured } from '../../find/feeds'
import { purchases } from '../../order/purchases'
import { categories, clubs, project } from '../clubs'

/** Clubs that users want to open, for the editors. */
const applications = table<ProjectForm & { uid: number; time: number }>('projectApplications')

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
  '/edudata/applyProject': (fields, { me }) => {
    const { img = '', title = '', intro = '', content = '', price = '', name = '', mobile = '' } = fields
    const project = { img, title, intro, content, price, name, mobile }
    const fault = projectFault(project)
    if (fault) throw new Refusal(fault)
    applications.put(applications.newId(), { ...project, uid: me().uid, time: now() })
    return {}
  },
  '/Faxiandata/goodFaxian': (page, { user }) => featured(page, user?.uid),
}
