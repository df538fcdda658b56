import type { Api } from '@/api'
import type { Routes } from '../call'
import { courseCommentRoutes } from './edudata/comments'
import { courseRoutes } from './edudata/courses'
import { examRoutes } from './edudata/exams'
import { lessonRoutes } from './edudata/lessons'
import { courseLists } from './edudata/lists'
import { live } from './edudata/live'
import { progressRoutes } from './edudata/progress'
import { readingRoutes } from './edudata/readings'
import { faxian } from './faxian'
import { html } from './html'
import { integral } from './integral'
import { licai } from './licai'
import { my } from './my'
import { mydata } from './mydata'
import { search } from './search'
import { order } from './order'
import { pay } from './pay'
import { system } from './system'
import { upload } from './upload'
import { usersRoutes } from './users'
import { usersdata } from './usersdata'
import { wallet } from './wallet'

/** A path that nobody answers, or a field that an answer forgets, fails the type check here. */
export const routes: Routes<Api> = {
  ...courseCommentRoutes,
  ...courseLists,
  ...courseRoutes,
  ...examRoutes,
  ...faxian,
  ...html,
  ...integral,
  ...lessonRoutes,
  ...licai,
  ...live,
  ...my,
  ...mydata,
  ...order,
  ...pay,
  ...progressRoutes,
  ...readingRoutes,
  ...search,
  ...system,
  ...upload,
  ...usersRoutes,
  ...usersdata,
  ...wallet,
}
