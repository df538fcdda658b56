import { faceOf } from '@/components/people/faces.sample'
import { fundMerits, managerMerits, periods, type Fund, type Manager } from './cast'
import * as company from './company.sample'

// The sample funds, fund managers and stocks. What several pages tell about them stands here once, as of 19 November 2021.

/** The years of `annual`. */
export const years = ['2017年', '2018年', '2019年', '2020年', '2021年']
/** The days of `month`. */
export const days = [
  '2021-10-20',
  '2021-10-22',
  '2021-10-26',
  '2021-10-28',
  '2021-11-01',
  '2021-11-04',
  '2021-11-08',
  '2021-11-11',
  '2021-11-16',
  '2021-11-19',
]

const marks = (grades: string[], ranks: number[], of: number): Fund['marks'] =>
  ['基金性价比', '获取收益水平', '风险控制水平', '波动率', '下行风险', '最大回撤'].map((name, i) => ({
    name,
    grade: grades[i]!,
    rank: ranks[i]!,
    of,
  }))
const returns = (...list: [rate: string, rank: number, of: number][]) =>
  Object.fromEntries(periods.map((period, i) => [period, { rate: list[i]![0], rank: list[i]![1], of: list[i]![2] }])) as Fund['returns']

/** Those that are compared. Each is run by the manager at the same place. */
export const funds: Fund[] = [
  {
    name: '汀岸成长混合',
    code: '098126.OF',
    type: '混合型',
    risk: '中高风险',
    size: '26.41亿元',
    since: '2015-05-25',
    drawdown: '-27.36%',
    returns: returns(
      ['+8.32%', 164, 2371],
      ['+23.51%', 121, 2104],
      ['+124.43%', 86, 1325],
      ['+107.83%', 58, 713],
      ['+163.95%', 42, 526],
      ['+16.13%', 42, 526],
    ),
    annual: [9.6, -18.2, 36.4, 41.3, 19.8],
    month: [0, 0.8, 1.9, 1.2, 2.1, 1.5, 2.9, 4.2, 3.8, 5.49],
    marks: marks(['较高', '较高', '很低', '较低', '很低', '很低'], [118, 121, 203, 412, 186, 203], 2104),
    ranks: { sharpe: { rank: 23, of: 1325 }, excess: { rank: 86, of: 1325 } },
    stars: 5,
    assets: [86.2, 5.1, 7.6, 0, 1.1],
    holders: [38.4, 61.2, 0.4],
    industries: [
      { name: '照明', rate: '14.26%', change: '12.4%' },
      { name: '乳制品', rate: '12.85%', change: '3.1%' },
      { name: '半导体设备', rate: '11.37%', change: '-6.8%' },
      { name: '光通信', rate: '9.42%', change: '8.6%' },
      { name: '中药', rate: '8.15%', change: '-2.3%' },
      { name: '机床工具', rate: '7.64%', change: '1.7%' },
      { name: '城商行', rate: '6.08%', change: '-4.5%' },
      { name: '调味品', rate: '4.93%', change: '0.9%' },
    ],
    stocks: [
      { name: '海灯光电', region: '深A', rate: '8.22%', change: '14.3%' },
      { name: '云坡乳业', region: '深A', rate: '7.86%', change: '3.1%' },
      { name: '硅路设备', region: '沪A', rate: '6.94%', change: '-9.2%' },
      { name: '灯塔照明', region: '沪A', rate: '6.04%', change: '9.7%' },
      { name: '波分通信', region: '深A', rate: '5.71%', change: '8.6%' },
      { name: '芪山药业', region: '沪A', rate: '5.38%', change: '-2.3%' },
      { name: '宁镗精机', region: '沪A', rate: '4.67%', change: '1.7%' },
      { name: '临汀银行', region: '沪A', rate: '4.15%', change: '-4.5%' },
    ],
    bonds: { 可转债: { name: '云坡转债', rate: '1.24%' } },
  },
  {
    name: '远屿科技创新定期开放混合',
    code: '098217.OF',
    type: '混合型',
    risk: '高风险',
    size: '41.07亿元',
    since: '2016-06-28',
    drawdown: '-38.52%',
    returns: returns(
      ['-4.16%', 1873, 2371],
      ['+0.66%', 1618, 2104],
      ['+105.98%', 147, 1325],
      ['+93.27%', 96, 713],
      ['+104.86%', 131, 526],
      ['+14.20%', 88, 526],
    ),
    annual: [14.2, -21.5, 44.8, 52.6, -3.4],
    month: [0, -0.6, -1.8, -2.9, -2.2, -3.4, -2.1, -1.5, -2.6, -2.37],
    marks: marks(['一般', '较低', '较高', '很高', '较高', '较高'], [1204, 1618, 1745, 1986, 1702, 1745], 2104),
    ranks: { sharpe: { rank: 164, of: 1325 }, excess: { rank: 147, of: 1325 } },
    stars: 4,
    assets: [91.4, 2.3, 5.5, 0, 0.8],
    holders: [22.7, 76.4, 0.9],
    industries: [
      { name: '半导体设备', rate: '21.48%' },
      { name: '光通信', rate: '16.03%' },
      { name: '行业软件', rate: '13.72%' },
      { name: '正极材料', rate: '11.56%' },
      { name: '芯片设计', rate: '9.18%' },
    ],
    stocks: [
      { name: '硅路设备', region: '沪A', rate: '9.41%' },
      { name: '波分通信', region: '深A', rate: '8.77%' },
      { name: '数驿科技', region: '沪A', rate: '7.93%' },
      { name: '钴山股份', region: '深A', rate: '6.85%' },
      { name: '核桃微', region: '深A', rate: '6.12%' },
    ],
    bonds: { 可转债: { name: '钴山转债', rate: '0.86%' } },
  },
  {
    name: '砚山价值精选混合',
    code: '098305.OF',
    type: '混合型',
    risk: '中高风险',
    size: '63.90亿元',
    since: '2013-10-16',
    drawdown: '-24.18%',
    returns: returns(
      ['+2.75%', 806, 2371],
      ['+9.03%', 914, 2104],
      ['+68.36%', 612, 1325],
      ['+71.68%', 205, 713],
      ['+131.77%', 74, 526],
      ['+10.93%', 193, 526],
    ),
    annual: [18.9, -15.7, 28.3, 24.9, 7.1],
    month: [0, 0.3, 0.9, 0.4, -0.5, 0.2, 0.8, 1.4, 1.1, 1.86],
    marks: marks(['较高', '一般', '较低', '较低', '一般', '较低'], [533, 914, 468, 425, 871, 468], 2104),
    ranks: { sharpe: { rank: 318, of: 1325 }, excess: { rank: 612, of: 1325 } },
    stars: 4,
    assets: [78.5, 11.6, 8.2, 0, 1.7],
    holders: [54.1, 45.6, 0.3],
    industries: [
      { name: '城商行', rate: '18.34%' },
      { name: '调味品', rate: '13.07%' },
      { name: '水务', rate: '10.62%' },
      { name: '中药', rate: '9.85%' },
      { name: '快递物流', rate: '7.29%' },
    ],
    stocks: [
      { name: '临汀银行', region: '沪A', rate: '8.96%' },
      { name: '咸亭味业', region: '沪A', rate: '7.48%' },
      { name: '源井股份', region: '深A', rate: '6.31%' },
      { name: '芪山药业', region: '沪A', rate: '5.94%' },
      { name: '仓石供应链', region: '深A', rate: '4.82%' },
    ],
    bonds: {
      国债: { name: '21国债09', rate: '6.15%' },
      金融债: { name: '21澜州银行02', rate: '3.72%' },
      可转债: { name: '临汀转债', rate: '1.08%' },
    },
  },
  {
    name: '晨汐双利债券',
    code: '098418.OF',
    type: '债券型',
    risk: '中低风险',
    size: '18.26亿元',
    since: '2012-08-02',
    drawdown: '-4.73%',
    returns: returns(
      ['+1.28%', 214, 862],
      ['+5.62%', 176, 790],
      ['+17.55%', 143, 584],
      ['+26.22%', 97, 371],
      ['+65.34%', 61, 218],
      ['+5.56%', 73, 218],
    ),
    annual: [2.4, 5.8, 6.7, 4.1, 5.2],
    month: [0, 0.05, 0.08, 0.12, 0.1, 0.18, 0.24, 0.29, 0.35, 0.41],
    marks: marks(['较高', '较高', '很低', '很低', '很低', '较低'], [152, 176, 94, 88, 101, 163], 790),
    ranks: { sharpe: { rank: 72, of: 584 }, excess: { rank: 143, of: 584 } },
    stars: 5,
    assets: [12.4, 78.9, 5.3, 0, 3.4],
    holders: [82.6, 17.3, 0.1],
    industries: [
      { name: '城商行', rate: '4.16%' },
      { name: '水务', rate: '2.85%' },
      { name: '热电', rate: '2.07%' },
      { name: '乳制品', rate: '1.63%' },
      { name: '调味品', rate: '0.94%' },
    ],
    stocks: [
      { name: '临汀银行', region: '沪A', rate: '2.31%' },
      { name: '源井股份', region: '深A', rate: '1.97%' },
      { name: '热力谷', region: '深A', rate: '1.46%' },
      { name: '云坡乳业', region: '深A', rate: '1.28%' },
      { name: '咸亭味业', region: '沪A', rate: '0.94%' },
    ],
    bonds: {
      企业债: { name: '21南汀港01', rate: '7.84%' },
      国债: { name: '20国债16', rate: '9.26%' },
      金融债: { name: '21岫山银行01', rate: '8.53%' },
      资产支持证券: { name: '融泰租赁07A', rate: '2.75%' },
      可转债: { name: '源井转债', rate: '3.18%' },
    },
  },
]
export const fundNames = [
  ...funds.map(({ name }) => name),
  '汀岸稳健回报混合',
  '汀岸消费升级股票',
  '远屿沪港深精选',
  '远屿绿色能源混合',
  '砚山红利低波指数',
  '砚山医疗健康混合',
  '晨汐短债债券',
  '晨汐产业优势混合',
  '珩原先进制造混合',
  '珩原中证500增强',
  '朔屿新经济混合',
  '朔屿均衡配置混合',
]

