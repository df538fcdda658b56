import type { CalcuRequest } from '@/api/wealth/calculator'
import { ranges } from '@/common/savingsPlan'

export interface Quantity {
  /** What the service is asked when it shall find this one. */
  mode: '1' | '2' | '3' | '4'
  label: string
  unit: string
  placeholder: string
  missing: string
  field: keyof CalcuRequest
  /** Its name in the address of the result. */
  key: 'mqdtje2' | 'dtsc' | 'nhsyl' | 'zzc'
  range: readonly [least: number, most: number]
}

/** What a savings plan is made of. Three are typed, and the fourth is found. */
export const quantities: Quantity[] = [
  {
    mode: '3',
    label: '每期定投金额',
    unit: '元',
    placeholder: '请输入定投金额',
    missing: '请输入每期定投金额',
    field: 'each_issue_money',
    key: 'mqdtje2',
    range: ranges.amount,
  },
  {
    mode: '4',
    label: '定投时长',
    unit: '年',
    placeholder: '请输入预计定投总时长',
    missing: '请输入定投时长',
    field: 'fixed_year',
    key: 'dtsc',
    range: ranges.years,
  },
  {
    mode: '2',
    label: '年化收益率',
    unit: '%',
    placeholder: '请输入目标年化收益率',
    missing: '请输入年化收益率',
    field: 'year_yield_rate',
    key: 'nhsyl',
    range: ranges.percent,
  },
  {
    mode: '1',
    label: '最后总资产',
    unit: '元',
    placeholder: '请输入想拥有的总资产',
    missing: '请输入总资产',
    field: 'total_money',
    key: 'zzc',
    range: ranges.amount,
  },
]
export const byMode = [...quantities].sort((a, b) => a.mode.localeCompare(b.mode))

export const schedules = [
  { id: '1', label: '每周', unit: '周' },
  { id: '2', label: '每两周', unit: '每两周' },
  { id: '3', label: '每月', unit: '月' },
]
export const purposes = ['子女教育', '储蓄养老', '购买住房', '投资', '其他']
