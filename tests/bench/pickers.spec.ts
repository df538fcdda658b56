import { expect, test, type Page } from '@playwright/test'
import { hold } from '../journeys/app'

const sheet = (page: Page) => page.getByRole('dialog')
const pick = (page: Page, text: string) => sheet(page).getByText(text, { exact: true }).click()
/** Turns a wheel and waits until it rests on the row. */
async function turn(page: Page, text: string): Promise<void> {
  const row = sheet(page).getByRole('option', { name: text, exact: true })
  await row.click()
  await expect(row).toHaveAttribute('aria-selected', 'true')
  await row.evaluate(async ({ parentElement: wheel }) => {
    for (let place = -1; place !== wheel!.scrollTop; await new Promise((done) => setTimeout(done, 150))) place = wheel!.scrollTop
  })
}

test.beforeEach(async ({ page }) => {
  await page.clock.setFixedTime(new Date(2024, 4, 20))
  await page.goto('./#/pages/parts/pickers/pickers')
})

test('the date wheels offer no day that does not exist or is still to come', async ({ page }) => {
  const result = page.locator('output')
  const days = sheet(page).getByRole('listbox').last().getByRole('option')
  await page.getByRole('button', { name: '日期' }).click()
  await turn(page, '2023年')
  await turn(page, '3月')
  for (const day of ['3日', '5日', '7日']) await turn(page, day)
  await pick(page, '确定')
  await expect(result).toHaveText('"2023-03-07"')

  await page.getByRole('button', { name: '日期' }).click()
  await expect(sheet(page).getByRole('option', { name: '7日', selected: true })).toBeInViewport()
  await turn(page, '2月')
  await expect(days).toHaveCount(28)
  await turn(page, '2024年') // the present year: back to January, and no further than today
  await expect(sheet(page).getByRole('option', { name: '1月', selected: true })).toBeInViewport()
  await expect(sheet(page).getByRole('option', { name: '6月' })).toHaveCount(0)
  await turn(page, '3月')
  await turn(page, '5月')
  await expect(days).toHaveCount(20)
})

test('what stands in the middle counts, also while the wheel still turns', async ({ page }) => {
  await page.getByRole('button', { name: '月份' }).click()
  const row = sheet(page).getByRole('option', { name: '3月', exact: true })
  await row.click()
  await expect(row).toHaveAttribute('aria-selected', 'true')
  await pick(page, '确定')
  await expect(page.locator('output')).toHaveText('"2024-03"')
})

test('the cities of one province never stand beside another', async ({ page }) => {
  const answer = await hold(page, '**/System/area', 'parent_id=130000')
  await page.getByRole('button', { name: '地区' }).click()
  await pick(page, '河北省')
  await pick(page, '确定') // nothing to choose yet: the sheet stays
  await pick(page, '山西省')
  await pick(page, '大同市')
  const late = page.waitForResponse('**/System/area')
  answer()
  await (await late).finished()
  await pick(page, '确定')
  await expect(page.locator('output')).toHaveText(
    JSON.stringify({ province: '山西省', province_id: 140000, city: '大同市', city_id: 140200 }),
  )
})

test('a profession is reported under its own names', async ({ page }) => {
  await page.getByRole('button', { name: '行业' }).click()
  await pick(page, '金融与财务')
  await pick(page, '基金')
  await pick(page, '确定')
  await expect(page.locator('output')).toHaveText(JSON.stringify({ one: '金融与财务', one_id: 2, two: '基金', two_id: 203 }))
})
