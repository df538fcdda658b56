import type { Page } from '@playwright/test'
import { expect, heading, notice, openAt, press, signInHere, test, top } from './app'

const tab = (page: Page, name: string) => top(page).getByRole('tab', { name })
const rows = (page: Page) => top(page).getByRole('row')
/** The upper half of a header cell puts the largest first. */
const sortUp = (page: Page, name: string) =>
  top(page)
    .getByRole('button', { name, exact: true })
    .click({ position: { x: 20, y: 4 } })

test('a row of the calendar leads to the details of the open kind, and shares of Hong Kong have notes of their own', async ({ page }) => {
  await openAt(page, '/pages/tabbar/money/money', '服务')
  await top(page)
    .getByRole('button', { name: /^新股日历/ })
    .click()
  for (const [kind, type, note] of [
    ['新股申购', '1', '连续涨停天数。创业板注册制和科创板个股无连续涨停。'],
    ['新债申购', '2', '连续涨停天数。创业板注册制和科创板个股无连续涨停。'],
    ['港股申购', '港股', '连续涨停天数。'],
  ] as const) {
    await expect(heading(page)).toHaveText('新股日历')
    await tab(page, kind).click()
    await press(page, '连续涨停日')
    await expect(notice(page)).toContainText(new RegExp(`${note}我知道了$`))
    await notice(page).getByRole('button').click()
    await rows(page).last().click()
    await expect.poll(() => decodeURI(page.url())).toContain(`/newShares/details?type=${type}`)
    await page.goBack()
  }
  await expect(top(page).getByText('已经到底了')).toBeVisible()
})

test('rows without a key stay as they were sorted when the sort is cleared; rows with one go back to their places', async ({ page }) => {
  const names = () => rows(page).evaluateAll((list) => list.slice(1).map((row) => row.querySelector('p')!.textContent))
  for (const [path, title, column, returns] of [
    ['hot', '热门板块', '涨幅', false],
    ['hushengang', '沪深港通', '净流向', true],
  ] as const) {
    await openAt(page, `/pages/money/shares/${path}`, title)
    const before = await names()
    await sortUp(page, column)
    const sorted = await names()
    expect(sorted).not.toEqual(before)
    await sortUp(page, column)
    await expect.poll(names).toEqual(returns ? before : sorted)
  }
  await openAt(page, '/pages/money/shares/hot', '热门板块')
  await sortUp(page, '涨幅')
  const sorted = await names()
  await sortUp(page, '领涨股')
  await expect.poll(names).toEqual(sorted)
})

test('a guest ticks what he looks for, and gets to his strategies once he has signed in', async ({ page }) => {
  await openAt(page, '/pages/money/smartSelect/select', '智能选基')
  const ticked = top(page).getByRole('checkbox', { checked: true })
  await top(page).getByRole('checkbox', { name: '从业年限' }).click()
  await top(page).getByRole('checkbox', { name: '最大回撤' }).last().click()
  await press(page, '从业年限说明')
  const about = page.getByRole('dialog', { name: '基金亮点' })
  await about.getByRole('button', { name: '关闭' }).click()
  await expect(about).toBeHidden()
  await tab(page, '场外基金').click()
  await expect(ticked).toHaveCount(2)

  await press(page, '查看107只相关基金')
  await press(page, '全部条件')
  const conditions = page.getByRole('dialog', { name: '已选条件' })
  await conditions.getByRole('button', { name: '加入自选' }).click()
  await signInHere(page, '13000000051')
  await conditions.getByRole('button', { name: '保存该策略' }).click()
  await page.getByPlaceholder('最多8个汉字16个字符').fill('长期持有')
  await notice(page).getByRole('button', { name: '确认' }).click()
  await expect(notice(page)).toBeHidden()
  await conditions.getByRole('button', { name: '加入自选' }).click()
  await expect(top(page).getByRole('heading', { name: '我的策略' })).toBeVisible()
  await page.goBack()
  await expect(conditions).toBeVisible()
  await page.goBack()
  await expect(conditions).toBeHidden()
  await page.goBack()
  await expect(ticked).toHaveCount(2)
})
