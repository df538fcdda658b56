import { expect, test } from '@playwright/test'

test.use({ viewport: { width: 375, height: 2600 } }) // rows far from the screen aren't drawn

test('a row is taken out once the service knows that nobody wants it, and stays when the request fails', async ({ page }) => {
  await page.goto('./#/pages/parts/find/find')
  const rows = page.getByRole('article')
  await expect(rows).toHaveCount(12)
  const row = rows.filter({ hasText: '货币基金和活期存款' })
  const close = row.getByRole('button', { name: '不感兴趣' })

  await page.route('**/faxian/unlike', (route) => route.fulfill({ json: { code: 1, msg: '' } }), { times: 1 })
  const refused = page.waitForResponse('**/faxian/unlike')
  await close.click()
  await refused
  await expect(rows).toHaveCount(12)
  await close.click()
  await expect(page.getByText('将减少次内容推荐')).toBeVisible()
  await expect(rows).toHaveCount(11)
  await expect(row).toHaveCount(0)
})

test("a course's question tells its page who the teacher is, and the list which row was opened", async ({ page }) => {
  await page.goto('./#/pages/parts/find/find')
  await page.getByText('基金经理换人了').click()
  await expect(page).toHaveURL(/askDetail\?id=\d+&teacher=7$/)
  await expect(page.locator('output')).toHaveText('11')
})
