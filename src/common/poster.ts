import { encode } from 'uqr'

// Draws posters to keep and to share from a list. Import it where one is drawn: few users ever ask for one.

interface Box {
  x: number
  y: number
  width: number
  height: number
}
interface PosterPicture extends Box {
  kind: 'picture'
  src?: string
  /** Cuts it to a disc, as a user's picture; who has none, or one that is gone, is drawn as nobody. */
  round?: boolean
}
interface PosterBox extends Box {
  kind: 'box'
  color: string
  radius?: number
}
interface PosterText {
  kind: 'text'
  text: string
  /** Where it begins, ends or has its middle, as `align` says. */
  x: number
  /** The middle of its first line. */
  y: number
  size: number
  color?: string
  align?: 'left' | 'center' | 'right'
  bold?: boolean
  /** Where lines break; without it there is one line of any length. */
  width?: number
  /** At most so many lines; the last one ends with … when there is more. */
  lines?: number
  lineHeight?: number
  /** Letters get smaller until all lines have their place in it. */
  height?: number
}
interface PosterCode {
  kind: 'code'
  /** What the QR code says. */
  text: string
  x: number
  y: number
  side: number
}
export type PosterItem = PosterPicture | PosterBox | PosterText | PosterCode

/** A page on https can't load a picture over http. */
const secure = (address: string) => (location.protocol === 'http:' ? address : address.replace(/^http:/i, 'https:'))

async function loadPicture(address: string): Promise<HTMLImageElement> {
  const picture = new Image()
  picture.crossOrigin = 'anonymous' // a canvas with another site's picture can't be saved otherwise
  picture.src = secure(address)
  await picture.decode()
  return picture
}

const nobody = `data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 96 96" width="96" height="96"><path fill="#f4f5f7" d="M0 0h96v96H0z"/><g fill="#a9aeb6"><circle cx="48" cy="38" r="17"/><path d="M14 96c0-25 13-35 34-35s34 10 34 35Z"/></g></svg>',
)}`
const loadPerson = (address?: string) => loadPicture(address || nobody).catch(() => loadPicture(nobody))

/** Fills the box, and loses what stands over. */
function drawPicture(context: CanvasRenderingContext2D, { x, y, width, height, round }: PosterPicture, picture: HTMLImageElement): void {
  const scale = Math.min(picture.naturalWidth / width, picture.naturalHeight / height)
  const [cutWidth, cutHeight] = [width * scale, height * scale]
  const [left, top] = [(picture.naturalWidth - cutWidth) / 2, (picture.naturalHeight - cutHeight) / 2]
  context.save()
  if (round) {
    context.beginPath()
    context.arc(x + width / 2, y + height / 2, width / 2, 0, 2 * Math.PI)
    context.clip()
  }
  context.drawImage(picture, left, top, cutWidth, cutHeight, x, y, width, height)
  context.restore()
}

function drawBox(context: CanvasRenderingContext2D, { x, y, width, height, color, radius = 0 }: PosterBox): void {
  context.fillStyle = color
  context.beginPath()
  const [right, bottom] = [x + width, y + height]
  context.moveTo(x + radius, y)
  context.arcTo(right, y, right, bottom, radius)
  context.arcTo(right, bottom, x, bottom, radius)
  context.arcTo(x, bottom, x, y, radius)
  context.arcTo(x, y, right, y, radius)
  context.fill()
}

/** Breaks a text where a line is full, but not inside a number or a word of Latin letters, nor before a mark that ends something. */
export function breakLines(text: string, width: number, most: number, measure: (text: string) => number): string[] {
  const lines = ['']
  for (const piece of text.match(/([\w.%]+|[^])[，。、！？；：）》”~!]*/gu) ?? []) {
    const line = lines.pop()!
    if (!line || measure(line + piece) <= width) lines.push(line + piece)
    else if (lines.length + 1 < most) lines.push(line, piece)
    else {
      const rest = [...line]
      while (rest.length && measure(`${rest.join('')}…`) > width) rest.pop()
      return [...lines, `${rest.join('')}…`]
    }
  }
  return lines
}

function drawText(context: CanvasRenderingContext2D, item: PosterText): void {
  const { text, x, y, size, color = '#000', align = 'left', bold } = item
  const { width = Infinity, height = Infinity, lines = Infinity, lineHeight = size * 1.5 } = item
  context.font = `${bold ? 600 : 400} ${size}px ${getComputedStyle(document.body).fontFamily}`
  context.fillStyle = color
  context.textAlign = align
  context.textBaseline = 'middle'
  const broken = breakLines(text, width, lines, (part) => context.measureText(part).width)
  if (broken.length * lineHeight > height) return drawText(context, { ...item, size: size * 0.95, lineHeight: lineHeight * 0.95 })
  broken.forEach((line, i) => context.fillText(line, x, y + i * lineHeight))
}

function drawCode(context: CanvasRenderingContext2D, { text, x, y, side }: PosterCode): void {
  const { data, size } = encode(text, { ecc: 'L', border: 0 })
  const edge = (i: number) => Math.round((i * side) / size) // whole units, so that no line shines through between two cells
  const margin = edge(4) // readers need light around the code
  context.fillStyle = '#fff'
  context.fillRect(x - margin, y - margin, side + 2 * margin, side + 2 * margin)
  context.fillStyle = '#000'
  data.forEach((row, r) =>
    row.forEach((dark, c) => dark && context.fillRect(x + edge(c), y + edge(r), edge(c + 1) - edge(c), edge(r + 1) - edge(r))),
  )
}

/**
 * Draws the items over a white ground, one after another, and gives the poster as a PNG file with `scale` pixels for each unit.
 * Rejects when a picture can't be loaded.
 */
export async function drawPoster(
  canvas: HTMLCanvasElement,
  { width, height, scale = 1 }: { width: number; height: number; scale?: number },
  items: PosterItem[],
): Promise<Blob> {
  const load = ({ src = '', round }: PosterPicture) => (round ? loadPerson : loadPicture)(src)
  const pictures = await Promise.all(items.map((item) => (item.kind === 'picture' ? load(item) : undefined)))
  canvas.width = width * scale
  canvas.height = height * scale
  const context = canvas.getContext('2d')!
  context.scale(scale, scale)
  context.imageSmoothingQuality = 'high' // a QR code stays readable when it gets small
  drawBox(context, { kind: 'box', x: 0, y: 0, width, height, color: '#fff' })
  items.forEach((item, i) => {
    if (item.kind === 'picture') drawPicture(context, item, pictures[i]!)
    else if (item.kind === 'box') drawBox(context, item)
    else if (item.kind === 'text') drawText(context, item)
    else drawCode(context, item)
  })
  return new Promise((done, fail) => canvas.toBlob((file) => (file ? done(file) : fail(new Error('The canvas gave no picture')))))
}
