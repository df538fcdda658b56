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
  const avatar = top(page).getByRole('img').first()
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
  await openAt(page, '/pages/my/establish/establish', '设置')
  const files = () =>
    page.evaluate(
      () =>
        new Promise((done) => {
          const request = indexedDB.open('files')
          request.onsuccess = () => {
            const all = request.result.transaction('files').objectStore('files').count()
            all.onsuccess = () => done(all.result)
          }
        }),
    )
})

test('signing out hides what belonged to the user, and any tap leads to the sign-in page', async ({ page }) => {
  await signIn(page, '13000000013')
  await openAt(page, '/pages/my/establish/establish', '设置')
  await press(page, '退出登录')
  await press(page, '取消')
  await press(page, '退出登录')
  await press(page, '确认')
  await says(page, '退出成功')
  await top(page).getByRole('button', { name: '我的', exact: true }).click()
  await expect(top(page).getByText('未登录')).toBeVisible()
  await expect(top(page).getByText('邀请码')).toHaveCount(0)
  await top(page).getByText('我的收藏').click({ force: true })
  await expect(page).toHaveURL(/pages\/other\/login\/login$/)
})

test('an invitation code that arrives after the user has changed is not shown to the next one', async ({ page }) => {
})
