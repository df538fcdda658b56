import type { BondsApi } from '@/api/money/bonds'
import { Refusal, type Routes } from '../../call'
import { isMember } from '../../order/purchases'
import { bondDetail } from '../bonds'

export const bondsRoutes: Routes<BondsApi> = {
  '/licai/cbondDetail': ({ codes = '' }, { user }) => {
    const found = bondDetail(codes, isMember(user?.uid))
    if (!found) throw new Refusal('没有找到这只债券')
    return found
  },
}
