import { expect, test, type Page } from '@playwright/test'
import { hold, top } from '../journeys/app'

const detail = (id: number) => `./#/pages/index/courseDetail/courseDetail?id=${id}`
const heading = (page: Page) => top(page).locator('h1')
const press = (page: Page, name: string) => top(page).getByRole('button', { name, exact: true }).click()
const scroll = (page: Page, to: number) =>
  top(page)
    .locator('main')
    .evaluate((main, y) => main.scrollTo(0, y), to)

test.beforeEach(async ({ page }, { project }) => {
  await page.goto('about:blank')
  if (!project.name.includes('slow phone')) return
  const session = await page.context().newCDPSession(page)
  await session.send('Emulation.setCPUThrottlingRate', { rate: 4 })
})

test.describe('addresses', () => {
  test('a value with &, = or + reaches the page as it was given, also after a reload', async ({ page }) => {
    await page.goto(detail(1))
    await press(page, '特殊')
    await expect(heading(page)).toHaveText('课程详情 1&2=3 +%')
    await expect(top(page).locator('.from')).toHaveText('a&b+c')
    await expect(page).toHaveURL(/any\/folder\/#\/pages\/index\/courseDetail\/courseDetail\?q=a%26b%2Bc&id=1%262%3D3%20%2B%25$/)
    await page.reload()
    await expect(heading(page)).toHaveText('课程详情 1&2=3 +%')
  })

  test('a record reaches the page without standing in its address, or as JSON text in it', async ({ page }) => {
    await page.goto(detail(1))
    await press(page, '上课')
    await expect(top(page).locator('.course')).toHaveText('复利')
    await expect(page).toHaveURL(/lesson\?id=1$/)
    await page.reload()
    await expect(heading(page)).toHaveText('上课')
    await expect(top(page).locator('.course')).toBeEmpty()
    await page.goto(`./#/pages/index/lesson/lesson?course=${encodeURIComponent('{"title":"a&b"}')}`)
    await expect(top(page).locator('.course')).toHaveText('a&b')
  })

  test('a tab page or an unknown path opens nothing and is logged once', async ({ page }) => {
    const logs: string[] = []
    page.on(
      'console',
      (message) => message.type() === 'warning' && message.location().url.includes('/assets/') && logs.push(message.text()),
    ) // the browser has remarks of its own
    await page.goto(detail(1))
    for (const name of ['错开标签', '没有的页', '没有的页']) await press(page, name)
    await press(page, '下一门')
    await expect(heading(page)).toHaveText('课程详情 2')
    expect(logs).toEqual([expect.stringContaining('tabbar/my/my'), expect.stringContaining('gone')])
    await page.goBack()
    await expect(heading(page)).toHaveText('课程详情 1')
  })

  test('a typed address opens on top; an unknown one shows home', async ({ page }) => {
    await page.goto(detail(1))
    await expect(heading(page)).toHaveText('课程详情 1')
    await page.goto(detail(2))
    await expect(heading(page)).toHaveText('课程详情 2')
    await press(page, '返回')
    await expect(heading(page)).toHaveText('课程详情 1')
    await page.goto('./#/pages/gone')
    await expect(heading(page)).toHaveText('首页')
  })
})

test.describe('stack', () => {
  test('a result goes down three pages; back gives undefined', async ({ page }) => {
    await page.goto('./')
    await press(page, '课程 5')
    await press(page, '上课')
    await press(page, '写笔记')
    await top(page).getByLabel('内容').fill('复利')
    await press(page, '保存')
    await expect(heading(page)).toHaveText('课程详情 5')
    await expect(top(page).locator('.note')).toHaveText('复利')
    await expect(top(page).locator('.calls')).toHaveText('load show hide show')
    await press(page, '上课')
    await expect(heading(page)).toHaveText('上课')
    await page.goBack()
    await expect(top(page).locator('.note')).toHaveText('undefined')
    await press(page, '上课')
    await press(page, '替换')
    await expect(heading(page)).toHaveText('课程详情 99')
    await press(page, '返回')
    await expect(top(page).locator('.note')).toHaveText('undefined')
  })

  test('after a reload of the upper page its result is dropped', async ({ page }) => {
    await page.goto(detail(5))
    await press(page, '上课')
    await press(page, '写笔记')
    await expect(heading(page)).toHaveText('写笔记')
    await page.reload()
    await top(page).getByLabel('内容').fill('复利')
    await press(page, '保存')
    await expect(heading(page)).toHaveText('上课')
    await press(page, '学完')
    await expect(heading(page)).toHaveText('课程详情 5')
    await expect(top(page).locator('.note')).toBeEmpty()
  })

  test('the same page stands twice; each keeps its query, state and scroll position', async ({ page }) => {
    await page.goto('./')
    await expect(heading(page)).toHaveText('首页')
    await scroll(page, 900)
    await expect(top(page).locator('output')).toHaveText('900/40')
    await press(page, '课程 25')
    await press(page, '下一门')
    await expect(heading(page)).toHaveText('课程详情 26')
    await page.goBack()
    await expect(top(page).locator('.calls')).toHaveText('load show hide show')
    await expect(heading(page)).toHaveText('课程详情 25')
    await page.goForward()
    await expect(heading(page)).toHaveText('课程详情 26')
    await expect(top(page).locator('.calls')).toHaveText('load show')
    await press(page, '返回')
    await expect(heading(page)).toHaveText('课程详情 25')
    await press(page, '返回')
    await expect(heading(page)).toHaveText('首页')
    expect(
      await top(page)
        .locator('main')
        .evaluate((main) => main.scrollTop),
    ).toBe(900)
    expect(await page.evaluate('log.join(" ")')).toBe(
      '25:load 25:show 26:load 25:hide 26:show 26:unload 25:show 26:load 25:hide 26:show 26:unload 25:show 25:unload',
    )
  })

  test('a reload keeps the pages below', async ({ page }) => {
    await page.goto(detail(3))
    await press(page, '下一门')
    await expect(heading(page)).toHaveText('课程详情 4')
    await press(page, '上课')
    await expect(heading(page)).toHaveText('上课')
    await page.reload()
    await expect(heading(page)).toHaveText('上课')
    await page.goBack()
    await expect(heading(page)).toHaveText('课程详情 4')
    await press(page, '返回')
    await expect(heading(page)).toHaveText('课程详情 3')
    await press(page, '返回')
    await expect(heading(page)).toHaveText('首页')
  })

  test('tabs stay alive; a replaced or relaunched page is not gone back to', async ({ page }) => {
    await page.goto('./')
    await press(page, '理财')
    await top(page).getByLabel('搜索').fill('黄金')
    await press(page, '首页')
    await press(page, '课程 1')
    await press(page, '上课')
    await press(page, '替换')
    await expect(heading(page)).toHaveText('课程详情 99')
    await page.goBack()
    await expect(heading(page)).toHaveText('课程详情 1')
    await press(page, '去我的')
    await expect(heading(page)).toHaveText('我的')
    await press(page, '理财')
    await expect(top(page).getByLabel('搜索')).toHaveValue('黄金')
    await page.goto(detail(1))
    await press(page, '上课')
    await press(page, '重启')
    await expect(heading(page)).toHaveText('课程详情 7')
    await expect(page.locator('.page-frame')).toHaveCount(1)
  })

  test('relaunch starts the tabs anew', async ({ page }) => {
    await page.goto('./')
    await press(page, '理财')
    await top(page).getByLabel('搜索').fill('黄金')
    await press(page, '首页')
    await expect(heading(page)).toHaveText('首页')
    await scroll(page, 9999)
    await expect(top(page).locator('output')).toHaveText(/\/60$/)
    await press(page, '课程 38')
    await press(page, '退出')
    await expect(top(page).locator('output')).toHaveText('0/40')
    await press(page, '理财')
    await expect(top(page).getByLabel('搜索')).toHaveValue('')
  })

  test('the end of a list is reported once for each time it is reached', async ({ page }) => {
    await page.goto('./')
    await expect(heading(page)).toHaveText('首页')
    for (const rows of [60, 80]) {
      await scroll(page, 9999)
      await expect(top(page).locator('output')).toHaveText(new RegExp(`/${rows}$`))
    }
  })

  test('going home works from deeper than the browser remembers', async ({ page }) => {
    await page.emulateMedia({ reducedMotion: 'reduce' })
    await page.goto(detail(1))
    for (let id = 2; id < 56; id++) {
      await press(page, '下一门')
      await expect(heading(page)).toHaveText(`课程详情 ${id}`)
    }
    await press(page, '去我的')
    await expect(heading(page)).toHaveText('我的')
    await press(page, '首页')
    await expect(heading(page)).toHaveText('首页')
  })

  test('onShow and onHide follow the app to the background', async ({ page }) => {
    await page.goto(detail(1))
    await expect(top(page).locator('.calls')).toHaveText('load show')
    for (const hidden of [true, false]) {
      await page.evaluate((value) => {
        Object.defineProperty(document, 'hidden', { value, configurable: true })
        document.dispatchEvent(new Event('visibilitychange'))
      }, hidden)
    }
    await expect(top(page).locator('.calls')).toHaveText('load show hide show')
  })
})

test.describe('loading', () => {
  test('code that cannot be loaded leaves the user where he is, with one message', async ({ page }) => {
    const messages: string[] = []
    page.on('dialog', (dialog) => (messages.push(dialog.message()), dialog.accept()))
    await page.goto(detail(1))
    await page.route(/lesson-.*\.js/, (route) => route.abort())
    await press(page, '上课')
    await expect.poll(() => messages).toHaveLength(1)
    await expect(heading(page)).toHaveText('课程详情 1')
    await expect(page).toHaveURL(/courseDetail\?id=1$/)
    await page.unroute(/lesson-.*\.js/)
    await press(page, '下一门')
    await expect(heading(page)).toHaveText('课程详情 2')
    expect(messages).toHaveLength(1)

    // After a reload, the page below has to be loaded when the user goes back to it.
    await press(page, '上课')
    await press(page, '写笔记')
    await expect(heading(page)).toHaveText('写笔记')
    await page.reload()
    await expect(heading(page)).toHaveText('写笔记')
    await page.route(/lesson-.*\.js/, (route) => route.abort())
    await page.goBack()
    await expect.poll(() => messages).toHaveLength(2)
    await expect(heading(page)).toHaveText('写笔记')
    await expect(page).toHaveURL(/noteEdit$/)
  })

  test('a page that fails to draw is left again instead of standing empty, without a way back', async ({ page }) => {
    const messages: string[] = []
    page.on('dialog', (dialog) => (messages.push(dialog.message()), dialog.accept()))
    await page.goto(detail(1))
    await press(page, '下一门')
    await press(page, '坏课')
    await expect.poll(() => messages).toEqual(['页面加载失败，请稍后再试'])
    await expect(heading(page)).toHaveText('课程详情 2')
    await page.goBack()
    await expect(heading(page)).toHaveText('课程详情 1')
  })

  test('back during a slow load cancels it; two impatient taps open one page', async ({ page }) => {
    await page.goto(detail(1))
    await press(page, '下一门')
    await expect(heading(page)).toHaveText('课程详情 2')
    const answer = await hold(page, /lesson-.*\.js/)
    await press(page, '上课')
    await page.goBack()
    await expect(heading(page)).toHaveText('课程详情 1')
    await press(page, '上课')
    await press(page, '上课')
    answer()
    await expect(heading(page)).toHaveText('上课')
    await press(page, '学完')
    await expect(heading(page)).toHaveText('课程详情 1')
    await expect(page).toHaveURL(/courseDetail\?id=1$/)
  })
})

test.describe('movement', () => {
  interface Frame {
    page: number
    headerLeft: number
    headerTop: number
  }
  /** Notes frame by frame where the upper page and its fixed header stand, until nothing moves any more. */
  async function follow(page: Page, act: () => Promise<unknown>): Promise<Frame[]> {
    const frames = await page.evaluateHandle(() => {
      const seen: Frame[] = []
      const look = () => {
        const upper = [...document.querySelectorAll('.page-frame')].findLast((frame) => frame.checkVisibility())!
        const header = upper.querySelector('header')?.getBoundingClientRect()
        if (header) seen.push({ page: upper.getBoundingClientRect().x, headerLeft: header.right - innerWidth, headerTop: header.y })
        requestAnimationFrame(look)
      }
      look()
      return seen
    })
    await act()
    await expect.poll(() => page.evaluate(() => document.getAnimations().length)).toBe(0)
    return frames.jsonValue()
  }

  test('a page slides in and out with its fixed header and leaves no style behind', async ({ page }) => {
    await page.goto(detail(1))
    await expect(heading(page)).toHaveText('课程详情 1')
    const opening = await follow(page, async () => {
      await press(page, '上课')
      await expect(heading(page)).toHaveText('上课')
    })
    await expect(top(page)).toHaveCSS('transform', 'none')
    await expect(top(page)).toHaveCSS('will-change', 'auto')
    await scroll(page, 900)
    const closing = await follow(page, async () => {
      await page.goBack()
      await expect(heading(page)).toHaveText('课程详情 1')
    })
    const ways = [opening, closing].map((frames) => frames.map((frame) => frame.page))
    expect(ways[0]).toEqual(ways[0]!.toSorted((a, b) => b - a))
    expect(ways[1]).toEqual(ways[1]!.toSorted((a, b) => a - b))
    for (const way of ways) expect(Math.max(...way)).toBeGreaterThan(0)
    for (const frame of [...opening, ...closing]) {
      expect(frame.headerLeft).toBeCloseTo(frame.page, 0)
      expect(frame.headerTop).toBe(0)
    }
  })

  test('a double tap opens one page, also where the new one stands there at once', async ({ page }) => {
    await page.emulateMedia({ reducedMotion: 'reduce' })
    await page.goto(detail(1))
    await expect(heading(page)).toHaveText('课程详情 1')
    const button = (await top(page).getByRole('button', { name: '下一门' }).boundingBox())!
    for (let tap = 0; tap < 2; tap++) await page.touchscreen.tap(button.x + 5, button.y + 5)
    await expect(heading(page)).toHaveText('课程详情 2')
    await page.goBack()
    await expect(heading(page)).toHaveText('课程详情 1')
  })

  test('nothing moves between tabs, nor for those who asked for less motion', async ({ page }) => {
    await page.addInitScript(() => {
      Element.prototype.animate = () => {
        throw new Error('something moved')
      }
    })
    const errors: Error[] = []
    page.on('pageerror', (error) => errors.push(error))
    await page.goto('./')
    await press(page, '理财')
    await expect(heading(page)).toHaveText('理财')
    await press(page, '首页')
    await page.emulateMedia({ reducedMotion: 'reduce' })
    await press(page, '课程 1')
    await expect(heading(page)).toHaveText('课程详情 1')
    expect(errors).toEqual([])
  })

  test('a transparent page shows the page below, also after a reload', async ({ page }) => {
    await page.goto(detail(1))
    await press(page, '看图')
    await expect(heading(page)).toHaveText('图片')
    await expect(page.getByText('课程详情 1')).toBeVisible()
    await page.reload()
    await expect(heading(page)).toHaveText('图片')
    await expect(page.getByText('课程详情 1')).toBeVisible()
    await press(page, '关闭')
    await expect(heading(page)).toHaveText('课程详情 1')
  })
})

test.describe('back', () => {
  test('closes the popup first, on the bottom page too', async ({ page }) => {
    await page.goto('./')
    const dialog = page.getByRole('dialog')
    for (const back of [() => page.goBack(), () => page.keyboard.press('Escape'), () => press(page, '关闭')]) {
      await press(page, '筛选')
      await expect(dialog).toBeVisible()
      await back()
      await expect(dialog).toBeHidden()
      await expect(heading(page)).toHaveText('首页')
    }
    await press(page, '筛选')
    await press(page, '去上课')
    await expect(heading(page)).toHaveText('上课')
    await page.goBack()
    await expect(heading(page)).toHaveText('首页')
    await expect(dialog).toBeHidden()
    await page.goBack()
    await expect(page).toHaveURL('about:blank')
  })

  test('asks before typed text is lost; back closes the question', async ({ page }) => {
    await page.goto(detail(1))
    await press(page, '上课')
    await press(page, '写笔记')
    await top(page).getByLabel('内容').fill('草稿')
    const question = page.getByRole('alertdialog')
    await page.goBack()
    await expect(question).toBeVisible()
    await expect(page).toHaveURL(/noteEdit/)
    await page.goBack()
    await expect(question).toBeHidden()
    await expect(top(page).getByLabel('内容')).toHaveValue('草稿')
    await expect(page).toHaveURL(/noteEdit/)
    await press(page, '返回')
    await press(page, '离开')
    await expect(heading(page)).toHaveText('上课')
  })

  test('two backs at once leave address and page in step', async ({ page }) => {
    await page.goto('./')
    await press(page, '课程 1')
    await press(page, '上课')
    await press(page, '写笔记')
    await top(page).getByLabel('内容').fill('草稿')
    await page.evaluate(() => (history.back(), history.back()))
    await expect(page.getByRole('alertdialog')).toBeVisible()
    await expect(page).toHaveURL(/noteEdit/)
    await press(page, '离开')
    await expect(heading(page)).toHaveText('上课')
    await page.evaluate(() => (history.back(), history.back()))
    await expect(heading(page)).toHaveText('首页')
    await expect(page).toHaveURL(/folder\/(#\/pages\/tabbar\/index\/index)?$/)
  })

  test('an address that is typed while another is being refused opens all the same', async ({ page }) => {
    await page.goto(detail(1))
    await press(page, '上课')
    await press(page, '写笔记')
    await top(page).getByLabel('内容').fill('草稿')
    await page.evaluate(() => void (location.hash = '#/pages/tabbar/index/index'))
    await expect(page.getByRole('alertdialog')).toBeVisible()
    await page.goto(detail(2))
    await expect(heading(page)).toHaveText('课程详情 2')
  })

  test('a page that stays open decides itself where back leads', async ({ page }) => {
    await page.goto(detail(1))
    await press(page, '购买')
    await expect(heading(page)).toHaveText('订单确认')
    await page.goBack()
    await expect(heading(page)).toHaveText('上课')
    await page.goBack()
    await expect(heading(page)).toHaveText('课程详情 1')
  })

  test('the title and the focus follow the top page', async ({ page }) => {
    await page.goto(detail(1))
    await expect(page).toHaveTitle('课程详情')
    await top(page).getByRole('button', { name: '网页' }).press('Enter')
    await expect(heading(page)).toHaveText('公告')
    await expect(page).toHaveTitle('公告')
    await expect(page.getByRole('main', { name: '公告' })).toBeFocused()
    await press(page, '返回')
    await expect(page).toHaveTitle('课程详情')
    await expect(top(page).getByRole('button', { name: '网页' })).toBeFocused()
  })
})
