// Community texts are HTML in which an `img` can stand for a picture, a topic or a mentioned user. These labels are read and
// written here alone. A label has `src`, `alt` and `class` in this order and stands on one line; names come from other users.

export interface Label {
  /** The whole element as it stands in the text. */
  element: string
  src: string
  /** The name of the topic or user, without its sign. */
  alt: string
  /** The kind ("img", "tag" or "user"), then the id behind the kind's name; "type999" marks a stock. */
  classes: string[]
}
export interface TopicLabel {
  id: string
  name: string
  type?: 1
  /** Of a stock. */
  tag_type?: 2
}
export interface UserLabel {
  id: string
  name: string
}

const escape = (text: string) => text.replace(/[&<>"']/g, (sign) => `&#${sign.charCodeAt(0)};`)
const decoder = document.createElement('textarea') // takes text alone, so nothing in it comes to life
/** What a text without markup reads like: character references become what they stand for. */
export function decode(html = ''): string {
  decoder.innerHTML = html
  return decoder.value
}

const images = /<img\b(?:"[^"\n]*"|'[^'\n]*'|[^"'<>\n])*>/gi
const attributes = /\s(src|alt|class)=(?:"([^"]*)"|'([^']*)')/gi

function readLabel(element: string): Label | undefined {
  const found = [...element.matchAll(attributes)]
  const [src, alt, names] = found.map(([, , double, single]) => decode(double ?? single ?? ''))
  if (found.map(([, name]) => name!.toLowerCase()).join() === 'src,alt,class')
    return { element, src: src!, alt: alt!, classes: names!.split(' ') }
}
export const writeLabel = ({ src, alt, classes }: Omit<Label, 'element'>): string =>
  `<img src="${escape(src)}" alt="${escape(alt)}" class="${escape(classes.join(' '))}">`

const isChip = ({ classes: [kind] }: Label) => kind === 'tag' || kind === 'user'
const isStock = ({ classes }: Label) => classes[2] === 'type999'
/** The second class without the kind's name before it. */
const idOf = ({ classes: [kind = '', id = ''] }: Label) => id.slice(kind.length)

export const getImgInfo = (html = ''): Label[] => (html.match(images) ?? []).flatMap((element) => readLabel(element) ?? [])
const ofKind = (html: string | undefined, name: string) => getImgInfo(html).filter(({ classes: [kind] }) => kind === name)

export const getImgs = (html?: string): string[] => ofKind(html, 'img').map(({ src }) => src)
export const getImgsAlt = (html?: string): string[] => getImgInfo(html).map(({ alt }) => alt)
export const getTags = (html?: string): TopicLabel[] =>
  ofKind(html, 'tag').map((label) => ({ id: idOf(label), name: label.alt, ...(isStock(label) ? { tag_type: 2 } : { type: 1 }) }))
export const getUsers = (html?: string): UserLabel[] => ofKind(html, 'user').map((label) => ({ id: idOf(label), name: label.alt }))
/** The words alone, without any blanks. */
export const getText = (html = ''): string => html.replace(/<[^>]+>/g, '').replace(/\s/g, '')

const replaceChips = (html: string, write: (chip: Label) => string) =>
  html.replace(images, (element) => {
    const label = readLabel(element)
    return label && isChip(label) ? write(label) : element
  })

/** For showing: topics and users as links, or in lists as marked words. */
export const replaceImgs = (html = '', name: 'a' | 'span' = 'a'): string =>
  replaceChips(html, (chip) => {
    const [sign, path] =
      chip.classes[0] === 'user' ? ['@', 'homepage/homepage'] : [isStock(chip) ? '$' : '#', 'listDetails/topicDetail/topicDetail']
    const href = `/pages/find/${path}?id=${escape(idOf(chip))}${sign === '$' ? '&type=2' : ''}`
    return `<${name} class="${escape(chip.classes.join(' '))}" href="${href}">${escape(sign + chip.alt)}</${name}>`
  })

/** For storing: the editor's drawn chips become plain labels again. */
export const replaceTagSrc = (html = ''): string => replaceChips(html, (chip) => writeLabel({ ...chip, src: `src_${chip.classes[1]}` }))
