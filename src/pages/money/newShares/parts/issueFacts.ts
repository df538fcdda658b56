import type { NewIssueDetail } from '@/api/money/issues'
import { NewIssueType } from '@/common/codes'
import type { Fact } from '@/components/money/FactGrid.vue'
import { hongKongFacts } from './hongKong.sample'

const row = (label: string, value?: string | number): Fact => ({ label, value: value || '--' })
const red = (label: string, value?: string | number): Fact => ({ ...row(label, value), color: 'text-up' })

const shareFacts = (issue: NewIssueDetail): Fact[] => [
  row('网上申购上限', issue.ths_online_pur_quantity_ul_stock),
  row('发行价', issue.ths_ipo_price_stock),
  red('市盈率', issue.ths_ipo_pe_dlt_stock),
  red('发行总量', issue.ths_total_issue_num_stock),
  row('网上发行量', issue.ths_online_issue_vol_bc_stock),
  row('所属板块', issue.ths_the_sw_industry_stock),
  row('上市地点', issue.ths_listing_exchange_stock),
  row('中签率', issue.ths_cash_pur_lot_winning_rate_stock),
]

const bondFacts = (issue: NewIssueDetail): Fact[] => [
  row('正股', issue.ths_stock_short_name_cbond),
  row('正股代码', issue.ths_stock_code_cbond),
  row('债券', [issue.ths_stock_short_name_stock, issue.code].filter(Boolean).join(' ')),
  red('主体信用评级', issue.ths_issuer_rating_bond),
  red('债券信用评级', issue.ths_issue_credit_rating_cbond),
  row('正股价(元)', issue.ths_stock_open_cbond),
  row('转股价(元)', issue.ths_conversion_price_cbond),
  row('溢价率', `${String(issue.ths_conversion_premium_rate_cbond ?? '') || '--'}%`),
]
/** The most that can be paid, without the errors of binary fractions. */
const limit = ({ ths_ipo_price_stock: price, ths_online_pur_quantity_ul_stock: count }: NewIssueDetail) =>
  Number((Number(price) * Number(count)).toFixed(2))
const subscriptionFacts = (issue: NewIssueDetail): Fact[] => [
  row('顶格申购张数', issue.ths_online_pur_quantity_ul_stock),
  row('申购金额上限', limit(issue)),
  row('发行价格', issue.ths_ipo_price_stock),
  row('实际发行数量(万张)', issue.ths_online_issue_vol_bond),
  row('发行总额(亿元)', issue.ths_total_issue_num_stock),
  row('市场名称', issue.ths_listing_exchange_stock),
  row('债券大类', '可转债'),
]

/** What is told of an issue, in groups. A kind that nobody knows has the rows of a share, without values. */
export function factGroups(type: string, issue: NewIssueDetail): Fact[][] {
  if (type === NewIssueType.bond) return [bondFacts(issue), subscriptionFacts(issue)]
  if (type === NewIssueType.hongKong) return [hongKongFacts]
  return [shareFacts(type === NewIssueType.share ? issue : {})]
}
