import { h } from 'vue'
import type { TableBlockRecord } from '@/components/money/TableBlock.vue'

// What buying and selling the sample fund costs, and how long it takes.

export const purchaseRates: TableBlockRecord<{ amount: string; rate: string; original?: string }> = {
  title: '申购费率',
  columns: [
    { label: '买入金额', prop: 'amount' },
    { label: '申购费率', cell: ({ rate, original }) => [rate, original && h('s', { class: 'ml-12 text-ink-3' }, original)] },
  ],
  rows: [
    { amount: '0＜申购金额＜50万', rate: '0.15%', original: '1.50%' },
    { amount: '50万≤申购金额＜100万', rate: '0.10%', original: '1.00%' },
    { amount: '申购金额≥100万', rate: '1000元/笔' },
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

export const runningRates: TableBlockRecord<{ name: string; note?: string; rate: string }> = {
  title: '运作费率',
  columns: [
    { label: '费用类别', cell: ({ name, note }) => [name, note && h('span', { class: 'text-ink-3' }, note)] },
    { label: '运作费率', prop: 'rate' },
  ],
  rows: [
    { name: '管理费', note: '(含客户维护费)', rate: '1.20%/年' },
    { name: '托管费', rate: '0.20%/年' },
    { name: '销售服务费', rate: '0.00%/年' },
  ],
}

export const redemptionRates: TableBlockRecord<{ period: string; rate: string }> = {
  title: '赎回费率',
  columns: [
    { label: '持有时间', prop: 'period' },
    { label: '赎回费率', prop: 'rate' },
  ],
  rows: [
    { period: '0日~6日', rate: '1.50%' },
    { period: '7日~364日', rate: '0.50%' },
    { period: '365日~729日', rate: '0.25%' },
    { period: '730以上', rate: '无' },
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
