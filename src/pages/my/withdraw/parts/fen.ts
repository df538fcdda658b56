import { plainFigure } from '@/common/filters'

/** Whole fen from an amount that was typed in yuan; undefined when it is none. */
export function toFen(yuan: string): number | undefined {
  const figure = plainFigure(yuan)
  return /^(\d+\.?\d*|\.\d+)$/.test(figure) ? Math.round(Number(`${figure}e2`)) : undefined
}
