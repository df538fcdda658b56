import type { Page } from '@playwright/test'
import { md5 } from '../../service/md5'
import {
  countRequests,
  expect,
  field,
  fillCode,
  heading,
  hold,
  loseAnswer,
  newMobile,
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

const agree = (page: Page): Promise<void> => top(page).getByRole('checkbox').click()

const user = (page: Page): Promise<{ uid?: number; mobile?: string }> =>
  page.evaluate(() => JSON.parse(localStorage.getItem('userinfo') ?? '{}'))

const question = '/pages/my/question/question'
const myTab = /pages\/tabbar\/my\/my$/

test('a new user registers, names an inviter, and finds no sign-in page below', async ({ page }) => {
  const mobile = newMobile()
  await openAt(page, question, '常见问题')
  await openAt(page, '/pages/other/login/login', '登录')
  await press(page, '注册')
  await expect(heading(page)).toHaveText('注册')
  await field(page, '手机号').fill(mobile)
  await fillCode(page)
  await field(page, '密码').fill('korvani2')
  await field(page, '昵称').fill('小_麦')
  await press(page, '注册')
  await expect(toast(page)).toHaveText('请阅读并勾选下方协议')
  await agree(page)
  await loseAnswer(page, '/Users/registerMobile')
  await press(page, '注册')
  await expect(toast(page)).toHaveText('操作失败')
  await expect(top(page).getByRole('button', { name: '注册', exact: true })).toHaveCSS('opacity', '1')
  await press(page, '注册')
  await expect(top(page).getByText('请输入邀请信息')).toBeVisible()
  expect((await user(page)).mobile).toBe(mobile.replace(/^(...)..../, '$1****'))

  await page.goBack()
  await expect(page).toHaveURL(/question$/)
  await page.goForward()
  await press(page, '确定')
  await expect(toast(page)).toHaveText('请输入正确的邀请信息')
  await field(page, '邀请码').fill('13000000002')
  await expect(top(page).getByText('退休周老师')).toBeVisible()
  await loseAnswer(page, '/Users/bindinvite')
  await press(page, '确定')
  await expect(toast(page)).toHaveText('绑定失败')
  await press(page, '确定')
  await expect(page).toHaveURL(myTab)
  await expect(top(page).getByText('小_麦')).toBeVisible()
})

test('an inviter whose answer comes late is not bound in place of the one that was typed since', async ({ page }) => {
  const { ask } = await register(page)
  const answer = await hold(page, '**/inviteuserinfo', '13000000002')
  const asked = page.waitForRequest('**/inviteuserinfo')
  const bound = page.waitForRequest('**/bindinvite')
  await openAt(page, '/pages/other/inviteInfo/inviteInfo')
  await field(page, '邀请码').fill('13000000002')
  await asked
  await field(page, '邀请码').fill('13000000003')
  await expect(top(page).getByText('阿哲还债中')).toBeVisible()
  answer()
  await (await (await asked).response())?.finished()
  await press(page, '确定')
  const { userinfo } = await ask('/Usersdata/inviteuserinfo', { code: '13000000003' })
  expect(new URLSearchParams((await bound).postData()!).get('binduid')).toBe(String(userinfo.uid))
})

test('a sign-in by password leads back to where it was asked for, past the one-tap page, and leaves no password behind', async ({
  page,
}) => {
  const logs: string[] = []
  page.on('console', (message) => logs.push(message.text()))
  await openAt(page, question, '常见问题')
  await openAt(page, '/pages/other/onelogin/onelogin')
  await press(page, '其它手机号登录')
  await field(page, '手机号').fill('13000000002')
  await field(page, '密码').fill('korvani1')
  await agree(page)
  await field(page, '密码').press('Enter')
  await expect(page).toHaveURL(/question$/)
  await expect(toast(page)).toHaveText('登陆成功')
  const kept = await page.evaluate(() => JSON.stringify([{ ...localStorage }, { ...sessionStorage }, history.state, location.href]))
  expect(kept).toContain('"uid')
  for (const secret of ['korvani1', '8ac8f5be']) expect(kept + logs.join()).not.toContain(secret)
})

test('a sign-in by code that a link began ends on the my tab', async ({ page }) => {
  await openAt(page, '/pages/other/login/login', '登录')
  await press(page, '手机动态码登录')
  await field(page, '手机号').fill('13000000003')
  await press(page, '获取动态码')
  await expect(toast(page)).toHaveText('请输入正确的手机号或验证码')
  await fillCode(page)
  await agree(page)
  await press(page, '登录')
  await expect(page).toHaveURL(myTab)
  expect((await user(page)).mobile).toBe('130****0003')
})

test('three fast taps send one request; a failure is told, and what was typed stays', async ({ page }) => {
  const requests = countRequests(page, '/loginMobilePasswd')
  await openAt(page, '/pages/other/login/login', '登录')
  await field(page, '手机号').fill('13000000002')
  await field(page, '密码').fill('not his')
  await agree(page)
  await top(page).getByRole('button', { name: '登录', exact: true }).click({ clickCount: 3 })
  await expect(toast(page)).toHaveText('手机号或密码错误')
  expect(requests()).toBe(1)
  await expect(top(page).getByRole('button', { name: '登录', exact: true })).toHaveCSS('opacity', '1') // it takes taps again
  await page.context().setOffline(true)
  await expect(toast(page)).toHaveText('当前无网络')
  await press(page, '登录')
  await expect(toast(page)).toHaveText('操作失败')
  await expect(field(page, '手机号')).toHaveValue('13000000002')
  await expect(field(page, '密码')).toHaveValue('not his')
})

test('a user who leaves before the answer is signed in, and no page closes under him', async ({ page }) => {
  await openAt(page, question, '常见问题')
  await openAt(page, '/pages/other/login/login')
  const answer = await hold(page, '**/loginMobilePasswd')
  await signInHere(page, '13000000002')
  await page.goBack()
  await expect(page).toHaveURL(/question$/)
  answer()
  await expect.poll(async () => (await user(page)).uid).toBe(60002)
  await page.waitForTimeout(500)
  await expect(page).toHaveURL(/question$/)
})

test('who reads the terms while he is signed in finds no sign-in page behind them', async ({ page }) => {
  await openAt(page, question, '常见问题')
  await openAt(page, '/pages/other/login/login')
  const answer = await hold(page, '**/loginMobilePasswd')
  await signInHere(page, '13000000002')
  await press(page, '《用户协议》')
  await expect(heading(page)).toHaveText('用户协议')
  answer()
  await expect(toast(page)).toHaveText('登陆成功')
  await press(page, '返回')
  await expect(page).toHaveURL(/question$/)
})

test('a forgotten password is set anew, and the new one signs in', async ({ page }) => {
  await openAt(page, '/pages/other/login/login', '登录')
  await press(page, '忘记密码')
  await press(page, '重置密码')
  await expect(toast(page)).toHaveText('请输入正确的图像验证码')
  await field(page, '手机号').fill('13000000004')
  await fillCode(page)
  await field(page, '新密码').fill('korvani4')
  await press(page, '重置密码')
  await expect(page).toHaveURL(myTab)
  await openAt(page, '/pages/other/login/login', '登录')
  await field(page, '手机号').fill('13000000004')
  await field(page, '密码').fill('korvani4')
  await agree(page)
  await press(page, '登录')
  await expect.poll(async () => (await user(page)).uid).toBe(60004)
})

test('who changes his password and his phone number stays signed in', async ({ page }) => {
  const { mobile } = await register(page)
  await openAt(page, '/pages/other/forgetPass/forgetPass?title=登录密码', '登录密码')
  await expect(field(page, '手机号')).toBeDisabled()
  await fillCode(page)
  await field(page, '新密码').fill('korvani5')
  await press(page, '重置密码')
  await expect(page).toHaveURL(myTab)

  const newNumber = newMobile()
  await openAt(page, question, '常见问题')
  await openAt(page, '/pages/other/changeTelOne/changeTelOne', '验证手机号')
  await expect(field(page, '手机号')).toHaveValue(mobile.replace(/^(...)..../, '$1****'))
  await fillCode(page)
  await press(page, '下一步')
  await expect(heading(page)).toHaveText('换绑手机号')
  await field(page, '手机号').fill('13000000001')
  await field(page, '验证码').fill('ABCD')
  await press(page, '获取动态码')
  await expect(toast(page)).toHaveText('该手机号已经注册')
  await expect(field(page, '验证码')).toHaveValue('')
  await field(page, '手机号').fill(newNumber)
  await fillCode(page)
  await loseAnswer(page, '/mydata/checknewmobile')
  await press(page, '确定')
  await expect(toast(page)).toHaveText('操作失败')
  await press(page, '确定')
  await expect(page).toHaveURL(/question$/)
  expect((await user(page)).mobile).toBe(newNumber.replace(/^(...)..../, '$1****'))
})

test('a pay password takes six digits', async ({ page }) => {
  await register(page)
  await openAt(page, question, '常见问题')
  await openAt(page, '/pages/other/setpaypassword/setpaypassword?issetPay=true', '修改余额支付密码')
  await fillCode(page)
  await field(page, '支付密码').fill('12345a')
  await press(page, '确认修改')
  await expect(toast(page)).toHaveText('请输入6位数字余额支付密码')
  await field(page, '支付密码').fill('123456')
  await press(page, '确认修改')
  await expect(toast(page)).toHaveText('设置成功')
  await expect(page).toHaveURL(/question$/)
})

test('a cancelled account is signed out and can sign in no more', async ({ page }) => {
  const { mobile } = await register(page)
  await openAt(page, '/pages/other/accountCancellation/accountCancellation', '注销账号')
  await expect(top(page).getByText('注销的条件')).toBeVisible()
  await press(page, '我要注销')
  await expect(toast(page)).toHaveText('请仔细阅读并同意《账号注销须知》')
  await agree(page)
  await press(page, '我要注销')
  await fillCode(page)
  await press(page, '下一步')
  await page.getByRole('button', { name: '取消' }).click()
  await press(page, '下一步')
  await page.getByRole('button', { name: '仍要注销' }).click()
  await expect(page).toHaveURL(myTab)
  await expect(top(page).getByText('未登录')).toBeVisible()
  expect(await user(page)).toEqual({})
  await openAt(page, '/pages/other/login/login')
  await signInHere(page, mobile)
  await expect(toast(page)).toHaveText('手机号或密码错误')
})

async function signInWithWechat(page: Page): Promise<void> {
  await openAt(page, '/pages/other/login/login', '登录')
  await agree(page)
  await press(page, '微信登录')
  await page.getByRole('button', { name: '成功' }).click()
}

test('a WeChat account is tied to a phone number once, then signs in by itself', async ({ page }) => {
  await openAt(page, question, '常见问题')
  await signInWithWechat(page)
  await expect(heading(page)).toHaveText('绑定')
  await expect(page).toHaveURL(/bind\?type=weixin$/)
  await field(page, '手机号').fill(newMobile())
  await fillCode(page)
  await field(page, '密码').fill('korvani6')
  await agree(page)
  await field(page, '动态码').fill('000000')
  await press(page, '绑定')
  await expect(toast(page)).toHaveText('动态码错误或已过期')
  await field(page, '动态码').fill(smsCode)
  await press(page, '绑定')
  await expect(top(page).getByText('请输入邀请信息')).toBeVisible()
  const { uid } = await user(page)
  await page.goBack()
  await expect(page).toHaveURL(/question$/)

  await page.evaluate(() => ['userinfo', 'sign'].forEach((key) => localStorage.removeItem(key)))
  await page.reload()
  await signInWithWechat(page)
  await expect(top(page).getByText('请输入邀请信息')).toBeVisible()
  expect((await user(page)).uid).toBe(uid)
})

test('a number takes another WeChat account in place of its own only after a question', async ({ page }) => {
  const { mobile, ask } = await register(page)
  await ask('/wallet/bindLogin', { type: 'weixin', open_id: md5(`weixin${mobile}`), credential: mobile })
  const requests = countRequests(page, '/Users/thirdLogin')
  await signInWithWechat(page)
  await expect(heading(page)).toHaveText('绑定')
  await field(page, '手机号').fill(mobile)
  await fillCode(page)
  await agree(page)
  await press(page, '绑定')
  await page.getByRole('button', { name: '取消' }).click()
  await press(page, '绑定')
  expect(requests()).toBe(0)
  await page.getByRole('button', { name: '确认' }).click()
  await expect(top(page).getByText('请输入邀请信息')).toBeVisible()
})

test("a link can't tie a stranger's WeChat account to the number of who follows it", async ({ page }) => {
  const credential = 'known to the stranger'
  const account = JSON.stringify({ openid: md5(`weixin${credential}`), credential, profile: '{}' })
  await openAt(page, `/pages/other/bind/bind?type=weixin&account=${encodeURIComponent(account)}`, '绑定')
  await field(page, '手机号').fill(newMobile())
  await fillCode(page)
  await agree(page)
  await press(page, '绑定')
  await expect(toast(page)).toHaveText('授权已失效，请重新登录')
})

test('a code that comes late takes the keyboard from no other field', async ({ page }) => {
  await openAt(page, '/pages/other/register/register', '注册')
  await field(page, '手机号').fill(newMobile())
  const picture = await top(page).locator('img[src*=imgcodekey]').getAttribute('src')
  await field(page, '验证码').fill(await readPicture(page, picture!))
  const answer = await hold(page, '**/sendCodeRegister')
  await press(page, '获取动态码')
  await field(page, '密码').click()
  answer()
  await expect(toast(page)).toHaveText('短信已发送至您的手机')
  await expect(field(page, '密码')).toBeFocused()
})

test('on a small phone the open keyboard hides neither a field nor the button', async ({ page }) => {
  await signIn(page)
  await page.setViewportSize({ width: 320, height: 260 })
  for (const [path, title, fields, button] of [
    ['login/login', '登录', ['手机号', '密码'], '登录'],
    ['register/register', '注册', ['手机号', '验证码', '动态码', '密码', '昵称'], '注册'],
    ['forgetPass/forgetPass', '忘记密码', ['手机号', '验证码', '动态码', '密码'], '重置密码'],
    ['setpaypassword/setpaypassword', '设置余额支付密码', ['验证码', '动态码', '支付密码'], '确认提交'],
    ['changeTelTwo/changeTelTwo', '换绑手机号', ['手机号', '验证码', '动态码'], '确定'],
  ] as const) {
    await openAt(page, `/pages/other/${path}`, title)
    for (const name of fields) await field(page, name).click()
    await press(page, button)
    await expect(toast(page), title).toHaveText(/./)
  }
})
