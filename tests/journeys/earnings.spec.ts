import {
  countRequests,
  expect,
  field,
  hold,
  loseAnswer,
  notice,
  openAt,
  press,
  readPicture,
  register,
  signIn,
  smsCode,
  test,
  toast,
  top,
} from './app'

const earnings = '/pages/my/myearnings/myearnings'
const withdraw = '/pages/my/withdraw/withdraw'
const history = '/pages/my/historymonthly/historymonthly'

test('what a new fan pays for is told to his inviter everywhere, to the fen', async ({ page }) => {
  const { ask, uid } = await register(page, '介绍人小孟')
  const fan = await register(page, '新来的粉丝')
  await fan.ask('/Users/bindinvite', { binduid: uid })
  const { info } = await fan.ask('/order/create', { goods_type: 1, goods_id: 108, type: 1 })
  await page.request.post('/provider/pay', { form: await fan.ask('/pay/wxpay', { order_sn: info.order_sn }) })

  await openAt(page, earnings, '我的收益')
  await expect(top(page).getByText('25.80')).toHaveCount(3) // not settled yet, this month, today
  await top(page).getByRole('tab', { name: '会员' }).click()
  await expect(top(page).getByText('25.80')).toHaveCount(1)
  const { list } = await ask('/mydata/notifytypelist', { type: 1, son_type: 1, page: 1 })
  expect(list).toMatchObject([{ yongjin: 2580, order_sn: info.order_sn }])
})

test('no card shows the money of another kind, whatever answer comes late or never', async ({ page }) => {
  await signIn(page)
  await openAt(page, earnings, '我的收益')
  const month = top(page).locator('section', { hasText: '本月月报' })
  await expect(month).toContainText('.')
  const all = (await month.textContent())!
  const answer = await hold(page, '**/mydata/myincome', 'type=2')
  await top(page).getByRole('tab', { name: '会员' }).click()
  await expect(month).not.toContainText('.')
  await top(page).getByRole('tab', { name: '全部' }).click()
  answer()
  await expect(month).toHaveText(all)

  await page.route('**/mydata/myincome', (route) => route.abort())
  await top(page).getByRole('tab', { name: '课程' }).click()
  await expect(month).toBeHidden()
  await page.unrouteAll()
  await press(page, '重试')
  await expect(month).toContainText('.')
})

test('a lost answer to a withdrawal takes the money once, and says so', async ({ page }) => {
  await signIn(page, '13000000003')
  await openAt(page, earnings, '我的收益')
  await expect(top(page).getByText('505.70').first()).toBeVisible()
  await press(page, '立即提现')
  const amount = field(page, '最低可提现1元')
  await amount.fill('252.85')
  await press(page, '提交申请')
  await expect(toast(page)).toHaveText('请先绑定支付宝')
  await press(page, '修改')
  await field(page, '真实姓名').fill('陈哲')
  await field(page, '支付宝号').fill('ahzhe@example.com')
  await field(page, '手机号码').fill('13900000003')
  const picture = top(page).locator('img[src*=imgcodekey]')
  await field(page, '图形验证码').fill(await readPicture(page, (await picture.getAttribute('src'))!))
  await press(page, '获取验证码')
  await field(page, '请输入验证码').fill(smsCode)
  await press(page, '立即绑定')
  await expect(top(page).getByText('ahzhe@example.com')).toBeVisible()

  for (const [typed, refusal] of [
    ['abc', '请填写提现金额'],
    ['0.99', '最低提现1元'],
    ['505.71', '提现金额大于可提现金额'],
  ] as const) {
    await amount.fill(typed)
    await press(page, '提交申请')
    await expect(toast(page)).toHaveText(refusal)
  }
  await amount.fill('252.85')
  await page.route('**/my/tx', (route) => route.fulfill({ json: { code: 1, msg: '提现时间为每月25-31号' } }), { times: 1 })
  await press(page, '提交申请')
  await expect(notice(page)).toContainText('温馨提示')
  await notice(page).getByRole('button', { name: '我知道了' }).click()
  await loseAnswer(page, '/my/tx')
  await press(page, '提交申请')
  await expect(toast(page)).toHaveText('提现申请成功')
  await expect(top(page).getByText('252.85')).toBeVisible()
  await expect(async () => {
    if (!(await notice(page).isVisible())) await press(page, '提交申请') // does nothing right after a success
    await expect(notice(page)).toContainText('不能重复申请', { timeout: 500 })
  }).toPass()
  await notice(page).getByRole('button', { name: '我知道了' }).click()
  await press(page, '返回')
  await expect(top(page).getByText('252.85')).toBeVisible()
})

