import type { UsersdataApi } from '@/api/usersdata'
import { Refusal, type Routes } from '../call'
import { isMember, memberships } from '../catalog'
import { systemCode, users } from '../users'

export const usersdata: Routes<UsersdataApi> = {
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
}
