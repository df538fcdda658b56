import type { Page } from '@playwright/test'
import {
  answer,
  countRequests,
  expect,
  field,
  fillCode,
  heading,
  hold,
  loseAnswer,
  notice,
  openAt,
  press,
  register,
  signIn,
  signInHere,
  test,
  toast,
  top,
  type SignedIn,
} from './app'

const orderPage = (query: string) => `/pages/index/order/order?${query}`
const purchaseList = '/pages/my/orderList/orderList'

const keypad = (page: Page) => top(page).getByRole('dialog', { name: '请输入支付密码' })
const type = async (page: Page, password: string) => {
  for (const digit of password) await keypad(page).getByRole('button', { name: digit }).click()
}
const coins = async ({ ask }: SignedIn): Promise<number> => (await ask('/wallet/amount', { system: 'android' })).vantel
const ordersOf = async ({ ask }: SignedIn): Promise<{ state: number }[]> => (await ask('/mydata/myorderlist', { page: 1 })).list
test('a member buys a course at the member price, and it is open when he comes back to it', async ({ page }) => {
  await signIn(page, '13000000048')
  await page.goto('./#/pages/index/courseDetail/courseDetail?id=102&type=4')
  await press(page, '会员9.5折购买')
  await expect(top(page).getByText('需支付').locator('..')).toContainText('189.05')
  await press(page, '确认支付')
  await answer(page, '成功')
  await expect(heading(page)).toHaveText('支付成功')
  await press(page, '立即学习')
  await expect(page).toHaveURL(/courseDetail\?id=102/)
  await press(page, '立即学习')
  await top(page).getByText('招募说明书只看这六处').click()
  await expect(page).toHaveURL(/audioDetail/)
})

test('a service that sends numbers and flags as text sells its courses all the same', async ({ page }) => {
  const { ask } = await signIn(page, '13000000009')
  const asText = (key: string, value: unknown) =>
    key !== 'code' && ['number', 'boolean'].includes(typeof value) ? String(Number(value)) : value
  await page.route('**/v150/**', async (route) => {
    const response = await route.fetch()
    await route.fulfill({ response, body: JSON.stringify(await response.json(), asText) })
  })
  await openAt(page, '/pages/index/courseDetail/courseDetail?id=102&type=4')
  await press(page, '立即购买')
  await expect(top(page).getByText('需支付').locator('..')).toContainText('199.00')
  await press(page, '确认支付')
  await answer(page, '成功')
  await expect(heading(page)).toHaveText('支付成功')
  expect((await ask('/edudata/videodetails', { edu_id: 102 })).isbuy).toBe(1)
})

test('what is bought on the page above shows on those below: among the purchases, the commissions, and the goals', async ({ page }) => {
  await register(page)
  await openAt(page, '/pages/my/wealthAmbassador/wealthAmbassador')
  await expect(top(page).getByText('0.00元/500元')).toBeVisible()
  await openAt(page, '/pages/my/orderdetails/orderdetails')
  await expect(top(page).getByText('暂无记录')).toBeVisible()
  await openAt(page, purchaseList)
  await expect(top(page).getByText('暂无记录')).toBeVisible()

  await openAt(page, '/pages/index/courseDetail/courseDetail?id=105')
  await press(page, '立即购买')
  await press(page, '确认支付')
  await answer(page, '成功')
  await press(page, '立即学习')
  await expect(page).toHaveURL(/courseDetail\?id=105/)
  for (const told of ['支付成功', '信用卡账单里的五个数字', '0.59元/500元']) {
    await page.goBack()
    await expect(top(page).getByText(told)).toBeVisible()
  }
})

test('a member is not told that he is none because the question was lost', async ({ page }) => {
  await signIn(page, '13000000048')
  await page.route('**/usersdata/ismember', (route) => route.abort())
  await openAt(page, '/pages/index/courseDetail/courseDetail?id=112')
  await press(page, '会员9.5折购买')
  await expect(top(page).getByText('需支付').locator('..')).toContainText('246.05')
})

test('a guest signs in before he sees his purchases', async ({ page }) => {
  await openAt(page, purchaseList)
  await signInHere(page, '13000000001')
  await expect(heading(page)).toHaveText('购买订单')
  await expect(top(page).getByText('14天理财小白训练营')).toBeVisible()
})

