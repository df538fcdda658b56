import { expect, openAt, press, test, top } from './app'

const address = '/pages/wealth/IndexTrafficLight/IndexTrafficLight'

test('the last ratings stand there without a connection, and broken ones do no harm', async ({ page }) => {
  await page.addInitScript(() => localStorage.getItem('IndexRanking') ?? localStorage.setItem('IndexRanking', '[{"codes"'))
  await openAt(page, address, 'Korvani指数红绿灯')
  const rows = top(page).getByRole('row')
  await expect(rows.nth(1)).toContainText('偏低')
  const first = await rows.nth(1).textContent()

  await page.route('**/licai/zhishuRedGreen', (route) => route.abort())
  await page.reload()
  await expect(rows.nth(1)).toHaveText(first!)
  await top(page).getByRole('tab', { name: '策略' }).click()
  await expect(rows.nth(1)).toContainText('策略指数')
  await press(page, '估值解读')
  await expect(top(page)).toContainText('什么是指数红绿灯')
})

test('the first visit without a connection offers another try', async ({ page }) => {
  await page.route('**/licai/zhishuRedGreen', (route) => route.abort(), { times: 1 })
  await openAt(page, address, 'Korvani指数红绿灯')
  await press(page, '加载失败，点击重试')
  await expect(top(page).getByRole('cell').first()).toContainText('住宅开发')
})
