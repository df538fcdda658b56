import type { PeopleApi } from '@/api/people'
import { users } from '../account/users'
import { follows, toggle } from '../app/marks'
import { paged, Refusal, type Routes } from '../call'
import { findTeacher } from '../course/catalog'
import { findUser } from './users'

const followsOf = follows.by('uid')

export const peopleRoutes: Routes<PeopleApi> = {
  '/Users/follow': ({ id }, { me }) => {
    if (!Number(id)) throw new Refusal('用户不存在')
    return { is_follow: toggle(follows, me().uid, Number(id)) }
  },
  '/?s=Faxian/addFollow': ({ account_id }, { me }) => {
    const teacher = findTeacher(Number(account_id))
    if (!teacher) throw new Refusal('没有这位老师')
    toggle(follows, me().uid, teacher.uid)
    return {}
  },
  '/usersdata/follow': ({ seeuid, ...page }, { user }) => {
    const followed = followsOf(Number(seeuid)).sort((a, b) => b.time - a.time)
    const { list, total } = paged(
      followed.flatMap(({ id }) => users.get(id) ?? []),
      page,
    )
    return { total, list: list.map((followed) => findUser(followed, user?.uid)) }
  },
  '/usersdata/userinfo': ({ seeuid }) => {
    const user = users.get(Number(seeuid))
    if (!user) throw new Refusal('用户不存在')
    return { level: user.level ?? 0 }
  },
}
