import { h } from 'vue'
import type { QuoteRow } from '@/api/money/quotes'
import { cellText, nameOverCode, oneFigure, priceOverChange } from '@/components/wyn/table/columns'
import { showModal } from '@/platform/toast'
import { column, names, option, remind, sortable, type QuoteColumn, type QuoteTableSpec } from './quoteTable'
import { overTemperature } from './temperature'

const shareName = names(180, nameOverCode('ths_stock_short_name_stock', 'code'))
const price = priceOverChange<QuoteRow>('latest', 'change_ratio')

const explained = (title: string, content: string) => ({
  type: 'explain' as const,
  onChangeExplain: () => void showModal({ title, content, hideCancel: true, confirmText: '我知道了' }),
})
const growth = (label: string, prop: string): QuoteColumn => column(label, prop, 220, { cell: oneFigure(prop, { unit: '%', sign: prop }) })

export const dividendYield: QuoteTableSpec = {
  title: '股息率',
  quiet: true,
  summary: 'shares',
  lists: [
    {
      name: '股息率',
      path: '/licai/guXiLv',
      columns: [
        shareName,
        column('现价', 'latest', 180, { cell: price }),
        column('PE-TTM', 'ths_pe_ttm_stock', 180, {
          ...explained('PE-TTM', 'Trailing Twelve Months，以当前总市值，除以前面四个季度的总净利润'),
          cell: overTemperature('ths_pe_ttm_stock', 'ths_pe_ttm_quantile_stock', '--'),
        }),
        column('PB', 'ths_pb_latest_stock', 160, { cell: overTemperature('ths_pb_latest_stock', 'ths_pb_mrq_quantile_stock', '') }),
        column('五年平均股息率', 'five_year_dividend_rate', 220, { unit: '%' }),
        column('股息率-TTM', 'ths_dividend_rate_12m_stock', 220, {
          ...explained('股息率-TTM', '到前一交易日为止最近4个季报每股分红与当前股价的比值，考虑了一年多次分红和拆股的影响'),
          unit: '%',
        }),
        column('ROE', 'ths_roe_avg_by_ths_stock', 160, { unit: '%' }),
        growth('五年平均ROE', 'aaa'),
        growth('五年营收增长', 'five_year_revenue_growth'),
        growth('五年利润增长', 'five_year_profit_growth'),
        column('有息负债率', 'ths_dwi_stock', 220, { unit: '%' }),
        column('股票质押比例', 'ths_accum_pledge_num_ratio_stock', 220, { unit: '%' }),
        option,
      ],
    },
  ],
}

const dateCell = (row: QuoteRow) =>
  h('span', { class: row.date_color === 'red' && 'text-up' }, cellText(row, { prop: 'ths_cash_pur_issuedate_stock' }))
const remindShares = remind('/pages/money/remind/newShares')

export const newShares: QuoteTableSpec = {
  title: '新股',
  lists: [
    {
      name: '新股申购',
      path: '/licai/newStock',
      sort: 'ths_cash_pur_issuedate_stock asc',
      columns: [
        shareName,
        sortable('申购日', 'ths_cash_pur_issuedate_stock', 230, { cell: dateCell }),
        sortable('申购代码', 'ths_pur_code_stock', 200),
        sortable('发行价', 'ths_ipo_price_stock', 200),
        column('申购限额(万股)', 'ths_online_pur_quantity_ul_stock', 220),
      ],
    },
    {
      name: '新股上市',
      path: '/licai/newStockListed',
      sort: 'ths_ipo_date_stock desc',
      columns: [
        shareName,
        sortable('中签率', 'ths_online_sucess_rate_of_issue_stock', 180, { unit: '%' }),
        sortable('上市日期', 'ths_ipo_date_stock', 230),
        sortable('公开发行市值(亿元)', 'that_public_issue_price', 300),
        sortable('开板收盘价', 'ths_close_on_debut_stock', 200),
        sortable('单签收益(元)', 'single_sign_income', 200),
        remindShares,
        option,
      ],
    },
    {
      name: '次新股',
      path: '/licai/beforeNewStock',
      sort: 'ths_chang_ratio_on_debut_stock desc',
      columns: [
        shareName,
        column('现价', 'latest', 180, { cell: price }),
        sortable('当日换手率', 'ths_turnover_rate_on_debut_stock', 200, { unit: '%' }),
        sortable('当前封板(亿元)', 'sealing_plate', 240),
        sortable('流通市值(亿元)', 'ths_current_mv_stock', 240),
        sortable('开板收盘价', 'ths_close_on_debut_stock', 200),
        sortable('单签收益(元)', 'single_sign_income', 200),
        sortable('开板后涨幅', 'ths_chang_ratio_on_debut_stock', 200, { unit: '%' }),
        remindShares,
        option,
      ],
    },
  ],
}

const bothCodes = (row: QuoteRow) => [
  h('p', { class: 'truncate text-28 font-medium' }, cellText(row, { prop: 'ths_stock_short_name_stock' })),
  h('p', { class: 'text-22 text-ink-3' }, `${cellText(row, { prop: 'a_code' })}/${cellText(row, { prop: 'h_code' })}`),
]
export const comparison: QuoteTableSpec = {
  title: 'AH比价',
  summary: 'pair',
  lists: [
    {
      name: 'A股/H股',
      path: '/licai/AHcontrast',
      columns: [
        names(220, (row) => h('div', { class: 'min-w-0' }, bothCodes(row))),
        sortable('比价(H/A)', 'that_contrast_price', 180),
        sortable('A股价格', 'that_a_latest', 180, { cell: priceOverChange('that_a_latest', 'that_a_change_ratio') }),
        sortable('H股价格(港元)', 'that_h_latest_hk', 220, { cell: priceOverChange('that_h_latest_hk', 'that_h_change_ratio') }),
        sortable('H股价格(元)', 'that_h_latest_rmb', 220),
        option,
      ],
    },
  ],
}
