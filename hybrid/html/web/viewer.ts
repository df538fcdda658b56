import { getDocument, GlobalWorkerOptions, type PDFPageProxy } from 'pdfjs-dist/legacy/build/pdf.mjs'
import PdfWorker from 'pdfjs-dist/legacy/build/pdf.worker.min.mjs?worker'

// Shows a PDF that ships with the app, by the name that the app has for it: `?file=/static/1.pdf`.

const view = document.querySelector('main')!
const state = document.querySelector('p')!

/** Anybody can write a link: what lies elsewhere isn't shown. */
function address(): string | undefined {
  const [, name] = /^\/static\/([\w-]+\.pdf)$/.exec(new URLSearchParams(location.search).get('file') ?? '') ?? []
  return name && new URL(`../../../static/${name}`, location.href).href
}

async function draw(page: PDFPageProxy, canvas: HTMLCanvasElement): Promise<void> {
  const scale = (canvas.clientWidth * Math.max(devicePixelRatio, 2)) / page.getViewport({ scale: 1 }).width
  const viewport = page.getViewport({ scale })
  Object.assign(canvas, { width: viewport.width, height: viewport.height })
  await page.render({ canvasContext: canvas.getContext('2d')!, viewport }).promise
  state.remove()
  const { items } = await page.getTextContent()
  canvas.textContent = items.map((item) => ('str' in item ? item.str : '')).join('') // for those who listen
}

async function open(url: string): Promise<void> {
  GlobalWorkerOptions.workerPort = new PdfWorker()
  const pdf = await getDocument({ url, isEvalSupported: false }).promise
  const pages = new Map<Element, PDFPageProxy>()
  const observer = new IntersectionObserver(
    (entries) => {
      for (const { target, isIntersecting } of entries) {
        if (!isIntersecting) continue
        observer.unobserve(target)
        void draw(pages.get(target)!, target as HTMLCanvasElement)
      }
    },
    { rootMargin: '50%' },
  )
  for (let number = 1; number <= pdf.numPages; number++) {
    const page = await pdf.getPage(number)
    const { width, height } = page.getViewport({ scale: 1 })
    const canvas = document.createElement('canvas')
    canvas.style.aspectRatio = `${width} / ${height}`
    view.append(canvas)
    pages.set(canvas, page)
    observer.observe(canvas)
  }
}

const url = address()
if (!url) state.textContent = '内容不存在'
else
  open(url).catch(() => {
    const retry = document.createElement('button')
    retry.textContent = '加载失败，点击重试'
    retry.onclick = () => location.reload()
    state.replaceChildren(retry)
  })
