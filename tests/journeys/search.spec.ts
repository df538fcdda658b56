import type { Page } from '@playwright/test'
import { expect, hold, openAt, signIn, signInHere, test, top } from './app'

const results = '/pages/index/searchEnd/searchEnd'
const channel = (page: Page, name: string) => top(page).getByRole('tab', { name, exact: true })
const field = (page: Page) => top(page).getByRole('textbox', { name: '搜索' })

/** The texts that were searched for, as they are sent. */
function searches(page: Page): (string | null)[] {
  const texts: (string | null)[] = []
  page.on('request', (request) => {
    if (/search\/data$/i.test(request.url())) texts.push(new URLSearchParams(request.postData()!).get('str'))
  })
  return texts
}

test('a search answers in all ten channels, and every row opens, plays or follows', async ({ page }) => {
  await signIn(page, '13000000027')
  await openAt(page, '/pages/index/search/search')
  await field(page).fill('基金')
  await field(page).press('Enter')

  const opens: [name: string, row: string, address: RegExp][] = [
    ['课程', '基金入门', /courseDetail\/courseDetail\?id=102&type=4/],
    ['课程', '季报来了', /liveDetail\/liveDetail\?id=2/],
    ['听书', '董事长的致歉信', /tingshuDetail\/courseDetail\?id=/],
    ['视频', '收益率和收益金额', /index\/videoDetail\/videoDetail\?id=140/],
    ['帖子', '我今天做了一件大事', /communityDetail\?id=2/],
    ['文章', '看一只基金，我先看这五页', /newsDetail\?id=1/],
    ['回答', '基金跌了15%', /answerDetail\?id=4/],
    ['问题', '货币基金和活期存款', /askDetail\?id=3/],
    ['理财', '临汀转债', /convertibleBond\?id=113901.SH/],
  ]
  for (const [name, row, address] of opens) {
    await channel(page, name).click()
    await top(page).getByText(row).first().click()
    await expect(page).toHaveURL(address)
    await page.goBack()
    await expect(channel(page, name)).toHaveAttribute('aria-selected', 'true')
  }

  await channel(page, '晨读').click()
  const reading = top(page).getByRole('button', { name: '最好的园丁常常在喝茶' })
  await reading.click()
  await expect(reading.locator('.text-accent-deep')).toBeVisible()

  await channel(page, '用户').click()
  const button = top(page).getByRole('button', { name: /^已?关注$/ })
  await expect(button).toHaveText('已关注')
  await button.click()
  await expect(button).toHaveText('关注')
  await page.reload()
  await channel(page, '用户').click()
  await expect(button).toHaveText('关注')
})

test('half-written words of an input method are not searched for', async ({ page }) => {
  await openAt(page, '/pages/index/search/search')
  const texts = searches(page)
  await field(page).focus()
  const keyboard = await page.context().newCDPSession(page)
  for (const text of ['j', 'ji', 'ji j', 'ji jin']) {
    await keyboard.send('Input.imeSetComposition', { text, selectionStart: text.length, selectionEnd: text.length })
  }
  await page.waitForTimeout(900)
  expect(texts).toEqual([])
  await keyboard.send('Input.insertText', { text: '基金' })
  await top(page)
    .getByRole('button', { name: /^基金入门/ })
    .click()
  await expect(page).toHaveURL(/searchEnd\?inpVal=/)
  expect(texts[0]).toBe('基金')
})

test('suggestions for an older text go when nothing fits the new one', async ({ page }) => {
  await openAt(page, '/pages/index/search/search')
  await field(page).fill('基金')
  const suggestion = top(page).getByRole('button', { name: /^基金入门/ })
  await expect(suggestion).toBeVisible()
  await page.route('**/search/data', (route) => route.fulfill({ json: { code: 0, data: { total: 0 } } }))
  await field(page).fill('基金十')
  await expect(suggestion).toHaveCount(0)
})

test('who searches before the suggestions have come finds none for an older word on his return', async ({ page }) => {
  await openAt(page, '/pages/index/search/search')
  await field(page).fill('基金')
  const suggestion = top(page).getByRole('button', { name: /^基金入门/ })
  await expect(suggestion).toBeVisible()
  await field(page).fill('保险')
  await field(page).press('Enter')
  await expect(page).toHaveURL(/searchEnd/)
  const answer = await hold(page, '**/search/data')
  await page.goBack()
  await expect(field(page)).toHaveValue('保险')
  await expect(suggestion).toHaveCount(0)
  answer()
  await expect(top(page).getByRole('button', { name: /保险/ }).first()).toBeVisible()
})

test('a late answer of a left channel does not fall into the open one', async ({ page }) => {
  const answer = await hold(page, '**/search/data', 'channel_id=2&')
  await openAt(page, `${results}?inpVal=基金`)
  await channel(page, '听书').click()
  await channel(page, '文章').click()
  await expect(top(page).getByText('看一只基金')).toBeVisible()
  const arrived = page.waitForResponse((response) => response.request().postData()?.includes('channel_id=2&') ?? false)
  answer()
  await arrived
  await expect(top(page).getByText('董事长的致歉信')).toHaveCount(0)
  await expect(top(page).getByText('看一只基金')).toBeVisible()
})

