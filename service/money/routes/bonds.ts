import type { BondsApi } from '@/api/money/bonds'
import { paged, type Routes } from '../../call'
import { bonds } from '../bonds'

export const bondsRoutes: Routes<BondsApi> = {
  '/licai/cbondList': (fields) => paged(bonds, fields),
}
