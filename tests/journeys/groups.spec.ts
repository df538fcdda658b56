import type { Browser, Page } from '@playwright/test'
import { expect, heading, openAt, press, register, signIn, signInHere, test, toast, top } from './app'

const groupPage = (query: string) => `/pages/index/groupDetails/groupDetails?${query}`
const sheet = (page: Page) => top(page).getByRole('dialog')
/** Plays the provider of a payment or of a share. */
const answer = (page: Page, name: RegExp, outcome = '成功') =>
  page.getByRole('dialog', { name }).getByRole('button', { name: outcome }).click()
const pay = async (page: Page) => {
  await expect(heading(page)).toHaveText('订单确认')
  await top(page)
    .getByRole('button', { name: /确认支付|发起2人拼团/ })
    .click()
  await answer(page, /支付/)
}

/** Opens a link on somebody else's phone. */
async function openElsewhere(browser: Browser, link: string): Promise<Page> {
  const page = await (await browser.newContext()).newPage()
  await page.addInitScript(() => ['privacyPrompt', 'oneopen'].forEach((key) => localStorage.setItem(key, 'true')))
  await page.goto(link)
  return page
}

test('a friend finds the group by the link that was shared, and when he has joined both may learn', async ({ page, browser }) => {
  const leader = await register(page, '团长小麦')
  await openAt(page, '/pages/index/order/order?ordertype=4&id=106&pintuanNumber=2')
  await pay(page)
  await expect(sheet(page)).toContainText('还差1人，赶快邀请好友来拼单吧')
  await sheet(page).getByRole('button', { name: '微信' }).click()
  const link = (await page.getByText(/groupdetails\/groupdetails\?/).textContent())!
  await answer(page, /分享/)
  await expect(sheet(page)).toContainText('分享成功！')

  const friend = await openElsewhere(browser, link)
  await expect(top(friend).getByText('团长小麦')).toBeVisible()
  await press(friend, '点击一键参团')
  await signInHere(friend, '13000000026')
  await press(friend, '点击一键参团')
  await pay(friend)
  await expect(sheet(friend)).toContainText('拼团成功')
  await friend.goBack()
  await press(friend, '立即学习')
  await expect(friend).toHaveURL(/courseDetail\?id=106/)
  expect((await leader.ask('/edudata/videodetails', { edu_id: 106 })).auth).toBe(true)

  const third = await openElsewhere(browser, link)
  await expect(top(third).getByRole('button', { name: '重新拼团' })).toBeVisible()
})

test('who leaves an open group is asked each time, and not any more when its time is over', async ({ page }) => {
  const { ask } = await signIn(page, '13000000020')
  const { tuan_id, goods_id } = (await ask('/mydata/myorderlist')).list[0]
  let time_end = Date.now() / 1000 + 600
  await page.route('**/order/ptinfo', async (route) => {
    const { data } = await (await route.fetch()).json()
    await route.fulfill({ json: { code: 0, data: { ...data, info: { ...data.info, time_end: Math.floor(time_end) } } } })
  })
  await openAt(page, '/pages/my/orderList/orderList', '购买订单')
  await openAt(page, groupPage(`tuan_id=${tuan_id}&edu_id=${goods_id}`), '拼团详情')
  await expect(top(page).getByRole('button', { name: '邀请好友拼单' })).toBeVisible()
  const question = top(page).getByRole('alertdialog')
  for (let i = 0; i < 2; i++) {
    await page.goBack()
    await expect(question).toContainText('确定离开吗?')
    await page.goBack()
    await expect(question).toBeHidden()
  }
  time_end = Date.now() / 1000 + 3
  await page.reload()
  await expect(top(page).getByText('距结束')).toBeVisible()
  await expect(top(page).getByText('拼团失败')).toBeVisible()
  await expect(top(page).getByRole('button', { name: '重新拼团' })).toBeVisible()
  await press(page, '返回')
  await expect(heading(page)).toHaveText('购买订单')
})

test('a group of a listening book is ordered as a book', async ({ page }) => {
  await register(page)
  await openAt(page, '/pages/index/tingshuDetail/courseDetail?id=126')
  await top(page).getByRole('button', { name: '查看全部' }).click()
  await expect(heading(page)).toHaveText('所有参团')
  const ordered = page.waitForRequest('**/order/create')
  await top(page).getByRole('button', { name: '去参团' }).first().click()
  expect((await ordered).postData()).toContain('goods_type=3')
})

test('the sample of a group page asks for nothing, and saves a poster of its course', async ({ page }) => {
  await openAt(page, '/pages/index/groupBooking/groupBooking', '拼团详情')
  await expect(sheet(page)).toContainText('还差2人,赶紧邀请好友来拼团吧')
  await sheet(page).getByRole('button', { name: '保存图片' }).click()
  await expect(toast(page)).toHaveText('保存成功')
  await page.goBack()
  await press(page, '点击一键参团')
  await top(page).getByRole('button', { name: '关闭' }).click()
  await expect(heading(page)).toHaveText('订单确认')
})
