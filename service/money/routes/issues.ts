import type { NewIssueLists, NewIssuesApi } from '@/api/money/issues'
import { NewIssueType } from '@/common/codes'
import { Refusal, type Routes } from '../../call'
import { dateText, now } from '../../content'
import { type Issue, issuesOf } from '../issues'

const kindOf = (type: string) => (type === NewIssueType.bond ? 'cbond' : type === NewIssueType.hongKong ? 'Hstock' : 'stock')

type DateField = 'ths_cash_pur_issuedate_stock' | 'ths_ipo_date_stock'
/** The issues that have this date, or one that passes, with the code to subscribe by. The date also goes out as their `time`. */
function listsBy(field: DateField, isWanted: (issue: Issue) => boolean): Required<NewIssueLists> {
  const list = (kind: keyof NewIssueLists) =>
    issuesOf(kind)
      .filter(isWanted)
      .map((issue) => ({ ...issue, code: issue.ths_online_issue_pur_code_cbond ?? issue.code, time: issue[field] }))
  return { stock: list('stock'), cbond: list('cbond'), Hstock: list('Hstock') }
}

export const newIssuesRoutes: Routes<NewIssuesApi> = {
  '/licai/newStockAndCbond': () => {
    const today = dateText(now())
    const pur = listsBy('ths_cash_pur_issuedate_stock', (issue) => issue.ths_cash_pur_issuedate_stock === today)
    return {
      total: { stock: pur.stock.length, cbond: pur.cbond.length, Hstock: pur.Hstock.length },
      pur,
      listed: listsBy('ths_ipo_date_stock', (issue) => issue.ths_ipo_date_stock === today),
      publish: listsBy('ths_ipo_date_stock', (issue) => issue.ths_cash_pur_issuedate_stock! > today),
    }
  },
  '/licai/newStockAndCbondDetail': ({ type, codes }) => {
    const issues = issuesOf(kindOf(type))
    const issue = codes ? issues.find((other) => other.codes === codes) : issues[0]
    if (!issue) throw new Refusal('没有找到这只新股')
    return issue
  },
}