test('who goes back while a payment is prepared is not asked to pay any more', async ({ page }) => {
  await signIn(page, '13000000046')
  await openAt(page, '/pages/index/courseDetail/courseDetail?id=106')
  await press(page, '立即购买')
  const prepared = await hold(page, '**/pay/wxpay')
  await press(page, '确认支付')
  await page.goBack()
  await expect(heading(page)).toHaveText('购买订单')
  prepared()
  const provider = page.getByRole('dialog', { name: /支付/ }).waitFor({ timeout: 1000 })
  await expect(provider).rejects.toThrow('Timeout')
})

test('an order that was given up can be paid from the purchase list, and leads on to learning', async ({ page }) => {
  const user = await signIn(page, '13000000049')
  await openAt(page, orderPage('ordertype=1&id=102'), '订单确认')
  await expect(top(page).getByText('需支付').locator('..')).toContainText('199.00')
  await press(page, '确认支付')
  await answer(page, '取消')
  await expect(notice(page)).toContainText('支付取消')
  await notice(page).getByRole('button').click()
  await press(page, '返回')
  await expect(heading(page)).toHaveText('购买订单')

  await press(page, '继续支付')
  await top(page).getByText('支付宝支付').click()
  await press(page, '确认支付')
  await answer(page, '成功')
  await expect(heading(page)).toHaveText('支付成功')
  await expect(top(page).getByText('你已购买基金入门：从看懂一只基金开始')).toBeVisible()
  await press(page, '立即学习')
  await expect(top(page).getByText('支付成功')).toBeVisible()
  await expect(top(page).getByRole('button', { name: '去学习' })).toBeVisible()
  expect(await ordersOf(user)).toHaveLength(1)
})

test('whatever is lost while paying, there is one order and one charge, and the next tap tells so', async ({ page }) => {
  const user = await signIn(page, '13000000050')
  const prepared = countRequests(page, '/pay/wxpay')
  await page.route('**/order/create', (route) => route.abort(), { times: 1 })
  await openAt(page, orderPage('ordertype=1&id=103'), '订单确认')
  await expect(top(page).getByText('下单失败，请重试')).toBeVisible()

  await top(page).getByRole('button', { name: '确认支付' }).dblclick()
  await expect(page.getByText('微信支付（演示）')).toBeVisible()
  expect(prepared()).toBe(1)
  await page.reload() // the payment sheet is left without an answer

  await loseAnswer(page, '/provider/pay')
  await press(page, '确认支付')
  await answer(page, '成功')
  await expect(notice(page)).toContainText('支付失败')
  await notice(page).getByRole('button').click()
  await press(page, '确认支付')
  await expect(heading(page)).toHaveText('支付成功')
  expect(await ordersOf(user)).toEqual([expect.objectContaining({ state: 2 })])
})

test('an order that has closed while its page lay open is ordered anew, but not one from the purchase list', async ({ page }) => {
  const user = await register(page)
  const close = async () => {
    const [{ order_sn }] = (await user.ask('/mydata/myorderlist')).list
    await user.ask('/order/cancel', { order_sn })
  }
  await openAt(page, orderPage('ordertype=1&id=103'), '订单确认')
  await expect(top(page).getByText('需支付').locator('..')).toContainText('9.90')
  await close()
  await press(page, '确认支付')
  await answer(page, '取消')
  await notice(page).getByRole('button').click()
  await press(page, '返回')
  await press(page, '继续支付')
  await expect(top(page).getByText('需支付').locator('..')).toContainText('9.90')
  await close()
  for (const reload of [false, true]) {
    if (reload) await page.reload()
    await press(page, '确认支付')
    await expect(toast(page)).toHaveText('订单已关闭，请重新下单')
  }
  expect((await ordersOf(user)).map(({ state }) => state)).toEqual([5, 5])
})

test('what has become dearer since it was shown is paid with the next tap, once the new price is there', async ({ page }) => {
  await register(page)
  await openAt(page, orderPage('ordertype=1&id=103'), '订单确认')
  const price = top(page).getByText('需支付').locator('..')
  await expect(price).toContainText('9.90')
  await page.route('**/mydata/orderInfo', async (route) => {
    const { data } = await (await route.fetch()).json()
    await route.fulfill({ json: { code: 0, data: { info: { ...data.info, price: 1990 } } } })
  })
  await press(page, '确认支付')
  await expect(toast(page)).toHaveText('价格已更新，请确认后支付')
  await expect(price).toContainText('19.90')
  await press(page, '确认支付')
  await answer(page, '成功')
  await expect(heading(page)).toHaveText('支付成功')
})

