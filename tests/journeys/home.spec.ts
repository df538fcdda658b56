import type { Page } from '@playwright/test'
import { countRequests, expect, heading, hold, openAt, pullDown, signIn, test, top } from './app'

const recommended = (page: Page) => top(page).locator('section', { hasText: '为您推荐' })
const tabs = ['精选好课', '精选听书', '精选视频', '免费专区']

test('four course tabs, switched quickly on a slow network, show each its own rows', async ({ page }) => {
  const titles: Record<string, string[]> = {}
  let delay = 1000
  await page.route(/edudata\/(sort|shipinleixingshuju|mianfeizhuanqu)$/, async (route) => {
    const { sort_id = '' } = route.request().postDataJSON()
    const response = await route.fetch()
    const { data } = await response.json()
    titles[route.request().url().split('/').at(-1) + sort_id] = data.list.map(({ title }: { title: string }) => title)
    await new Promise((done) => setTimeout(done, (delay = Math.max(100, delay - 200)))) // a later answer overtakes an earlier one
    await route.fulfill({ response })
  })
  await page.goto('./')
  const tab = (name: string) => recommended(page).getByRole('tab', { name }).click()
  for (const name of [...tabs, ...tabs]) await tab(name)
  await page.unrouteAll({ behavior: 'wait' })
  const lists = ['sort3', 'sort2', 'shipinleixingshuju', 'mianfeizhuanqu']
  for (const [i, name] of tabs.entries()) {
    await tab(name)
    await expect.poll(() => recommended(page).locator('article').getByRole('heading').allTextContents(), name).toEqual(titles[lists[i]!])
  }
})

test('pulling down loads the page anew; without a network it leads to the no-network page and back', async ({ page, context }) => {
  const asked = countRequests(page, '/edudata/hot')
  await page.goto('./')
  await expect(top(page).getByText('热销课程')).toBeVisible()
  await pullDown(page)
  await expect.poll(asked).toBe(2)

  await expect(top(page).getByText('加载中...')).toBeHidden()
  await context.setOffline(true)
  await pullDown(page)
  await expect(top(page).getByText('网络好像开小差了')).toBeVisible()
  await context.setOffline(false)
  await top(page).getByRole('button', { name: '点我重试' }).click()
  await expect(top(page).getByText('热销课程')).toBeVisible()
  await expect.poll(asked).toBe(3)
})

test('on a weak network, pulling down says so instead of turning for good', async ({ page }) => {
  await page.goto('./')
  await expect(top(page).getByText('热销课程')).toBeVisible()
  await page.route('**/edudata/hot', () => {})
  await pullDown(page)
  await expect(top(page).getByText('当前网络质量不佳')).toBeVisible()
})

test('pictures that were lost on the way come when the network is back', async ({ page, context }) => {
  const drawn = () =>
    top(page).evaluate(
      (frame) => [...frame.querySelectorAll('img')].filter(({ src, naturalWidth }) => src.includes('/picture/') && naturalWidth).length,
    )
  await page.route('**/picture/**', (route) => route.abort())
  await page.goto('./')
  await expect(top(page).getByText('热销课程')).toBeVisible()
  expect(await drawn()).toBe(0)
  await page.unroute('**/picture/**')
  await context.setOffline(true)
  await context.setOffline(false)
  await expect.poll(drawn).toBeGreaterThan(5)
})

