import type { AmbassadorApi } from '@/api/earnings/ambassador'
import { changeUser, findByCode, systemCode } from '../../account/users'
import { Refusal, type Routes } from '../../call'
import { fansOf } from '../fans'
import { goalsOf } from '../goals'

export const ambassadorRoutes: Routes<AmbassadorApi> = {
  '/usersdata/invitecode': (_, { me }) => ({ customCode: me().custom_code ?? '', systemCode: systemCode(me().uid) }),
  '/usersdata/zhiyaonumber': (_, { me }) => ({ number: fansOf(me().uid).length }),
  '/Users/updatecode': ({ invite_code = '' }, { me }) => {
    const user = me()
    if (user.custom_code === invite_code) return {} // the first answer was lost
    if (user.custom_code) throw new Refusal('每位用户仅可设置一次专属邀请口令')
    if (fansOf(user.uid).length < 5) throw new Refusal('需邀请5人才可申请专属口令')
    if (!/^[a-z\d]{6,20}$/i.test(invite_code)) throw new Refusal('口令须为6至20个英文或数字')
    if ((findByCode(invite_code) ?? user).uid !== user.uid) throw new Refusal('口令已被使用')
    changeUser(user, { custom_code: invite_code })
    return {}
  },
  '/mydata/upgradetask': (_, { me }) => ({ list: goalsOf(me()) }),
}