test('an order without data is none, and amounts that come as text are as good as numbers', async ({ page }) => {
  await signIn(page, '13000000058')
  await page.route('**/order/create', (route) => route.fulfill({ json: { code: 0 } }), { times: 1 })
  await openAt(page, orderPage('ordertype=1&id=103'), '订单确认')
  await expect(top(page).getByText('下单失败，请重试')).toBeVisible()

  await page.route(/order\/create|orderInfo/, async (route) => {
    const { data } = await (await route.fetch()).json()
    const info = Object.fromEntries(Object.entries(data.info).map(([name, value]) => [name, String(value)]))
    await route.fulfill({ json: { code: 0, data: { info } } })
  })
  await page.route('**/wallet/amount', (route) => route.fulfill({ json: { code: 0, data: { vantel: '10000' } } }))
  await page.reload()
  await expect(top(page).getByText('需支付').locator('..')).toContainText('9.90')
  await expect(top(page).getByText('剩余100.00Tindel，立即支付')).toBeVisible()
})

test('a guest who was sent the address of an order signs in there and finds it at its price', async ({ page }) => {
  await openAt(page, orderPage('ordertype=1&id=103'), '订单确认')
  await press(page, '确认支付')
  await signInHere(page, '13000000057')
  await expect(top(page).getByText('需支付').locator('..')).toContainText('9.90')
})

test('who has lost the network can still leave the order page', async ({ page }) => {
  await signIn(page, '13000000057')
  await page.route('**/assets/orderList*', (route) => route.abort())
  await openAt(page, '/pages/index/courseDetail/courseDetail?id=104')
  await press(page, '立即购买')
  await expect(heading(page)).toHaveText('订单确认')
  await press(page, '返回')
  await expect(toast(page)).toContainText('加载失败')
  await page.goBack()
  await expect(page).toHaveURL(/courseDetail/)
})

test('who has paid is never asked to pay again: not when the next page fails to load, nor after a reload', async ({ page }) => {
  await register(page)
  await page.route('**/assets/paymentSuccess*', (route) => route.abort())
  await openAt(page, orderPage('ordertype=1&id=104'), '订单确认')
  await press(page, '确认支付')
  await answer(page, '成功')
  await expect(toast(page)).toHaveText('支付成功!')
  await expect(toast(page)).toContainText('加载失败')
  await press(page, '确认支付')
  await expect(toast(page)).toHaveText('支付成功!')
  await page.unroute('**/assets/paymentSuccess*')
  await page.reload()
  await expect(heading(page)).toHaveText('支付成功')
})

test('a payment goes to the provider that it was prepared for', async ({ page }) => {
  await register(page)
  await openAt(page, orderPage('ordertype=1&id=105'), '订单确认')
  await page.route('**/pay/wxpay', async (route) => {
    await top(page).getByText('支付宝支付').click()
    await route.continue()
  })
  await press(page, '确认支付')
  await expect(page.getByText('微信支付（演示）')).toBeVisible()
})

test('coins are taken once, even when the answer to the payment is lost and they would not do for a second one', async ({ page }) => {
  const user = await signIn(page, '13000000052')
  await openAt(page, orderPage('ordertype=1&id=102'), '订单确认')
  await top(page).getByText('钱币账户余额').click()
  await press(page, '确认支付')
  await type(page, '654321')
  await expect(toast(page)).toHaveText('支付密码错误')

  await expect(keypad(page)).toBeHidden()
  await loseAnswer(page, '/pay/vantel')
  await press(page, '确认支付')
  await expect(keypad(page)).toBeVisible()
  await page.keyboard.type('123456')
  await expect(toast(page)).toHaveText('网络不通畅，请检查网络')
  await page.reload()
  await expect(top(page).getByText('剩余1.00Tindel，余额不足')).toBeVisible()
  await top(page).getByText('钱币账户余额').click()
  await press(page, '确认支付')
  await expect(heading(page)).toHaveText('支付成功')
  expect(await coins(user)).toBe(100)
})

test('who has too few coins is led to recharge what is missing', async ({ page }) => {
  await signIn(page, '13000000054')
  await openAt(page, orderPage('ordertype=1&id=105'), '订单确认')
  await top(page).getByText('钱币账户余额').click()
  await press(page, '确认支付')
  await expect(toast(page)).toContainText('Tindel余额不足')
  await expect(page).toHaveURL(/my\/account\/account\?needAmount=90$/)
})

