// The figures of a savings plan, as users type them, as the calculation service gets them and as they stand in the address of its result.

/** By the number of the schedule. */
export const periodsAYear: Record<string, number | undefined> = { 1: 52, 2: 26, 3: 12 }

type Range = readonly [least: number, most: number]
/** In yuan, in years and in percent. */
export const ranges = { amount: [0, 1e10], years: [0, 1000], percent: [-99.99, 10_000] } as const

/** Digits with at most one point, perhaps after a minus; anything else is NaN, and so is what lies outside the range. */
export function readFigure(text: unknown, [least, most]: Range): number {
  const figure = /^-?(\d+\.?\d*|\.\d+)$/.test(String(text)) ? Number(text) : NaN
  return figure >= least && figure <= most ? figure : NaN
}
/** Yuan as whole fen. */
export const toFen = (yuan: number): number => Math.round(yuan * 100)
