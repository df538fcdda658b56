import { BrowsingType, CourseSort, GoodsType } from '@/common/codes'

/** The course page and the listening-book page are one page; this is all that differs. */
export interface CourseVariant {
  /** A wide cover lies under the header; otherwise the book stands beside its title, and the mini player may show. */
  wideCover: boolean
  /** What memberships are called here. */
  member: 'Quorrel' | 'Korvani'
  /** Clubs, snap-up offers and the camps' own community, exam and diploma. */
  hasCommunity: boolean
  /** Whoever teaches the course sees it as a buyer does. */
  teacherIsBuyer: boolean
  /** The teacher's text is cut and can be opened however short it is. */
  alwaysFolds: boolean
  chaptersOpen: boolean
  /** A lesson whose day hasn't come can be tried. */
  trialUnlocks: boolean
  /** Members take what costs them nothing without an order. */
  membersClaim: boolean
  /** The footer leaves out the price that is dearer for this user; otherwise it always has both. */
  showsBestPrice: boolean
  /** "立即学习" joins the camp first. */
  studyJoinsCamp: boolean
  collectEarnsPoints: boolean
  goods_type?: GoodsType
  browsingType: BrowsingType
}

export const courseVariant: CourseVariant = {
  wideCover: true,
  member: 'Quorrel',
  hasCommunity: true,
  teacherIsBuyer: true,
  alwaysFolds: false,
  chaptersOpen: true,
  trialUnlocks: true,
  membersClaim: true,
  showsBestPrice: true,
  studyJoinsCamp: false,
  collectEarnsPoints: false,
  browsingType: BrowsingType.course,
}
export const bookVariant: CourseVariant = {
  wideCover: false,
  member: 'Korvani',
  hasCommunity: false,
  teacherIsBuyer: false,
  alwaysFolds: true,
  chaptersOpen: false,
  trialUnlocks: false,
  membersClaim: false,
  showsBestPrice: false,
  studyJoinsCamp: true,
  collectEarnsPoints: true,
  goods_type: GoodsType.listeningBook,
  browsingType: BrowsingType.listeningBook,
}

/** What holds for a course wherever it is shown. */
export const variantOf = ({ details }: { details: { sort_id: number } }): CourseVariant =>
  details.sort_id === CourseSort.book ? bookVariant : courseVariant
