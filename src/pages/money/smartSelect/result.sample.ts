export interface SmartResultRow {
  title: string
  number: string
  latest_price: string
  /** In percent. */
  daily_ups_and_downs: string
  excess_return: string
  manager_annualized_return: string
  fund_size: string
  internal_proportion: string
  fund_highlights: string
}

const samples = [
  ['北窗价值精选混合', '002410', '近1年23.8%', '1.72%', '25.27亿元', '1.72%', '5条'],
  ['晴川消费升级混合', '068412', '近1年31.6%', '12.45%', '48.03亿元', '0.64%', '4条'],
  ['知更鸟医药创新股票', '068427', '近1年18.2%', '9.31%', '9.86亿元', '3.05%', '3条'],
  ['栈桥稳健成长混合', '068433', '近1年15.9%', '7.08%', '112.40亿元', '0.21%', '6条'],
  ['北窗先进制造混合', '068451', '近1年42.7%', '15.60%', '17.52亿元', '2.38%', '3条'],
  ['晴川均衡优选混合', '068466', '近1年20.4%', '8.26%', '36.91亿元', '0.97%', '4条'],
] as const
export const rows = samples.map(
  ([title, number, excess_return, manager_annualized_return, fund_size, internal_proportion, fund_highlights], i): SmartResultRow => ({
    title,
    number,
    latest_price: i === 1 ? '-4.33' : '4.33',
    daily_ups_and_downs: i === 2 ? '-4.33' : '4.33',
    excess_return,
    manager_annualized_return,
    fund_size,
    internal_proportion,
    fund_highlights,
  }),
)

const [place, highlights, manager] = ['场外基金', '基金亮点大于等于3条', '基金经理年化回报 大于6.2%']
export const applied = [place, highlights, manager, manager, manager]
export const all = Array.from({ length: 3 }, () => [place, highlights, manager]).flat()
export const outcome = { conditions: 7, funds: 20 }

/** How many funds a condition leaves, and all of them together. */
export const counts = { condition: 5628, best: 452, bestShare: '3.24%', selected: 107 }
export const strategies = Array.from({ length: 5 }, () => ({ title: '策略名称', number: '211' }))
