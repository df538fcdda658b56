import type { EarningsApi } from '@/api/earnings'
import { systemCode } from '../account/users'
import type { Routes } from '../call'

export const earningsRoutes: Routes<EarningsApi> = {
  '/usersdata/invitecode': (_, { me }) => ({ customCode: me().custom_code ?? '', systemCode: systemCode(me().uid) }),
}
