import type { BrowsingType, FindType } from '@/common/codes'
import type { CourseRecord, MorningReadingItem } from './course/records'
import type { FindItem } from './find/items'
import type { Call, PagedList, PageFields } from './types'

/** Somebody in the community, as lists give him. */
export interface FindUser {
  uid: number
  nick_name: string
  head_img: string
  attestation: boolean
  slogan: string
  profile: string
  /** The signed-in user follows him. */
  follow_status: boolean
}

/** Somebody as his homepage shows him. What he hasn't told is missing or empty. */
export interface UserProfile extends Omit<FindUser, 'follow_status'> {
  /** 1 a man, 2 a woman, 0 not told. */
  gender: number
  profession_id: number
  profession_name: string
  province_id?: number
  province_name: string
  city_id?: number
  city_name: string
  /** Province and city. */
  address_name: string
}

/** What a user has written, counted; of others what is public. */
interface WrittenCounts {
  wenzhang_num: number
  tie_num: number
  question_num: number
  answer_num: number
  /** What others have said about it. */
  comment_num: number
}

/** A kind of what somebody has written; 0 is everything, without a count on the page. */
export interface HomepageTab {
  id: 0 | FindType
  name: string
  num: number
}

/** An account that is recommended. */
interface Account {
  uid: number
  image: string
  mp_name: string
  introduce: string
  isfollow: boolean
}

/** What people are listed under; "group" holds groups. */
export interface PeopleCategory {
  id: number | 'group'
  name: string
}
/** A person or a group; what only the other kind has is empty. */
export interface PeopleRow {
  id: number
  nickname: string
  company: string
  description: string
  region: string
  attestation: boolean
  usericon: string
  follow_num: number
  is_follow: boolean
  /** The pictures of a group's members. */
  join_usericon?: string[]
  join_num: number
  is_join: boolean
  /** Leads into the group's chat. */
  qrcode: string
}

type OfUser<Data> = Call<{ seeuid: number }, Data>

/** What a user can change of himself. Without a place, the old one stays. */
export type ProfileFields = Pick<UserProfile, 'nick_name' | 'head_img' | 'gender' | 'profession_id' | 'profile' | 'slogan'> &
  Partial<Pick<UserProfile, 'province_id' | 'city_id'>>

/** Where fans reach a user: an id, and the picture of its QR code. */
export interface Contact {
  wechat: string
  wechat_qr: string
}

/** A topic among what a user has collected or opened. */
export interface TopicEntry {
  tag_id: number
  name: string
  join_num: number
  browse_num: number
}
/** Somebody whose homepage the user has opened. */
export interface SeenUser {
  uid: number
  nick_name: string
  head_img: string
  attestation: boolean
  slogan: string
  isfollow: boolean
}
type Collected<Item> = Call<PageFields & { seeuid: number }, PagedList<Item>>
export type CollectedPath = Extract<keyof PeopleApi, `/Usersdata/collection${string}`>

export interface PeopleApi {
  /** Follows the user, or stops it; `is_follow` is the new state. */
  '/Users/follow': Call<{ id: number; type: 'users' }, { is_follow: boolean }>
  /** Follows a teacher, or stops it. */
  '/?s=Faxian/addFollow': Call<{ account_id: number }>
  /** Whom the user `seeuid` follows; the latest comes first. */
  '/usersdata/follow': Call<PageFields & { seeuid: number }, PagedList<FindUser>>
  '/usersdata/fans': Call<PageFields & { seeuid: number }, PagedList<FindUser>>
  '/usersdata/userinfo': OfUser<WrittenCounts & { level: number; userinfo: UserProfile }>
  '/Usersdata/follownum': OfUser<{ number: number }>
  '/Usersdata/fansnum': OfUser<{ number: number }>
  '/Usersdata/likenum': OfUser<{ number: number }>
  '/usersdata/isfollowuser': OfUser<{ is_follow: 'Y' | 'N' }>
  /** `type`: 1 for the user's own, 2 for another's homepage. */
  '/Usersdata/channelpersonal': Call<{ type: 1 | 2; seeuid: number }, HomepageTab[]>
  /** Changes what is sent, and nothing else: the profile, or where fans reach the user. */
  '/users/updateuserinfo': Call<ProfileFields | Contact>
  /** What recommended accounts write about. */
  '/faxiandata/mpclass': Call<object, { list?: { class_id: number; class_name: string }[] }>
  '/Faxiandata/mpdata': Call<PageFields & { class_id: number }, { list?: Account[] }>
  '/Faxiandata/peopleChannel': Call<object, PeopleCategory[]>
  /** `city_id` (also a province's; 0 is everywhere) and `sort` (1: by members) are for groups. */
  '/Faxiandata/peopleList': Call<PageFields & { cate_id: PeopleCategory['id']; city_id?: number; sort?: 0 | 1 }, PeopleRow[]>
  '/Faxiandata/joinPeopleGroup': Call<{ id: number; head_img: string }>
  /** Finds a city by its name; from then on it is the user's for "同城". */
  '/System/searchArea': Call<{ keyword: string }, { id: number }>
  /** What the user has collected, a path for each kind: courses, listening books, videos, morning readings … */
  '/Usersdata/collectionkc': Collected<CourseRecord>
  '/Usersdata/collectionts': Collected<CourseRecord>
  '/Usersdata/collectionsp': Collected<CourseRecord>
  '/Usersdata/collectioncd': Collected<MorningReadingItem>
  /** … posts, articles, answers, questions and topics. */
  '/Usersdata/collectiontz': Collected<FindItem>
  '/Usersdata/collectionwz': Collected<FindItem>
  '/Usersdata/collectionhd': Collected<FindItem>
  '/Usersdata/collectionwt': Collected<FindItem>
  '/Usersdata/collectionht': Collected<TopicEntry>
  /** What the user has opened of one kind. */
  '/mydata/browsing': Call<
    PageFields & { type: BrowsingType },
    PagedList<CourseRecord | MorningReadingItem | FindItem | SeenUser | TopicEntry>
  >
}
