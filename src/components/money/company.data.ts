// A sample company. Whatever page tells of it takes from here what another tells too.

export const name = '海灯光电'
export const code = '302917'
/** From the widest class of industries to the narrowest. */
export const industry = ['可选消费', '家居家电', '照明']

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
