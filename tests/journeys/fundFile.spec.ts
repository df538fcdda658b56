import { expect, openAt, test, top } from './app'

test('the file of a fund keeps what was chosen in it behind another tab, and counts its dividends', async ({ page }) => {
  await openAt(page, '/pages/money/fund/archives', '基金档案')
  const tab = (name: string) => top(page).getByRole('tab', { name })
  const table = (title: string) => top(page).locator('section', { hasText: title }).getByRole('row')
  await tab('近3年').click()
  await tab('公告').click()
  await expect(top(page).getByText('2021年第3季度报告')).toBeVisible()
  await expect(tab('近3年')).toBeHidden()
  await tab('分红配送').click()
  await expect(top(page).getByText('该基金历史分红共3次，拆分6')).toBeVisible()
  await expect(table('派息日')).toHaveCount(1 + 3)
  await expect(table('拆分日')).toHaveCount(1 + 6)
  await tab('资产配置').click()
  await expect(top(page).getByRole('img', { name: '股票 86.2' })).toBeVisible()
  await tab('概况').click()
  await expect(tab('近3年')).toHaveAttribute('aria-selected', 'true')
})
