import { h } from 'vue'
import type { QuoteRow } from '@/api/money/quotes'
import JudgeColor from '@/components/wyn/JudgeColor.vue'
import { cellText, figureText, nameOverCode, oneFigure, priceOverChange, twoFigures } from '@/components/wyn/table/columns'
import { column, names, option, remind, sortable, type QuoteColumn, type QuoteList, type QuoteTableSpec } from './quoteTable'

const fundName = (width: number) => names(width, nameOverCode('ths_fund_short_name_fund', 'code'))
const price = (label: string) =>
  sortable(label, 'ths_open_price_fund', 180, { cell: priceOverChange('ths_open_price_fund', 'ths_chg_ratio_fund') })
const value = (label: string, width = 180) =>
  sortable(label, 'ths_unit_nv_fund', width, { cell: twoFigures('ths_unit_nv_fund', 'ths_nv_date_fund') })
const estimate = sortable('最近估值', 'that_csi_reits', 180, { cell: twoFigures('that_csi_reits', 'that_csi_reits_date') })
const turnover = (width: number) => sortable('成交(万元)', 'ths_amt_fund', width)
const signed = (label: string, prop: string, width = 180) =>
  sortable(label, prop, width, { cell: oneFigure(prop, { unit: '%', sign: prop }) })
const company = sortable('基金公司', 'ths_fund_supervisor_fund', 180)

const remindQdii = remind('/pages/money/remind/qdll')
const indexName = (label: string) => column(label, 'that_rela_index_name', 400, { align: 'left' })
const abroad = (name: string, type: number, index: string): QuoteList => ({
  name,
  path: '/licai/QDIIData',
  type,
  sort: 'ths_chg_ratio_fund desc',
  columns: [
    fundName(180),
    price('价格'),
    sortable('T-1溢价率', 'that_t1_premium_rate', 200),
    sortable('T-1估值', 'that_t1_csi', 180, { cell: twoFigures('that_t1_csi', 'that_t1_csi_data') }),
    sortable('T-2估值', 'that_t2_nv', 200, { cell: twoFigures('that_t2_nv', 'that_t2_nv_date') }),
    turnover(200),
    sortable('实时估值', 'that_real_iopv', 180, {
      cell: twoFigures('that_real_iopv', 'valuation_actual_rate', { unit: '%', sign: 'valuation_actual_rate' }),
    }),
    indexName(index),
    remindQdii,
  ],
})
export const qdii: QuoteTableSpec = {
  title: 'T+0 QDII',
  lists: [
    abroad('欧美QDII', 62, '指数'),
    abroad('商品QDII', 63, '相关标的'),
    {
      name: '亚洲QDII',
      path: '/licai/asiaQDIIData',
      type: '',
      sort: 'ths_chg_ratio_fund desc',
      columns: [
        fundName(180),
        price('价格'),
        sortable('溢价率', 'that_premium_rate', 200),
        sortable('实时估值', 'that_real_iopv', 180, { cell: twoFigures('that_real_iopv', 'that_real_iopv_date') }),
        value('净值'),
        turnover(200),
        sortable('溢价', 'premium_rate_value', 180, {
          cell: twoFigures('premium_rate_value', 'premium_rate_rate', { sign: 'that_premium_rate' }),
        }),
        indexName('指数'),
        remindQdii,
      ],
    },
  ],
}

/** Plain where there is none: the price is the value. */
const premium = (row: QuoteRow) => h(JudgeColor, { value: figureText(row, { prop: 'that_premium_rate' }) })
const repos = (name: string): QuoteList => ({
  name,
  path: '/Licai/cashRepoData',
  type: name,
  columns: [
    names(180, nameOverCode('title', 'code')),
    sortable('现价', 'latest', 160),
    sortable('交易量(亿)', 'amount', 200),
    sortable('每十万盈利', 'that_one_hundred_thousand_profit', 200),
    sortable('占用(天)', 'that_hold_days', 200),
    sortable('资金可用', 'that_money_usable_date', 230),
    sortable('资金可用日年化', 'that_usable_year_ratio', 240),
    sortable('资金可取', 'that_money_desirable_date', 230),
    sortable('资金可取日年化', 'that_desirable_year_ratio', 240),
  ],
})
export const cash: QuoteTableSpec = {
  title: '现金管理',
  lists: [
    repos('上海回购'),
    repos('深圳回购'),
    {
      name: '交易所T+0货基',
      path: '/licai/cashCurrFundETF',
      type: '',
      columns: [
        fundName(240),
        sortable('净值', 'ths_unit_nv_fund', 160, {
          cell: (row) => h('span', { class: 'text-ink-3' }, [oneFigure<QuoteRow>('ths_unit_nv_fund')(row)]),
        }),
        sortable('价格', 'ths_open_price_fund', 160),
        sortable('溢价', 'that_premium_rate', 160, { cell: premium }),
        sortable('买入赎回年化', 'that_buy_redem_year_rate', 240),
        sortable('到账日', 'that_arrival_date', 230),
        sortable('七日年化', 'that_7day_year_rate', 200),
        sortable('规模(亿元)', 'ths_fund_scale_fund', 200),
        remind(),
      ],
    },
    {
      name: '银行T+0理财',
      path: '/licai/cashData',
      type: '',
      columns: [
        names(220, (row) => cellText(row, { prop: 'title' })),
        sortable('发行方', 'the_issuer', 200),
        sortable('年化收益', 'year_earnings', 200, { unit: '%' }),
        sortable('更新日期', 'update_date', 230),
        sortable('申购截止', 'purchase_deadline', 230),
        sortable('备注', 'remark', 160),
      ],
    },
  ],
}

