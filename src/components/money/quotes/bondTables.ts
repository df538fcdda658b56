import { h } from 'vue'
import type { BondConditions, QuoteRow } from '@/api/money/quotes'
import type { CbondScreenFilter } from '@/api/money/screen'
import { store } from '@/common/store'
import { nameOverCode, priceOverChange, twoFigures } from '@/components/wyn/table/columns'
import { column, names, remind, sortable, type QuoteList, type QuoteTableSpec } from './quoteTable'

function bondConditions({ sw_code = [], ...filter }: Partial<CbondScreenFilter>): BondConditions {
  const sent = { ...filter, sw_code: sw_code.map(({ sector_id }) => sector_id).join(',') }
  return Object.fromEntries(Object.entries(sent).filter(([, value]) => value))
}

const colors: Record<string, string> = { green: 'text-down', red: 'text-up', black: 'text-ink', grey: 'text-ink-3' }
/** How far the issue of a bond has come. */
const progressCell = ({ that_scheme_progress: text, that_scheme_progress_color: color = '' }: QuoteRow) =>
  h('span', { class: colors[color] }, text || '--')

const bondName = names(200, nameOverCode('ths_convertible_debt_short_name_cbond', 'code'))

export const convertibleBonds: QuoteTableSpec = {
  title: '可转债',
  firstSort: 'ths_conversion_premium_rate_cbond asc',
  laterSort: '',
  summary: 'bonds',
  open: ({ codes = '' }) => `/pages/money/details/convertibleBond?id=${codes}`,
  lists: [
    {
      name: '可转债',
      path: '/licai/cbondList',
      conditions: () => bondConditions(store.findFixedIncomeScreenConvertibleBond),
      screen: '/pages/money/screen/convertibleBond',
      columns: [
        bondName,
        sortable('现价', 'ths_bond_open_cbond', 200, { cell: priceOverChange('ths_bond_open_cbond', 'ths_bond_chg_ratio_cbond') }),
        sortable('正股价格', 'ths_stock_open_cbond', 200, { cell: priceOverChange('ths_stock_open_cbond', 'ths_stock_chg_ratio_cbond') }),
        sortable('转股价值', 'ths_transfer_value_cbond', 200),
        sortable('溢价率', 'ths_conversion_premium_rate_cbond', 180, { unit: '%', defaultSortMode: 'up' }),
        sortable('正股PB', 'ths_stock_pb_cbond', 180),
        sortable('转股价', 'ths_conversion_price_cbond', 180),
        sortable('纯债价值', 'ths_pure_bond_value_cbond', 180),
        sortable('评级', 'ths_bond_latest_credict_rating_bond', 140),
        sortable('正股波动率', 'ths_annual_volatility_100w_stock', 200, { unit: '%' }),
        sortable('回售触发价', 'ths_resal_trigger_price_cbond_cbond', 200),
        sortable('强赎触发价', 'ths_redemp_trigger_price_cbond', 200),
        sortable('转债占比', 'zhuanzhaizhanbi', 200, { unit: '%' }),
        sortable('基金持仓', 'jijinchicang', 200, { unit: '%' }),
        sortable('到期时间', 'ths_maturity_date_cbond', 220),
        sortable('剩余年限', 'ths_remain_duration_y_cbond', 200),
        sortable('剩余规模', 'ths_bond_balance_cbond', 200),
        sortable('成交(万元)', 'ths_bond_amt_cbond', 200),
        sortable('换手率', 'ths_turnover_ratio_cbond', 200, { unit: '%' }),
        sortable('到期税前收益', 'ths_ytm_bond', 220, { unit: '%' }),
        sortable('回售税前收益', 'ths_resale_yield_bond', 220),
        sortable('双低', 'shuangdi', 180),
        remind('/pages/money/remind/convertibleBond'),
      ],
    },
    {
      name: '待发转债',
      path: '/licai/waitPublishCbond',
      columns: [
        bondName,
        column('类型', 'that_bond_type', 160),
        sortable('规模(亿元)', 'ths_ipo_plan_issue_total_amt_bond', 200),
        column('方案进展', 'that_scheme_progress', 300, { cell: progressCell }),
        sortable('进展公告日', 'that_listed_issue_date', 230),
        sortable('股东配售率', 'shareholder_placement_ratio', 200, { unit: '%' }),
        sortable('正股现价比转股价', 'that_stock_price_bond_price_ratio', 260, { unit: '%' }),
        sortable('百元股票含权(元)', 'that_100_stock_have_right', 260),
        sortable('每股配售(元)', 'ths_place_amt_ps_cbond', 200),
        sortable('配售10张所需股数', 'number_of_shares_required', 260),
        sortable('股权登记日', 'ths_old_holder_allot_equity_rd_cbond', 200),
        sortable('评级', 'ths_bond_latest_credict_rating_bond', 140),
        sortable('中签率', 'ths_online_lottery_ratio_cbond', 200, { unit: '%' }),
        sortable('单账户中签(顶格)', 'single_account_winning', 260),
        sortable('申购户数(万户)', 'number_of_subscription_households', 240),
      ],
    },
    {
      name: '已退市转债',
      path: '/licai/quitCbond',
      columns: [
        bondName,
        column('最后价格', 'that_bond_close_price_cbond', 200),
        sortable('赎回日', 'redemption_date', 230),
        column('剩余规模(亿元)', 'ths_bond_balance_cbond', 240),
        sortable('回售规模(亿元)', 'resale_scale', 240),
        sortable('发行规模(亿元)', 'ths_issue_total_amt_cbond', 240),
        sortable('发行日期', 'ths_online_issue_date_cbond', 230),
        sortable('最后交易日', 'ths_latest_trade_date_bond', 230),
        sortable('存续年限(年)', 'duration', 200),
      ],
    },
  ],
}

const bondList = (name: string): QuoteList => ({
  name,
  path: '/licai/bondData',
  type: name,
  columns: [
    names(180, nameOverCode('ths_bond_short_name_bond', 'code')),
    sortable('现价', 'latest', 180, { cell: priceOverChange('latest', 'swing') }),
    sortable('剩余年限', 'ths_remain_duration_y_bond', 180),
    sortable('税前收益率', 'pre_tax_rate_of_return', 180, { cell: twoFigures('pre_tax_rate_of_return', 'pre_tax_rate_of_return_value') }),
    sortable('成交(万元)', 'amount', 180),
    sortable('票息', 'ths_nominal_interest_current_bond', 120),
  ],
})
export const bonds: QuoteTableSpec = { title: '债券', laterSort: '', lists: ['债券', '国债', '金融债'].map(bondList) }
