import type { Api } from '@/api'
import type { Routes } from '../call'
import { courseCommentsRoutes } from './edudata/comments'
import { coursesRoutes } from './edudata/courses'
import { examsRoutes } from './edudata/exams'
import { lessonsRoutes } from './edudata/lessons'
import { courseListsRoutes } from './edudata/lists'
import { liveRoutes } from './edudata/live'
import { progressRoutes } from './edudata/progress'
import { readingsRoutes } from './edudata/readings'
import { faxianRoutes } from './faxian'
import { htmlRoutes } from './html'
import { integralRoutes } from './integral'
import { licaiRoutes } from './licai'
import { myRoutes } from './my'
import { mydataRoutes } from './mydata'
import { orderRoutes } from './order'
import { payRoutes } from './pay'
import { searchRoutes } from './search'
import { systemRoutes } from './system'
import { uploadRoutes } from './upload'
import { usersRoutes } from './users'
import { usersdataRoutes } from './usersdata'
import { walletRoutes } from './wallet'

/** A path that nobody answers, or a field that an answer forgets, fails the type check here. */
export const routes: Routes<Api> = {
  ...courseCommentsRoutes,
  ...courseListsRoutes,
  ...coursesRoutes,
  ...examsRoutes,
  ...faxianRoutes,
  ...htmlRoutes,
  ...integralRoutes,
  ...lessonsRoutes,
  ...licaiRoutes,
  ...liveRoutes,
  ...myRoutes,
  ...mydataRoutes,
  ...orderRoutes,
  ...payRoutes,
  ...progressRoutes,
  ...readingsRoutes,
  ...searchRoutes,
  ...systemRoutes,
  ...uploadRoutes,
  ...usersRoutes,
  ...usersdataRoutes,
  ...walletRoutes,
}
