import { expect, test } from 'vitest'
import { calculate } from '../../service/wealth/calculator'

const [weekly, monthly] = ['1', '3']
/** The figure that shall be found is empty. */
const ask = (
  calcu_type: string,
  date_type: string,
  each_issue_money: string,
  fixed_year: string,
  year_yield_rate: string,
  total_money: string,
) => calculate({ calcu_type, date_type, each_issue_money, fixed_year, year_yield_rate, total_money })

test.each([
  ['the final assets', ask('1', monthly, '1000', '10', '8', ''), { data: 181283.2, t: 120 }],
  ['the yield', ask('2', monthly, '1000', '10', '', '181283.2'), { data: 8, t: 120 }],
  ['the amount', ask('3', monthly, '', '10', '8', '181283.2'), { data: 1000, t: 120 }],
  ['the duration', ask('4', monthly, '1000', '', '8', '181283.2'), { data: 10, t: 120, z: 181283.2 }],
  ['a duration that ends above the target', ask('4', weekly, '200', '', '5', '100000'), { data: 7.88, t: 410, z: 100052.27 }],
  ['a weekly yield', ask('2', weekly, '500', '5', '', '200000'), { data: 17.47, t: 260 }],
  ['a loss that is still enough', ask('2', weekly, '100', '3', '', '15000'), { data: -2.58, t: 156 }],
  ['an amount without a yield, for a part of a year', ask('3', monthly, '', '0.25', '0', '100'), { data: 33.34, t: 3 }],
  ['months as hundredths of a year', ask('1', monthly, '100', '0.33', '0', ''), { data: 400, t: 4 }],
  ['nothing paid in, for ever', ask('1', weekly, '0', '1000', '10000', ''), { data: 0, t: 52000 }],
])('a savings plan is worked out to the fen: %s', (_, reply, expected) => expect(reply).toEqual(expected))

test.each([
  ['a comma', ask('1', monthly, '10,000', '10', '8', '')],
  ['a blank', ask('1', monthly, ' ', '10', '8', '')],
  ['a negative amount', ask('1', monthly, '-100', '10', '8', '')],
  ['letters for the yield', ask('1', monthly, '100', '10', 'abc', '')],
  ['a yield that leaves nothing', ask('3', monthly, '', '10', '-100', '1000')],
  ['more than 1,000 years', ask('1', monthly, '100', '1001', '8', '')],
  ['an amount beyond 10 billion', ask('1', monthly, '1000', '1000', '10000', '')],
  ['a schedule that there is not', ask('1', '4', '1000', '10', '8', '')],
  ['no payments', ask('4', monthly, '0', '', '8', '100')],
  ['no periods', ask('3', monthly, '', '0', '8', '100')],
  ['a yield that eats the payments up', ask('4', monthly, '100', '', '-99', '100000')],
])('what has no answer gets none: %s', (_, reply) => expect(reply).toEqual({}))
