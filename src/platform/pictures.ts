import { watch } from 'vue'
import { topPage } from './page-stack'

const nothing = "data:image/svg+xml,<svg xmlns='http://www.w3.org/2000/svg' width='1' height='1'/>"
/** Where the pictures are that couldn't be had. */
const lost = new WeakMap<HTMLImageElement, string>()

/** The place of a lost picture stays empty, unless words stand for it; a browser would draw a broken one. */
function emptyPlace({ target }: Event): void {
  // Safari reports an error also where a picture was taken away, as the cropper does before it shows another.
  if (!(target instanceof HTMLImageElement) || !target.getAttribute('src')) return
  lost.set(target, target.src)
  if (!target.alt) target.src = nothing
}

/** Asks again for what the top page lacks. Nothing moves until it is there. */
function renew(): void {
  for (const picture of topPage()?.element?.querySelectorAll('img') ?? []) {
    const address = lost.get(picture)
    if (!address) continue
    const found = new Image()
    found.onload = () => {
      if (lost.get(picture) !== address) return // it has lost another since
      lost.delete(picture)
      if (picture.src === nothing || picture.src === address) picture.src = address
    }
    found.src = address
  }
}

/** Lost pictures leave no hole, and come when the network is back or the page shows again. */
export function mindPictures(): void {
  document.addEventListener('error', emptyPlace, true)
  addEventListener('online', renew)
  document.addEventListener('visibilitychange', () => !document.hidden && renew())
  watch(topPage, renew)
}
