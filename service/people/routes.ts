import type { Contact, PeopleApi, ProfileFields } from '@/api/people'
import { FindType, NotifyType } from '@/common/codes'
import { users } from '../account/users'
import { follows, toggle } from '../app/marks'
import { paged, Refusal, type Page, type Routes, type Texts } from '../call'
import { content } from '../content'
import { findTeacher } from '../course/catalog'
import { commentsFor } from '../find/comments'
import { notify } from '../messages/messages'
import { writtenBy } from '../find/items'
import { chooseCity, joinGroup, listGroups, listPeople, peopleClasses } from './channel'
import { ownListsRoutes } from './lists'
import { changeProfile, countFans, countLikes, fans, findUser, followed, userOf, userProfile, type Known } from './users'

const accountClasses = content<{ followClasses: { class_id: number; class_name: string; uids: number[] }[] }>('channels').followClasses

/** How much a user has written of each kind. */
function countWritten(seeuid: string, viewer?: number) {
  const types = writtenBy(Number(seeuid), viewer).map(({ type }) => type)
  return (kind: FindType) => types.filter((type) => type === kind).length
}

function listUsers(list: Known[], page: Page, viewer?: number) {
  const { list: shown, total } = paged(list, page)
  return { total, list: shown.map((user) => findUser(user, viewer)) }
}

/** Follows somebody, or stops it. */
function follow(uid: number, whom: number): boolean {
  if (uid === whom) throw new Refusal('不能关注自己')
  return toggle(follows, uid, whom)
}

export const peopleRoutes: Routes<PeopleApi> = {
  '/Users/follow': ({ id }, { me }) => {
    const { uid: whom } = userOf(id)
    const { uid } = me()
    const is_follow = follow(uid, whom)
    if (is_follow) notify(whom, NotifyType.fans, uid, '关注了你')
    return { is_follow }
  },
  '/?s=Faxian/addFollow': ({ account_id }, { me }) => {
    const teacher = findTeacher(Number(account_id))
    if (!teacher) throw new Refusal('没有这位老师')
    follow(me().uid, teacher.uid)
    return {}
  },
  '/usersdata/follow': ({ seeuid, ...page }, { user }) => listUsers(followed(Number(seeuid)), page, user?.uid),
  '/usersdata/fans': ({ seeuid, ...page }, { user }) => listUsers(fans(Number(seeuid)), page, user?.uid),
  '/usersdata/userinfo': ({ seeuid }, { user }) => {
    const seen = userOf(seeuid)
    const count = countWritten(seeuid, user?.uid)
    return {
      level: seen.level ?? 0,
      userinfo: userProfile(seen),
      wenzhang_num: count(FindType.article),
      tie_num: count(FindType.post),
      question_num: count(FindType.question),
      answer_num: count(FindType.answer),
      comment_num: commentsFor(seen.uid, user?.uid).length,
    }
  },
  '/users/updateuserinfo': (fields: Partial<Texts<ProfileFields & Contact>>, { me }) => {
    changeProfile(me(), fields)
    return {}
  },
  '/Usersdata/follownum': ({ seeuid }) => ({ number: followed(Number(seeuid)).length }),
  '/Usersdata/fansnum': ({ seeuid }) => ({ number: countFans(Number(seeuid)) }),
  '/Usersdata/likenum': ({ seeuid }) => ({ number: countLikes(Number(seeuid)) }),
  '/usersdata/isfollowuser': ({ seeuid }, { user }) => ({ is_follow: follows.get([user?.uid ?? 0, Number(seeuid)]) ? 'Y' : 'N' }),
  '/Usersdata/channelpersonal': ({ seeuid }, { user }) => {
    const count = countWritten(seeuid, user?.uid)
    const kinds: [FindType, string][] = [
      [FindType.article, '文章'],
      [FindType.post, '帖子'],
      [FindType.question, '问题'],
      [FindType.answer, '回答'],
    ]
    return [{ id: 0, name: '动态', num: 0 }, ...kinds.map(([id, name]) => ({ id, name, num: count(id) }))]
  },
  '/faxiandata/mpclass': () => ({ list: accountClasses.map(({ class_id, class_name }) => ({ class_id, class_name })) }),
  '/Faxiandata/mpdata': ({ class_id, ...page }, { user }) => {
    const { uids = [] } = accountClasses.find((entry) => entry.class_id === Number(class_id)) ?? {}
    const { list } = listUsers(
      uids.flatMap((uid) => users.get(uid) ?? []),
      page,
      user?.uid,
    )
    return {
      list: list.map(({ uid, head_img, nick_name, slogan, follow_status }) => ({
        ...{ uid, image: head_img, mp_name: nick_name },
        ...{ introduce: slogan, isfollow: follow_status },
      })),
    }
  },
  '/Faxiandata/peopleChannel': () => peopleClasses,
  '/Faxiandata/peopleList': ({ cate_id, city_id, sort, ...page }, { user }) =>
    paged(cate_id === 'group' ? listGroups(Number(city_id), sort === '1', user?.uid) : listPeople(cate_id, user?.uid), page).list,
  '/Faxiandata/joinPeopleGroup': ({ id }, { me }) => {
    joinGroup(Number(id), me().uid)
    return {}
  },
  '/System/searchArea': ({ keyword = '' }, { user }) => ({ id: chooseCity(keyword, user?.uid) }),
  ...ownListsRoutes,
}
