import type { CourseCommentsApi } from './edudata/comments'
import type { CoursesApi } from './edudata/courses'
import type { ExamsApi } from './edudata/exams'
import type { LessonsApi } from './edudata/lessons'
import type { CourseListsApi } from './edudata/lists'
import type { LiveApi } from './edudata/live'
import type { ProgressApi } from './edudata/progress'
import type { ReadingsApi } from './edudata/readings'
import type { FaxianApi } from './faxian'
import type { HtmlApi } from './html'
import type { IntegralApi } from './integral'
import type { LicaiApi } from './licai'
import type { MyApi } from './my'
import type { MydataApi } from './mydata'
import type { OrderApi } from './order'
import type { PayApi } from './pay'
import type { SearchApi } from './search'
import type { SystemApi } from './system'
import type { UploadApi } from './upload'
import type { UsersApi } from './users'
import type { UsersdataApi } from './usersdata'
import type { WalletApi } from './wallet'

/** Every path of the service, spelt as it is sent. The local service answers this same map. */
export interface Api
  extends
    CourseCommentsApi,
    CourseListsApi,
    CoursesApi,
    ExamsApi,
    FaxianApi,
    HtmlApi,
    IntegralApi,
    LessonsApi,
    LicaiApi,
    LiveApi,
    MyApi,
    MydataApi,
    OrderApi,
    PayApi,
    ProgressApi,
    ReadingsApi,
    SearchApi,
    SystemApi,
    UploadApi,
    UsersApi,
    UsersdataApi,
    WalletApi {}

export type Path = keyof Api
export type FieldsOf<P extends Path> = Api[P]['fields']
export type DataOf<P extends Path> = Api[P]['data']

export type { Call, PagedList, PageFields, ServerReply } from './types'
