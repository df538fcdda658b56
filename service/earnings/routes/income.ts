import type { IncomeApi } from '@/api/earnings/income'
import { CommissionState } from '@/common/codes'
import { midnightOf } from '@/common/dates'
import { paged, type Routes } from '../../call'
import { daysAgo, monthStart } from '../../content'
import { commissionsOf, ofKind, report, sum } from '../commissions'
import { creditedTo, earningsBalance, exchangeForMembership, exchangeOptions, withdraw, withdrawalsOf, withdrawnBy } from '../withdrawals'

import '../sampleNotices'

/** How many months each `time_type` goes back. */
const periods = [0, 1, 3, 6]

const rowsOf = (uid: number, type: string) => ofKind(commissionsOf(uid), Number(type))

export const incomeRoutes: Routes<IncomeApi> = {
  '/mydata/txmoney': (_, { me }) => ({ money: earningsBalance(me().uid) }),
  '/mydata/income': ({ state }, { me }) => ({ money: (Number(state) === 2 ? withdrawnBy : creditedTo)(me().uid) }),
  '/mydata/unincome': (_, { me }) => ({
    money: sum(commissionsOf(me().uid).filter(({ state }) => state === CommissionState.paid)),
  }),
  '/mydata/myincome': ({ type }, { me }) => {
    const rows = rowsOf(me().uid, type)
    return { month: report(rows, monthStart()), today: report(rows, daysAgo(0)), yesterday: report(rows, daysAgo(1), daysAgo(0)) }
  },
  '/mydata/reportm': ({ time_type, time_start, type }, { me }) => {
    const rows = rowsOf(me().uid, type)
    const picked = Number(time_type) === 4 && Number(time_start) ? midnightOf(Number(time_start)) : 0
    const months = picked ? [monthStart(0, picked)] : Array.from({ length: periods[Number(time_type)] ?? 0 }, (_, i) => monthStart(i + 1))
    return months.map((time_start) => ({ time_start, ...report(rows, time_start, monthStart(-1, time_start)) }))
  },
  '/mydata/reportdtotal': ({ time_start, type }, { me }) => {
    const rows = rowsOf(me().uid, type)
    const days = Number(time_start) ? [midnightOf(Number(time_start))] : Array.from({ length: 7 }, (_, i) => daysAgo(i))
    return days.map((day) => ({ day, ...report(rows, day, midnightOf(day + 24 * 60 * 60)) })).filter(({ number }) => number)
  },
  '/my/tx': ({ money }, { me }) => {
    withdraw(me(), Number(money))
    return {}
  },
  '/mydata/exchangeMemberDays': () => ({ list: exchangeOptions }),
  '/mydata/exchangeMember': ({ day }, { me }) => {
    exchangeForMembership(me().uid, Number(day))
    return {}
  },
  '/mydata/txlog': ({ state, ...page }, { me }) => {
    const { list, total } = paged(
      withdrawalsOf(me().uid).filter((row) => row.state === Number(state)),
      page,
    )
    return { list: list.map(({ uid: _, ...record }) => record), total }
  },
}
