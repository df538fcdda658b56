// Numbers that the service and the app agree on.

/** What points are given for, as the points mall numbers its tasks. */
export const PointsTask = {
  signIn: 1,
  invite: 3,
  read: 4,
  watch: 5,
  readLong: 6,
  watchLong: 7,
  ask: 8,
  writeArticle: 9,
  answer: 11,
  comment: 13,
  follow: 14,
  share: 15,
  collect: 16,
  like: 17,
  register: 18,
  avatar: 20,
  profile: 21,
  learn: 23,
} as const
export type PointsTask = (typeof PointsTask)[keyof typeof PointsTask]

/** How a task of the points mall stands. What can be claimed brings its points with one tap. */
export const TaskStatus = { open: 0, done: 1, notYet: 2, claimable: 3 } as const
export type TaskStatus = (typeof TaskStatus)[keyof typeof TaskStatus]

/** What kind of item points are given for. */
export const InfoType = { article: 2, question: 3, answer: 4, post: 5, clubVideo: 8, course: 9, memberInvite: 10 } as const
export type InfoType = (typeof InfoType)[keyof typeof InfoType]

/** What a visit is filed under in the browsing history. */
export const BrowsingType = {
  course: 1,
  listeningBook: 2,
  video: 3,
  morningReading: 4,
  post: 5,
  article: 6,
  answer: 7,
  question: 8,
  activity: 9,
  user: 10,
  topic: 11,
} as const
export type BrowsingType = (typeof BrowsingType)[keyof typeof BrowsingType]

export const CourseType = { text: 1, audio: 2, video: 3, column: 4, camp: 5, live: 6, replay: 7 } as const
export type CourseType = (typeof CourseType)[keyof typeof CourseType]

/** The category that a course is listed under. */
export const CourseSort = { video: 0, free: 1, book: 2, course: 3 } as const

/** What an order buys. */
export const GoodsType = { course: 1, membership: 2, listeningBook: 3, snapUp: 4, clubVideo: 5 } as const
export type GoodsType = (typeof GoodsType)[keyof typeof GoodsType]

/** The price that an order asks: a flash sale is `limited`, a group purchase is opened or joined. */
export const OrderType = { normal: 1, member: 2, limited: 3, openGroup: 4, joinGroup: 5 } as const
export type OrderType = (typeof OrderType)[keyof typeof OrderType]

/** `expired`: unpaid when the deadline passed. The purchase list finds that out by itself. */
export const OrderState = { unpaid: 1, paid: 2, expired: 4, cancelled: 5, groupFailed: 6 } as const
export type OrderState = (typeof OrderState)[keyof typeof OrderState]

/** How an order is paid; the balance is confirmed by the pay password. */
export const PayProvider = { wechat: 0, alipay: 1, balance: 2 } as const
export type PayProvider = (typeof PayProvider)[keyof typeof PayProvider]

/** Which movements of the balance are asked for. */
export const RecordState = { all: 0, recharged: 1, spent: 2 } as const
export type RecordState = (typeof RecordState)[keyof typeof RecordState]

/** How the commission of an order stands. */
export const CommissionState = { paid: 0, settled: 1, invalid: 2 } as const
export type CommissionState = (typeof CommissionState)[keyof typeof CommissionState]

/** How far a withdrawal has come, and what the money has gone to. */
export const WithdrawState = { applying: 1, done: 2, failed: 3 } as const
export type WithdrawState = (typeof WithdrawState)[keyof typeof WithdrawState]
export const WithdrawPlatform = { alipay: 1, wechat: 2, membership: 3 } as const
export type WithdrawPlatform = (typeof WithdrawPlatform)[keyof typeof WithdrawPlatform]

/** The kind of a community item. */
export const FindType = { article: 1, post: 2, question: 3, answer: 4 } as const
export type FindType = (typeof FindType)[keyof typeof FindType]

/** How far the review of a community item has come. */
export const FindState = { reviewing: 0, published: 1, takenDown: 2, deleted: 3, reviewingEdit: 4 } as const
export type FindState = (typeof FindState)[keyof typeof FindState]

/** The orders of answers and of what stands under a topic: the same two, numbered the other way round. */
export const AnswerOrder = { quality: 2, time: 1 } as const
export const TopicOrder = { quality: 1, time: 2 } as const
export type FindOrder = keyof typeof TopicOrder

/** What a message is about. */
export const NotifyType = {
  earnings: 1,
  fans: 2,
  station: 3,
  like: 4,
  invite: 5,
  comment: 6,
  system: 7,
  answer: 8,
  mention: 9,
} as const
export type NotifyType = (typeof NotifyType)[keyof typeof NotifyType]

/** What a collection holds; a course can be a lesson, too. */
export const CollectionType = { course: 1, item: 2, topic: 3 } as const
export type CollectionType = (typeof CollectionType)[keyof typeof CollectionType]

/** What a complaint is about. */
export const ReportType = { item: 1, user: 2, comment: 3, courseComment: 4 } as const
export type ReportType = (typeof ReportType)[keyof typeof ReportType]

/** The kind of a new issue: a share, a convertible bond, a share in Hong Kong. */
export const NewIssueType = { share: '1', bond: '2', hongKong: '港股' } as const
export type NewIssueType = (typeof NewIssueType)[keyof typeof NewIssueType]
