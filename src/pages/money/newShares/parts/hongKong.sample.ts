import type { Fact } from '@/components/money/FactGrid.vue'

/** The service has no terms of Hong Kong issues: these are the same for each. */
export const hongKongFacts: Fact[] = [
  { label: '保荐人', value: '北岸融资、晴川国际', wide: true },
  { label: '发行价', value: '13.88~16.88(HKD)', wide: true },
  { label: '最低申购金额', value: '3410港元' },
  { label: '融资申购额', value: '3069港元' },
  { label: '融资申购截止时间', value: '2021/11/03 16:00(不足1小时)', wide: true },
  { label: '所属板块', value: '物业服务' },
  { label: '上市地点', value: '港交所主板' },
  { label: '中签率', value: '12.50%' },
]
