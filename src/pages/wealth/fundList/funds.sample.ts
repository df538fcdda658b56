import type { RankingRow } from '@/components/wealth/ranking'

export const rows: RankingRow[] = [
  { title: '麦垄稳健成长混合A', desc: '005233.OF', money: '100万' },
  { title: '北岸消费精选混合', desc: '001874.OF', money: '90万' },
  { title: '青禾价值优选混合A', desc: '006521.OF', money: '88万' },
  { title: '海灯科技创新股票', desc: '008316.OF', money: '88万' },
  { title: '云坡红利低波指数A', desc: '007498.OF', money: '88万' },
  { title: '长堤平衡回报混合', desc: '003962.OF', money: '88万' },
]
