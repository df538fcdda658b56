import type { Page } from '@playwright/test'
import { countRequests, expect, openAt, press, pullDown, register, signInHere, test, top } from './app'

const tab = '/pages/tabbar/wealth/wealth'
const channel = (page: Page, name: string) => top(page).getByRole('tab', { name, exact: true })
const card = (page: Page, title: string) => top(page).locator('section', { has: page.getByRole('heading', { name: title, exact: true }) })
const rows = (page: Page, title: string) =>
  card(page, title)
    .getByRole('button')
    .filter({ has: page.locator('img') })

test('a task of the points mall leads to the videos, whatever was open, and once the channels are there', async ({ page }) => {
  await register(page)
  await page.route('**/system/vantelChannel', (route) => route.abort(), { times: 1 })
  await openAt(page, tab)
  await expect(top(page).getByText('观看 · ')).toHaveCount(10)
  await expect(top(page).getByRole('tab')).toHaveCount(0)

  const openTask = async () => {
    await openAt(page, '/pages/my/pointsMall/pointsMall?id=5')
    await expect(page).toHaveURL(new RegExp(tab))
    await expect(channel(page, '视频')).toHaveAttribute('aria-selected', 'true')
  }
  await openTask()
  await channel(page, '俱乐部').click()
  await expect(top(page).getByText('更多项目库')).toBeVisible()
  await openTask()
  await top(page).getByText('保单整理课').click()
  await expect(page).toHaveURL(/wealth\/details\/videoDetail\/videoDetail\?id=159&type=3/)
})

test('the library pages to its end, and each category begins at its own first page', async ({ page }) => {
  await openAt(page, tab)
  await channel(page, '俱乐部').click()
  const library = card(page, '更多项目库')
  await top(page).getByRole('button', { name: '更多项目' }).first().click()
  await expect(channel(page, '全部')).toBeInViewport()
  await expect(async () => {
    await library.getByRole('paragraph').last().scrollIntoViewIfNeeded()
    await expect(library).toContainText('已经到底了', { timeout: 100 })
  }).toPass()
  for (const [category, text] of [
    ['同城活动', '暂无内容'],
    ['家庭理财', '已经到底了'],
  ] as const) {
    await channel(page, category).click()
    await expect(library).toContainText(text)
  }
  await expect(library.getByText('唐小满的家庭账本俱乐部')).toBeInViewport()

  await channel(page, '同城活动').click()
  for (const name of ['视频', '俱乐部']) await channel(page, name).click()
  await expect(channel(page, '同城活动')).toBeInViewport({ ratio: 1 })
})

test('after a cut connection a pull brings every section of the clubs', async ({ page }) => {
  await openAt(page, tab)
  const paths = /edudata\/project|goodFaxian/
  await page.route(paths, (route) => route.abort())
  await channel(page, '俱乐部').click()
  await expect(top(page).getByRole('button', { name: '加载失败，点击重试' }).first()).toBeVisible()
  await page.unroute(paths)
  await pullDown(page)
  await expect(top(page).getByRole('img', { name: '红笔财报俱乐部' })).toBeVisible()
  await expect(rows(page, '你可能感兴趣')).toHaveCount(3)
  await expect(card(page, '精华主题').getByRole('article')).toHaveCount(4)
  await expect(rows(page, '更多项目库')).not.toHaveCount(0)
  await expect(channel(page, '家庭理财')).toHaveCount(1)
})

test('who joins a club finds others offered in its place, and a guest signs in to found one', async ({ page }) => {
  await openAt(page, tab)
  await channel(page, '俱乐部').click()
  await press(page, '申请创建项目')
  await signInHere(page, '13000000049')
  await expect(channel(page, '俱乐部')).toHaveAttribute('aria-selected', 'true')
  const club = rows(page, '你可能感兴趣').filter({ hasText: '睡前一页书' })
  await expect(club).toContainText('成员2907')
  await club.click()
  await press(page, '免费领取')
  await page.getByRole('dialog').getByRole('button', { name: '关闭' }).click()
  await press(page, '返回')
  await expect(club).toBeVisible()
  await top(page)
    .locator('main')
    .evaluate((main) => main.scrollTo(0, 0))
  await pullDown(page)
  await expect(club).toHaveCount(0)
  await expect(rows(page, '你可能感兴趣')).toHaveCount(3)
})

test('people are asked for once each time that the tab is shown', async ({ page }) => {
  const asked = countRequests(page, '/Faxiandata/peopleChannel')
  await openAt(page, tab)
  for (const name of ['人脉', '视频', '人脉']) await channel(page, name).click()
  await expect(top(page).getByText('林舟读基金')).toBeVisible()
  expect(asked()).toBe(1)
  await press(page, '搜索')
  await expect(page).toHaveURL(/search/)
  await page.goBack()
  await expect(channel(page, '人脉')).toHaveAttribute('aria-selected', 'true')
  await expect.poll(asked).toBe(2)
})

test('a thousand clubs leave the page light', async ({ page }) => {
  await page.route('**/edudata/project', async (route) => {
    const response = await route.fetch()
    const { data, ...reply } = await response.json()
    const list = Array.from({ length: 1000 }, (_, i) => ({ ...data.list[0], edu_id: i + 1, title: `俱乐部${i + 1}` }))
    await route.fulfill({ json: { ...reply, data: { list } } })
  })
  await openAt(page, tab)
  await channel(page, '俱乐部').click()
  await expect(rows(page, '你可能感兴趣')).toHaveCount(3)
  await expect(rows(page, '更多项目库')).not.toHaveCount(0)
  expect(await page.locator('*').count()).toBeLessThan(1500)
})
