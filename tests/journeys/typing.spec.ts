import type { Page } from '@playwright/test'
import { expect, field, iPhone, layKeyboardOver, openAt, press, register, seenAboveKeyboard, signIn, test, toast, top } from './app'

test.use({ viewport: iPhone })
test.beforeEach(({ page }) => layKeyboardOver(page))

/** Presses a button without closing the keyboard before: it must come above the keys. */
async function pressAboveKeyboard(page: Page, name: string): Promise<void> {
  await expect.poll(() => page.locator('#app').evaluate((app) => app.clientHeight)).toBe(seenAboveKeyboard)
  const button = top(page).getByRole('button', { name, exact: true }).last()
  await button.scrollIntoViewIfNeeded()
  const { x, y, width, height } = (await button.boundingBox())!
  expect(y + height, name).toBeLessThanOrEqual(seenAboveKeyboard)
  await page.mouse.click(x + width / 2, y + height / 2)
}

test('whoever types on an iPhone reaches the button that sends it', async ({ page }) => {
  await openAt(page, '/pages/other/login/login', '登录')
  await top(page).getByRole('checkbox').click()
  await field(page, '手机号').fill('13000000007')
  await field(page, '密码').fill('korvani2')
  await pressAboveKeyboard(page, '登录')
  await expect(toast(page)).toContainText('密码')
})

test('a comment on an iPhone is written and sent above the keyboard', async ({ page }) => {
  await register(page)
  await openAt(page, '/pages/index/comment/comment?eduid=110', '评论')
  await press(page, '写评论...')
  await top(page).getByRole('textbox').fill('写在键盘上面')
  await pressAboveKeyboard(page, '确定')
  await expect(top(page).getByText('写在键盘上面')).toBeVisible()
})

test('the one line of a dialog has the focus, and Enter answers', async ({ page }) => {
  await signIn(page, '13000000052')
  await openAt(page, '/pages/money/shares/groupAdmin')
  await press(page, '新建自选分组')
  await expect(top(page).getByRole('textbox')).toBeFocused()
  await page.keyboard.type('长期持有')
  await page.keyboard.press('Enter')
  await expect(top(page).getByText('长期持有')).toBeVisible()
})
