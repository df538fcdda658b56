import { h } from 'vue'
import type { IndexRedGreenRow } from '@/api/wealth/indexes'
import type { TableColumnSpec } from '@/components/wyn/table/columns'
import IndexName from './IndexName.vue'
import PercentileBar from './PercentileBar.vue'

export const columns: TableColumnSpec<IndexRedGreenRow>[] = [
  { label: '指数名称', width: 220, fixed: true, cell: (row) => h(IndexName, { row }) },
  { label: '指数类型', prop: 'category', width: 200, align: 'center' },
  {
    label: 'PE/PB',
    width: 180,
    align: 'center',
    cell: ({ type, ths_pe_ttm_index, ths_pb_index }) => (type === 'pe' ? ths_pe_ttm_index : ths_pb_index) || '--',
  },
  { label: '百分位', width: 220, align: 'center', cell: (row) => h(PercentileBar, { row }) },
  { label: '预测PEG', prop: 'ths_fore_peg_index', width: 180, align: 'center' },
  { label: '股息率', prop: 'ths_dividend_rate_index', width: 180, align: 'center' },
  { label: 'ROE', prop: 'ths_roe_ttm_index', width: 180, align: 'center' },
]
