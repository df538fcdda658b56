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
  await expect(page.getByRole('alertdialog')).toBeHidden()
})

/** The line that is being written, also an empty one, lies under nothing. */
const isSeen = () => {
  const { focusNode } = getSelection()!
  const line = focusNode instanceof Element ? focusNode : focusNode!.parentElement!
  const { left, top, bottom } = line.getBoundingClientRect()
  return [top + 2, bottom - 2].every((y) => document.elementFromPoint(left + 1, y)?.closest('[contenteditable=true]'))
}
async function expectLinesInView(page: Page): Promise<void> {
  await top(page).locator('[contenteditable=true]').click()
  await page.waitForTimeout(100) // the keyboard comes
  for (let line = 1; line <= 30; line++) {
    await page.keyboard.type(`第${line}行`)
    expect(await page.evaluate(isSeen), `line ${line}`).toBe(true)
    await page.keyboard.press('Enter')
    expect(await page.evaluate(isSeen), `the line after ${line}`).toBe(true)
  }
}
for (const [title, address] of [
  ['发帖子', 'post/post'],
  ['写文章', 'writeArticle/writeArticle'],
  ['提问', 'ask/ask'],
  ['添加回答', 'addAnswer/addAnswer?id=3001&title=每个月该存多少钱？'],
] as const)
  test(`${title}: the line that is being written stays above the keyboard and the bars`, async ({ page }) => {
    await openAt(page, `/pages/find/${address}`, title)
    await expectLinesInView(page)
  })

test('on a phone that lies on its side, there is room for the line that is being written', async ({ page }) => {
  await page.setViewportSize({ width: 667, height: 190 })
  await openAt(page, '/pages/find/post/post', '发帖子')
  await expectLinesInView(page)
})
