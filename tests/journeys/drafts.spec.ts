import { countRequests, expect, field, heading, openAt, press, register, signIn, test, toast, top } from './app'

const drafts = '/pages/find/my/drafts/drafts'

test('drafts chosen on two pages of the list go together, and a failure leaves the choice as it is', async ({ page }) => {
  const { ask } = await register(page)
  for (let i = 1; i <= 12; i++) await ask('/Faxian/publishdrafts', { type: 2, content: `<p>第${i}篇。</p>` })
  await openAt(page, drafts, '草稿箱')
  const rows = top(page).getByRole('checkbox', { name: '编辑于' })
  await press(page, '删除草稿')
  await rows.filter({ hasText: '第12篇' }).click()
  await rows.nth(9).scrollIntoViewIfNeeded()
  await rows.filter({ hasText: '第1篇' }).click()
  await expect(top(page).getByRole('checkbox', { checked: true })).toHaveCount(2)

  const remove = async () => {
    await press(page, '删除')
    await page.getByRole('alertdialog').getByRole('button', { name: '确定' }).click()
  }
  await page.route('**/faxian/draftsdel', (route) => route.fulfill({ json: { code: 1 } }), { times: 1 })
  await remove()
  await expect(toast(page)).toHaveText('删除失败')
  await remove()
  await expect(toast(page)).toHaveText('删除成功')
  await expect(top(page).getByText('已经到底了')).toBeAttached()
  const { list } = await ask('/Faxiandata/drafts', { type: 2, page_number: 20 })
  expect(list.map(({ content }: { content: string }) => content.match(/\d+/)![0])).toEqual('11 10 9 8 7 6 5 4 3 2'.split(' '))
})

test('each draft opens where it was written, an answer with its question', async ({ page }) => {
  await signIn(page)
  await openAt(page, drafts, '草稿箱')
  for (const [tab, text, title, content] of [
    ['帖子', '工资到账后的第一个小时', '发帖子', '剩下的，分成四个信封'],
    ['文章', '暂无标题', '写文章', '要点：自动转账'],
    ['回答', '货币基金和活期存款', '添加回答', '我两边都放'],
    ['问题', '[图片][图片]', '提问', '也有人说几分钟就到账'],
  ] as const) {
    await top(page).getByRole('tab', { name: tab }).click()
    await top(page).getByRole('button', { name: text }).click()
    await expect(heading(page)).toHaveText(title)
    await expect(top(page)).toContainText(content)
    await page.goBack()
    await page.getByRole('alertdialog').getByRole('button', { name: '取消' }).click()
    await expect(heading(page)).toHaveText('草稿箱')
  }
})

test('a new topic is created once, however often it is tapped, and stands in the text with a friend who was chosen after a reload', async ({
  page,
}) => {
  await register(page)
  await openAt(page, '/pages/find/post/post', '发帖子')
  const text = top(page).locator('[contenteditable=true]')
  await text.click()
  await press(page, '标签')
  const word = `新${String(Math.random()).slice(2, 6)}`
  const searches = countRequests(page, '/system/taglist')
  await field(page, '请输入想要添加的话题').pressSequentially(word)
  const created = countRequests(page, '/system/addTag')
  await top(page).getByRole('button', { name: word, exact: true }).dblclick()
  await expect(text).toContainText(`#${word}`)
  expect([searches(), created()]).toEqual([2, 1])

  await text.click()
  await press(page, '好友')
  await expect(heading(page)).toHaveText('选择用户')
  await page.reload()
  await field(page, '搜索用户').fill('修车铺')
  await top(page).getByRole('button', { name: '修车铺老陈' }).click()
  await expect(text).toHaveText(`#${word}@修车铺老陈`)
  await text.click()
  await press(page, '好友')
  await expect(top(page).getByText('最近@的人')).toBeVisible()
})

test('the keyboard files a text under the typed topic, but never under none', async ({ page }) => {
  await openAt(page, '/pages/find/post/post', '发帖子')
  await top(page).getByRole('button', { name: '话题(至少添加一个)' }).click()
  const topic = field(page, '请输入想要添加的话题')
  await topic.press('Enter')
  await topic.fill('小目标')
  await topic.press('Enter')
  await expect(heading(page)).toHaveText('发帖子')
  await expect(top(page).getByRole('button', { name: '去掉小目标' })).toBeVisible()
  await expect(top(page).getByRole('button', { name: '话题(1/5)' })).toBeVisible()
})
