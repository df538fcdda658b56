// Over everything. `pointer-events` would cost a new style for every element.
const shield = document.createElement('div')
shield.className = 'tap-shield'
shield.style.cssText = 'position: fixed; inset: 0; z-index: 100'
let latest = 0

/**
 * The second tap of a double tap must press nothing on the page or sheet that the first has opened, nor on what it has uncovered.
 * While something is still `moving`, no tap does.
 */
export async function ignoreSecondTap(moving?: Promise<void>): Promise<void> {
  const turn = ++latest
  document.body.append(shield)
  await Promise.all([moving, new Promise((done) => setTimeout(done, 300))])
  if (turn === latest) shield.remove()
}