test('when nothing comes, one tap asks for all of it again, and nothing else does', async ({ page }) => {
  const asked = countRequests(page, '/edudata/sort')
  await page.route(/system\/|edudata\//, (route) => route.fulfill({ status: 500, body: '' }))
  await page.goto('./')
  const again = top(page).getByRole('button', { name: '加载失败，点击重试' })
  await expect(again).toBeVisible()
  await expect(top(page).getByRole('heading')).toHaveCount(0)
  await page.waitForTimeout(300)
  expect(asked()).toBe(1)
  await page.unroute(/system\/|edudata\//)
  await again.click()
  await expect(top(page).getByText('热销课程')).toBeVisible()
  await expect(recommended(page).locator('article').first()).toBeVisible()
})

test('a block that fails is left out, and comes with the retry of a failed list', async ({ page }) => {
  await page.route(/edudata\/(hot|sort)/, (route) => route.fulfill({ status: 500, body: '' }))
  await page.goto('./')
  const again = recommended(page).getByRole('button', { name: '加载失败，点击重试' })
  await again.scrollIntoViewIfNeeded()
  await expect(top(page).getByText('热销课程')).toHaveCount(0)
  await page.unroute(/edudata\/(hot|sort)/)
  await again.click()
  await expect(recommended(page).locator('article').first()).toBeVisible()
  await expect(top(page).getByText('热销课程')).toBeVisible()
})

test('blocks for which the service has nothing are left out, and nothing is called a failure', async ({ page }) => {
  await page.route(/system\/|edudata\//, (route) => route.fulfill({ json: { code: 0, data: { list: null } } }))
  await page.goto('./')
  await expect(recommended(page).getByText('暂无数据')).toBeVisible()
  await expect(top(page).getByText('Vantel晨读')).toHaveCount(0)
})

test('a broadcast that never answers holds nothing up, and a newer version shows its page once', async ({ page }) => {
  await page.route('**/edudata/liveData', () => {})
  await page.route('**/system/Version', (route) =>
    route.fulfill({ json: { code: 0, data: { info: { version: '1.0.10', ismust: 0, content: '<p>更快</p>' } } } }),
  )
  await page.goto('./')
  await expect(heading(page)).toHaveText('发现新版本')
  const askedAgain = page.waitForResponse('**/system/Version')
  await page.reload()
  await askedAgain
  await top(page).getByRole('button', { name: '关闭' }).click()
  await expect(top(page).getByText('热销课程')).toBeVisible()
})

for (const [what, path, json, chunk, title] of [
  ['the page of a newer version', 'system/Version', { code: 0, data: { info: { version: '1.0.10' } } }, 'update', '发现新版本'],
  ['the sign-in page after a refused sign', 'mydata/notify', { code: 1, msg: '认证签名失败' }, 'login', '登录'],
] as const) {
  test(`${what} comes also when a tap was faster`, async ({ page }) => {
    await signIn(page, '13000000022')
    await page.route(`**/${path}`, (route) => route.fulfill({ json }), { times: 1 })
    const answer = await hold(page, new RegExp(`assets/${chunk}-.*js`))
    const asked = page.waitForRequest(new RegExp(`assets/${chunk}-.*js`))
    await page.goto('./')
    await asked
    await top(page).getByRole('button', { name: '搜索' }).click()
    await expect(page).toHaveURL(/search$/)
    answer()
    await expect(heading(page)).toHaveText(title)
  })
}

test('a guest who taps the messages is asked to sign in first', async ({ page }) => {
  await page.goto('./')
  await top(page).getByRole('button', { name: '消息' }).click()
  await expect(page.getByText('请先登录')).toBeVisible()
  await expect(page).toHaveURL(/pages\/other\/login\/login/)
})

test('a broadcast card opens the broadcast, its button only signs up, once for a double tap', async ({ page }) => {
  await signIn(page, '13000000022')
  const asked = countRequests(page, '/edudata/liveRemind')
  await page.goto('./')
  await top(page).getByRole('button', { name: '立即报名' }).dblclick()
  await expect(page.getByText('操作成功')).toBeVisible()
  expect(asked()).toBe(1)
  await expect(page).toHaveURL(/#\/pages\/tabbar\/index\/index$/)
  await top(page).locator('article').first().click()
  await expect(page).toHaveURL(/liveDetail\?id=2$/)
})

test('a long list keeps few elements on the page, asks for no rows too early, and loses no course', async ({ page }) => {
  const total = 300
  const asked = countRequests(page, '/edudata/sort')
  await page.route('**/edudata/sort', (route) => {
    const { page, page_number } = route.request().postDataJSON()
    const list = Array.from({ length: page_number }, (_, i) => (page - 1) * page_number + i + 1)
    return route.fulfill({
      json: { code: 0, data: { total, list: list.map((edu_id) => ({ edu_id, type: 4, sort_id: 3, title: `课程${edu_id}` })) } },
    })
  })
  await openAt(page, '/pages/index/courseAll/courseAll?id=3', '全部课程')
  await expect(top(page).getByText('课程1', { exact: true })).toBeVisible()
  expect(asked()).toBe(1)
  const { seen, most } = await top(page)
    .locator('main')
    .evaluate(async (main, total) => {
      const seen = new Set<string>()
      let most = 0
      /** Rows that are still to be drawn leave a box of their height. */
      const isWaiting = () =>
        [...main.querySelectorAll('[style*=height]')].some((box) => {
          const { top, bottom } = box.getBoundingClientRect()
          return top < innerHeight && bottom > 0
        })
      while (!seen.has(`课程${total}`)) {
        for (const { textContent } of main.querySelectorAll('article h2')) seen.add(textContent!.trim())
        most = Math.max(most, document.querySelectorAll('*').length)
        main.scrollBy(0, 400)
        do await new Promise(requestAnimationFrame)
        while (isWaiting())
      }
      return { seen: seen.size, most }
    }, total)
  expect(seen).toBe(total)
  expect(most).toBeLessThan(1500)
})

test('a snap-up offer is bought from its course list, by a user who is signed in', async ({ page }) => {
  const offer = '/pages/index/courseAll/courseAll?id=3&pageType=snapUp&issue_id=31&youhuigou_id=1'
  await openAt(page, offer, '全部课程')
  await expect(page.getByText(/^优惠倒计时:3[34] : \d\d : \d\d，仅剩\d+个名额$/)).toBeVisible()
  await top(page).getByRole('button', { name: '立即抢购' }).click()
  await expect(page).toHaveURL(/pages\/other\/login\/login/)

  await signIn(page, '13000000022')
  await page.goto('./?again')
  await openAt(page, offer, '全部课程')
  await top(page).getByRole('button', { name: '立即抢购' }).click()
  await expect(page).toHaveURL(/order\?.*goods_type=4/)
})

test.describe('a new phone', () => {
  test.use({ isNewPhone: true })

  test('who has read the agreement by its link is asked before the home tab loads', async ({ page }) => {
    await openAt(page, '/pages/my/establish/useragreement', '用户协议')
    await top(page).getByRole('button', { name: '返回' }).click()
    await page.getByRole('button', { name: '同意', exact: true }).click()
    await expect(heading(page)).toBeHidden()
  })
})
