import { expect, test } from '@playwright/test'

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
