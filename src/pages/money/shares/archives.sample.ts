import { code, industry, name } from '@/components/money/company.sample'
import type { Fact } from '@/components/money/FactGrid.vue'

// The file of the sample company.
const chairman = '顾潮生'

export const intro =
  '公司前身是1981年建起的航标灯厂，最早的产品是给渔船点的煤油灯。如今生产航标灯、船舶照明和海上风电警示灯，并为沿海灯塔提供维护。产品装在三百多座灯塔和两万多条船上，公司股票在深圳和香港两地上市。'

export const profile: Fact[] = [
  { label: '公司名称', value: '海灯光电股份有限公司', wide: true },
  { label: '曾用名', value: '--', wide: true },
  { label: 'A股代码', value: code },
  { label: 'A股简称', value: name },
  { label: '所属区域', value: '浙江省', wide: true },
  { label: '所属行业', value: industry.join('-'), wide: true },
  { label: '所属概念', value: '海上风电,智慧港口,AH股', wide: true },
  { label: '董事长', value: chairman },
  { label: '法人代表', value: chairman },
  { label: '成立日期', value: '1981-03-16' },
  { label: '注册资本(元)', value: '1.60亿' },
  { label: '员工人数', value: 1286 },
  { label: '管理层人数', value: 6 },
  { label: '法人代表', value: chairman, wide: true },
  { label: '联系电话', value: '0580-0302917', wide: true },
  { label: '公司邮箱', value: 'ir@haideng.example', wide: true },
  { label: '公司网址', value: 'www.haideng.example', wide: true },
  { label: '办公地址', value: '浙江省舟山市观潮路17号', wide: true },
  { label: '公司简介', wide: true },
  { label: '主营业务', value: '航标灯和船舶照明的生产与维护', wide: true },
]

export const issue: Fact[] = [
  { label: '上市日期', value: '2011-12-07' },
  { label: '发行量(股)', value: '4000.00万' },
  { label: '发行价格', value: '10.48' },
  { label: '募资净额(元)', value: '3.70亿' },
  { label: '发行市盈率', value: '29.58' },
  { label: '网上中签率', value: '0.62%' },
]

/** `pay` and `number` of shares in 万. */
export const managers = [
  {
    name: chairman,
    post: '董事长，非独立董事',
    pay: '86.4',
    number: '3864.20',
    intro: '1962年生，工程师。十九岁进厂当学徒，修过灯，也跑过船；2003年起任董事长。至今每年出海一次，看一座灯塔。',
  },
  {
    name: '沈灯明',
    post: '董事，总经理',
    pay: '92.1',
    number: '412.50',
    intro: '1970年生，光学硕士。曾任研究所副所长，2006年加入公司，主持了第一代LED航标灯的开发。',
  },
  {
    name: '陆知岸',
    post: '董事，财务总监',
    pay: '61.8',
    number: '36.00',
    intro: '1976年生，注册会计师。在会计师事务所工作十一年后加入公司，负责财务和应收账款的管理。',
  },
  {
    name: '方汐',
    post: '副总经理，董事会秘书',
    pay: '58.3',
    number: '24.60',
    intro: '1981年生，法学硕士。2012年加入公司，负责信息披露，投资者的电话多半由她接听。',
  },
  {
    name: '裘望舒',
    post: '独立董事',
    pay: '10.0',
    number: '0.00',
    intro: '1965年生，大学教授，研究海洋工程。2019年起任独立董事，同时是审计委员会成员。',
  },
  {
    name: '骆屿',
    post: '职工代表监事',
    pay: '31.5',
    number: '3.20',
    intro: '1984年生，高级技师。从装配线做起，2018年由职工代表大会选为监事。',
  },
]

/** What managers bought and sold: `change` in shares, in 万, each for `price`. */
export const trades = [
  { time: '2021-12-01', name: chairman, change: -20, price: '23.480', intro: '大宗交易。变动后持股3864.20万股，占总股本24.15%。' },
  { time: '2021-11-18', name: '沈灯明', change: -8.5, price: '22.160', intro: '集中竞价。变动后持股412.50万股，占总股本2.58%。' },
  { time: '2021-10-27', name: '方汐', change: 3.04, price: '20.352', intro: '集中竞价。变动后持股24.60万股，占总股本0.15%。' },
  { time: '2021-09-30', name: '陆知岸', change: -3.04, price: '21.085', intro: '集中竞价。变动后持股36.00万股，占总股本0.23%。' },
  { time: '2021-08-16', name: '骆屿', change: 0.6, price: '18.940', intro: '集中竞价。变动后持股3.20万股，占总股本0.02%。' },
  { time: '2021-07-12', name: '沈灯明', change: 5, price: '17.625', intro: '集中竞价。变动后持股421.00万股，占总股本2.63%。' },
]

export const tradeNote = '最近6个月以减持为主'

export const holdings = [
  { name: '舟山海灯航标技术有限公司', price: '5000万元', scale: '100.00%' },
  { name: '海灯船舶照明（宁波）有限公司', price: '3000万元', scale: '100.00%' },
  { name: '岬角海维有限公司', price: '2000万元', scale: '70.00%' },
  { name: '明屿光学有限公司', price: '1200万元', scale: '35.00%' },
]
