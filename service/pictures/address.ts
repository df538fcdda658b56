import { sizes, type PictureKind } from './index'
import type { PaletteName } from './palettes'
import type { SceneName } from './scenes'

/** A drawn picture as the seed content describes it. */
export interface PictureSpec {
  kind: PictureKind
  seed?: string
  title?: string
  note?: string
  palette?: PaletteName
  scene?: SceneName
}

export const pictureAddress = (id: number | string, { kind, seed, title, note, palette, scene }: PictureSpec): string =>
  `/picture/${[kind, seed ?? id, title, note, palette, scene]
    .filter((part) => part)
    .map((part) => encodeURIComponent(part!))
    .join('/')}.svg`

const [width, height] = sizes.photo
/**
 * Seed texts ask for drawn pictures: `<img data-picture="photo/SEED" data-scene="SCENE">`.
 * Each comes with its size, so that the text below doesn't jump when it is there.
 */
export const withPictures = (html: string): string =>
  html.replace(/<img[^>]*data-picture="([^"]+)"(?:[^>]*data-scene="([^"]+)")?[^>]*>/g, (tag, picture: string, scene?: string) => {
    const src = `src="/picture/${picture}${scene ? `/${scene}` : ''}.svg" width="${width}" height="${height}"`
    return /\ssrc="[^"]*"/.test(tag) ? tag.replace(/\ssrc="[^"]*"/, ` ${src}`) : tag.replace('<img', `<img ${src}`)
  })
