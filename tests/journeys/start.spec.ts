import { createHash } from 'node:crypto'
import { expect, heading, hold, openAt, signInHere, test, toast, top } from './app'
import type { Page } from '@playwright/test'

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click()
const isHome = (page: Page) => expect(top(page).getByRole('button', { name: '首页' })).toHaveAttribute('aria-current', 'page')
async function passGuide(page: Page): Promise<void> {
  const guide = top(page).getByRole('group', { name: '引导图' })
  await guide.evaluate((pictures) => pictures.scrollTo(pictures.scrollWidth, 0))
  await press(page, '立即体验')
}

test.describe('a new phone', () => {
  test.use({ isNewPhone: true })

  test('the privacy prompt, then the guide, then home; the next start shows home at once', async ({ page }) => {
    await page.goto('./')
    await press(page, '不同意')
    await press(page, '退出应用')
    await expect(page.getByText('否则将退出应用')).toBeVisible()
    await expect(page.locator('.page-frame')).toHaveCount(0)
    await press(page, '同意')
    await passGuide(page)
    await isHome(page)
    await page.reload()
    await isHome(page)
    await expect(page.getByRole('alertdialog')).toBeHidden()
  })

  test('who holds the phone on its side can agree, too', async ({ page }) => {
    await page.setViewportSize({ width: 568, height: 320 })
    await page.goto('./')
    await expect(page.getByRole('button', { name: '同意', exact: true })).toBeInViewport({ ratio: 1 })
  })

  test('an iPhone asks on a page of its own', async ({ page }) => {
    await page.goto('./?platform=ios')
    await press(page, '不同意')
    await page.reload()
    await page.getByRole('button', { name: '《隐私政策》' }).click()
    await expect(heading(page)).toHaveText('隐私协议')
    await page.reload()
    await expect(heading(page)).toHaveText('隐私协议')
    await page.goBack()
    await expect(heading(page)).toHaveText('用户协议及隐私政策')
    await press(page, '同意')
    await passGuide(page)
    await isHome(page)
    await page.context().setOffline(true)
    await expect(toast(page)).toHaveText('当前无网络') // the start is complete, also by this way
  })

  test('an app that lets its web view keep nothing shuts nobody out, and leaves nobody the pages of the last user', async ({ page }) => {
    await page.addInitScript(() => {
      for (const name of ['localStorage', 'sessionStorage']) Object.defineProperty(window, name, { value: null })
    })
    await page.goto('./')
    await press(page, '同意')
    await passGuide(page)
    await isHome(page)
    for (const mobile of ['13000000015', '13000000016']) {
      await openAt(page, '/pages/my/establish/establish', '设置')
      await openAt(page, '/pages/other/login/login')
      await signInHere(page, mobile)
      await expect(heading(page)).not.toHaveText('登录')
    }
    await expect(page).toHaveURL(/tabbar\/my\/my$/)
  })

  test('a shared link opens its page after the question; the guide waits for the next start', async ({ page }) => {
    await openAt(page, '/pages/my/establish/aboutus')
    await press(page, '同意')
    await expect(heading(page)).toHaveText('关于我们')
    await press(page, '返回')
    await isHome(page)
    await page.goto('./?again')
    await passGuide(page)
  })

  test('what the user is to agree to can be read before', async ({ page }) => {
    await openAt(page, '/pages/my/establish/useragreement', '用户协议')
    await expect(page.getByText('欢迎使用Korvani')).toBeVisible()
    await expect(page.getByRole('alertdialog')).toHaveCount(0)
  })
})

test('a reload comes back to where the user was, though the content comes later', async ({ page }) => {
  await page.goto('./')
  const main = top(page).locator('main')
  const place = () => main.evaluate(({ scrollTop }) => scrollTop)
  await expect(top(page).getByText('热销课程')).toBeVisible()
  await main.evaluate((element) => element.scrollTo(0, 500))
  await expect.poll(place).toBe(500)
  await page.reload()
  await expect.poll(place).toBe(500)
})

test('code that may be needed later does not hold up the content', async ({ page }) => {
  const ahead: string[] = []
  page.on('request', (request) => ahead.push(...(/courseDetail-|StandInSheet-/.exec(request.url()) ?? [])))
  const answer = await hold(page, '**/edudata/hot')
  await page.goto('./')
  await page.waitForTimeout(4000)
  expect(ahead).toEqual([])
  answer()
  await expect.poll(() => [...new Set(ahead)].sort()).toEqual(['StandInSheet-', 'courseDetail-'])
})

test('only the package that the service announced is offered', async ({ page }) => {
  const digest = createHash('sha256').update('new pages').digest('hex')
  await page.route('**/system/appWgt', (route) => route.fulfill({ json: { code: 0, data: { url: 'https://packages.test/app', digest } } }))
  const send = (body: string) =>
    page.route('https://packages.test/app', (route) => route.fulfill({ body, headers: { 'Access-Control-Allow-Origin': '*' } }))
  const question = page.getByRole('alertdialog').filter({ hasText: 'app已更新，请点击确定安装并重启' })

  await send('something else')
  const sent = page.waitForResponse('https://packages.test/app')
  await page.goto('./')
  await sent
  await isHome(page)
  await expect(question).toHaveCount(0)

  await send('new pages')
  await page.reload()
  await expect(question).toBeVisible()
  await expect(page.getByText('正在更新')).toHaveCount(0) // it would lie over the question
})

