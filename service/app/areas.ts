import { areaList } from '@vant/area-data'
import type { NamedItem } from '@/api/app/system'
import { content } from '../content'

/** Places are numbered by six digits, two for each level: 330000 is a province, 330100 a city in it, 330106 a district of that. */
export function areasIn(parent: number): NamedItem[] {
  const [list, size] = !parent
    ? [areaList.province_list, Infinity]
    : parent % 10000
      ? [areaList.county_list, 100]
      : [areaList.city_list, 10000]
  return Object.entries(list)
    .map(([id, name]) => ({ id: Number(id), name }))
    .filter(({ id }) => Math.floor(id / size) === parent / size)
}

const professions = content<(NamedItem & { list: NamedItem[] })[]>('professions')

export const professionsIn = (parent: number): NamedItem[] =>
  parent ? (professions.find(({ id }) => id === parent)?.list ?? []) : professions.map(({ id, name }) => ({ id, name }))
