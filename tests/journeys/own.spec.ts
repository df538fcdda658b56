import { countRequests, expect, field, heading, hold, openAt, png, press, register, signIn, test, toast, top } from './app'

test('what the user deletes stays in his own list, marked, and is gone for everybody else', async ({ page }) => {
  const { uid, ask } = await register(page)
  const title = '我删掉的第一篇文章'
  const text = {
    content: '<p>写完又后悔了</p>',
    content_words: '写完又后悔了',
    content_imgs: '[]',
    cont_topic: '[]',
    cont_ant: '[]',
    tags: '["应急金"]',
  }
  await ask('/faxian/publish', { type: 1, title, ...text })
  await openAt(page, '/pages/tabbar/my/my')
  await press(page, '我的社区')
  await expect(heading(page)).toHaveText('我的社区')
  await top(page).getByRole('button', { name: '我的文章' }).click()
  await expect(heading(page)).toHaveText('我的文章')
  const row = top(page).getByRole('article').filter({ hasText: title })
  await expect(row).toContainText('已发布')
  await row.click()
  await top(page).getByRole('button', { name: '更多' }).first().click()
  await page.getByRole('button', { name: '删除文章' }).click()
  await expect(heading(page)).toHaveText('我的文章')
  await expect(row).toContainText('已删除')
  const reply = await page.request.post('/v150/Usersdata/content', { form: { seeuid: uid, type: 1, page: 1 } })
  expect((await reply.json()).data.total).toBe(0)

  await page.goBack()
  await page.goBack()
  await expect(heading(page)).toHaveText('我的社区')
  await page.goBack()
  await expect(page.getByRole('navigation', { name: '主导航' }).getByRole('button', { name: '发现' })).toHaveAttribute(
    'aria-current',
    'page',
  )
})

test('a reply to a received answer stands in its thread', async ({ page }) => {
  const { ask } = await signIn(page)
  const { list } = await ask('/mydata/reply', { page: 1 })
  await openAt(page, '/pages/find/my/comment/comment', '我的评论')
  await press(page, '我收到的评论')
  await press(page, '我收到的回复')
  await top(page).getByRole('button', { name: list[0].content }).first().click()
  await expect(heading(page)).toHaveText('评论详情')
  await top(page)
    .getByRole('button', { name: `回复${list[0].nick_name}` })
    .last()
    .click()
  await page.getByPlaceholder(/^回复/).fill('谢谢，记下了')
  await page.getByRole('button', { name: '确定' }).click()
  await expect(top(page).getByRole('article').filter({ hasText: '谢谢，记下了' })).toBeVisible()
  const thread = await ask('/faxiandata/commentdetails', { comment_id: list[0].id, page: 1 })
  expect(thread.list[0].content).toBe('谢谢，记下了')
})

test('a complaint waits for its pictures, and two taps send one', async ({ page }) => {
  await register(page)
  await openAt(page, '/pages/find/report/report?title=垃圾广告&fid=1001&system_id=1&type=1', '我的投诉')
  const complaints = countRequests(page, '/faxian/tousu')
  await press(page, '提交')
  await expect(toast(page)).toHaveText('请输入投诉描述')
  await field(page, '请输入描述').fill('同一段话发了六遍')
  const release = await hold(page, '**/store')
  const chooser = page.waitForEvent('filechooser')
  await press(page, '上传图片')
  await (await chooser).setFiles(Array.from({ length: 6 }, (_, i) => ({ name: `${i}.png`, mimeType: 'image/png', buffer: png })))
  const sent = page.waitForRequest('**/faxian/tousu')
  await press(page, '提交')
  await press(page, '提交')
  release()
  expect(JSON.parse(new URLSearchParams((await sent).postData()!).get('images')!)).toHaveLength(6)
  await expect(toast(page)).toHaveText('举报成功')
  expect(complaints()).toBe(1)
})

test('a profile that could not be saved stays as typed, and saving it leaves the area alone', async ({ page }) => {
  const { uid, ask } = await signIn(page, '13000000031')
  const before = (await ask('/usersdata/userinfo', { seeuid: uid })).userinfo
  await openAt(page, '/pages/find/editData/editData?uid=60002', '编辑资料')
  await expect(field(page, '请填写昵称')).toHaveValue(before.nick_name)
  await field(page, '介绍自己的职业或兴趣').fill('每天记一笔')
  await page.route('**/updateuserinfo', (route) => route.abort(), { times: 1 })
  await press(page, '保存')
  await expect(toast(page)).toHaveText('保存失败')
  await page.waitForTimeout(1200) // longer than a page that has saved stays
  await expect(field(page, '介绍自己的职业或兴趣')).toHaveValue('每天记一笔')
  await press(page, '保存')
  await expect(toast(page)).toHaveText('保存成功')
  const { address_name, slogan } = (await ask('/usersdata/userinfo', { seeuid: uid })).userinfo
  expect([address_name, slogan]).toEqual([before.address_name, '每天记一笔'])
})

test('who has never said a word about himself can begin', async ({ page }) => {
  await register(page)
  await page.route('**/usersdata/userinfo', async (route) => {
    const response = await route.fetch()
    const { data, ...reply } = await response.json()
    await route.fulfill({ response, json: { ...reply, data: { userinfo: { ...data.userinfo, slogan: null, profile: null } } } })
  })
  await openAt(page, '/pages/find/editData/editData', '编辑资料')
  await field(page, '介绍自己的职业或兴趣').fill('每天记一笔')
  await expect(top(page).getByText('5/30')).toBeVisible()
})

test('all of a long thread can be read, not its first page alone', async ({ page }) => {
  const reply = await page.request.post('/v150/faxiandata/commentdetails', { form: { comment_id: 8025, page: 2 } })
  const { total, list } = (await reply.json()).data
  await openAt(page, '/pages/find/my/commentDetails/commentDetails?id=8025&fid=1003', '评论详情')
  await expect(top(page).getByRole('heading', { name: `${total}条回复` })).toBeVisible()
  await top(page).getByText('正在加载中').scrollIntoViewIfNeeded()
  await expect(top(page).getByText(list.at(-1).content)).toBeAttached()
})

test('what is deleted from the history goes with its day, and the rest stays', async ({ page }) => {
  const { ask } = await register(page)
  for (const [type, obj_id] of [
    [6, 1001],
    [8, 3001],
  ] as const)
    await ask('/my/browsing', { type, obj_id })
  await openAt(page, '/pages/find/my/history/history', '浏览记录')
  await press(page, '删除记录')
  await top(page).getByRole('checkbox', { name: '文章' }).click()
  await press(page, '删除')
  await page.getByRole('dialog').or(page.getByRole('alertdialog')).getByRole('button', { name: /确/ }).click()
  await expect(top(page).getByRole('button', { name: '问题' })).toBeVisible()
  await expect(top(page).getByRole('button', { name: '文章' })).toHaveCount(0)
  await press(page, '删除记录')
  await top(page).getByRole('checkbox', { name: '全选' }).click()
  await press(page, '删除')
  await page.getByRole('dialog').or(page.getByRole('alertdialog')).getByRole('button', { name: /确/ }).click()
  await expect(top(page).getByText('暂无记录')).toBeVisible()
})
