import {
  countRequests,
  expect,
  field,
  heading,
  hold,
  loseAnswer,
  openAt,
  press,
  register,
  signIn,
  signInHere,
  test,
  toast,
  top,
} from './app'

const mall = '/pages/my/pointsMall/pointsMall'
const goods = '/pages/my/pointsGoodsDetail/pointsGoodsDetail'
const address = '/pages/my/pointsAddress/pointsAddress'

test('points are collected, exchanged once however often the button is tapped, and found in the records', async ({ page }) => {
  const { ask } = await register(page, '攒积分的小满')
  const signIns = countRequests(page, '/doSignin')
  await openAt(page, '/pages/tabbar/my/my')
  await press(page, '签到')
  const result = page.getByRole('alertdialog', { name: '自动签到成功' })
  await expect(result).toContainText('已连续签到1天，明日可得6积分')
  await result.getByRole('button').click()
  await expect(top(page).getByRole('heading', { level: 3 })).toHaveText(['新手任务', '每日任务', '精选权益'])
  await press(page, '领取') // the welcome gift
  await expect(toast(page)).toHaveText('领取成功 +100分')
  await expect(top(page).getByText('今日已领105积分')).toBeVisible()
  await page.reload()
  await expect(top(page).getByText('今日已领105积分')).toBeVisible()
  expect(signIns()).toBe(1)

  await press(page, '积分商城')
  await expect(heading(page)).toHaveText('积分好礼')
  await top(page).getByText('三色荧光笔').click()
  await expect(heading(page)).toHaveText('商品详情')
  await press(page, '兑换')
  await expect(toast(page)).toHaveText('请填写收货信息')
  await top(page).getByRole('button', { name: '送至' }).click()
  await expect(heading(page)).toHaveText('收货地址')
  await field(page, '收货人的姓名').fill('小满')
  await field(page, '手机号码').fill('12812345678')
  await field(page, '小区').fill('  ')
  await press(page, '保存')
  await expect(toast(page)).toHaveText('请输入正确的手机号码')
  await field(page, '手机号码').fill('13812345678')
  await top(page).getByRole('button', { name: '所在地区' }).click()
  await top(page).getByRole('option', { name: '浙江省' }).click()
  await top(page).getByRole('option', { name: '宁波市' }).click()
  await expect(top(page).getByRole('option', { name: '海曙区', selected: true })).toBeVisible()
  await press(page, '确定')
  await press(page, '保存')
  await expect(toast(page)).toHaveText('请输入详细地址')
  await field(page, '小区').fill('文二路391号')
  await press(page, '保存')
  await expect(heading(page)).toHaveText('商品详情')
  await expect(top(page).getByText('浙江省 宁波市 海曙区')).toBeVisible()

  const exchanges = countRequests(page, '/exchange')
  await top(page).getByRole('button', { name: '兑换' }).dblclick()
  await expect(heading(page)).toHaveText('积分好礼')
  await expect(top(page).getByText('我的积分:5')).toBeVisible()
  expect(exchanges()).toBe(1)
  await press(page, '兑换记录')
  await expect(heading(page)).toHaveText('兑换记录')
  await expect(top(page).getByText('三色荧光笔').locator('../..')).toContainText('-100')
  expect((await ask('/Integral/integralLog', { type: 1, page: 1 })).map(({ change }: { change: string }) => change)).toEqual([
    '-100',
    '+100',
    '+5',
  ])
})