const lofList = (name: string, type: number, last: QuoteColumn): QuoteList => ({
  name,
  path: '/licai/LOFData',
  type,
  columns: [
    fundName(180),
    price('价格'),
    sortable('溢价率', 'that_premium_rate', 160, { unit: '%' }),
    sortable('估值', 'that_csi_reits', 160),
    value('净值', 190),
    turnover(220),
    sortable('场内新增(万份)', 'ths_fund_shares_chg_fund', 240),
    last,
  ],
})
const followed = twoFigures<QuoteRow>('ths_tracking_index_name_fund', 'ths_tracking_index_chg_ratio_fund', {
  unit: '%',
  sign: 'ths_tracking_index_chg_ratio_fund',
})
export const lof: QuoteTableSpec = {
  title: 'LOF',
  laterSort: '',
  lists: [
    lofList('股票LOF', 1, signed('股票重仓涨幅', 'ths_stock_mv_to_fanv_fund', 240)),
    lofList('指数LOF', 2, sortable('指数及涨幅', 'that_index_name', 240, { cell: followed })),
  ],
}

const sizes = [sortable('规模变化(亿元)', 'ths_fund_scale_chg_fund', 240), sortable('规模(亿元)', 'ths_fund_scale_fund', 180), company]
const etfList = (name: string, type: number, index: string): QuoteList => ({
  name,
  path: '/licai/ETFData',
  type,
  columns: [
    fundName(240),
    price('价格'),
    value('最近净值'),
    estimate,
    sortable('溢价率', 'that_premium_rate', 180, { unit: '%' }),
    turnover(180),
    signed('指数涨幅', 'that_index_chg_ratio'),
    sortable(index, 'that_index_name', 180),
    sortable('份额(万份)', 'ths_inner_float_shares_fund', 180),
    ...sizes,
  ],
})
export const etf: QuoteTableSpec = {
  title: 'ETF',
  lists: [
    etfList('指数ETF', 1, '指数'),
    etfList('黄金ETF', 2, '标的'),
    {
      name: '场内货基ETF',
      path: '/licai/ETFData',
      type: 3,
      columns: [
        fundName(240),
        price('价格'),
        turnover(180),
        sortable('买入赎回年化', 'that_buy_redem_year_rate', 240),
        sortable('申购卖出年化', 'that_sell_pur_year_rate', 240),
        sortable('类型', 'that_type', 180),
        sortable('七日年化', 'that_7day_year_rate', 180),
        sortable('月均七日年化', 'that_month_7day_year_rate', 240),
        sortable('年均七日年化', 'that_year_7day_year_rate', 240),
        ...sizes,
      ],
    },
  ],
}

const shortName = (row: QuoteRow) =>
  nameOverCode<QuoteRow>(row.that_short_name ? 'that_short_name' : 'ths_fund_short_name_fund', 'code')(row)
const closedList = (name: string, type: number, rest: QuoteColumn[]): QuoteList => ({
  name,
  path: '/licai/closeStockFund',
  type,
  columns: [
    names(180, shortName),
    price('现价'),
    value('当日净值'),
    estimate,
    sortable('折价率', 'that_premium_rate', 180, { unit: '%' }),
    turnover(200),
    sortable('到期日', 'ths_expected_closeduration_enddate_fund', 240),
    sortable('剩余年限', 'that_remain_year', 180),
    sortable('年化折价率', 'that_year_premium_rate', 180),
    signed('净值日增', 'that_day_net_add'),
    ...rest,
  ],
})
export const closedFunds: QuoteTableSpec = {
  title: '封闭基金',
  lists: [
    closedList('封闭股基', 1, [
      signed('日净价差', 'that_day_nv_diff'),
      sortable('周净增', 'that_week_net_add', 180, { unit: '%' }),
      sortable('周价增', 'that_week_price_add', 180, { unit: '%' }),
      sortable('净价差', 'that_nv_price_diff', 180, { unit: '%' }),
      sortable('股票占比', 'ths_stock_mv_to_fanv_fund', 180, { unit: '%' }),
      company,
    ]),
    closedList('封闭债基', 2, [
      sortable('债券占比', 'ths_top_n_bondk_mv_to_fanv_fund', 180),
      sortable('股票占比', 'ths_stock_mv_to_fanv_fund', 180),
      company,
      option,
    ]),
  ],
}
