/**
 * An iPhone lays the keyboard over the page, and leaves the page as high as it was. The app then takes just what is left of the
 * screen, so that footers, sheets and dialogs stand above the keys. Where a browser makes the page smaller itself, nothing is left to do.
 */
export function keepAboveKeyboard(): void {
  const view = window.visualViewport
  if (!view) return
  const root = document.documentElement
  const fit = () => {
    const isCovered = view.scale === 1 && view.height < root.clientHeight - 1 // who zooms in sees less of the page as well
    const wasCovered = !!root.style.getPropertyValue('--screen')
    if (!isCovered && !wasCovered) return
    root.style.setProperty('--screen', isCovered ? `${view.height}px` : '')
    root.style.setProperty('--screen-top', isCovered ? `${view.offsetTop}px` : '')
    root.style.setProperty('--safe-bottom', isCovered ? '0px' : '')
    if (isCovered && !wasCovered) document.activeElement?.scrollIntoView({ block: 'nearest' })
  }
  view.addEventListener('resize', fit)
  view.addEventListener('scroll', fit)
}

/** Puts the keyboard away. A word that an input method is still at goes into the field. */
export function hideKeyboard(): void {
  if (document.activeElement instanceof HTMLInputElement) document.activeElement.blur()
}
