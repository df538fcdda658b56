import type { Page } from '@playwright/test'
import { expect, heading, hold, openAt, press, register, signIn, signInHere, test, toast, top } from './app'

const memberPage = '/pages/my/member/member'
const trialPage = '/pages/my/memberFree/memberFree'
const footer = (page: Page) => top(page).locator('footer')

test('who buys a membership can renew it on the same page, and the next year begins where the first ends', async ({ page }) => {
  const { ask } = await register(page)
  await openAt(page, memberPage, 'Korvani会员')
  for (const button of ['￥518/年 立即购买', '￥518/年 立即续费']) {
    await footer(page).getByRole('button', { name: button }).click()
    await expect(heading(page)).toHaveText('订单确认')
    await press(page, '确认支付')
    await page.getByRole('dialog', { name: /支付/ }).getByRole('button', { name: '成功' }).click()
    await expect(heading(page)).toHaveText('会员购买成功')
    await openAt(page, memberPage, 'Korvani会员')
  }
  const [second, first] = await ask('/usersdata/memberorder')
  expect(second.time_start).toBe(first.time_end)
  await expect(top(page).getByText(`${new Date(second.time_end * 1000).getFullYear()}-`)).toBeVisible()
})

test('a guest signs in before he buys, and a member is then offered to renew', async ({ page }) => {
  await openAt(page, memberPage, 'Korvani会员')
  await top(page).getByRole('button', { name: '立即开通' }).click()
  await signInHere(page, '13000000048')
  await expect(footer(page)).toContainText('立即续费')
})

test('a link that invites carries the code, also when it is shared before the code is there', async ({ page }) => {
  const { ask } = await signIn(page, '13000000044')
  const { systemCode } = await ask('/usersdata/invitecode')
  const answer = await hold(page, '**/usersdata/invitecode')
  await openAt(page, memberPage, 'Korvani会员')
  await press(page, '邀请好友加入会员')
  answer()
  await top(page).getByRole('button', { name: '微信好友' }).click()
  await expect(page.getByText(`${memberPage.slice(1)}?pageType=share&shareCode=${systemCode}`)).toBeVisible()
})

test('without a plan nobody orders nothing: it is asked for again', async ({ page }) => {
  await signIn(page, '13000000044')
  await page.route('**/Usersdata/membergoods', (route) => route.abort(), { times: 2 })
  await openAt(page, memberPage, 'Korvani会员')
  await footer(page).getByRole('button', { name: '立即购买' }).click()
  await expect(toast(page)).toHaveText('加载失败，请稍后重试')
  await footer(page).getByRole('button', { name: '立即购买' }).click()
  await expect(heading(page)).toHaveText('订单确认')
})

test('a new user gets his free week once, and is not told that it is over while nobody knows', async ({ page }) => {
  const { ask } = await register(page)
  await page.route('**/order/buymember7status', (route) => route.abort(), { times: 1 })
  await openAt(page, trialPage, 'Korvani会员')
  await expect(footer(page)).not.toContainText('已过期')
  await footer(page).getByRole('button', { name: '重试' }).click()
  await press(page, '立即领取')
  const notice = page.getByRole('alertdialog')
  await expect(notice).toContainText('新手专享礼包已发放至您的账户中')
  await expect(footer(page)).toContainText('立即体验')
  expect(await ask('/usersdata/memberorder')).toHaveLength(1)
  await notice.getByRole('button', { name: '立即体验' }).click()
  await expect(page).toHaveURL(/tabbar\/index/)
})

test('a guest who is late for the free week learns it after he has signed in', async ({ page }) => {
  await openAt(page, trialPage, 'Korvani会员')
  await press(page, '立即领取')
  await signInHere(page, '13000000001')
  await press(page, '已过期')
  await expect(page.getByRole('alertdialog')).toContainText('您已注册超过七天，领取超时！')
  await page.getByRole('alertdialog').getByRole('button', { name: '知道了' }).click()
  await expect(heading(page)).toHaveText('Korvani会员')
})
