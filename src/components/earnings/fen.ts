/** Whole fen from an amount that was typed in yuan; undefined when it is none. */
export const toFen = (yuan: string): number | undefined =>
  /^(\d+\.?\d*|\.\d+)$/.test(yuan.trim()) ? Math.round(Number(`${yuan.trim()}e2`)) : undefined
