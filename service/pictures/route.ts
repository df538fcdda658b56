import { icons } from '@iconify-json/mingcute'
import { Hono } from 'hono'
import { renderSVG } from 'uqr'
import { entryPicture, isGround } from './entry'
import { goodsPicture } from './goods'
import { picture, sizes, type PictureKind } from './index'
import { palettes, type PaletteName } from './palettes'
import { scenes, type SceneName } from './scenes'

const glyph = (name: string) => icons.icons[name]?.body ?? ''

/** The most bytes that a QR code can hold. */
const longestCode = 2953

/** What stands between the slashes; nothing when the address is broken. */
function words(path: string): string[] {
  try {
    return path
      .slice('/picture/'.length)
      .replace(/\.svg$/, '')
      .split('/')
      .map(decodeURIComponent)
  } catch {
    return []
  }
}

/**
 * Drawn pictures. Everything stands in the path, because thumbnails add a query of their own:
 * /picture/KIND/SEED[/TITLE[/NOTE]][/PALETTE][/SCENE].svg, /picture/entry/GROUND/ICON.svg, /picture/goods/PALETTE/ICON.svg and, for a QR code, /picture/qr/TEXT.svg
 */
export const pictures = new Hono()
pictures.get('/*', (context) => {
  const [kind = '', seed = '', ...rest] = words(context.req.path)
  context.header('Content-Type', 'image/svg+xml')
  context.header('Cache-Control', 'public, max-age=86400')
  context.header('Access-Control-Allow-Origin', '*')
  if (kind === 'entry' && isGround(seed)) return context.body(entryPicture(glyph(rest[0] ?? ''), seed))
  if (kind === 'goods' && Object.hasOwn(palettes, seed)) return context.body(goodsPicture(glyph(rest[0] ?? ''), seed as PaletteName))
  if (kind === 'qr' && Buffer.byteLength(seed) <= longestCode) return context.body(renderSVG(seed, { border: 4 }))
  if (!Object.hasOwn(sizes, kind)) return context.notFound()
  const palette = rest.find((word) => Object.hasOwn(palettes, word)) as PaletteName | undefined
  const scene = rest.find((word) => Object.hasOwn(scenes, word)) as SceneName | undefined
  const [title, note] = rest.filter((word) => word !== palette && word !== scene)
  return context.body(picture({ kind: kind as PictureKind, seed, title, note, palette, scene }))
})
