import type { Page } from '@playwright/test'
import {
  choosePicture,
  expect,
  field,
  heading,
  hold,
  loseAnswer,
  openAt,
  press,
  readPicture,
  register,
  signIn,
  signInHere,
  smsCode,
  test,
  toast,
  top,
} from './app'

const my = '/pages/tabbar/my/my'
/** The next request to this path finds no service. */
const loseConnection = (page: Page, path: string) => page.route(`**${path}`, (route) => route.abort(), { times: 1 })

test('what is changed in the settings shows on the my tab at once, and a failure changes nothing', async ({ page }) => {
  const user = await register(page, '夜班护士小鹿')
  await openAt(page, my, '夜班护士小鹿')
  const avatar = top(page).locator('img').first()
  await top(page).getByRole('button', { name: '设置' }).first().click()
  await expect(heading(page)).toHaveText('设置')

  await loseConnection(page, '/Users/updateimg')
  await choosePicture(page, '头像')
  await expect(toast(page)).toHaveText('上传失败')
  await expect(top(page).locator('img')).toHaveCount(0)
  await choosePicture(page, '头像')
  await expect(toast(page)).toHaveText('修改成功')

  await press(page, '昵称 夜班护士小鹿')
  const name = field(page, '输入新昵称')
  await name.fill('小鹿_')
  await press(page, '保存')
  await expect(toast(page)).toHaveText('昵称只能使用2-16个字以内的汉字、字母、数字、下划线')
  await name.fill('小鹿攒钱')
  await loseConnection(page, '/Users/updatenickname')
  await press(page, '保存')
  await expect(toast(page)).toHaveText('操作失败')
  await expect(name).toHaveValue('小鹿攒钱')
  await press(page, '保存')
  await expect(heading(page)).toHaveText('设置')
  await page.goBack()

  await expect(heading(page)).toHaveText('小鹿攒钱')
  await expect(avatar).toHaveAttribute('src', /^\/store\/.+\?imageView2\/1\/w\/100\/h\/100$/)
  const seen = await user.ask('/usersdata/invitecode')
  await expect(top(page).getByText(`邀请码：${seen.systemCode}`)).toBeVisible()
  await press(page, '财富大使')
  await expect(page).toHaveURL(/wealthAmbassador$/) // nothing of the user in the address
})

test('a failure leaves the switch and the written feedback as they were', async ({ page }) => {
  await signIn(page, '13000000011')
  await openAt(page, '/pages/my/establish/personalized', '个性化推荐')
  const onOff = top(page).getByRole('switch')
  await loseConnection(page, '/Users/updatenickname')
  await onOff.click()
  await expect(toast(page)).toHaveText('操作失败')
  await expect(onOff).toBeChecked()
  await onOff.click()
  await expect(toast(page)).toHaveText('设置成功')
  await expect(onOff).not.toBeChecked()

  await openAt(page, '/pages/my/establish/feedback', '意见反馈')
  const text = top(page).getByRole('textbox')
  await press(page, '提交')
  await expect(toast(page)).toHaveText('请输入意见')
  await text.fill('希望晨读能调语速')
  await loseConnection(page, '/my/fankui')
  await press(page, '提交')
  await expect(toast(page)).toHaveText('提交失败')
  await expect(text).toHaveValue('希望晨读能调语速')
  await press(page, '提交')
  await expect(heading(page)).toHaveText('老钟看盘')
})

test('forms that begin with what the user has are filled when he signs in on them, except where he has typed', async ({ page }) => {
  await openAt(page, '/pages/my/establish/userwechart', '微信号')
  await field(page, '请输入微信号').fill('mili_2026')
  await openAt(page, '/pages/my/establish/changename', '昵称')
  await openAt(page, '/pages/my/establish/personalized', '个性化推荐')
  await expect(top(page).getByRole('switch')).not.toBeChecked()
  await openAt(page, '/pages/other/changeTelOne/changeTelOne', '验证手机号')
  await openAt(page, '/pages/other/login/login')
  await signInHere(page, '13000000001')
  await expect(field(page, '请输入手机号')).toHaveValue('130****0001')
  await page.goBack()
  await expect(top(page).getByRole('switch')).toBeChecked()
  await page.goBack()
  await expect(field(page, '输入新昵称')).toHaveValue('米粒在存钱')
  await page.goBack()
  await expect(field(page, '请输入微信号')).toHaveValue('mili_2026')
})

