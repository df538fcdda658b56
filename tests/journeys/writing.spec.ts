import { countRequests, expect, heading, hold, openAt, png, press, register, signIn, test, toast, top } from './app'

const my = '/pages/tabbar/my/my'
const text = (page: Parameters<typeof top>[0]) => top(page).locator('[contenteditable=true]')
const publish = (page: Parameters<typeof top>[0]) => top(page).getByRole('button', { name: '发布', exact: true }).first().click()

test('a question is published as typed, to the last word, and its author finds every blank line again', async ({ page }) => {
  await register(page)
  await openAt(page, my)
  await expect(top(page)).toContainText('我的账户')
  await openAt(page, '/pages/find/ask/ask', '提问')
  const title = top(page).getByPlaceholder('请写下您的问题并以问号结尾')
  await title.fill('      ')
  await publish(page)
  await expect(toast(page)).toHaveText('问题不能为空')
  await title.fill('存钱从哪里开始？')
  await press(page, '请选择分类')
  await page.getByRole('button', { name: '存钱与预算' }).click()
  await text(page).click()
  await page.keyboard.type('# 第一行')
  await page.keyboard.press('Enter')
  await page.keyboard.press('Enter')
  await page.keyboard.type('两个  空格')
  await publish(page)
  await expect(toast(page)).toHaveText('话题至少添加一个')

  // The topic comes from a page of its own; here the course that is written about brings one.
  await page.goBack()
  await expect(page.getByText('点击返回将丢失您所编辑的内容，是否需要保存？')).toBeVisible()
  const draft = page.waitForRequest('**/Faxian/publishdrafts')
  await page.getByRole('button', { name: '保存' }).click()
  await expect(toast(page)).toHaveText('保存成功')
  await expect(page).toHaveURL(/tabbar/)
  expect(new URLSearchParams((await draft).postData()!).get('content')).toBe('<p># 第一行</p><p><br></p><p>两个  空格</p>')
})

test('an item that nobody has touched goes out exactly as it came', async ({ page }) => {
  const { ask } = await signIn(page)
  const before = await ask('/Faxiandata/details', { fid: 1001 })
  await openAt(page, '/pages/find/writeArticle/writeArticle?fid=1001', '写文章')
  await expect(text(page)).toContainText('#应急金')
  await publish(page)
  await expect(toast(page)).toHaveText('修改成功')
  await expect(heading(page)).toHaveText('我的文章')
  const after = await ask('/Faxiandata/details', { fid: 1001 })
  expect(after.info.content).toBe(before.info.content)
  expect(after.tags).toEqual(before.tags)
})

test('an answer stands under its question with what it names, however often it was sent', async ({ page }) => {
  const { ask } = await register(page, '答题的小满')
  const requests = countRequests(page, '/Faxian/answer')
  await openAt(page, '/pages/find/listDetails/answerDetail/answerDetail?id=4001')
  const { info } = await ask('/Faxiandata/details', { fid: 4001 })
  await press(page, '写回答')
  await expect(heading(page)).toHaveText('添加回答')
  await text(page).click()
  await page.keyboard.insertText('\u00a0 \u3000')
  await publish(page)
  await expect(toast(page)).toHaveText('内容不能为空')
  await text(page).fill('')
  await page.keyboard.type('先从早餐开始。')
  const button = top(page).getByRole('button', { name: '发布' }).first()
  await button.dblclick()
  await expect(toast(page)).toHaveText('发布成功')
  await expect(page).toHaveURL(/answerDetail/)
  expect(requests()).toBe(1)
  const question = await ask('/Faxiandata/details', { fid: info.parent_id })
  expect(question.answer_id).toBeGreaterThan(0)
  expect((await ask('/Faxiandata/details', { fid: question.answer_id })).info.content).toBe('<p>先从早餐开始。</p>')
})

test('a pasted text keeps its blank lines, and nobody writes on while it is sent', async ({ page }) => {
  const { ask, uid } = await register(page)
  await openAt(page, '/pages/find/addAnswer/addAnswer?id=3001&title=每个月该存多少钱？', '添加回答')
  await text(page).evaluate((element) => {
    const clipboardData = new DataTransfer()
    clipboardData.setData('text/plain', '第一段\n\n第二段')
    element.dispatchEvent(new ClipboardEvent('paste', { clipboardData }))
  })
  const answer = await hold(page, '**/Faxian/answer')
  await publish(page)
  await expect(toast(page)).toHaveText('发布中...')
  await text(page).focus()
  await page.keyboard.type('第三段')
  await expect(text(page)).toHaveText('第一段第二段')
  answer()
  await expect(toast(page)).toHaveText('发布成功')
  const { list } = await ask('/Usersdata/content', { type: 4, seeuid: uid })
  expect((await ask('/Faxiandata/details', { fid: list[0].fid })).info.content).toBe('<p>第一段</p><p><br></p><p>第二段</p>')
})

test('what was typed outlives a lost connection and a reload', async ({ page }) => {
  await register(page)
  await openAt(page, my)
  await expect(top(page)).toContainText('我的账户')
  await openAt(page, '/pages/find/post/post?topic_title=记账打卡', '发帖子')
  await expect(text(page)).toContainText('#记账打卡')
  await text(page).click()
  await page.keyboard.press('End')
  await page.keyboard.type('今天花了八十六元。')
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), press(page, '上传图片')])
  await chooser.setFiles([
    { name: 'a.png', mimeType: 'image/png', buffer: png },
    { name: 'b.png', mimeType: 'image/png', buffer: Buffer.from('no picture') },
  ])
  await expect(top(page).getByRole('button', { name: /^去掉第/ })).toHaveCount(1)
  await page.waitForTimeout(500) // the form is kept a moment after each change
  await page.reload()
  await expect(text(page)).toContainText('今天花了八十六元。')
  await expect(top(page).getByRole('button', { name: /^去掉第/ })).toHaveCount(1)
  await page.route('**/Faxian/publishdrafts', (route) => route.abort())
  await page.goBack()
  await page.getByRole('button', { name: '保存' }).click()
  await expect(toast(page)).toHaveText(/保存失败|网络不通畅/)
  await expect(text(page)).toContainText('今天花了八十六元。')
})

