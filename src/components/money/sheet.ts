/**
 * Where the sheet of posts stands. peeking: the page's end is far below, and only the sheet's bar shows;
 * joined: it is the last block of the page; docked: the page has scrolled to its end, and the list goes on by itself.
 */
export type SheetPlace = 'peeking' | 'joined' | 'docked'

/** `raised`: how far the sheet stands above its own place; `left`: how far the page can still scroll. Both in pixels, which may be broken. */
export function sheetPlace(raised: number, left: number): SheetPlace {
  if (raised > 1) return 'peeking'
  return left > 1 ? 'joined' : 'docked'
}

/** Further than a finger moves in a tap, in pixels. */
export const slack = 10

/** Whether a drag opens the closed sheet, or closes the open one: a flick does, and so does a third of its height. */
export function dragFlips(isOpen: boolean, { travel, time, height }: { travel: number; time: number; height: number }): boolean {
  const way = isOpen ? travel : -travel // down closes, up opens
  return way > height / 3 || (way > slack && time < 200)
}