test('an exchange whose answer is lost isn’t made again, though the balance can’t be read at first', async ({ page }) => {
  const { ask } = await signIn(page, '13000000038')
  const { money } = await ask('/mydata/txmoney')
  await openAt(page, withdraw, '提现')
  await top(page).getByRole('tab', { name: '兑换会员' }).click()
  await press(page, '立即兑换会员')
  await expect(toast(page)).toHaveText('请选择兑换天数')
  await top(page).getByRole('button', { name: '3650天VIP' }).click()
  await press(page, '立即兑换会员')
  await expect(toast(page)).toHaveText('余额不足')

  await top(page)
    .getByRole('button', { name: /^7天VIP/ })
    .click()
  const sent = countRequests(page, '/mydata/exchangeMember')
  await loseAnswer(page, '/mydata/exchangeMember')
  await page.route('**/mydata/txmoney', (route) => route.abort(), { times: 1 })
  await press(page, '立即兑换会员')
  await expect(top(page).getByText('加载失败，请稍后重试')).toBeVisible()
  await press(page, '立即兑换会员')
  await expect(toast(page)).toHaveText('兑换成功')
  expect(sent()).toBe(1)
  expect((await ask('/mydata/txmoney')).money).toBe(money - 1500)
  expect(await ask('/usersdata/ismember')).toMatchObject({ ismember: 1 })
})

test('a withdrawal whose answer and balance are lost isn’t sent again', async ({ page }) => {
  await signIn(page, '13000000060')
  await openAt(page, withdraw, '提现')
  await field(page, '最低可提现1元').fill('2')
  const sent = countRequests(page, '/my/tx')
  await loseAnswer(page, '/my/tx')
  await page.route('**/mydata/txmoney', (route) => route.abort(), { times: 1 })
  await press(page, '提交申请')
  await expect(top(page).getByText('加载失败，请稍后重试')).toBeVisible()
  await press(page, '提交申请')
  await expect(toast(page)).toHaveText('提现申请成功')
  expect(sent()).toBe(1)
})

test.describe('on a phone in another time zone', () => {
  test.use({ timezoneId: 'Pacific/Honolulu' })
  test('each day and month of the history finds its own figures', async ({ page }) => {
    const { ask } = await signIn(page)
    const [last] = await ask('/mydata/reportm', { time_type: 1, type: 0 })
    await openAt(page, `${history}?pageType=month`, '全部历史月报')
    const month = new Date((last.time_start + 43200) * 1000).toISOString().slice(0, 7).replace('-', '年')
    const cards = top(page).getByRole('heading', { level: 2 })
    await expect(cards).toHaveText([`${month}月月报`])
    await top(page).getByRole('tab', { name: '近3个月' }).click()
    await expect(cards).toHaveCount(3)

    await press(page, '选择日期')
    await top(page).getByRole('button', { name: '确定' }).click()
    await expect(top(page).getByRole('tab', { selected: true })).toHaveCount(0)
    await expect(cards).toHaveCount(1)
    const asked = countRequests(page, '/mydata/reportm')
    await press(page, '全部历史月报')
    await top(page).getByRole('button', { name: '全部历史月报' }).last().click()
    await top(page).getByRole('button', { name: '会员历史月报' }).click()
    await expect(top(page).locator('h1')).toHaveText('会员历史月报')
    expect(asked()).toBe(1)
  })
})

test('nobody reads an amount that the service hasn’t told', async ({ page }) => {
  await signIn(page)
  await page.route('**/mydata/*', (route) => route.abort())
  for (const [address, title] of [
    [earnings, '我的收益'],
    [withdraw, '提现'],
    [`${history}?pageType=day`, '全部历史日报'],
  ] as const) {
    await openAt(page, address, title)
    await expect(top(page).getByRole('button', { name: /重试/ }).first()).toBeVisible()
    await expect(top(page).locator('main')).not.toContainText(/\d\.\d\d/)
  }
})

test('a record of a failure arrives on its page with whatever its notes say', async ({ page }) => {
  await signIn(page)
  await page.route('**/mydata/txlog', async (route) => {
    const reply = await (await route.fetch()).json()
    for (const record of reply.data.list) record.notes = '账号a&b?c=1 100%不符 #2+3'
    await route.fulfill({ json: reply })
  })
  await openAt(page, '/pages/my/withdrawdetails/withdrawdetails', '明细')
  await top(page).getByRole('tab', { name: '已失败' }).click()
  await top(page).getByRole('button', { name: '提现失败' }).first().click()
  await expect(top(page).locator('h1')).toHaveText('提现失败')
  await page.reload()
  await expect(top(page).getByText('账号a&b?c=1 100%不符 #2+3')).toBeVisible()
})
