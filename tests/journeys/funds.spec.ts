import type { Page } from '@playwright/test'
import { expect, heading, openAt, test, top } from './app'

const fundPage = '/pages/money/details/fund'
const title = '汀岸成长混合098126.OF'
const card = (page: Page, name: string) => top(page).locator('section.card', { has: page.getByRole('heading', { name, exact: true }) })

test('benchmarks and report periods share one sheet, which keeps the marked place and closes by back', async ({ page }) => {
  await openAt(page, fundPage, title)
  const sheet = page.getByRole('dialog')
  await top(page).getByRole('button', { name: '切换基准' }).first().click()
  await expect(sheet.getByRole('heading')).toHaveText('切换基准')
  await expect(sheet.locator('[aria-pressed]')).toHaveCount(7)
  await expect(sheet.locator('[aria-pressed=true]')).toHaveCount(0)
  await sheet.getByRole('button', { name: '创业板指' }).click()
  await page.goBack()
  await expect(sheet).toBeHidden()
  await expect(heading(page)).toHaveText(title)
  await top(page).getByRole('button', { name: '2021三季报' }).click()
  await expect(sheet.locator('[aria-pressed]')).toHaveCount(12)
  await expect(sheet.locator('[aria-pressed=true]')).toHaveText('2021一季报')
  await expect(sheet.getByRole('heading')).toHaveCount(0)
  await sheet.getByRole('button', { name: '关闭' }).click()
  await expect(top(page).getByRole('button', { name: '2021三季报' })).toBeVisible()
})

test('the latest net value of the list is the one at the top, and its table comes with its tab', async ({ page }) => {
  await openAt(page, fundPage, title)
  const ranking = top(page).locator('section.card', { has: page.getByRole('tab', { name: '历史净值' }) })
  await ranking.scrollIntoViewIfNeeded() // rows far from the screen wait
  await expect(ranking.getByRole('row').nth(1)).toContainText('近1周')
  await ranking.getByRole('tab', { name: '历史净值' }).click()
  await expect(ranking.getByRole('row').nth(1)).toContainText('2.4186')
  await expect(ranking.getByText('展示更多')).toBeVisible()
  await expect(top(page).getByText('净值(11-19)').locator('..')).toContainText('2.4186')
})

test('the awards open to their full length and close again', async ({ page }) => {
  await openAt(page, fundPage, title)
  const awards = card(page, '获奖记录')
  await awards.scrollIntoViewIfNeeded() // rows far from the screen wait
  await expect(awards.getByRole('row')).toHaveCount(5)
  await awards.getByRole('button', { name: '展示更多' }).click()
  await expect(awards.getByRole('row')).toHaveCount(6)
  await awards.getByRole('button', { name: '收起更多' }).click()
  await expect(awards.getByRole('row')).toHaveCount(5)
})

test('every way from a fund leads back to the same choices', async ({ page }) => {
  await openAt(page, fundPage, title)
  await top(page).getByRole('tab', { name: '历史净值' }).click()
  await top(page)
    .getByRole('button', { name: /^基金亮点/ })
    .click()
  for (const [name, next] of [
    ['基金档案', '基金档案'],
    ['基金对比', 'Quorrel基金对比'],
    ['经理对比', 'Quorrel经理对比'],
    ['查看全部', '基金经理'],
    ['查看详细规则', '基金交易详细规则'],
  ] as const) {
    await top(page).getByRole('button', { name, exact: true }).click()
    await expect(heading(page)).toHaveText(next)
    await page.goBack()
    await expect(heading(page)).toHaveText(title)
  }
  await expect(top(page).getByRole('tab', { name: '历史净值' })).toHaveAttribute('aria-selected', 'true')
  await expect(top(page).getByRole('heading', { name: '经理亮点' })).toBeVisible()
})
