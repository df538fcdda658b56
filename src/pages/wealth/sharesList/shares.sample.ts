import type { RankingRow } from '@/components/wealth/ranking'

export const rows: RankingRow[] = [
  { title: '青禾香料', desc: '603020.SH', pe: 30, money: '36%' },
  { title: '云坡乳业', desc: '600916.SH', pe: 30, money: '35.6%' },
  { title: '海灯光电', desc: '302917.SZ', pe: 30, money: '32%' },
  { title: '北岸航运', desc: '601847.SH', pe: 30, money: '25%' },
  { title: '长堤建材', desc: '002791.SZ', pe: 30, money: '24%' },
  { title: '麦垄食品', desc: '603517.SH', pe: 30, money: '13%' },
]