/** Those that are compared. */
export const managers: Manager[] = [
  {
    name: '沈砚舟',
    head_img: faceOf('沈砚舟'),
    company: '汀岸基金',
    time: [8, 299],
    type: '混合型',
    annualized: '+17.3%',
    drawdown: '-28.4%',
    size: '68.25亿元',
    moves: 1,
    biography:
      '沈砚舟女士，经济学硕士。2009年7月起在珩原证券研究所任分析员，跟踪家居与照明行业。2013年1月加入朔屿基金，2015年6月起管理朔屿启航混合。2018年3月加入汀岸基金，2018年6月21日起任汀岸成长混合基金经理，现任权益投资部副总监。她习惯先读现金流量表，再去门店数人头。',
    awards: [
      { fund: '朔屿启航混合', year: '2018', title: '年度平衡混合型金牛奖' },
      { fund: '朔屿启航混合', year: '2017', title: '年度平衡混合型抗跌能力明星奖' },
      { fund: '朔屿启航混合', year: '2017', title: '年度金基金奖' },
      { fund: '朔屿启航混合', year: '2016', title: '年度新锐明星奖' },
    ],
    posts: [
      { name: '汀岸成长混合', time: '3.4年', back: '+118.6%' },
      { name: '汀岸稳健回报混合', time: '0.8年', back: '-3.7%' },
      { name: '汀岸消费升级股票', time: '1.5年', back: '-6.8%' },
    ],
    annual: [11.2, -16.4, 34.7, 38.9, 15.6],
    assets: [81.3, 7.4, 8.6, 1.2, 1.5],
    industries: [
      { name: '照明', rate: '12.73%' },
      { name: '乳制品', rate: '12.18%' },
      { name: '半导体设备', rate: '9.06%' },
      { name: '调味品', rate: '8.41%' },
      { name: '光通信', rate: '7.35%' },
    ],
    stocks: [
      { name: '海灯光电', region: '深A', rate: '7.64%' },
      { name: '云坡乳业', region: '深A', rate: '7.52%' },
      { name: '灯塔照明', region: '沪A', rate: '5.09%' },
      { name: '咸亭味业', region: '沪A', rate: '4.87%' },
      { name: '硅路设备', region: '沪A', rate: '4.63%' },
    ],
  },
  {
    name: '陆听澜',
    head_img: faceOf('陆听澜'),
    company: '远屿基金',
    time: [6, 252],
    type: '混合型',
    annualized: '+14.8%',
    drawdown: '-38.5%',
    size: '96.40亿元',
    moves: 0,
    biography: '陆听澜女士，电子工程硕士，2012年加入远屿基金，从通信行业研究员做起，2015年3月起管理基金。',
    awards: [
      { fund: '远屿科技创新定期开放混合', year: '2020', title: '三年持续回报金牛奖' },
      { fund: '远屿科技创新定期开放混合', year: '2019', title: '年度明星奖' },
    ],
    posts: [
      { name: '远屿科技创新定期开放混合', time: '5.4年', back: '+104.9%' },
      { name: '远屿沪港深精选', time: '3.1年', back: '+37.5%' },
      { name: '远屿绿色能源混合', time: '1.2年', back: '+21.4%' },
    ],
    annual: [13.5, -22.8, 42.1, 49.7, -1.9],
    assets: [89.2, 2.8, 6.1, 0.6, 1.3],
    industries: [
      { name: '半导体设备', rate: '18.92%' },
      { name: '光通信', rate: '14.37%' },
      { name: '正极材料', rate: '13.64%' },
      { name: '行业软件', rate: '10.85%' },
      { name: '逆变器', rate: '8.26%' },
    ],
    stocks: [
      { name: '硅路设备', region: '沪A', rate: '8.35%' },
      { name: '钴山股份', region: '深A', rate: '7.91%' },
      { name: '波分通信', region: '深A', rate: '7.46%' },
      { name: '数驿科技', region: '沪A', rate: '6.28%' },
      { name: '擎储能源', region: '深A', rate: '5.17%' },
    ],
  },
  {
    name: '顾南屿',
    head_img: faceOf('顾南屿'),
    company: '砚山基金',
    time: [11, 46],
    type: '混合型',
    annualized: '+11.6%',
    drawdown: '-26.9%',
    size: '152.73亿元',
    moves: 1,
    biography: '顾南屿女士，会计学硕士，注册会计师。2010年10月起管理基金，2013年加入砚山基金。',
    awards: [{ fund: '砚山价值精选混合', year: '2018', title: '五年持续回报金牛奖' }],
    posts: [
      { name: '砚山价值精选混合', time: '8.1年', back: '+131.8%' },
      { name: '砚山红利低波指数', time: '4.3年', back: '+39.2%' },
      { name: '砚山医疗健康混合', time: '2.2年', back: '-11.7%' },
    ],
    annual: [17.4, -14.9, 26.8, 22.5, 6.3],
    assets: [76.8, 12.1, 8.5, 0.7, 1.9],
    industries: [
      { name: '城商行', rate: '17.06%' },
      { name: '中药', rate: '12.94%' },
      { name: '调味品', rate: '11.38%' },
      { name: '水务', rate: '9.71%' },
      { name: '快递物流', rate: '6.52%' },
    ],
    stocks: [
      { name: '临汀银行', region: '沪A', rate: '8.14%' },
      { name: '芪山药业', region: '沪A', rate: '7.23%' },
      { name: '咸亭味业', region: '沪A', rate: '6.85%' },
      { name: '源井股份', region: '深A', rate: '5.76%' },
      { name: '仓石供应链', region: '深A', rate: '4.29%' },
    ],
  },
  {
    name: '林疏桐',
    head_img: faceOf('林疏桐'),
    company: '晨汐基金',
    time: [9, 109],
    type: '债券型',
    annualized: '+5.4%',
    drawdown: '-4.7%',
    size: '213.58亿元',
    moves: 0,
    biography: '林疏桐女士，金融学硕士，2009年加入晨汐基金，做过三年信用评级，2012年8月起管理基金。',
    awards: [],
    posts: [
      { name: '晨汐双利债券', time: '9.3年', back: '+65.3%' },
      { name: '晨汐短债债券', time: '5.0年', back: '+18.7%' },
      { name: '晨汐产业优势混合', time: '1.1年', back: '-2.4%' },
    ],
    annual: [2.1, 5.5, 7.2, 4.6, 4.9],
    assets: [14.8, 75.2, 5.9, 0.8, 3.3],
    industries: [
      { name: '城商行', rate: '4.52%' },
      { name: '热电', rate: '2.94%' },
      { name: '水务', rate: '2.61%' },
      { name: '乳制品', rate: '1.75%' },
      { name: '调味品', rate: '1.08%' },
    ],
    stocks: [
      { name: '临汀银行', region: '沪A', rate: '2.68%' },
      { name: '热力谷', region: '深A', rate: '1.87%' },
      { name: '源井股份', region: '深A', rate: '1.79%' },
      { name: '云坡乳业', region: '深A', rate: '1.36%' },
      { name: '咸亭味业', region: '沪A', rate: '1.02%' },
    ],
  },
]
export const managerNames = [
  ...managers.map(({ name }) => name),
  ...['许汀禾', '周既白', '宋晚樵', '江予川', '傅青岩', '温若溪', '孟归舟', '秦照野', '苏眠石', '程远岫', '谢临溪'],
  ...['方知渡', '梁暮云', '韩栖迟', '唐序之', '黎望舒', '白砚池', '钟朗月', '邵清渠', '姚素简', '范同尘', '罗间渔'],
]

