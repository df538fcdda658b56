import type { IndexesApi, IndexRedGreenRow } from '@/api/wealth/indexes'
import type { Routes } from '../../call'
import { content } from '../../content'

const list = content<IndexRedGreenRow[]>('indexes')

export const indexesRoutes: Routes<IndexesApi> = {
  '/licai/zhishuRedGreen': () => ({ list }),
}
