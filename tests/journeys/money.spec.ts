import { countRequests, expect, heading, openAt, press, test, top } from './app'

const row = (text: string) => ({ name: new RegExp(text) })

test('the way to a coming issue and back leaves each section as it was', async ({ page }) => {
  const asked = countRequests(page, '/licai/data')
  await openAt(page, '/pages/tabbar/money/money', '服务')
  await top(page).getByRole('button', row('新股新债')).click()
  await expect(heading(page)).toHaveText('新股新债')
  const section = (title: string) => top(page).locator('section', { has: page.getByRole('heading', { name: title, exact: true }) })
  const coming = section('即将发行')
  for (const [tab, name, code, fact] of [
    ['可转债', '云仓转债', '072941', '实际发行数量(万张)'],
    ['A股打新', '润微传感', '787415', '中签率'],
    ['港股打新', '玉衡医疗-B', '10337', '保荐人'],
  ] as const) {
    await coming.getByRole('tab', { name: tab }).click()
    await coming.getByRole('row', row(name)).click()
    await expect(heading(page)).toHaveText(`${name} ${code}`)
    await expect(top(page).getByText(fact)).toBeVisible()
    await press(page, '返回')
    await expect(heading(page)).toHaveText('新股新债')
    await expect(coming.getByRole('row', row(name))).toBeInViewport()
  }
  await expect(section('今日上市').getByRole('tab', { selected: true })).toHaveText('A股打新')
  await section('今日上市').getByRole('tab', { name: '港股打新' }).click()
  await expect(section('今日上市').getByText('暂无港股打新数据')).toBeVisible()
  await press(page, '返回')
  await expect(heading(page)).toHaveText('服务')
  expect(asked()).toBe(1)
})

test('what has not arrived can be asked for again, and no figure is made up meanwhile', async ({ page }) => {
  for (const path of ['data', 'newStockAndCbond', 'newStockAndCbondDetail'])
    await page.route(`**/licai/${path}`, (route) => route.abort(), { times: 1 })
  await openAt(page, '/pages/tabbar/money/money', '服务')
  await press(page, '重试')
  await top(page).getByRole('button', row('新股新债')).click()
  await expect(heading(page)).toHaveText('新股新债')
  await expect(top(page).getByRole('definition')).toHaveText(['--', '--', '--'])
  await top(page).getByRole('button', { name: '加载失败，点击重试' }).first().click()
  await expect(top(page).getByRole('definition')).toHaveText(['2', '2', '1'])
  await top(page).getByRole('row', row('听澜声学')).click()
  await press(page, '重试')
  await expect(heading(page)).toHaveText('听澜声学 302903')
})
