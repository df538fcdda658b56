import { palettes, type PaletteName } from './palettes'

/** The picture of something to have: a glyph (what stands in the SVG of an icon) on a ground with a sun. */
export function goodsPicture(glyph: string, palette: PaletteName) {
  const { from, to, low, high, pop, text } = palettes[palette]
  const isDark = text === '#ffffff'
  const body = glyph.replaceAll('currentColor', isDark ? high : text)
  return (
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 480 480" width="480" height="480">` +
    `<defs><linearGradient id="g" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs>` +
    `<rect width="480" height="480" fill="url(#g)"/><circle cx="240" cy="250" r="164" fill="${low}" opacity=".55"/><circle cx="366" cy="122" r="34" fill="${pop}"/>` +
    `<svg x="130" y="136" width="220" height="220" viewBox="0 0 24 24">${body}</svg></svg>`
  )
}
