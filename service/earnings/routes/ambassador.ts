import type { AmbassadorApi } from '@/api/earnings/ambassador'
import { systemCode } from '../../account/users'
import type { Routes } from '../../call'

export const ambassadorRoutes: Routes<AmbassadorApi> = {
  '/usersdata/invitecode': (_, { me }) => ({ customCode: me().custom_code ?? '', systemCode: systemCode(me().uid) }),
}
