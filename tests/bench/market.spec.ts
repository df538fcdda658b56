import { expect, test, type Page } from '@playwright/test'
import { touchScreen } from '../journeys/app'

test.describe('blocks', () => {
  test.beforeEach(async ({ page }) => {
    await page.goto('./#/pages/parts/market/market')
    await expect(page.getByRole('heading', { name: '行情' })).toBeVisible()
  })

  test('a list shows its first rows, and all of them only while it is open', async ({ page }) => {
    const rows = page.getByRole('table').getByRole('row')
    const toggle = page.getByRole('button', { name: /更多$/ })
    for (const [count, text] of [
      [1 + 4, '展示更多'],
      [1 + 7, '收起更多'],
      [1 + 4, '展示更多'],
    ] as const) {
      await expect(rows).toHaveCount(count)
      await expect(toggle).toHaveText(text)
      await toggle.click()
    }
  })

  test('notes open one box at a time, and run nothing that stands in them', async ({ page }) => {
    await page.getByRole('button', { name: '基金亮点 (2条)' }).click()
    await expect(page.getByText('管理8只基金，合计259.4亿元。')).toHaveCount(1)
    await expect(page.locator('.rich-text img')).toHaveCount(0)
    await expect(page).toHaveTitle('行情')
  })

  test('the last of five measures can be read and chosen', async ({ page }) => {
    const last = page.getByRole('tab', { name: '企业倍数' })
    await last.click()
    await expect(last).toHaveAttribute('aria-selected', 'true')
    await expect(last).toBeInViewport({ ratio: 1 })
  })
})

test.describe('a chart under a finger', () => {
  const card = (page: Page, name: string) => page.locator('section').filter({ hasText: name })
  async function drag(page: Page, name: string, across: number, down: number): Promise<void> {
    const { x, y, width } = (await card(page, name).getByRole('img').boundingBox())!
    const touch = await touchScreen(page)
    for (const part of [0, 0.25, 0.5, 0.75, 1]) await touch({ x: x + width * 0.6 + across * part, y: y + 60 + down * part })
    await touch()
  }

  test.beforeEach(async ({ page }) => {
    await page.goto('./#/pages/parts/charts/charts')
    await expect(page.getByRole('heading', { name: '图表' })).toBeVisible()
  })

  test('reads the nearest date, also after the finger has left, until something else is touched', async ({ page }) => {
    const chart = card(page, '估值')
    await drag(page, '估值', 200, 0)
    await expect(chart.getByText('2021-12-01')).toHaveCount(2)
    await expect(chart.getByText('16.6')).toBeVisible()
    await drag(page, '估值', -300, 0)
    await expect(chart.getByText('2021-03-01')).toHaveCount(2)
    await page.getByRole('heading', { name: '图表' }).tap()
    await expect(chart.getByText('2021-03-01')).toHaveCount(1)
  })

  test('lets the page scroll, but for one that asks it to stay', async ({ page }) => {
    const top = () => page.locator('main').evaluate((element) => element.scrollTop)
    await drag(page, '一年', 0, -50)
    await expect(card(page, '一年').getByText('溢价率')).toBeVisible()
    expect(await top()).toBe(0)
    await drag(page, '估值', 0, -50)
    await expect.poll(top).toBeGreaterThan(20)
    await expect(card(page, '估值').getByText('高值')).toBeHidden()
  })
})

test.describe('cards with charts', () => {
  const card = (page: Page, name: string) => page.locator('section').filter({ hasText: name })

  test.beforeEach(async ({ page }) => {
    await page.goto('./#/pages/parts/blocks/blocks')
    await expect(page.getByRole('heading', { name: '图表卡片' })).toBeVisible()
  })

  test('each tab has its own chart, with its own unit', async ({ page }) => {
    const bond = card(page, '转股溢价率')
    await expect(bond.getByText('35%')).toBeVisible()
    await bond.getByRole('tab', { name: '剩余份额' }).click()
    await expect(bond.getByRole('img', { name: /^剩余份额：2021-03-01 7.4亿元/ })).toBeVisible()
    await expect(bond.getByText('%')).toHaveCount(0)
  })

  test('a range is kept until another is confirmed, and what explains nothing is no button', async ({ page }) => {
    const valuation = card(page, '估值水平')
    await valuation.getByRole('button', { name: '最近10年' }).click()
    await page.getByRole('button', { name: '确定' }).click()
    await page.getByRole('button', { name: '5年', exact: true }).click()
    await page.getByRole('button', { name: '确定' }).click()
    await expect(valuation.getByRole('button', { name: '最近5年' })).toBeVisible()
    await valuation.getByRole('button', { name: '估值水平说明' }).click()
    await expect(page.getByRole('dialog', { name: '估值与分位' })).toContainText('市盈率PE（TTM）')
    await page.getByRole('button', { name: '关闭' }).click()
    await card(page, '回报率').getByRole('button', { name: '切换对比' }).click()
    await expect(page.locator('output')).toHaveText('切换对比')
    await expect(card(page, '回报率').getByRole('button')).toHaveCount(1)
  })
})
