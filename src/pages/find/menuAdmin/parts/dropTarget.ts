type Corner = Pick<DOMRect, 'left' | 'top'>

/** The place that a dragged chip would take: that of the nearest one that it touches. All chips count as being as large as the first. */
export function dropTarget(chips: Pick<DOMRect, 'left' | 'top' | 'width' | 'height'>[], dragged: number, at: Corner): number | undefined {
  const { width, height } = chips[0]!
  return chips
    .map(({ left, top }, index) => ({ index, x: Math.abs(left - at.left), y: Math.abs(top - at.top) }))
    .filter(({ index, x, y }) => index !== dragged && x <= width && y <= height)
    .sort((a, b) => Math.hypot(a.x, a.y) - Math.hypot(b.x, b.y))[0]?.index
}
