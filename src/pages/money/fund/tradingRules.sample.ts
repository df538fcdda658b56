import type { Fees } from './parts/FeeTable.vue'

// What buying and selling the sample fund costs, and how long it takes.

export const purchaseRates: Fees = {
  title: '申购费率',
  heads: ['买入金额', '申购费率'],
  rows: [
    { name: '0＜申购金额＜50万', fee: '0.15%', full: '1.50%' },
    { name: '50万≤申购金额＜100万', fee: '0.10%', full: '1.00%' },
    { name: '申购金额≥100万', fee: '1000元/笔' },
  ],
}

export const purchase = {
  steps: [
    { name: '申购提交', date: 'T' },
    { name: '确认份额', date: 'T+1' },
    { name: '查看收益', date: 'T+1当日净值更新后' },
  ],
  notes: [
    '申购金额10元起，单日无上限。',
    'T日指交易日，以15:00收市为界：15:00前付款成功的按当日计算，15:00及以后付款的按下一交易日计算。周末和法定节假日不是交易日。',
    'T日提交的申购按T日的单位净值确认份额，确认日净值更新后可以看到首笔收益。',
  ],
}

export const runningRates: Fees = {
  title: '运作费率',
  heads: ['费用类别', '运作费率'],
  rows: [
    { name: '管理费', note: '(含客户维护费)', fee: '1.20%/年' },
    { name: '托管费', fee: '0.20%/年' },
    { name: '销售服务费', fee: '0.00%/年' },
  ],
}

export const redemptionRates: Fees = {
  title: '赎回费率',
  heads: ['持有时间', '赎回费率'],
  rows: [
    { name: '0日~6日', fee: '1.50%' },
    { name: '7日~364日', fee: '0.50%' },
    { name: '365日~729日', fee: '0.25%' },
    { name: '730以上', fee: '无' },
  ],
}

export const redemption = {
  steps: [
    { name: '卖出提交', date: '11月30日15:00前' },
    { name: '确认份额', date: '12月1日' },
    { name: '资金到账', date: '12月3日23:59前' },
  ],
  notes: ['T日15:00前提交的赎回，T+1日确认份额，资金最快在T+3日前到账。'],
}
