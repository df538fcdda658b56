import type { UsersdataApi } from '@/api/usersdata'
import { Refusal, type Routes } from '../call'
import { plans } from '../goods'
import { isMember, memberships } from '../purchases'
import { findByMobile, systemCode, users, type StoredUser } from '../users'

export const usersdataRoutes: Routes<UsersdataApi> = {
  '/Usersdata/inviteuserinfo': ({ code }) => {
    const hasCode = ({ uid, mobile, custom_code }: StoredUser) =>
      mobile && [custom_code, systemCode(uid)].some((own) => own?.toUpperCase() === code.toUpperCase())
    const inviter = findByMobile(code) ?? users.all().find(hasCode)
    if (!inviter) throw new Refusal('没有找到邀请人')
    const { uid, head_img, nick_name, profile = '' } = inviter
    return { userinfo: { uid, head_img, nick_name, profile } }
  },
  '/usersdata/invitecode': (_, { me }) => ({ customCode: me().custom_code ?? '', systemCode: systemCode(me().uid) }),
  '/usersdata/userinfo': ({ seeuid }) => {
    const user = users.get(Number(seeuid))
    if (!user) throw new Refusal('用户不存在')
    return { level: user.level ?? 0 }
  },
  '/usersdata/ismember': (_, { me }) => {
    const { uid } = me()
    return { ismember: isMember(uid) ? 1 : 0, time_end: memberships.get(uid)?.time_end }
  },
  '/Usersdata/membergoods': () => ({ list: plans }),
}