test('who has no pay password sets one, comes back and pays with it', async ({ page }) => {
  const user = await signIn(page, '13000000053')
  await openAt(page, orderPage('ordertype=1&id=103'), '订单确认')
  await top(page).getByText('钱币账户余额').click()
  await press(page, '确认支付')
  await expect(heading(page)).toHaveText('设置余额支付密码')
  await fillCode(page)
  await field(page, '支付密码').fill('135790')
  await press(page, '确认提交')
  await expect(heading(page)).toHaveText('订单确认')
  await press(page, '确认支付')
  await type(page, '135790')
  await expect(heading(page)).toHaveText('支付成功')
  expect(await coins(user)).toBe(20000 - 990)
})

test('a membership that the App Store has sold is there at the next opening, also when the cache was cleared before the service heard of it', async ({
  page,
}) => {
  const user = await signIn(page, '13000000055')
  const address = `./?platform=ios#${orderPage('goods_type=2&id=1')}`
  await page.goto(address)
  await expect(top(page).getByText('会员价格')).toBeVisible()
  await page.route('**/pay/apple', (route) => route.abort(), { times: 1 })
  await press(page, '确认支付')
  await answer(page, '成功')
  await expect(toast(page)).toHaveText('重新进入此页面获取开通结果')
  expect((await user.ask('/usersdata/ismember')).ismember).toBe(0)
  await openAt(page, '/pages/my/establish/establish', '设置')
  await top(page).getByRole('button', { name: '清除缓存' }).click()
  await page.getByRole('button', { name: '确定' }).click()
  await expect(toast(page)).toHaveText('清除成功')
  await openAt(page, orderPage('goods_type=2&id=1'))
  await expect(heading(page)).toHaveText('会员购买成功')
  expect((await user.ask('/usersdata/ismember')).ismember).toBe(1)
})

test('the App Store does not sell a membership that was paid in another place meanwhile', async ({ page }) => {
  const { ask } = await signIn(page, '13000000054')
  await page.goto(`./?platform=ios#${orderPage('goods_type=2&id=1')}`)
  await expect(top(page).getByText('会员价格')).toBeVisible()
  const [{ order_sn }] = (await ask('/mydata/myorderlist')).list
  await page.request.post('/provider/pay', { form: await ask('/pay/wxpay', { order_sn }) })
  await press(page, '确认支付')
  await expect(heading(page)).toHaveText('会员购买成功')
})

test('a group that is paid for replaces the order page, and back leads past the order', async ({ page }) => {
  const { ask } = await signIn(page, '13000000056')
  const { list } = await ask('/order/ptlistgoods', { goods_id: 106, goods_type: 1, page: 1 })
  await openAt(page, purchaseList, '购买订单')
  await openAt(page, orderPage(`ordertype=5&id=106&tuan_id=${list[0].tuan_id}`), '订单确认')
  await press(page, '确认支付')
  await answer(page, '成功')
  await expect(page).toHaveURL(new RegExp(`groupDetails\\?tuan_id=${list[0].tuan_id}&edu_id=106&paySuccess=true$`))
  await expect(top(page).getByRole('dialog')).toContainText('拼团成功')
  await page.goBack()
  await expect(top(page).getByRole('dialog')).toBeHidden()
  await page.goBack()
  await expect(heading(page)).toHaveText('购买订单')
  expect((await ask('/edudata/videodetails', { edu_id: 106 })).auth).toBe(true)
})

test('a dear course is not had through its group at the price of a cheap one', async ({ page }) => {
  const { ask } = await signIn(page, '13000000002')
  const { list } = await ask('/order/ptlistgoods', { goods_id: 107, goods_type: 1, page: 1 })
  await openAt(page, orderPage(`ordertype=5&id=108&tuan_id=${list[0].tuan_id}`), '订单确认')
  await expect(top(page).getByText('该团已满或已结束，请选择其他团')).toBeVisible()
})

test('one order is cancelled once, whichever reasons are tapped, and can then be deleted', async ({ page }) => {
  const { ask } = await signIn(page, '13000000051')
  await ask('/order/create', { goods_type: 1, goods_id: 102, type: 1 })
  const cancelled = countRequests(page, '/order/cancel')
  await openAt(page, purchaseList, '购买订单')
  await press(page, '取消订单')
  await press(page, '价格不满意')
  await press(page, '其他问题')
  await expect(top(page).getByText('已取消')).toBeVisible()
  expect(cancelled()).toBe(1)
  await press(page, '删除订单')
  await expect(top(page).getByText('暂无记录')).toBeVisible()
})
