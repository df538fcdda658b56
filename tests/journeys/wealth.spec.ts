import type { Page, Route } from '@playwright/test'
import { countRequests, expect, field, heading, hold, openAt, press, test, toast, top } from './app'

const calculator = '/pages/wealth/Calculator/Calculator'
const title = 'Korvani定投计算器'
async function choosePurpose(page: Page): Promise<void> {
  await press(page, '定投目的 请选择')
  await page.getByRole('dialog', { name: '定投' }).getByRole('button', { name: '确定' }).click()
  await expect(top(page).getByRole('button', { name: '定投目的 子女教育' })).toBeVisible()
}
/** The amount, the years and the yield. */
async function fill(page: Page, amount: string, years: string, percent: string): Promise<void> {
  await field(page, '请输入定投金额').fill(amount)
  await field(page, '请输入预计定投总时长').fill(years)
  await field(page, '请输入目标年化收益率').fill(percent)
}

test('a guest works out what a plan brings, reads the rules, and finds the same after a reload and on the way back', async ({ page }) => {
  await openAt(page, '/pages/tabbar/money/money', '服务')
  await top(page).getByRole('button', { name: '定投计算器' }).click()
  await expect(heading(page)).toHaveText(title)
  await press(page, '开始计算')
  await expect(toast(page)).toHaveText('请输入定投目的')
  await choosePurpose(page)
  await top(page).getByRole('radio', { name: '每月' }).click()
  await press(page, '开始计算')
  await expect(toast(page)).toHaveText('请输入每期定投金额')
  await fill(page, '1000', '10', '8')
  await page.reload()
  await expect(field(page, '请输入目标年化收益率')).toHaveValue('8')
  await press(page, '开始计算')
  await expect(heading(page)).toHaveText('计算结果')
  for (let i = 0; i < 2; i++) {
    await expect(top(page).getByText('181283.2元')).toBeVisible()
    await expect(top(page).locator('dl')).toContainText('总收益61283.2(元)总收益率51.07%')
    await expect(top(page).getByRole('img', { name: '收益 61283.2，本金 120000' })).toBeVisible()
    await page.reload()
  }
  await press(page, '计算规则')
  await page.getByRole('button', { name: '我知道了' }).click()
  await page.goBack()
  await expect(heading(page)).toHaveText(title)
  await expect(field(page, '请输入定投金额')).toHaveValue('1000')
})

test('no answer opens a result, but a number that belongs to what is typed, and that only once', async ({ page }) => {
  await openAt(page, calculator, title)
  await choosePurpose(page)
  for (const [amount, years, percent] of [
    ['10,000', '10', '8'],
    ['100', '十', '8'],
  ] as const) {
    await fill(page, amount, years, percent)
    await press(page, '开始计算')
    await expect(toast(page)).toHaveText('无法计算，请检查输入')
    await expect(toast(page)).toBeHidden()
  }
  await fill(page, '１ ００', ' 3', '0') // as some keyboards type it, and as it is pasted
  for (const fail of [(route: Route) => route.abort(), (route: Route) => route.fulfill({ status: 502, body: '<html>' })]) {
    await page.route('**/calcu1', fail, { times: 1 })
    await press(page, '开始计算')
    await expect(toast(page)).toHaveText('网络不通畅，请检查网络')
    await expect(toast(page)).toBeHidden()
  }

  const answer = await hold(page, '**/calcu1')
  const asked = countRequests(page, '/calcu1')
  await press(page, '开始计算')
  await field(page, '请输入定投金额').fill('200')
  answer()
  const button = top(page).getByRole('button', { name: '开始计算' })
  await expect(button).toBeEnabled()
  await button.click({ clickCount: 3 })
  await expect(top(page).getByText('31200元')).toBeVisible()
  expect(asked()).toBe(2)
  await page.goBack()
  await expect(heading(page)).toHaveText(title)

  await press(page, '年化收益率')
  await expect(field(page, '请输入定投金额')).toHaveValue('') // another question, other figures
  await field(page, '请输入定投金额').fill('100')
  await field(page, '请输入预计定投总时长').fill('3')
  await field(page, '请输入想拥有的总资产').fill('15000')
  await page.route('**/calcu2', (route) => route.fulfill({ json: { data: '-2.58', t: '156' } })) // figures come as text, too
  await press(page, '开始计算')
  await expect(toast(page)).toHaveText('结果为负，请重新输入')
  await page.route('**/calcu2', (route) => route.fulfill({ json: { data: 10_001, t: 156 } }), { times: 1 }) // the result has no room for it
  await press(page, '开始计算')
  await expect(toast(page)).toHaveText('无法计算，请检查输入')
})
