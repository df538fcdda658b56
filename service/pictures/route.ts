import { icons } from '@iconify-json/mingcute'
import { Hono } from 'hono'
import { renderSVG } from 'uqr'
import { entryPicture, type EntryGround } from './entry'
import { picture, sizes, type PictureKind } from './index'
import { palettes, type PaletteName } from './palettes'
import { scenes, type SceneName } from './scenes'

const glyph = (name: string) => icons.icons[name]?.body ?? ''

/**
 * Drawn pictures. Everything stands in the path, because thumbnails add a query of their own:
 * /picture/KIND/SEED[/TITLE[/NOTE]][/PALETTE][/SCENE].svg, /picture/entry/GROUND/ICON.svg and, for a QR code, /picture/qr/TEXT.svg
 */
export const pictures = new Hono()
pictures.get('/*', (context) => {
  const [kind = '', seed = '', ...rest] = context.req.path
    .slice('/picture/'.length)
    .replace(/\.svg$/, '')
    .split('/')
    .map(decodeURIComponent)
  context.header('Content-Type', 'image/svg+xml')
  context.header('Cache-Control', 'public, max-age=86400')
  context.header('Access-Control-Allow-Origin', '*')
  if (kind === 'entry') return context.body(entryPicture(glyph(rest[0] ?? ''), seed as EntryGround))
  if (kind === 'qr') return context.body(renderSVG(seed, { border: 4 }))
  if (!Object.hasOwn(sizes, kind)) return context.notFound()
  const palette = rest.find((word) => Object.hasOwn(palettes, word)) as PaletteName | undefined
  const scene = rest.find((word) => Object.hasOwn(scenes, word)) as SceneName | undefined
  const [title, note] = rest.filter((word) => word !== palette && word !== scene)
  return context.body(picture({ kind: kind as PictureKind, seed, title, note, palette, scene }))
})
