import type { NewIssueDetail, NewIssueLists, NewIssueRow } from '@/api/money/issues'
import { content, dayOf, type Moment } from '../content'

type Kind = keyof NewIssueLists
export type Issue = NewIssueRow & NewIssueDetail
/** As the seed content has it: dates are days from today, and what isn't known yet is null. */
type SeedIssue = Record<string, string | number | Moment | null>

const seeds = content<Record<Kind, SeedIssue[]>>('issues')

/** The day's issues of a kind: today's are new ones tomorrow, too. */
export const issuesOf = (kind: Kind): Issue[] =>
  seeds[kind].map((seed) => {
    const known = Object.entries(seed).flatMap(([name, value]) => {
      if (value === null) return []
      if (typeof value !== 'object') return [[name, value]]
      const date = dayOf(value)
      return [[name, name === 'ths_issue_sd_bond' ? date.replaceAll('-', '') : date]]
    })
    return Object.fromEntries(known) as Issue
  })
