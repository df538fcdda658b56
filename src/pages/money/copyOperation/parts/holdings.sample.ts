import type { Holding } from './holdings'

/** Samples of one holding: the first three differ in how it has changed. */
export const holdings = (length: number): Holding[] =>
  Array.from({ length }, (_, i) => ({
    id: i + 1,
    name: '桐里电器',
    number: '002986',
    major: '家电',
    origin: { price: '88.6', time: '10-02' },
    increase: i === 1 || i === 2 ? '-15.12' : '15.12',
    hold: '2971.47',
    market_value: '20.046',
    scale: '2.5',
    warehouse: (['增加', '减少'] as const)[i] ?? '未变',
    time: '11-02',
  }))

const kinds = ['国家队', '养老保险', '国外主权']
export const institutions = [...kinds, ...kinds, ...kinds]
/** Whose holdings, of which shares. */
export const filters = ['远山养老组合', '交易板块', '股票']
