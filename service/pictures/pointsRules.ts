import { icons } from '@iconify-json/mingcute'
import { fonts, palettes } from './palettes'

type Line = [icon: string, title: string, text: string]
const sections: [title: string, lines: Line[]][] = [
  [
    '怎样得到积分',
    [
      ['calendar-fill', '每日签到', '每天一次，漏签一天，连续天数重新算起'],
      ['book-6-fill', '阅读和观看', '读文章、看视频都有积分，看得久再得一份'],
      ['chat-1-fill', '评论、关注、收藏和分享', '说出你的想法，也把好内容带给朋友'],
      ['flag-1-fill', '新手任务', '每项奖励一次，新人好礼记得回来领取'],
    ],
  ],
  [
    '积分有什么用',
    [
      ['gift-fill', '兑换好礼', '在积分商城挑选礼品，全部包邮到家'],
      ['location-fill', '先填地址', '兑换以前，请把收货信息填写完整'],
    ],
  ],
  [
    '请留意',
    [
      ['time-fill', '每天有上限', '当天的次数用完，第二天再接着来'],
      ['safe-lock-fill', '只属于你自己', '积分不能转让，也不能换成现金'],
    ],
  ],
]

const { from, to, low, mid, high, pop, text } = palettes.dawn
const canvas = '#f4f5f7'
const [rowHeight, headHeight, gap] = [128, 112, 24]

const row = ([icon, title, line]: Line, y: number) => `<g transform="translate(32 ${y})">
<rect width="80" height="80" rx="28" fill="#fff3dc"/><svg x="18" y="18" width="44" height="44" viewBox="0 0 24 24" color="${mid}">${icons.icons[icon]!.body}</svg>
<text x="104" y="33" font-size="30" font-weight="600" fill="#1c1f26">${title}</text><text x="104" y="73" font-size="26" fill="#666b73">${line}</text></g>`

let y = 360
const cards = sections.map(([title, lines]) => {
  const height = headHeight + lines.length * rowHeight
  const card = `<g transform="translate(24 ${y})"><rect width="702" height="${height}" rx="20" fill="#fff"/><text x="32" y="70" font-size="36" font-weight="600" fill="#1c1f26">${title}</text>${lines.map((line, i) => row(line, headHeight + i * rowHeight)).join('')}</g>`
  y += height + gap
  return card
})
const height = y + gap

const stack = (x: number, count: number, top: string) =>
  Array.from({ length: count }, (_, i) => {
    const y = 326 - i * 20
    return `<path d="M${x - 50} ${y}v18a50 17 0 0 0 100 0v-18Z" fill="${mid}"/><ellipse cx="${x}" cy="${y}" rx="50" ry="17" fill="${top}"/>`
  }).join('')

/** How points are earned and spent, as one tall picture. */
export const pointsRules = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 750 ${height}" width="750" height="${height}">
<defs><linearGradient id="g" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient><linearGradient id="end" x2="0" y2="1"><stop stop-color="${canvas}" stop-opacity="0"/><stop offset="1" stop-color="${canvas}"/></linearGradient></defs>
<rect width="750" height="${height}" fill="${canvas}"/><rect width="750" height="600" fill="url(#g)"/><rect y="300" width="750" height="301" fill="url(#end)"/>
<ellipse cx="560" cy="348" rx="210" ry="34" fill="${low}"/>${stack(440, 2, high)}${stack(554, 5, high)}${stack(668, 9, pop)}
<g font-family="${fonts}"><g fill="${text}"><text x="48" y="140" font-size="64" font-weight="700">积分规则</text><text x="50" y="192" font-size="28" opacity=".78">学一点，攒一点</text></g>${cards.join('')}</g>
</svg>`