/** Stocks by name and code; the first four are those that are compared. */
export const stocks = [
  { name: company.name, code: company.code },
  { name: '灯塔照明', code: '605818' },
  { name: '触感股份', code: '689306' },
  { name: '软宜家居', code: '605819' },
  { name: '云坡乳业', code: '003913' },
  { name: '临汀银行', code: '605801' },
  { name: '硅路设备', code: '689301' },
  { name: '波分通信', code: '302804' },
  { name: '芪山药业', code: '605810' },
  { name: '宁镗精机', code: '605804' },
  { name: '数驿科技', code: '605803' },
  { name: '钴山股份', code: '003903' },
  { name: '咸亭味业', code: '605811' },
  { name: '源井股份', code: '302801' },
  { name: '仓石供应链', code: '302807' },
  { name: '核桃微', code: '302818' },
]

/** What the funds are measured by. */
export const index = {
  name: '沪深300',
  annual: [21.8, -25.3, 36.1, 27.2, -6.2],
  month: [0, 0.4, 1, -0.6, -1.2, -1.6, -1.9, -0.3, -0.9, -0.41],
}

/** Of the first fund, since its beginning. */
export const totalReturn = '14%'
/** Both are shown with the first fund and with its manager. */
export const merits = [
  { title: '经理亮点', list: managerMerits(managers[0]!) },
  { title: '基金亮点', list: fundMerits(funds[0]!) },
]
export const risks = [
  {
    title: '经理风险',
    list: [
      { title: '规模', cont: '同时管理三只基金，分给每一只的精力有限' },
      { title: '表现', cont: '换手不多，市场风格突变时调整较慢' },
    ],
  },
  {
    title: '基金风险',
    list: [
      { title: '夏普', cont: '近一个月波动加大，夏普比率有所回落' },
      { title: '收益', cont: '2018年下跌18.2%，熊市里同样会亏' },
      { title: '评价', cont: '前五大重仓股占净值三成以上，持股较为集中' },
    ],
  },
]
