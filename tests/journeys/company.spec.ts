import type { Locator, Page } from '@playwright/test'
import { expect, heading, openAt, press, test, toast, top, touchScreen } from './app'

/** Puts a finger on the middle of something and moves it from there. */
async function drag(page: Page, from: Locator, { across = 0, down = 0 }, parts = 8): Promise<void> {
  const { x, y, width, height } = (await from.boundingBox())!
  const touch = await touchScreen(page)
  for (let i = 0; i <= parts; i++) await touch({ x: x + width / 2 + (across * i) / parts, y: y + height / 2 + (down * i) / parts })
  await touch()
}
const confirm = (page: Page) => page.getByRole('alertdialog').getByRole('button', { name: '确认' }).click()

test('the head and both tables of the statements move as one sheet, and nobody can drag the head', async ({ page }) => {
  await openAt(page, '/pages/money/shares/threeTables', '海灯光电302917')
  const sheet = top(page).getByRole('region', { name: '关键指标' })
  const compare = sheet.getByRole('checkbox', { name: '同比' })
  const first = sheet.getByRole('columnheader', { name: '2021三季报' })
  const amounts = sheet.getByRole('cell', { name: '8.92亿' })

  await drag(page, first, { across: -150 })
  await expect(first).toBeInViewport({ ratio: 0.9 })
  // A busy machine may lose a drag.
  await expect(async () => {
    await drag(page, amounts.last(), { across: -150 })
    for (const each of [first, amounts.first(), amounts.last()]) await expect(each).not.toBeInViewport({ timeout: 1000 })
  }).toPass()
  await expect(sheet.getByRole('rowheader', { name: '扣非净利润', exact: true }).first()).toBeInViewport({ ratio: 0.9 })

  await compare.click()
  await expect(first).toBeInViewport({ ratio: 0.9 })
  await sheet.getByRole('button', { name: '同比增长率' }).first().click()
  await page.getByRole('dialog').getByRole('button', { name: '销售百分比' }).click()
  await compare.click()
  await compare.click()
  await expect(sheet.getByRole('button', { name: '销售百分比' })).toHaveCount(6)
})

test('a tab opens at its top, however far down the last one was read', async ({ page }) => {
  await page.setViewportSize({ width: 375, height: 500 })
  await openAt(page, '/pages/money/shares/archives', '公司资料')
  await press(page, '展开')
  await top(page).getByRole('tab', { name: '高管介绍' }).click()
  await expect.poll(() => top(page).evaluate((frame) => frame.querySelector('main')!.scrollTop)).toBe(0)
})

test('what was opened in the file of a company stays open behind another tab, and its business starts anew', async ({ page }) => {
  await openAt(page, '/pages/money/shares/archives', '公司资料')
  const tab = (name: string) => top(page).getByRole('tab', { name })
  await press(page, '展开')
  await tab('高管介绍').click()
  const rows = top(page).getByRole('button', { name: /^骆屿|^沈灯明/ })
  await top(page).getByRole('button', { name: '展示更多' }).first().click()
  await rows.filter({ hasText: '监事' }).click()
  for (const name of ['收起更多', '展示更多']) await top(page).getByRole('button', { name }).first().click()
  await expect(top(page).getByText('高级技师')).toBeVisible()
  await tab('经营分析').click()
  await tab('地区').click()
  await tab('概况').click()
  await expect(top(page).getByRole('button', { name: '收起', exact: true })).toBeVisible()
  await tab('经营分析').click()
  await expect(tab('产品')).toHaveAttribute('aria-selected', 'true')
})

test('a flick offers to delete a warning until another is touched', async ({ page }) => {
  await openAt(page, '/pages/money/shares/warning/set', '设置预警')
  const row = (name: string) => top(page).getByRole('listitem').filter({ hasText: name })
  const button = (name: string) => row(name).getByRole('button', { name: '删除' })
  await drag(page, row('金叉1'), { across: -60 }, 2)
  await expect(button('金叉1')).toBeInViewport({ ratio: 0.9 })
  await row('金叉2').tap({ position: { x: 40, y: 20 } })
  await expect(button('金叉1')).not.toBeInViewport()
  await drag(page, row('金叉2'), { across: -60 }, 2)
  await button('金叉2').tap()
  await confirm(page)
  await expect(top(page).getByRole('listitem')).toHaveText([/金叉1/])
})

test('of all warnings exactly those that are marked go, also where the mark itself was tapped', async ({ page }) => {
  await openAt(page, '/pages/money/shares/warning/whole', '设置预警')
  await press(page, '管理')
  await press(page, '删除')
  await expect(toast(page)).toHaveText('请选择删除项')
  const stocks = top(page).getByRole('checkbox', { name: /海灯光电/ })
  const all = top(page).getByRole('checkbox', { name: '全选' })
  for (const stock of await stocks.all()) await stock.locator('svg').click()
  await expect(all).toBeChecked()
  await stocks.nth(2).click()
  await expect(all).not.toBeChecked()
  await press(page, '删除')
  await confirm(page)
  await expect(top(page).getByText(/^MACD/)).toHaveText([/金叉3/])
  await press(page, '管理')
  await all.click()
  await press(page, '删除')
  await confirm(page)
  await expect(top(page).getByText('暂无数据')).toBeVisible()
  await expect(top(page).getByRole('button', { name: '管理' })).toBeVisible()
})

test('a group of the watch list is dragged to the top while the page stays, and a new opening has the samples', async ({ page }) => {
  await openAt(page, '/pages/tabbar/money/money', '服务')
  const open = async () => {
    await top(page)
      .getByRole('button', { name: /自选股分组/ })
      .click()
    await expect(heading(page)).toHaveText('自选股分组管理')
  }
  await open()
  const rows = top(page).getByRole('listitem')
  const answer = async (name: string) => {
    await page.getByPlaceholder('请输入分组名称').fill(name)
    await confirm(page)
  }
  for (const name of ['', '白马', '红利']) {
    await press(page, '新建自选分组')
    await answer(name)
  }
  await press(page, '删除自选股2')
  await confirm(page)
  await expect(rows).toHaveText(['自选股1', '自选股3', '自选股4', '白马', '红利'])
  const { height } = (await rows.first().boundingBox())!
  const handle = rows.last().locator('svg').last()
  await drag(page, handle, { down: -0.3 * height })
  await expect(rows.last()).toHaveText('红利')
  await drag(page, handle, { down: -6 * height })
  await expect(rows).toHaveText(['红利', '自选股1', '自选股3', '自选股4', '白马'])
  await press(page, '修改红利')
  await answer('分红')
  await expect(rows.first()).toHaveText('分红')
  await press(page, '返回')
  await expect(heading(page)).toHaveText('服务')
  await open()
  await expect(rows).toHaveText(['自选股1', '自选股2', '自选股3', '自选股4'])
})

test('a condition keeps its figure while another is looked at', async ({ page }) => {
  await openAt(page, '/pages/money/shares/warning/add', '新建预警')
  await top(page).getByPlaceholder('请输入股价涨到数值').fill('28.5')
  await press(page, '日成交额超')
  await expect(top(page).getByPlaceholder('请输入日成交额超数值')).toHaveValue('')
  await press(page, '股价涨到')
  await expect(top(page).getByRole('textbox')).toHaveValue('28.5')
})
