import { icons } from '@iconify-json/mingcute'
import { fonts, palettes } from './palettes'

const { from, to, low, mid, high, pop, text } = palettes.dawn

const steps = [0, 1, 2, 3, 4]
  .map((i) => {
    const height = 60 + 38 * i
    return `<rect x="${322 + 66 * i}" y="${330 - height}" width="52" height="${height}" rx="16" fill="${i === 4 ? mid : i % 2 ? high : low}"/>`
  })
  .join('')
const edge = Array.from({ length: 16 }, (_, i) => `<circle cx="42" r="9" transform="rotate(${i * 22.5})"/>`).join('')
const medal = `<g fill="${pop}"><circle r="44"/>${edge}</g><circle r="37" fill="none" stroke="#fff" stroke-width="2"/>`
const hat = `<svg x="-27" y="-27" width="54" height="54" viewBox="0 0 24 24" color="#fff">${icons.icons['mortarboard-fill']!.body}</svg>`

/** A branch of laurel beside the graduate's portrait. */
const branch = [-62, -34, -6, 22, 50]
  .map((turn, i) => `<path d="M0 0c7-13 7-27 0-38c-7 11-7 25 0 38Z" transform="rotate(${turn}) translate(-64 ${4 - i}) rotate(-24)"/>`)
  .join('')

/** The ground of a diploma: the app writes on it who has finished which camp, and when. */
export const diploma = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 670 956" width="670" height="956">
<defs><linearGradient id="g" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs>
<rect width="670" height="956" fill="url(#g)"/>${steps}<g transform="translate(572 66)">${medal}${hat}</g>
<rect x="24" y="288" width="622" height="644" rx="28" fill="#fff"/>
<g transform="translate(335 477)" fill="${low}"><g transform="translate(0 4) scale(.92)">${branch}<g transform="scale(-1 1)">${branch}</g></g><circle r="42" fill="${from}"/></g>
<g font-family="${fonts}">
<g fill="${text}"><text x="48" y="130" font-size="64" font-weight="700">毕业证书</text><text x="50" y="178" font-size="26" opacity=".78">Korvani商学院</text></g>
<g fill="#4a4f59"><text x="228" y="884" font-size="18" text-anchor="middle">扫码，和我一起学</text><text x="467" y="816" font-size="22" font-weight="700">Korvani商学院</text></g>
</g>
<path d="M467 830h150" stroke="${low}" stroke-width="2"/>
</svg>`
