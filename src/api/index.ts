import type { AccountApi } from './account'
import type { FormsApi } from './app/forms'
import type { HelpApi } from './app/help'
import type { MarksApi } from './app/marks'
import type { SearchApi } from './app/search'
import type { SystemApi } from './app/system'
import type { CourseCommentsApi } from './course/comments'
import type { CoursesApi } from './course/courses'
import type { ExamsApi } from './course/exams'
import type { LessonsApi } from './course/lessons'
import type { CourseListsApi } from './course/lists'
import type { LiveApi } from './course/live'
import type { ProgressApi } from './course/progress'
import type { ReadingsApi } from './course/readings'
import type { AmbassadorApi } from './earnings/ambassador'
import type { FansApi } from './earnings/fans'
import type { IncomeApi } from './earnings/income'
import type { CommissionOrdersApi } from './earnings/orders'
import type { ChannelsApi } from './find/channels'
import type { FindCommentsApi } from './find/comments'
import type { FindDetailsApi } from './find/details'
import type { WritingApi } from './find/writing'
import type { DraftsApi } from './find/drafts'
import type { TagsApi } from './find/tags'
import type { FindItemsApi } from './find/items'
import type { TopicsApi } from './find/topics'
import type { QuestionsApi } from './find/questions'
import type { MessagesApi } from './messages'
import type { BondsApi } from './money/bonds'
import type { NewIssuesApi } from './money/issues'
import type { QuotesApi } from './money/quotes'
import type { ScreenApi } from './money/screen'
import type { MoneyServicesApi } from './money/services'
import type { GroupsApi } from './order/groups'
import type { MembershipApi } from './order/membership'
import type { OrdersApi } from './order/orders'
import type { PaymentApi } from './order/payment'
import type { PointsApi } from './order/points'
import type { WalletApi } from './order/wallet'
import type { PeopleApi } from './people'
import type { ClubsApi } from './wealth/clubs'
import type { IndexesApi } from './wealth/indexes'

/**
 * Every path of the service, spelt as it is sent. The local service answers this same map.
 * Answers get lost, and then users tap again. What somebody writes (an item, a draft, a comment) and sends twice in a row within ten
 * minutes stands there once. A comment can be deleted twice, and one of the community liked or unliked twice. Each time he gets a success.
 */
export interface Api
  extends
    AccountApi,
    BondsApi,
    AmbassadorApi,
    ChannelsApi,
    ClubsApi,
    CommissionOrdersApi,
    CourseCommentsApi,
    CourseListsApi,
    CoursesApi,
    ExamsApi,
    IndexesApi,
    FansApi,
    FormsApi,
    GroupsApi,
    IncomeApi,
    FindCommentsApi,
    FindDetailsApi,
    DraftsApi,
    TagsApi,
    FindItemsApi,
    WritingApi,
    LessonsApi,
    LiveApi,
    HelpApi,
    MarksApi,
    MembershipApi,
    MessagesApi,
    MoneyServicesApi,
    NewIssuesApi,
    OrdersApi,
    PaymentApi,
    PeopleApi,
    PointsApi,
    ProgressApi,
    QuestionsApi,
    QuotesApi,
    ReadingsApi,
    ScreenApi,
    SearchApi,
    SystemApi,
    TopicsApi,
    WalletApi {}

export type Path = keyof Api
export type FieldsOf<P extends Path> = Api[P]['fields']
export type DataOf<P extends Path> = Api[P]['data']

/** Older paths tell by `status` (1 success) whether it went well, and by `errmsg` why not: their code is 0 all the same. */
export const tellsByStatus = (path: string): boolean => /^\/(\?s=|My\/cityPartnerApply$)/i.test(path)

export type { Call, PagedList, PageFields, ServerReply } from './types'
