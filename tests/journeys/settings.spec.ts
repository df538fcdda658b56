import type { Page } from '@playwright/test'
import { expect, heading, openAt, signIn, test, top } from './app'

const my = '/pages/tabbar/my/my'
const press = (page: Page, name: string) => top(page).getByRole('button', { name, exact: true }).click()
const says = (page: Page, text: string) => expect(page.getByRole('status').getByText(text, { exact: true })).toBeVisible()
/** The next request to this path finds no service. */
const loseConnection = (page: Page, path: string) => page.route(`**${path}`, (route) => route.abort(), { times: 1 })

test('what is changed in the settings shows on the my tab at once, and a failure changes nothing', async ({ page }) => {
  const user = await signIn(page, '13000000010')
  await openAt(page, my, '夜班护士小鹿')
  const avatar = top(page).locator('img').first()
  await top(page).getByRole('button', { name: '设置' }).first().click()
  await expect(heading(page)).toHaveText('设置')

  const picture = await top(page).screenshot()
  const changePicture = async () => {
    const chooser = page.waitForEvent('filechooser')
    await top(page).getByRole('button', { name: '头像' }).click()
    await (await chooser).setFiles({ name: 'me.png', mimeType: 'image/png', buffer: picture })
    await expect(page.locator('.vue-rectangle-stencil')).toBeVisible()
    await page.getByRole('button', { name: '确定' }).click()
  }
  await loseConnection(page, '/Users/updateimg')
  await changePicture()
  await says(page, '上传失败')
  await expect(top(page).locator('img')).toHaveAttribute('src', '/picture/avatar/60010.svg')
  await changePicture()
  await says(page, '修改成功')

  await press(page, '昵称 夜班护士小鹿')
  const name = top(page).getByPlaceholder('输入新昵称')
  await name.fill('小鹿_')
  await press(page, '保存')
  await says(page, '昵称只能使用2-16个字以内的汉字、字母、数字、下划线')
  await name.fill('小鹿攒钱')
  await loseConnection(page, '/Users/updatenickname')
  await press(page, '保存')
  await says(page, '操作失败')
  await expect(name).toHaveValue('小鹿攒钱')
  await press(page, '保存')
  await expect(heading(page)).toHaveText('设置')
  await page.goBack()

  await expect(heading(page)).toHaveText('小鹿攒钱')
  await expect(avatar).toHaveAttribute('src', /^\/store\/.+\?imageView2\/1\/w\/100\/h\/100$/)
  const seen = await user.ask('/usersdata/invitecode')
  await expect(top(page).getByText(`邀请码：${seen.systemCode}`)).toBeVisible()
})

test('a failure leaves the switch and the written feedback as they were', async ({ page }) => {
  await signIn(page, '13000000011')
  await openAt(page, '/pages/my/establish/personalized', '个性化推荐')
  const onOff = top(page).getByRole('switch')
  await loseConnection(page, '/Users/updatenickname')
  await onOff.click()
  await says(page, '操作失败')
  await expect(onOff).toBeChecked()
  await onOff.click()
  await says(page, '设置成功')
  await expect(onOff).not.toBeChecked()

  await openAt(page, '/pages/my/establish/feedback', '意见反馈')
  const text = top(page).getByRole('textbox')
  await press(page, '提交')
  await says(page, '请输入意见')
  await text.fill('希望晨读能调语速')
  await loseConnection(page, '/my/fankui')
  await press(page, '提交')
  await says(page, '提交失败')
  await expect(text).toHaveValue('希望晨读能调语速')
  await press(page, '提交')
  await expect(heading(page)).toHaveText('老钟看盘')
})

test('clearing the cache leaves no downloaded file behind that nobody can find any more', async ({ page }) => {
  await signIn(page, '13000000012')
  await openAt(page, '/pages/index/morningReadDetail/morningReadDetail?edu_id=9004')
  await press(page, '下载')
  await expect(top(page).getByRole('button', { name: '已下载' })).toBeVisible()

  await openAt(page, '/pages/my/establish/establish', '设置')
  await top(page).getByRole('button', { name: '清除缓存' }).click()
  await page.getByRole('button', { name: '确定' }).click()
  await says(page, '清除成功')
  const left = await page.evaluate(async () => {
    const open = indexedDB.open('files')
    await new Promise((done) => (open.onsuccess = done))
    const count = open.result.transaction('files').objectStore('files').count()
    await new Promise((done) => (count.onsuccess = done))
    return { files: count.result, texts: { ...localStorage } }
  })
  expect(left).toEqual({ files: 0, texts: {} })
  await page.goBack()
  await expect(top(page).getByRole('button', { name: '下载', exact: true })).toBeVisible()
})

test('signing out leaves nothing of the user, and any tap leads to the sign-in page', async ({ page }) => {
  await signIn(page, '13000000013')
  let answer = () => {}
  await page.route('**/usersdata/invitecode', async (route) => {
    await new Promise<void>((done) => (answer = done))
    await route.continue()
  })
  await openAt(page, my)
  await press(page, '设置')
  await press(page, '退出登录')
  await page.getByRole('button', { name: '取消' }).click()
  await press(page, '退出登录')
  await page.getByRole('button', { name: '确认' }).click()
  await says(page, '退出成功')
  await top(page).getByRole('button', { name: '我的', exact: true }).click()
  await expect(top(page).getByText('未登录')).toBeVisible()

  const late = page.waitForResponse('**/usersdata/invitecode')
  answer()
  await (await late).finished()
  expect(await page.evaluate(() => localStorage.getItem('invite_code'))).toBeNull()

  await top(page).getByText('我的收藏').click({ force: true })
  await expect(page).toHaveURL(/pages\/other\/login\/login$/)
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
  await says(page, '绑定成功')
  await press(page, '已绑定')
  await expect(page.getByText('确认解除与微信号的绑定吗？')).toBeVisible()
  await page.getByRole('button', { name: '确定' }).click()
  await says(page, '解除绑定成功')
  await expect(top(page).getByRole('button', { name: '未绑定', exact: true })).toBeVisible()
})
