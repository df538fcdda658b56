// A sample company. Whatever page tells of it takes from here what another tells too.

export const name = '海灯光电'
export const code = '302917'
/** From the widest class of industries to the narrowest. */
export const industry = ['可选消费', '家居家电', '照明']
export const price = '25.06'
export const change = '20.02%'
/** Issued, and freely traded on the mainland, in 亿. */
export const shares = 1.6
export const floating = 0.96
/** All of them at today's price, in 亿. */
export const marketValue = Number(price) * shares

/** What it sells, in the latest year: the income in 亿, the margin in percent. */
export const businesses = [
  { name: '船舶照明', income: 5, margin: 31.2 },
  { name: '航标与导航灯', income: 3.5, margin: 42.6 },
  { name: '港口海工照明', income: 2, margin: 35.4 },
  { name: '灯塔维护', income: 0.9, margin: 22.4 },
  { name: '海上风电警示灯', income: 0.6, margin: 16.5 },
  { name: '其他', income: 0.3, margin: 12 },
]

/** Revenue, net profit and what of it came from the business itself, in 亿, from January to the end of each quarter. */
export const earnings: Record<number, [revenue: number, profit: number, core: number][]> = {
  2017: [
    [1.66, 0.16, 0.14],
    [3.62, 0.38, 0.34],
    [5.71, 0.59, 0.53],
    [8.05, 0.83, 0.76],
  ],
  2018: [
    [1.92, 0.18, 0.16],
    [4.15, 0.44, 0.39],
    [6.49, 0.69, 0.62],
    [9.12, 0.98, 0.89],
  ],
  2019: [
    [2.18, 0.21, 0.19],
    [4.76, 0.52, 0.48],
    [7.42, 0.83, 0.76],
    [10.41, 1.17, 1.08],
  ],
  2020: [
    [2.05, 0.14, 0.11],
    [4.88, 0.47, 0.42],
    [7.9, 0.8, 0.72],
    [10.96, 1.12, 1.01],
  ],
  2021: [
    [2.47, 0.25, 0.22],
    [5.61, 0.6, 0.54],
    [8.92, 0.97, 0.88],
    [12.3, 1.34, 1.21],
  ],
}

/** What it owns at the end of a year, and what of it belongs to the shareholders, in 亿. */
export const balance: Record<number, { assets: number; equity: number }> = {
  2017: { assets: 12.1, equity: 6.9 },
  2018: { assets: 13.4, equity: 7.6 },
  2019: { assets: 14.6, equity: 8.3 },
  2020: { assets: 15.2, equity: 8.8 },
  2021: { assets: 16.6, equity: 9.6 },
}

/** What came in and went out in a year, in 亿: by the business, by investing and by raising money. */
export const cash: Record<number, [business: number, investing: number, raising: number]> = {
  2017: [0.78, -0.52, -0.1],
  2018: [0.91, -0.6, 0.05],
  2019: [1.22, -0.74, -0.2],
  2020: [1.05, -0.66, 0.12],
  2021: [1.48, -0.83, -0.27],
}

interface Report {
  /** Date, broker and analysts. */
  time: string
  content: string
  grade?: string
  price?: string
  last?: string
}
/** What analysts write about it, the latest first. */
export const reports: Report[] = [
  { time: '12-02 珩原证券 程砚', content: '海上风电警示灯放量，前三季度收入增长近13%', grade: '买入', last: '买入' },
  {
    time: '11-24 朔屿证券 罗听潮 叶见山',
    content: '海灯光电深度报告：灯塔换新进入第二年，维护收入成为新看点',
    grade: '增持',
    price: '28.36',
    last: '增持',
  },
  { time: '10-28 砚山证券 林汀', content: '三季报点评：毛利率连续三个季度回升，上调全年预测', grade: '买入', price: '29.10', last: '增持' },
  {
    time: '10-15 芦汀证券 宋知微 邵野',
    content: '港口照明订单排到明年春天，铜价和运费仍是两件要盯着的事',
    grade: '增持',
    price: '27.80',
    last: '增持',
  },
]

// What speaks for it and against it, for an `OpenBox`. What stands in a `span` is set off.
export const favorable = [
  {
    list: [
      { title: '利润', cont: '2021年三季度净利润同比增长<span>12.1%</span>' },
      { title: 'PEG', cont: '预测2022年净利润增长<span>31.3%</span>，PEG为<span>0.73</span>' },
      { title: '回购', cont: '近一个月回购<span>32.60万股</span>，占总股本<span>0.20%</span>，金额<span>756.32万元</span>' },
    ],
  },
]
export const bad = [
  {
    list: [
      { title: '利润', cont: '2020年净利润同比下降<span>4.3%</span>，五年里只有这一年下滑' },
      { title: 'PEG', cont: '预测2021年净利润增长<span>19.6%</span>，PEG高达<span>1.53</span>' },
      { title: '减持', cont: '近一个月高管减持<span>28.50万股</span>，占总股本<span>0.18%</span>，金额<span>657.96万元</span>' },
    ],
  },
]
