import { Extension, Node, ResizableNodeView } from '@tiptap/core'
import Blockquote from '@tiptap/extension-blockquote'
import Bold from '@tiptap/extension-bold'
import Document from '@tiptap/extension-document'
import HardBreak from '@tiptap/extension-hard-break'
import Heading from '@tiptap/extension-heading'
import { BulletList, ListItem, OrderedList } from '@tiptap/extension-list'
import Paragraph from '@tiptap/extension-paragraph'
import Text from '@tiptap/extension-text'
import { Placeholder, UndoRedo } from '@tiptap/extensions'
import { Fragment, Slice, type ResolvedPos } from '@tiptap/pm/model'

// What a text of the community can hold. Topics, stocks, people and pictures are `img` elements, as they are saved.

const kept = (...names: string[]) => Object.fromEntries(names.map((name) => [name, { default: null as string | null }]))
const signs: Record<string, string> = { user: '@', stock: '$', tag: '#' }

/** A topic, a stock or a person, shown as a word. */
const Marker = Node.create({
  name: 'marker',
  group: 'inline',
  inline: true,
  atom: true,
  addAttributes: () => kept('src', 'alt', 'class'),
  parseHTML: () => [{ tag: 'img[class^="tag "]' }, { tag: 'img[class^="user "]' }],
  renderHTML: ({ node: { attrs } }) => ['img', { src: attrs.src, alt: attrs.alt, class: attrs.class }],
  addNodeView:
    () =>
    ({ node: { attrs } }) => {
      const dom = document.createElement('span')
      dom.className = 'marker'
      const kind = String(attrs.class).endsWith('type999') ? 'stock' : String(attrs.class).split(' ')[0]!
      dom.textContent = `${signs[kind] ?? ''}${attrs.alt}`
      return { dom }
    },
})

const Picture = Node.create({
  name: 'picture',
  group: 'inline',
  inline: true,
  draggable: true,
  addAttributes: () => kept('src', 'alt', 'class', 'width', 'height'),
  // Pasted pictures of other pages stay out.
  parseHTML: () => [{ tag: 'img.img[src]' }],
  renderHTML({ node: { attrs } }) {
    const { src, alt, class: name, width, height } = attrs
    return ['img', { src, alt, class: name, ...(width && { width }), ...(height && { height }) }]
  },
  addNodeView() {
    return ({ node, getPos, editor }) => {
      const picture = document.createElement('img')
      Object.assign(picture, { src: node.attrs.src, alt: node.attrs.alt })
      if (node.attrs.width) picture.style.width = `${node.attrs.width}px`
      const view = new ResizableNodeView({
        element: picture,
        editor,
        node,
        getPos,
        onResize: (width) => void (picture.style.width = `${width}px`),
        onCommit(width, height) {
          const size = { width: Math.round(width), height: Math.round(height) }
          editor.chain().setNodeSelection(getPos()!).updateAttributes('picture', size).run()
        },
        onUpdate: () => true,
        options: { min: { width: 80, height: 40 }, preserveAspectRatio: true },
      })
      const remove = document.createElement('button')
      Object.assign(remove, { type: 'button', className: 'remove', textContent: '删除' })
      remove.addEventListener('click', () => editor.chain().setNodeSelection(getPos()!).deleteSelection().run())
      view.dom.append(remove)
      return view
    }
  },
})

/** What is typed stays as it is: "# " makes no heading. */
const asTyped = { addInputRules: () => [], addPasteRules: () => [] }

export const extensions = (placeholder: string): (Extension | Node | ReturnType<typeof Bold.extend>)[] => [
  Document,
  Paragraph,
  Text,
  HardBreak,
  UndoRedo,
  Marker,
  Picture,
  ListItem,
  Bold.extend(asTyped),
  Heading.extend(asTyped),
  BulletList.extend(asTyped),
  OrderedList.extend(asTyped),
  Blockquote.extend(asTyped),
  Placeholder.configure({ placeholder }),
]

/** Readers see no line in an empty paragraph, and the editor sees two in one with a break. */
export const toSaved = (html: string): string => html.replaceAll('<p></p>', '<p><br></p>')
export const toEdited = (html: string): string => html.replace(/<p><br\s*\/?><\/p>/g, '<p></p>')

/** A paragraph for each line of a plain text that is pasted, blank ones too: the editor itself would leave them out. */
export function fromPlain(text: string, place: ResolvedPos): Slice {
  const { schema } = place.doc.type
  const toParagraph = (line: string) => schema.node('paragraph', null, line ? schema.text(line, place.marks()) : undefined)
  return Slice.maxOpen(Fragment.from(text.split(/\r\n?|\n/).map(toParagraph)))
}
