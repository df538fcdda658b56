export interface Question {
  title: string
  /** What stands there before there is an answer. */
  hint?: string
  /** line: a short text; text: a long one; place: a city; several: any of the `options`. */
  kind: 'line' | 'text' | 'place' | 'several'
  options?: string[]
  inputmode?: 'numeric'
}

export const questions: Question[] = [
  { kind: 'line', title: '联系人', hint: '请输入' },
  { kind: 'line', title: '联系电话', hint: '请输入', inputmode: 'numeric' },
  { kind: 'place', title: '所在城市', hint: '请选择' },
  {
    kind: 'text',
    title: '您是否有过实体店经营经验？如有，请具体介绍(类型，时间，经营状况等)',
    hint: '建议填写类型，时间，经营状况等。',
  },
  { kind: 'line', title: '是否有首家Korvani的意向物业？', hint: '请输入意向物业' },
  {
    kind: 'text',
    title: '请提供意向物业额度详细信息，包括面积，商圈，类型，租金，人流量，毗邻的知名品牌',
    hint: '建议填写面积,商圈,类型,租金,人流量等。',
  },
  { kind: 'line', title: '是否有开设多家Korvani的计划？2年内计划几家？', hint: '请输入' },
  { kind: 'line', title: '您期望多少年回收投资成本', hint: '请填写' },
  { kind: 'several', title: '您目前资金主要来源有哪些?(多选)', options: ['工资积累', '投资收益', '资金筹集', '其他'] },
  { kind: 'several', title: '您的资源优势有哪些?(多选)', options: ['店铺资源', '资金资源', '人力资源', '其他'] },
  { kind: 'text', title: '简述一下您对Korvani使命愿景的理解', hint: '请填写对Korvani使命愿景的理解。' },
]
