// @vitest-environment jsdom
import { expect, test } from 'vitest'
import {
  getImgInfo,
  getImgs,
  getImgsAlt,
  getTags,
  getText,
  getUsers,
  replaceImgs,
  replaceTagSrc,
  writeLabel,
} from '@/components/find/changeLabel'

const topic = writeLabel({ src: 'src_tag12', alt: '新能源', classes: ['tag', 'tag12'] })
const stock = writeLabel({ src: 'src_tag104', alt: '临汀银行', classes: ['tag', 'tag104', 'type999'] })
const user = writeLabel({ src: 'src_user60050', alt: "L'été & <b>小夏</b>", classes: ['user', 'user60050'] })
const picture = writeLabel({ src: '/store/1.jpg?a=1&b=2', alt: '图像', classes: ['img'] })
const text = `<p>看 ${topic} 和 ${stock}，</p>\n<p>${user} ${picture}</p>`

test('every reader finds its labels, with names and addresses as they were written', () => {
  expect(getImgs(text)).toEqual(['/store/1.jpg?a=1&b=2'])
  expect(getImgsAlt(text)).toEqual(['新能源', '临汀银行', "L'été & <b>小夏</b>", '图像'])
  expect(getTags(text)).toEqual([
    { id: '12', name: '新能源', type: 1 },
    { id: '104', name: '临汀银行', tag_type: 2 },
  ])
  expect(getUsers(text)).toEqual([{ id: '60050', name: "L'été & <b>小夏</b>" }])
  expect(getText(text)).toBe('看和，')
})

test.each([
  [topic, '<a class="tag tag12" href="/pages/find/listDetails/topicDetail/topicDetail?id=12">#新能源</a>'],
  [stock, '<a class="tag tag104 type999" href="/pages/find/listDetails/topicDetail/topicDetail?id=104&type=2">$临汀银行</a>'],
  [`${topic}${topic}`, replaceImgs(topic).repeat(2)],
  [`<img src='x' alt='$&' class='user user7'>`, '<a class="user user7" href="/pages/find/homepage/homepage?id=7">@$&#38;</a>'],
  [picture, picture],
  // A picture without a class of its own must not borrow the one of the next chip.
  [
    `<img src="x" alt="图"><img src="y" alt="名" class="tag tag1">`,
    `<img src="x" alt="图">${replaceImgs('<img src="y" alt="名" class="tag tag1">')}`,
  ],
  ['<img class="tag tag12" src="x" alt="新能源">', '<img class="tag tag12" src="x" alt="新能源">'],
  ['<img src="x" alt="新能源"\nclass="tag tag12">', '<img src="x" alt="新能源"\nclass="tag tag12">'],
  ['', ''],
])('%s is shown as %s', (html, shown) => {
  expect(replaceImgs(html)).toBe(shown)
})

test('markup in the name, class or id of a chip stays text', () => {
  const evil = '"><img src=x onerror=alert(1)>'
  const shown = replaceImgs(writeLabel({ src: '', alt: evil, classes: ['tag', `tag${evil}`, evil] }), 'span')
  const box = document.createElement('div')
  box.innerHTML = shown
  expect(box.children).toHaveLength(1)
  expect(box.querySelector('img')).toBeNull()
  expect(box.textContent).toBe(`#${evil}`)
})

test('chips are stored without what the editor drew, pictures as they are', () => {
  const drawn = `<img src="/tmp/draw.jpg" alt="新能源" class="tag tag12" data-local="/tmp/draw.jpg">${picture}`
  expect(replaceTagSrc(drawn)).toBe(topic + picture)
  expect(getImgInfo(replaceTagSrc(text))).toEqual(getImgInfo(text))
})
