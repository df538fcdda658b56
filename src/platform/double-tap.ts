// Over everything. `pointer-events` would cost a new style for every element.
const shield = document.createElement('div')
shield.className = 'tap-shield'
shield.style.cssText = 'position: fixed; inset: 0; z-index: 100'
let timer: ReturnType<typeof setTimeout> | undefined

/** The second tap of a double tap must press nothing on the page or sheet that the first has opened, nor on what it has uncovered. */
export function ignoreSecondTap(): void {
  document.body.append(shield)
  clearTimeout(timer)
  timer = setTimeout(() => shield.remove(), 300)
}
