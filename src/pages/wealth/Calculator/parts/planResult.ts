import { readFigure, toFen } from '@/common/savingsPlan'
import type { Query } from '@/platform/page-stack'
import { byMode, quantities, schedules } from './quantities'

/** What the address of a result tells of a plan. What is missing there, or no number, counts as 0. */
export function planResult(query: Query) {
  const solved = byMode.find(({ mode }) => mode === query.res) ?? byMode[0]!
  const { unit } = schedules.find(({ id }) => id === query.dtrq) ?? schedules[0]!
  const plan = Object.fromEntries(quantities.map(({ key, range }) => [key, readFigure(query[key], range) || 0]))
  const { mqdtje2 = 0, dtsc = 0, nhsyl = 0, zzc = 0 } = plan
  const periods = readFigure(query.canshu7, [0, 52_000]) || 0

  // In whole fen: twelve times 1.1 yuan would be 13.200000000000001.
  const paid = Math.round(periods * toFen(mqdtje2))
  const gained = toFen(zzc) - paid
  const [principal, gain] = [paid / 100, gained / 100]
  const rate = paid && Math.round((gained / paid) * 10_000) / 100

  const lines = [
    { mode: '3', label: '定投金额', text: `${mqdtje2}(元/${unit})` },
    { mode: '4', label: '定投时长', text: `${dtsc}(年)` },
    { mode: '2', label: '年化收益率', text: `${nhsyl}%` },
    { label: '投入本金', text: `${principal}(元)` },
    { label: '总收益', text: `${gain}(元)` },
    { label: '总收益率', text: `${rate}%` },
    { mode: '1', label: '总资产', text: `${zzc}` },
  ].filter(({ mode }) => mode !== solved.mode)
  return { title: solved.label, headline: `${plan[solved.key]}${solved.unit}`, lines, principal, gain, rate }
}