test('neither the points of the day nor a gift come twice when the answer is lost, and the user reads that it has worked', async ({
  page,
}) => {
  const { ask } = await register(page, '信号不好的小满')
  await ask('/Integral/addIntegral', { task_id: 18 }) // 100 for a new user
  const home = { username: '小满', mobile: '13812345678', address: '1号', province: 330000, city: 330100, area: 330106 }
  await ask('/Integral/saveAddress', home)
  await openAt(page, mall, '积分商城')
  await loseAnswer(page, '/doSignin')
  await press(page, '领取')
  await expect(toast(page)).toHaveText('网络不通畅，请检查网络')
  await press(page, '领取')
  const result = page.getByRole('alertdialog', { name: '自动签到成功' })
  await expect(result).toContainText('获得5积分')
  await result.getByRole('button').click()

  await openAt(page, `${goods}?id=10`, '商品详情')
  await loseAnswer(page, '/Integral/exchange')
  await press(page, '兑换')
  await expect(toast(page)).toHaveText('兑换成功')
  await expect(heading(page)).toHaveText('积分商城')
  expect((await ask('/Integral/dataList')).total).toBe(5)
})

test('a guest signs in before a task that he could only do in vain', async ({ page }) => {
  await openAt(page, mall, '积分商城')
  const signIn = top(page).getByRole('listitem').filter({ hasText: '每日签到' }).getByRole('button')
  await signIn.click()
  await signInHere(page, '13000000053')
  await expect(signIn).toHaveText('领取')
  await signIn.click()
  await expect(page.getByRole('alertdialog')).toContainText('获得5积分')
})

test('a guest who comes for his points by a link gets them as soon as he has signed in, and can also go back without them', async ({
  page,
}) => {
  const { mobile } = await register(await page.context().newPage())
  await openAt(page, '/pages/tabbar/my/my')
  await openAt(page, `${mall}?id=1`)
  await expect(heading(page)).toHaveText('登录')
  await page.goBack()
  await expect(heading(page)).toHaveText('积分商城')
  await top(page).getByRole('listitem').filter({ hasText: '每日签到' }).getByRole('button').click()
  await signInHere(page, mobile)
  await expect(page.getByRole('alertdialog')).toContainText('获得5积分')
})

test('a saved address is kept without picking its place again, and what is typed while it loads stays', async ({ page }) => {
  const { ask } = await register(page, '搬家的小雨')
  const home = { username: '小雨', mobile: '13812345678', address: '1号', province: 330000, city: 330100, area: 330106 }
  await ask('/Integral/saveAddress', home)
  const answer = await hold(page, '**/getAddress')
  await openAt(page, address, '收货地址')
  await field(page, '小区').fill('2号')
  answer()
  await expect(field(page, '收货人的姓名')).toHaveValue('小雨')
  await press(page, '保存')
  await expect(toast(page)).toHaveText('保存成功')
  expect(await ask('/Integral/getAddress')).toEqual({
    username: '小雨',
    mobile: '13812345678',
    address: '2号',
    region: '浙江省 杭州市 西湖区',
  })
})

test('the districts of one city never stand beside another, however slow the network', async ({ page }) => {
  await register(page, '手快的小风')
  await openAt(page, address, '收货地址')
  const cities = await hold(page, '**/System/area', 'parent_id=130000')
  await top(page).getByRole('button', { name: '所在地区' }).click()
  await expect(top(page).getByRole('option', { name: '东城区' })).toBeVisible()
  await top(page).getByRole('option', { name: '河北省' }).click()
  await expect(top(page).getByRole('option', { name: '东城区' })).toHaveCount(0)
  await press(page, '确定')
  cities()
  await expect(top(page).getByText('河北省 石家庄市 长安区')).toBeVisible()
})

test('what can no longer be had is told, and costs nothing', async ({ page }) => {
  const user = await signIn(page)
  await user.ask('/Integral/saveAddress', {
    username: '米粒',
    mobile: '13812345678',
    address: '1号',
    province: 330000,
    city: 330100,
    area: 330106,
  })
  const { total } = await user.ask('/Integral/dataList')
  await openAt(page, `${goods}?id=6`, '商品详情')
  await press(page, '兑换')
  await expect(toast(page)).toHaveText('商品已兑完')
  expect((await user.ask('/Integral/dataList')).total).toBe(total)
})
