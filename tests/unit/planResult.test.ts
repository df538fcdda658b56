import { expect, test } from 'vitest'
import { planResult } from '@/pages/wealth/Calculator/parts/planResult'

const plan = { dtrq: '3', mqdtje2: '1000', dtsc: '10', nhsyl: '8', zzc: '181283.2', canshu7: '120' }

test.each([
  [
    'the final assets',
    { ...plan, res: '1' },
    '181283.2元',
    '定投金额 1000(元/月) 定投时长 10(年) 年化收益率 8% 投入本金 120000(元) 总收益 61283.2(元) 总收益率 51.07%',
  ],
  [
    'the yield',
    { ...plan, res: '2' },
    '8%',
    '定投金额 1000(元/月) 定投时长 10(年) 投入本金 120000(元) 总收益 61283.2(元) 总收益率 51.07% 总资产 181283.2',
  ],
  [
    'amounts that are no exact binary numbers',
    { res: '3', dtrq: '2', mqdtje2: '1.10', canshu7: '12', zzc: '13.20', dtsc: '1', nhsyl: '0' },
    '1.1元',
    '定投时长 1(年) 年化收益率 0% 投入本金 13.2(元) 总收益 0(元) 总收益率 0% 总资产 13.2',
  ],
  [
    'a loss',
    { res: '1', dtrq: '1', mqdtje2: '10', canshu7: '52', zzc: '500' },
    '500元',
    '定投金额 10(元/周) 定投时长 0(年) 年化收益率 0% 投入本金 520(元) 总收益 -20(元) 总收益率 -3.85%',
  ],
  [
    'an address that says nothing of use',
    { res: '7', mqdtje2: 'abc', zzc: '1e3', canshu7: '-' },
    '0元',
    '定投金额 0(元/周) 定投时长 0(年) 年化收益率 0% 投入本金 0(元) 总收益 0(元) 总收益率 0%',
  ],
])('the result of a plan adds up, and shows only figures: %s', (_, query, headline, told) => {
  const result = planResult(query)
  expect([result.headline, result.lines.map(({ label, text }) => `${label} ${text}`).join(' ')]).toEqual([headline, told])
})