test('a new search takes the place of the old one, whatever signs it holds, and stays in the history', async ({ page }) => {
  await signIn(page, '13000000028')
  await openAt(page, '/pages/index/search/search')
  await expect(top(page).getByText('当前暂无历史记录')).toBeVisible()
  await field(page).press('Enter')
  await expect(field(page)).toHaveValue('Brannock')
  await expect(top(page).getByText('[Brannock]').first()).toBeVisible()
  const texts = searches(page)
  await field(page).fill('50% & 基金#1')
  await field(page).press('Enter')
  await expect.poll(() => texts).toEqual(['50% & 基金#1'])
  await expect(top(page).getByText('暂无数据')).toBeVisible()
  await page.goBack()
  await expect(top(page).getByRole('heading', { name: '历史搜索' })).toBeVisible()
  await expect(top(page).getByRole('button', { name: 'Brannock' })).toBeVisible()
  await expect(top(page).getByRole('button', { name: '50% & 基金#1' })).toBeVisible()
  await top(page).getByRole('button', { name: '删除历史' }).click()
  await expect(top(page).getByText('当前暂无历史记录')).toBeVisible()
})

test('what strangers write runs nothing, reads as written and keeps to its row', async ({ page }) => {
  const alarm = 'window.alarm=1'
  const name = `"><img src=x onerror="${alarm}">名`
  const text = (html: string) => html.replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`)
  const words = `1 < 2 <img src=x onerror="${alarm}"><script>${alarm}</script>`
  const item = { uid: 60002, head_img: '', profile: '', publish_time: 1, state: 1, title: words, nick_name: words, content_words: words }
  const content = `<p>看 <img src="src_tag1" alt="${text(name)}" class="tag tag1">
    <a href="javascript:${alarm}">点我</a> ${words}</p>`
  await page.route('**/search/data', (route) =>
    route.fulfill({
      json: {
        code: 0,
        data: {
          total: 3,
          list: [
            { ...item, fid: 1, type: 2, content },
            { ...item, fid: 2, type: 4 },
            { ...item, fid: 3, type: 2, content: '<video autoplay></video><p class="fixed inset-0" style="height:9999px">盖住</p>' },
          ],
        },
      },
    }),
  )
  await openAt(page, `${results}?inpVal=x`)
  await channel(page, '帖子').click()
  await expect(top(page).getByText(`#${name}`)).toBeVisible()
  await expect(top(page).getByRole('heading', { name: words })).toBeVisible()
  await expect(page.locator('main').locator('[onerror], script, video, [style*="9999"]')).toHaveCount(0)
  await channel(page, '文章').click() // no text may lie over the page
  await top(page).getByText('点我').click()
  await expect(page).toHaveURL(/communityDetail\?id=1/)
  expect(await page.evaluate(() => 'alarm' in window)).toBe(false)
})

test('a like is taken back by a second tap, but not by one that came before the answer; a guest is asked to sign in', async ({ page }) => {
  await openAt(page, `${results}?inpVal=基金`)
  await channel(page, '帖子').click()
  const like = top(page).getByRole('button', { name: '点赞' }).first()
  await like.click()
  await expect(page).toHaveURL(/other\/login\/login/)

  await signIn(page, '13000000029')
  await page.goto(`./?signed-in#${results}?inpVal=基金`)
  await channel(page, '帖子').click()
  const count = Number(await like.textContent())
  const answer = await hold(page, '**/faxian/like')
  await like.dblclick()
  answer()
  await expect(like).toHaveText(String(count + 1))
  await expect(like).toHaveAttribute('aria-pressed', 'true')
  await like.click()
  await expect(like).toHaveText(String(count))
})

test('who signs in from the results sees whom he follows already, so the next tap does not stop it', async ({ page }) => {
  await openAt(page, `${results}?inpVal=林舟读基金`)
  await channel(page, '用户').click()
  const button = top(page).getByRole('button', { name: /^已?关注$/ })
  await button.click()
  await signInHere(page, '13000000001')
  await expect(button).toHaveText('已关注')
})

test('a shared post leads to the post, not to the list that it stands in', async ({ page }) => {
  await openAt(page, `${results}?inpVal=基金`)
  await channel(page, '帖子').click()
  await top(page).getByRole('button', { name: '分享' }).first().click()
  await page.getByRole('button', { name: '微信好友' }).click()
  await expect(page.getByText(/#\/pages\/find\/listDetails\/communityDetail\/communityDetail\?id=\d+/)).toBeVisible()
})

test('a failed search can be tried again, and is not repeated by itself', async ({ page }) => {
  let isDown = true
  let requests = 0
  await page.route('**/search/data', (route) => {
    requests++
    return isDown ? route.fulfill({ json: { code: 1 } }) : route.continue()
  })
  await openAt(page, `${results}?inpVal=基金`)
  const again = top(page).getByRole('button', { name: '加载失败，点击重试' })
  await expect(again).toBeVisible()
  await expect(page.getByText('加载中')).toHaveCount(0)
  await page.waitForTimeout(500)
  expect(requests).toBe(1)
  isDown = false
  await again.click()
  await expect(top(page).getByText('基金入门')).toBeVisible()
})
