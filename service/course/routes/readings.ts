import type { ReadingsApi } from '@/api/course/readings'
import { paged, type Routes } from '../../call'
import { readingItem, readings } from '../catalog'

const categories = [...new Set(readings.map(({ category }) => category))].map((name, i) => ({ sort_id: 11 + i, name }))

export const readingsRoutes: Routes<ReadingsApi> = {
  '/edudata/fenlei': () => ({ list: categories }),
  '/edudata/chendu': ({ sort_id, ...page }) => {
    const category = categories.find((entry) => entry.sort_id === Number(sort_id))?.name
    const found = readings.filter((reading) => !category || reading.category === category).map(readingItem)
    return paged(
      found.sort((a, b) => b.create_time - a.create_time),
      page,
    )
  },
}
