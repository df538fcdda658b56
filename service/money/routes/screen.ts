import type { IndustrySector, ScreenApi } from '@/api/money/screen'
import type { Routes } from '../../call'
import { content } from '../../content'

interface Sector extends IndustrySector {
  list?: Sector[]
}
const { sectors, bonds } = content<{ sectors: Sector[]; bonds: { sw_code: number }[] }>('bonds')
const all = sectors.flatMap((sector) => [sector, ...(sector.list ?? [])])

export const screenRoutes: Routes<ScreenApi> = {
  '/licai/swClass': ({ sector_id: id }) => {
    const list = id === '-1' ? sectors : all.find(({ sector_id }) => String(sector_id) === id)?.list
    return (list ?? []).map(({ sector_id, name }) => ({ sector_id, name }))
  },
  '/licai/getCbondNumBySw': ({ sw_code = '' }) => {
    const wanted = new Set(sw_code.split(','))
    return { total: sw_code ? bonds.filter((bond) => wanted.has(String(bond.sw_code))).length : bonds.length }
  },
}
