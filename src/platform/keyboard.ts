import { onScopeDispose, ref, type Ref } from 'vue'

/** How much of the page, in pixels, the keyboard lies over. Only iPhones leave the page as high as it was. */
export function useKeyboard(): Ref<number> {
  const height = ref(0)
  const view = window.visualViewport
  const measure = () => (height.value = Math.max(0, Math.round(innerHeight - view!.height - view!.offsetTop)))
  view?.addEventListener('resize', measure)
  view?.addEventListener('scroll', measure)
  onScopeDispose(() => {
    view?.removeEventListener('resize', measure)
    view?.removeEventListener('scroll', measure)
  })
  return height
}

/** Puts the keyboard away. A word that an input method is still at goes into the field. */
export function hideKeyboard(): void {
  if (document.activeElement instanceof HTMLInputElement) document.activeElement.blur()
}
