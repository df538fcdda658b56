import { expect, test } from '@playwright/test'
import { standIn } from './hostedPlayer'

test('two players wait for the same script, and one that failed is loaded again', async ({ page }) => {
  let requests = 0
  await page.route('https://player.example/*', (route) => {
    requests++
    if (requests === 1) return route.abort()
    return route.fulfill({ contentType: 'text/javascript', headers: { 'Access-Control-Allow-Origin': '*' }, body: standIn })
  })
  await page.goto('./#/pages/parts/hosted/hosted')
  const add = () => page.getByRole('button', { name: '加一个' }).click()
  const failed = page.waitForEvent('requestfailed')
  await add()
  await failed
  await add()
  await add()
  await expect(page.locator('video[data-file="1"]')).toHaveCount(2)
  expect(requests).toBe(3) // the failed one, then each script once
  await page.getByRole('button', { name: '下一个' }).click()
  await expect(page.locator('video[data-file="2"]')).toHaveCount(3)
  await page.locator('video').first().dispatchEvent('ended')
  await expect(page.locator('output')).toHaveText('1')
})
