import type { Api } from '@/api'
import type { Routes } from './call'
import { accountRoutes } from './account/routes'
import { formsRoutes } from './app/routes/forms'
import { helpRoutes } from './app/routes/help'
import { marksRoutes } from './app/routes/marks'
import { searchRoutes } from './app/routes/search'
import { systemRoutes } from './app/routes/system'
import { courseCommentsRoutes } from './course/routes/comments'
import { coursesRoutes } from './course/routes/courses'
import { examsRoutes } from './course/routes/exams'
import { lessonsRoutes } from './course/routes/lessons'
import { courseListsRoutes } from './course/routes/lists'
import { liveRoutes } from './course/routes/live'
import { progressRoutes } from './course/routes/progress'
import { readingsRoutes } from './course/routes/readings'
import { ambassadorRoutes } from './earnings/routes/ambassador'
import { fansRoutes } from './earnings/routes/fans'
import { incomeRoutes } from './earnings/routes/income'
import { commissionOrdersRoutes } from './earnings/routes/orders'
import { channelsRoutes } from './find/routes/channels'
import { findCommentsRoutes } from './find/routes/comments'
import { findDetailsRoutes } from './find/routes/details'
import { writingRoutes } from './find/routes/writing'
import { draftsRoutes } from './find/routes/drafts'
import { tagsRoutes } from './find/routes/tags'
import { findItemsRoutes } from './find/routes/items'
import { topicsRoutes } from './find/routes/topics'
import { questionsRoutes } from './find/routes/questions'
import { messagesRoutes } from './messages/routes'
import { bondsRoutes } from './money/routes/bonds'
import { newIssuesRoutes } from './money/routes/issues'
import { quotesRoutes } from './money/routes/quotes'
import { screenRoutes } from './money/routes/screen'
import { moneyServicesRoutes } from './money/routes/services'
import { groupsRoutes } from './order/routes/groups'
import { membershipRoutes } from './order/routes/membership'
import { ordersRoutes } from './order/routes/orders'
import { paymentRoutes } from './order/routes/payment'
import { pointsRoutes } from './order/routes/points'
import { walletRoutes } from './order/routes/wallet'
import { peopleRoutes } from './people/routes'
import { clubsRoutes } from './wealth/routes/clubs'
import { indexesRoutes } from './wealth/routes/indexes'

/** A path that nobody answers, or a field that an answer forgets, fails the type check here. */
export const routes: Routes<Api> = {
  ...accountRoutes,
  ...bondsRoutes,
  ...ambassadorRoutes,
  ...channelsRoutes,
  ...clubsRoutes,
  ...commissionOrdersRoutes,
  ...courseCommentsRoutes,
  ...courseListsRoutes,
  ...coursesRoutes,
  ...examsRoutes,
  ...fansRoutes,
  ...formsRoutes,
  ...groupsRoutes,
  ...incomeRoutes,
  ...indexesRoutes,
  ...findCommentsRoutes,
  ...findDetailsRoutes,
  ...draftsRoutes,
  ...tagsRoutes,
  ...findItemsRoutes,
  ...writingRoutes,
  ...lessonsRoutes,
  ...liveRoutes,
  ...helpRoutes,
  ...marksRoutes,
  ...membershipRoutes,
  ...messagesRoutes,
  ...moneyServicesRoutes,
  ...newIssuesRoutes,
  ...ordersRoutes,
  ...paymentRoutes,
  ...peopleRoutes,
  ...pointsRoutes,
  ...progressRoutes,
  ...questionsRoutes,
  ...quotesRoutes,
  ...readingsRoutes,
  ...screenRoutes,
  ...searchRoutes,
  ...systemRoutes,
  ...topicsRoutes,
  ...walletRoutes,
}