test('a draft from a camp is published there, and not for everybody', async ({ page }) => {
  const { ask } = await register(page)
  await openAt(page, my)
  await expect(top(page)).toContainText('我的账户')
  await openAt(page, '/pages/find/post/post?topic_title=记账打卡&edu_id=107', '发帖子')
  await text(page).click()
  const word = `第${String(Math.random()).slice(2)}天`
  await page.keyboard.type(word)
  for (const change of ['还在', '记账']) {
    await page.goBack()
    await page.getByRole('button', { name: '保存' }).click()
    await expect(page).toHaveURL(/tabbar|drafts/)
    await openAt(page, '/pages/find/my/drafts/drafts', '草稿箱')
    await top(page).getByRole('button', { name: word }).click()
    await text(page).click()
    await page.keyboard.type(change)
  }
  await top(page).getByRole('button', { name: /^话题/ }).click()
  await top(page).getByRole('button', { name: /^#/ }).first().click()
  await publish(page)
  await expect(toast(page)).toHaveText('发布成功')
  const newest = async (path: string, fields = {}) => (await ask(path, { page: 1, type: 2, ...fields })).list[0].content_words
  expect(await newest('/Faxiandata/projectFaxian', { edu_id: 107 })).toContain(word)
  expect(await newest('/Faxiandata/communityList')).not.toContain(word)
})

test("a camp's topic that comes late stands first, and the user types on where he is", async ({ page }) => {
  await register(page)
  const title = top(page).getByPlaceholder('请写下您的问题并以问号结尾')
  for (const [address, place] of [
    ['post/post', text(page)],
    ['ask/ask', title],
  ] as const) {
    const answer = await hold(page, '**/system/addTag')
    await openAt(page, `/pages/find/${address}?topic_title=记账打卡&edu_id=107`)
    await place.click()
    await page.keyboard.type('今天花')
    answer()
    await expect(text(page)).toContainText('#记账打卡')
    await page.keyboard.type('了多少？')
  }
  await expect(title).toHaveValue('今天花了多少？')
  await page.goBack()
  await page.getByRole('button', { name: '取消' }).click()
  await expect(text(page)).toHaveText('#记账打卡今天花了多少？')
})

test('what could run is neither opened nor pasted, and names come back as typed', async ({ page }) => {
  const { ask } = await register(page)
  const bad =
    '<p>文<script>window.ran=1</script><img src="x" onerror="window.ran=1"><a href="javascript:window.ran=1">字</a><img src="src_tag1" alt="&lt;b&gt;&quot;急\'" class="tag tag1"></p>'
  const fields = {
    type: 1,
    title: '一篇来路不明的文章',
    content: bad,
    content_words: '文字',
    content_imgs: '[]',
    cont_topic: '[]',
    cont_ant: '[]',
    tags: '["应急金"]',
  }
  await ask('/faxian/publish', fields)
  const { list } = await ask('/search/data', { channel_id: 6, str: '来路不明', page: 1 })
  await openAt(page, `/pages/find/writeArticle/writeArticle?fid=${list[0].fid}`, '写文章')
  await expect(text(page)).toContainText('#<b>"急\'')
  await text(page).click()
  await page.keyboard.press('End')
  await page.keyboard.type('。')
  await publish(page)
  await expect(toast(page)).toHaveText('修改成功')
  const { info } = await ask('/Faxiandata/details', { fid: list[0].fid })
  expect(info.content.replace('&lt;b&gt;', '<b>')).toBe('<p>文字<img src="src_tag1" alt="<b>&quot;急\'" class="tag tag1">。</p>')
  expect(await page.evaluate(() => (window as any).ran)).toBeUndefined()
})

test('a post is not published without the picture that fails meanwhile, and once it is, nothing is asked or sent any more', async ({
  page,
}) => {
  await register(page)
  await openAt(page, my)
  await expect(top(page)).toContainText('我的账户')
  await openAt(page, '/pages/find/post/post', '发帖子')
  await text(page).click()
  await page.keyboard.type('三张照片，有一张坏了')
  await top(page).getByRole('button', { name: /^话题/ }).click()
  await top(page).getByRole('button', { name: /^#/ }).first().click()
  await expect(top(page).getByRole('button', { name: /^话题.*1/ })).toBeVisible()

  let upload = () => {}
  const waiting = new Promise<void>((done) => (upload = done))
  await page.route('**/store', (route) => waiting.then(() => route.continue()))
  const requests = countRequests(page, '/faxian/publish')
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), press(page, '上传图片')])
  await chooser.setFiles([png, Buffer.from('no picture'), png].map((buffer, i) => ({ name: `${i}.png`, mimeType: 'image/png', buffer })))
  await expect(toast(page)).toHaveText('上传中...')
  await publish(page)
  upload()
  await expect(toast(page)).toHaveText('仅支持JPG、PNG、GIF和WebP图片')
  await expect(top(page).getByRole('button', { name: /^去掉第/ })).toHaveCount(2)
  await expect(toast(page)).toBeHidden()
  expect(requests()).toBe(0)

  await publish(page)
  await expect(toast(page)).toHaveText('发布成功')
  await publish(page)
  await page.goBack()
  await expect(page).toHaveURL(/tabbar/)
  expect(requests()).toBe(1)
})
