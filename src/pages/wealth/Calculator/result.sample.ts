export const fund = { name: 'Korvani指数基金组合', code: '0000001' }
export const figures = [
  { label: '年化收益率', text: '26.11%' },
  { label: '定投收益率', text: '5,300.56元' },
]
export const lines = [
  { label: '投入本金', text: '5,000.00(元)' },
  { label: '期末总资产', text: '300.56(元)' },
  { label: '总收益率', text: '6.01%' },
]
/** Of 10,000 yuan. */
export const shares = { gain: 601, principal: 9399 }