test('clearing the cache leaves no downloaded file behind that nobody can find any more', async ({ page }) => {
  await signIn(page, '13000000012')
  await openAt(page, '/pages/index/morningReadDetail/morningReadDetail?edu_id=9004')
  await press(page, '下载')
  await expect(top(page).getByRole('button', { name: '已下载' })).toBeVisible()

  await openAt(page, '/pages/my/establish/establish', '设置')
  await top(page).getByRole('button', { name: '清除缓存' }).click()
  await page.getByRole('button', { name: '确定' }).click()
  await expect(toast(page)).toHaveText('清除成功')
  const left = await page.evaluate(async () => ({ files: await indexedDB.databases(), texts: { ...localStorage } }))
  expect(left).toEqual({ files: [], texts: {} })
  await page.goBack()
  await expect(top(page).getByRole('button', { name: '下载', exact: true })).toBeVisible()
})

test('signing out leaves nothing of the user, and any tap leads to the sign-in page', async ({ page }) => {
  await signIn(page, '13000000013')
  const answer = await hold(page, '**/usersdata/invitecode')
  await openAt(page, my)
  await expect(top(page).getByRole('button', { name: '专属口令' })).toBeVisible()
  await expect(top(page).getByRole('button', { name: '复制' })).toHaveCount(0) // no code to copy yet
  await press(page, '设置')
  await press(page, '退出登录')
  await page.getByRole('button', { name: '取消' }).click()
  await press(page, '退出登录')
  await page.getByRole('button', { name: '确认' }).click()
  await expect(toast(page)).toHaveText('退出成功')
  await top(page).getByRole('button', { name: '我的', exact: true }).click()
  await expect(top(page).getByText('未登录')).toBeVisible()

  const late = page.waitForResponse('**/usersdata/invitecode')
  answer()
  await (await late).finished()
  expect(await page.evaluate(() => localStorage.getItem('invite_code'))).toBeNull()

  await top(page).getByText('我的收藏').click({ force: true })
  await expect(page).toHaveURL(/pages\/other\/login\/login$/)
})

test('who signs out in one tab is out in all of them, with what he was writing, and the next user is in all of them', async ({ page }) => {
  await signIn(page, '13000000013')
  await openAt(page, '/pages/my/establish/feedback')
  await top(page).locator('textarea').first().fill('只说给客服听的话')
  const other = await page.context().newPage()
  await openAt(other, '/pages/my/establish/establish')
  await press(other, '退出登录')
  await other.getByRole('button', { name: '确认' }).click()
  await expect(page).toHaveURL(/tabbar\/index\/index$/)
  await page.goForward()
  await expect(page.getByText('只说给客服听的话')).toHaveCount(0)
  await openAt(page, my)
  await expect(top(page).getByText('未登录')).toBeVisible()

  await openAt(other, '/pages/other/login/login')
  await signInHere(other, '13000000014')
  await expect(heading(page)).toHaveText('转债小学生')
})

test('a cleared cache and a new session in one tab leave in the other what is being written, and take its sign-in page away', async ({
  page,
}) => {
  const { mobile } = await register(page)
  await openAt(page, '/pages/my/establish/feedback')
  const text = top(page).locator('textarea').first()
  await text.fill('还没写完')
  const other = await page.context().newPage()
  await openAt(other, '/pages/my/establish/establish')
  await top(other).getByRole('button', { name: '清除缓存' }).click()
  await other.getByRole('button', { name: '确定' }).click()
  await expect(toast(other)).toHaveText('清除成功')
  await page.reload()
  await expect(text).toHaveValue('还没写完')

  await openAt(page, '/pages/other/login/login')
  await openAt(other, '/pages/other/login/login')
  await signInHere(other, mobile)
  await expect(text).toHaveValue('还没写完')
  await openAt(page, my, '新来的小麦')
})

test('what is downloaded in two tabs is all there afterwards', async ({ page }) => {
  await signIn(page, '13000000012')
  const tabs = [page, await page.context().newPage()]
  for (const [i, tab] of tabs.entries()) await openAt(tab, `/pages/index/morningReadDetail/morningReadDetail?edu_id=900${i + 5}`)
  for (const tab of tabs) {
    await press(tab, '下载')
    await expect(top(tab).getByRole('button', { name: '已下载' })).toBeVisible()
  }
  await page.reload()
  await openAt(page, '/pages/my/mydownload/mydownload')
  await expect(top(page).getByText(/\d分\d+秒/)).toHaveCount(2)
})

