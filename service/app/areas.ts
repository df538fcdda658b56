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

/** The names of a province, its city and the district, as far as there are any; nothing for ids that don't belong together. */
export function regionName(...ids: number[]): string | undefined {
  const names: string[] = []
  let parent = 0
  for (const id of ids) {
    const areas = areasIn(parent)
    if (!areas.length) break
    const area = areas.find((area) => area.id === id)
    if (!area) return
    names.push(area.name)
    parent = id
  }
  return names.join(' ')
}

const professions = content<(NamedItem & { list: NamedItem[] })[]>('professions')

export const professionName = (id: number): string | undefined =>
  professions.flatMap(({ list }) => list).find((profession) => profession.id === id)?.name

export const professionsIn = (parent: number): NamedItem[] =>
  parent ? (professions.find(({ id }) => id === parent)?.list ?? []) : professions.map(({ id, name }) => ({ id, name }))