test('files that are lost on the way are asked for again', async ({ page }) => {
  await page.route(/home-.*\.css/, (route) => route.abort(), { times: 1 })
  await page.route(/aboutus-.*\.js/, (route) => route.abort(), { times: 2 }) // once as a preload
  await openAt(page, '/pages/my/establish/aboutus', '关于我们')
  await expect(top(page)).toHaveCSS('position', 'absolute')
})

test('a start that lacks its page offers another try, not just the opening picture', async ({ page }) => {
  await page.route(/assets\/aboutus-/, (route) => route.abort())
  await openAt(page, '/pages/my/establish/aboutus')
  await expect(page.getByRole('alertdialog')).toContainText('页面加载失败，请稍后再试')
  await page.unrouteAll()
  await press(page, '重试')
  await expect(heading(page)).toHaveText('关于我们')
})

test('an app that was replaced on the server while it ran offers to start anew', async ({ page }) => {
  await page.goto('./')
  await isHome(page)
  await page.route('**/assets/*', (route) => route.fulfill({ status: 404 }))
  const compared = page.waitForResponse(/h5\/\?\d+$/)
  await page.getByRole('button', { name: '搜索' }).click()
  await expect(toast(page)).toHaveText('页面加载失败，请稍后再试')
  await compared
  await expect(page.getByRole('alertdialog')).toHaveCount(0) // it may come with the next try
  // Only the server knows: the browser's cache still holds the start page of the app that runs.
  await page.route(/h5\/\?\d+$/, (route) => route.fulfill({ body: '<script src="/h5/assets/newer.js"></script>' }))
  await page.getByRole('button', { name: '搜索' }).click()
  await expect(page.getByRole('alertdialog')).toContainText('app已更新，请点击确定安装并重启')
  await page.unrouteAll()
  await page.evaluate(() => (document.title = 'the old app'))
  await press(page, '确定')
  await expect(page).not.toHaveTitle('the old app')
  await page.getByRole('button', { name: '搜索' }).click()
  await expect(top(page).getByPlaceholder(/./)).toBeVisible()
})

test('a needed update can only be followed, and its notes run nothing', async ({ page }) => {
  const notes = encodeURIComponent('<b>更快</b><img src=x onerror="document.title=1"><a href="javascript:document.title=2">更多</a>')
  await openAt(page, '/pages/my/establish/aboutus', '关于我们')
  await openAt(page, `/pages/other/update/update?version=2.0.0&showClose=1&content=${notes}`, '发现新版本')
  await expect(top(page).locator('b')).toHaveText('更快')
  await top(page).getByText('更多').click()
  await page.goBack()
  await expect(heading(page)).toHaveText('发现新版本')
  await expect(page).toHaveTitle('更新')

  await openAt(page, '/pages/other/update/update?version=1.1.0&showClose=0', '发现新版本')
  await press(page, '关闭')
  await expect(page.getByText('v2.0.0')).toBeVisible()
})

test('a link on a picture opens within the app, not in its place', async ({ page, baseURL }) => {
  const { href } = new URL('/picture/photo/1.svg', baseURL)
  const notes = `<img src="${href}" width="200" height="100" usemap="#map"><map name="map"><area shape="default" href="${href}"></map>`
  await page.goto('./') // the app doesn't begin with this page
  await openAt(page, `/pages/other/update/update?content=${encodeURIComponent(notes)}`, '发现新版本')
  await top(page).locator('img').click()
  await expect(page).toHaveURL(/webview\?src=/)
})

test('the web view shows web pages alone', async ({ page, baseURL }) => {
  const show = (src: string) => openAt(page, `/pages/other/webview/webview?title=公告&src=${encodeURIComponent(src)}`, '公告')
  await show('javascript:parent.document.title=1')
  await expect(page.locator('iframe')).toHaveCount(0)
  await page.goto('./?again')
  await show(new URL('/picture/photo/1.svg', baseURL).href)
  await expect(page.locator('iframe')).toBeVisible()
})

test('a web page that never comes is not said to be loading for good', async ({ page }) => {
  await page.route('https://outside.test/', () => {})
  await page.clock.install()
  await page.goto('./') // a start is complete only when the pages in its frames are
  await openAt(page, '/pages/other/webview/webview?title=公告&src=https://outside.test/', '公告')
  await expect(toast(page)).toHaveText('加载中...')
  await page.clock.fastForward(10_000)
  await expect(toast(page)).toBeHidden()
})

for (const isOlder of [false, true]) {
  test(`the arrow${isOlder ? ' of an older iPhone' : ''} leaves the web view, not just the last page that was opened in it`, async ({
    page,
  }) => {
    if (isOlder) await page.addInitScript(() => Reflect.deleteProperty(window, 'navigation'))
    await page.route('https://outside.test/*', (route) => route.fulfill({ contentType: 'text/html', body: '<a href="/next">More</a>' }))
    await openAt(page, '/pages/my/establish/aboutus', '关于我们')
    await openAt(page, '/pages/other/webview/webview?title=公告&src=https://outside.test/first', '公告')
    const sent = page.waitForResponse('https://outside.test/next')
    await page.frameLocator('iframe').getByText('More').press('Enter')
    await sent
    if (isOlder) await page.evaluate(() => history.replaceState(null, '')) // Safari forgets it there
    await top(page).getByRole('button', { name: '返回' }).click()
    await expect(heading(page)).toHaveText('关于我们')
  })
}