test('a name that is taken late, after its user has gone, is not for the next one', async ({ page }) => {
  await register(page)
  await openAt(page, my)
  await press(page, '设置')
  await press(page, '昵称 新来的小麦')
  await field(page, '输入新昵称').fill('小麦的新名')
  const answer = await hold(page, '**/Users/updatenickname')
  await press(page, '保存')
  await page.goBack()
  await press(page, '退出登录')
  await page.getByRole('button', { name: '确认' }).click()
  await top(page).getByRole('button', { name: '我的', exact: true }).click()
  await top(page).getByText('我的收藏').click({ force: true })
  await signInHere(page, '13000000014')
  await expect(top(page).getByRole('button', { name: '我的', exact: true })).toBeVisible()
  const name = await heading(page).textContent()
  const late = page.waitForResponse('**/Users/updatenickname')
  answer()
  await (await late).finished()
  await page.waitForTimeout(300)
  await expect(heading(page)).toHaveText(name!)
  await expect(page.getByText(/修改成功|操作失败/)).toHaveCount(0)
})

test('a cancelled WeChat sign-in binds nothing, a bound account can be released', async ({ page }) => {
  await signIn(page, '13000000014')
  await openAt(page, '/pages/my/establish/numberandsecurity', '账号与安全')
  const answerAs = async (outcome: string) => {
    await press(page, '未绑定')
    await page.getByRole('button', { name: outcome, exact: true }).click()
  }
  await top(page).getByText('微信绑定').click()
  await answerAs('取消')
  await answerAs('成功')
  await expect(toast(page)).toHaveText('绑定成功')
  await press(page, '已绑定')
  await expect(page.getByText('确认解除与微信号的绑定吗？')).toBeVisible()
  await page.getByRole('button', { name: '确定' }).click()
  await expect(toast(page)).toHaveText('解除绑定成功')
  await expect(top(page).getByRole('button', { name: '未绑定', exact: true })).toBeVisible()
})

test('the bound Alipay account shows on the account page', async ({ page }) => {
  await signIn(page, '13000000015')
  await openAt(page, '/pages/my/establish/numberandsecurity', '账号与安全')
  await press(page, '支付宝绑定 未绑定')
  await field(page, '真实姓名').fill('陈小满')
  await field(page, '支付宝号').fill('13900000015')
  await press(page, '获取验证码')
  await expect(toast(page)).toHaveText('请检查手机号或验证码')
  await field(page, '手机号码').fill('13900000015')
  const picture = top(page).locator('img[src*=imgcodekey]')
  await field(page, '图形验证码').fill(await readPicture(page, (await picture.getAttribute('src'))!))
  await press(page, '获取验证码')
  await expect(toast(page)).toHaveText('短信已发送至您的手机')
  await field(page, '请输入验证码').fill(smsCode)
  await loseAnswer(page, '/mydata/bindalipay')
  await press(page, '立即绑定')
  await expect(toast(page)).toHaveText('绑定失败')
  await press(page, '立即绑定')
  await expect(toast(page)).toHaveText('绑定成功')
  await expect(top(page).getByRole('button', { name: '支付宝绑定 已绑定' })).toBeVisible()
})

test('a WeChat contact that was refused, or interrupted by a reload, stays on the page to be sent again', async ({ page }) => {
  await signIn(page, '13000000016')
  await openAt(page, '/pages/my/establish/numberandsecurity', '账号与安全')
  await top(page).getByRole('button', { name: '团队管理微信' }).click()
  await field(page, '请输入微信号').fill('xiaoman-2024')
  await press(page, '提交')
  await expect(toast(page)).toHaveText('请上传头像')
  await choosePicture(page, '点击上传二维码')
  await expect(top(page).getByAltText('微信二维码')).toBeVisible()
  await page.reload()
  await loseConnection(page, '/users/updateuserinfo')
  await press(page, '提交')
  await expect(toast(page)).toHaveText('提交失败')
  await expect(field(page, '请输入微信号')).toHaveValue('xiaoman-2024')
  await press(page, '提交')
  await expect(toast(page)).toHaveText('提交成功')
  await top(page).getByRole('button', { name: '团队管理微信' }).click()
  await expect(top(page).getByAltText('微信二维码')).toHaveAttribute('src', /avatar\.png$/)
})
