import { h } from 'vue'
import IconRight from '~icons/mingcute/right-line'
import type { NewIssueLists, NewIssueRecord, NewIssueRow } from '@/api/money/issues'
import { NewIssueType } from '@/common/codes'
import { nameOverCode, type TableColumnSpec } from '@/components/wyn/table/columns'

type Column = TableColumnSpec<NewIssueRow>
type Field = keyof NewIssueRow

const plain = (label: string, prop: Field): Column => ({ label, prop, align: 'right' })
/** A red value; nothing where it is missing. */
const red = (label: string, prop: Field, unit = ''): Column => ({
  ...plain(label, prop),
  cell: ({ [prop]: value }) => value != null && value !== '' && h('span', { class: 'text-up' }, `${value}${unit}`),
})
const issueDate: Column = {
  ...plain('发行时间', 'ths_issue_sd_bond'),
  cell: ({ ths_issue_sd_bond: date }) => date && String(date).replace(/^(.{4})(..)/, '$1-$2-'),
}
const name = (prop: Field, code: Field): Column => ({
  label: '名称(申购代码)',
  cell: (issue) =>
    h('div', { class: 'flex min-w-0 items-start' }, [
      nameOverCode<NewIssueRow>(prop, code)(issue),
      h(IconRight, { class: 'mt-8 size-28 shrink-0 text-ink-4' }),
    ]),
})

/** The tabs of each section. */
export const kinds: { key: keyof NewIssueLists; label: string; type: NewIssueType; name: Column; empty: string }[] = [
  {
    key: 'stock',
    label: 'A股打新',
    type: NewIssueType.share,
    name: name('ths_stock_short_name_stock', 'code'),
    empty: '暂无即将上市的A股',
  },
  { key: 'cbond', label: '可转债', type: NewIssueType.bond, name: name('ths_bond_short_name_bond', 'code'), empty: '暂无可转债数据' },
  { key: 'Hstock', label: '港股打新', type: NewIssueType.hongKong, name: name('name', 'area'), empty: '暂无港股打新数据' },
]

export const sections: { title: string; key: Exclude<keyof NewIssueRecord, 'total'>; columns: Record<keyof NewIssueLists, Column[]> }[] = [
  {
    title: '今日申购',
    key: 'pur',
    columns: {
      stock: [red('总量(股)', 'ths_ipo_fore_issue_vol_issue_stock'), red('价格(元)', 'ths_ipo_price_stock'), red('打新评级', 'rating')],
      cbond: [
        red('发行规模', 'ths_ipo_plan_issue_total_amt_bond'),
        red('溢价率', 'ths_conversion_premium_rate_cbond', '%'),
        red('转债评级', 'ths_issue_credit_rating_bond'),
      ],
      Hstock: [plain('申购时间', 'time'), red('打新评级', 'make_new_grade')],
    },
  },
  {
    title: '今日上市',
    key: 'listed',
    columns: {
      stock: [red('发行价格(元)', 'ths_ipo_price_stock'), red('打新评级', 'rating')],
      cbond: [plain('发行规模', 'ths_ipo_plan_issue_total_amt_bond'), red('转债评级', 'ths_bond_latest_credict_rating_bond')],
      Hstock: [plain('上市时间', 'time'), red('打新评级', 'make_new_grade')],
    },
  },
  {
    title: '即将发行',
    key: 'publish',
    columns: {
      stock: [red('发行时间', 'ths_cash_pur_issuedate_stock'), red('打新评级', 'rating')],
      cbond: [issueDate, red('转债评级', 'ths_issue_credit_rating_bond')],
      Hstock: [plain('上市时间', 'time'), red('打新评级', 'make_new_grade')],
    },
  },
]
