import type { Page } from '@playwright/test'
import { expect, heading, hold, notice, press, test, toast, top, touchScreen } from '../journeys/app'

const rows = (page: Page) => top(page).getByRole('row')
const firstRow = (page: Page) => rows(page).nth(1)
const area = (page: Page) => top(page).locator('[data-scroller]')
const choose = async (page: Page, from: string, to: string) => {
  await press(page, from)
  await top(page).getByRole('listitem').getByRole('button', { name: to, exact: true }).click()
}
const sort = (page: Page, name: string, way: 'up' | 'down') =>
  top(page)
    .getByRole('button', { name, exact: true })
    .click({ position: { x: 20, y: way === 'up' ? 4 : 30 } })
const toEnd = (page: Page) =>
  area(page).evaluate((element) => {
    element.scrollTo(element.scrollLeft, element.scrollHeight)
    element.closest('main')!.scrollTo(0, element.scrollHeight)
  })
/** Scrolls on until this is to be seen. */
async function scrollTo(page: Page, text: string): Promise<void> {
  await expect(async () => {
    await toEnd(page)
    await expect(area(page).getByText(text)).toBeInViewport({ timeout: 300 })
  }).toPass()
}
const openTab = async (page: Page, name: string) => {
  await page.goto('./#/pages/parts/quotations/quotations')
  await top(page).getByRole('tab', { name, exact: true }).click()
  await expect(firstRow(page)).toBeVisible()
}

test('bonds are sorted and screened by the service; only the first list has conditions, and a row opens its bond', async ({ page }) => {
  await openTab(page, '可转债')
  const price = async () => Number(await firstRow(page).getByRole('cell').nth(1).locator('p').first().textContent())
  await sort(page, '现价', 'up')
  await expect.poll(price).toBeLessThan(101)
  await sort(page, '现价', 'down')
  await expect.poll(price).toBeGreaterThan(200)

  await press(page, '筛选')
  await expect(heading(page)).toHaveText('可转债筛选')
  await top(page).getByRole('checkbox', { name: '沪主板' }).click()
  await top(page).getByRole('textbox', { name: '价格区间最低' }).fill('100')
  await top(page).getByRole('textbox', { name: '价格区间最高' }).fill('110')
  await press(page, '筛选')
  await expect.poll(price).toBeLessThanOrEqual(110)
  const average = () => top(page).getByText('平均价格').locator('b').textContent()
  expect(Number(await average())).toBeLessThan(110)

  const request = page.waitForRequest('**/licai/waitPublishCbond')
  await choose(page, '可转债', '待发转债')
  expect((await request).postData()).not.toContain('market')
  await expect(top(page).getByRole('button', { name: '筛选' })).toHaveCount(0)
  await choose(page, '待发转债', '可转债')
  await expect(top(page).getByRole('button', { name: '筛选' })).toBeVisible()
  await expect.poll(price).toBeLessThanOrEqual(110)

  const name = (await firstRow(page).locator('p').first().textContent())!
  await firstRow(page).getByRole('button', { name: '提醒' }).click()
  await expect(page).toHaveURL(/remind\/convertibleBond$/)
  await page.goBack()
  await firstRow(page).getByRole('cell').first().click()
  await expect(page).toHaveURL(/details\/convertibleBond\?id=/)
  await expect(top(page)).toContainText(name)
})

test('a lost page comes with a tap, and a late answer to an older order is dropped', async ({ page }) => {
  await openTab(page, '封闭基金')
  await choose(page, '封闭股基', '封闭债基')
  await page.route('**/licai/closeStockFund', (route) =>
    route.request().postData()!.includes('page=3') ? route.abort() : route.continue(),
  )
  await scrollTo(page, '加载失败，点击重试')
  await page.unroute('**/licai/closeStockFund')
  await press(page, '加载失败，点击重试')
  await scrollTo(page, '已经到底了')

  const answerLate = await hold(page, '**/licai/closeStockFund', 'ths_open_price_fund+asc')
  await sort(page, '现价', 'up')
  await sort(page, '当日净值', 'down')
  const first = await firstRow(page).textContent()
  answerLate()
  await expect(firstRow(page)).toHaveText(first!)
})

test('what is for members is offered once, and the list goes on when the user comes back as one', async ({ page }) => {
  await openTab(page, '新股')
  await choose(page, '新股申购', '次新股')
  await scrollTo(page, '已经到底了')
  const offer = notice(page)
  await expect(offer).toContainText('VIP专项功能')
  await offer.getByRole('button', { name: '确认' }).click()
  await expect(page).toHaveURL(/member\/member$/)
  await page.route('**/licai/beforeNewStock', (route) =>
    route.fulfill({ json: { code: 0, data: { list: [{ ths_stock_short_name_stock: '第二页' }] } } }),
  )
  await page.goBack()
  await scrollTo(page, '第二页')
  await expect(offer).toHaveCount(0)
})

test('a row stays on the watch list until its table is pulled down', async ({ page }) => {
  await openTab(page, '封闭基金')
  await choose(page, '封闭股基', '封闭债基')
  const mark = firstRow(page).getByRole('button', { name: '自选' })
  await mark.click()
  await expect(toast(page)).toHaveText('添加成功')
  await scrollTo(page, '已经到底了')
  await area(page).evaluate((element) => element.scrollTo(element.scrollLeft, 0))
  await expect(mark).toHaveAttribute('aria-pressed', 'true')
  await top(page)
    .locator('main')
    .evaluate((main) => main.scrollTo(0, 0))
  const touch = await touchScreen(page)
  for (const y of [400, 500, 600, 700]) await touch({ x: 200, y })
  await touch()
  await expect(top(page).getByRole('button', { name: '封闭股基' })).toBeVisible()
})

test('a thousand bonds keep few elements on the page', async ({ page }) => {
  await page.route('**/licai/cbondList', async (route) => {
    const { data } = await (await route.fetch()).json()
    const list = Array.from({ length: 1000 }, (_, i) => ({ ...data.list[i % 20], code: i }))
    await route.fulfill({ json: { code: 0, data: { list, total: 1000 } } })
  })
  await openTab(page, '可转债')
  const most = await area(page).evaluate(async (element) => {
    let count = 0
    for (let step = 1; step <= 60; step++) {
      element.scrollTo(step * 60, step * 300)
      await new Promise(requestAnimationFrame)
      count = Math.max(count, element.querySelectorAll('*').length)
    }
    return count
  })
  expect(most).toBeLessThanOrEqual(1500)
})
