import { expect, test, type Page } from '@playwright/test'
import { heading, top } from '../journeys/app'

const tab = (page: Page, name: string) => top(page).getByRole('tab', { name, exact: true })
async function openSection(page: Page, name: string): Promise<void> {
  await page.goto('./#/pages/parts/quotations/quotations')
  await expect(heading(page)).toHaveText('行情频道')
  await tab(page, name).click()
}

test('a tap on the smallest column opens the distribution, and one between two columns nothing', async ({ page }) => {
  await openSection(page, '股票')
  const chart = top(page).getByRole('button', { name: '查看详情' })
  await chart.scrollIntoViewIfNeeded()
  const { x, y, width } = (await chart.boundingBox())!
  const step = width / 11
  await page.touchscreen.tap(x + step / 2, y + 50)
  await expect(heading(page)).toHaveText('涨跌分布')
  await page.goBack()
  await expect(heading(page)).toHaveText('行情频道')
  await page.touchscreen.tap(x + step, y + 50)
  await tab(page, '概念').click()
  await expect(tab(page, '概念')).toHaveAttribute('aria-selected', 'true')
})

test('the chosen market closes the choice, also when it is chosen again, and is marked in it', async ({ page }) => {
  await openSection(page, '自选')
  const choice = page.getByRole('dialog', { name: '市场' })
  for (const marked of ['股票', '基金']) {
    await top(page).getByRole('button', { name: '市场' }).click()
    await expect(choice.getByRole('tab', { selected: true })).toHaveText(marked)
    await choice.getByRole('tab', { name: '基金' }).click()
    await expect(choice).toBeHidden()
  }
})

test('charts of the watch list move with their rows, and rows without a change come last', async ({ page }) => {
  await openSection(page, '自选')
  const rows = top(page).getByRole('row')
  const looks = () =>
    rows.evaluateAll((list) => list.slice(1).map((row) => [row.lastElementChild!.textContent, row.querySelector('g')!.style.color]))
  const before = await looks()
  await top(page)
    .getByRole('button', { name: '涨跌幅' })
    .click({ position: { x: 20, y: 30 } })
  const fallsFirst = ['-', '+', '--'].flatMap((start) => before.filter(([text]) => (text === '--' ? start === '--' : text![0] === start)))
  expect(fallsFirst).toHaveLength(8)
  await expect.poll(looks).toEqual(fallsFirst)
})
