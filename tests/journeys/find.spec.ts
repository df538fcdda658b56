import { countRequests, expect, heading, hold, openAt, press, register, signIn, signInHere, test, toast, top } from './app'

const details = '/pages/find/listDetails'
const article = `${details}/newsDetail/newsDetail`
const post = `${details}/communityDetail/communityDetail`

test('a vote takes the place of the other, and all marks are there after a reload', async ({ page }) => {
  await register(page)
  await openAt(page, `${article}?id=1030`)
  const like = top(page)
    .getByRole('button', { name: /^点赞 \d/ })
    .first()
  const count = async () => Number((await like.textContent())!.trim())
  await expect(like).toBeVisible()
  const before = await count()
  await like.click()
  await expect(toast(page)).toHaveText('点赞成功')
  expect(await count()).toBe(before + 1)
  await press(page, '不喜欢')
  await expect(toast(page)).toHaveText('不喜欢')
  expect(await count()).toBe(before)
  await press(page, '收藏')
  await expect(toast(page)).toHaveText(/收藏成功/)
  await page.reload()
  await expect(top(page).getByRole('button', { name: '不喜欢' })).toHaveAttribute('aria-pressed', 'true')
  await expect(top(page).getByRole('button', { name: '收藏', exact: true })).toHaveAttribute('aria-pressed', 'true')
  expect(await count()).toBe(before)
})

test('a guest is led to sign in, and finds his own marks when he comes back', async ({ page }) => {
  await openAt(page, `${article}?id=1011`)
  await expect(top(page)).toContainText('剩余70%,开通KorvaniVIP阅读全文')
  await press(page, '收藏')
  await signInHere(page, '13000000002') // a member
  await expect(top(page).getByRole('heading', { level: 2 }).first()).toBeVisible()
  await expect(top(page)).not.toContainText('剩余70%')
})

test('an item that is gone says so, and one that cannot be reached offers another try', async ({ page }) => {
  await signIn(page, '13000000018')
  await openAt(page, '/pages/my/establish/establish')
  await openAt(page, `${article}?id=1036`)
  await expect(top(page)).toContainText('内容不存在')
  await page.goBack()
  await openAt(page, `${details}/answerDetail/answerDetail?id=4001&parentid=1036`) // its question is gone
  await expect(top(page)).toContainText('内容不存在')
  await page.goBack()
  await expect(heading(page)).toHaveText('设置')
  await page.route('**/Faxiandata/details', (route) => route.abort())
  await openAt(page, `${post}?id=2003`)
  await expect(top(page).getByRole('button', { name: /重试/ })).toBeVisible()
  await page.unrouteAll()
  await top(page).getByRole('button', { name: /重试/ }).click()
  await expect(top(page)).toContainText('记账第1100天')
})

test('what a course keeps for its learners does not leave the service before', async ({ page }) => {
  const { ask } = await register(page)
  const hidden = await ask('/Faxiandata/details', { fid: 2066 })
  await openAt(page, `${post}?id=2066`)
  await expect(top(page)).toContainText('部分内容已隐藏')
  await press(page, '查看更多内容')
  await expect(page).toHaveURL(new RegExp(`courseDetail\\?id=${hidden.project_info.edu_id}`))
  const own = await signIn(page, '13000000005')
  const whole = await own.ask('/Faxiandata/details', { fid: 2066 })
  expect(whole.info.content.length).toBeGreaterThan(hidden.info.content.length)
})

test('foreign texts run nothing and cover nothing', async ({ page }) => {
  const bad =
    '<img src=x onerror="window.ran=1"><script>window.ran=1</script><a href="javascript:window.ran=1">链接</a><p style="position:fixed;inset:0">盖住</p>'
  await page.route('**/Faxiandata/details', async (route) => {
    const response = await route.fetch()
    const reply = await response.json()
    Object.assign(reply.data.info, { content: bad, nick_name: '<b>小明</b>"\'' })
    await route.fulfill({ json: reply })
  })
  await openAt(page, `${post}?id=2003`)
  await expect(top(page)).toContainText('<b>小明</b>"\'')
  await top(page).getByText('链接').dispatchEvent('click')
  await expect(top(page).getByText('盖住')).toBeVisible()
  expect(await page.evaluate(() => (window as any).ran)).toBeUndefined()
  await press(page, '返回')
})

test('people talk under an article, and each answer stands with what it answers', async ({ page }) => {
  const { ask } = await register(page, '路过的小鱼')
  await openAt(page, `${article}?id=1031&comment=1`)
  const field = page.getByRole('textbox', { name: '写评论' })
  await field.fill('谢谢，我家也打算这样试一试。')
  await page.getByRole('button', { name: '确定' }).click()
  await top(page)
    .getByRole('button', { name: /^评论 \d/ })
    .click()
  const own = top(page).getByRole('article').filter({ hasText: '我家也打算这样试一试' })
  await expect(own).toBeVisible()
  const title = top(page).getByRole('heading', { name: '评论', exact: true })
  await expect.poll(async () => (await title.boundingBox())!.y).toBeLessThan(100) // right below the header
  await own.getByText('我家也打算这样试一试').click()
  await page.getByPlaceholder('回复 路过的小鱼:').fill('下个月来报告。')
  await page.getByRole('button', { name: '确定' }).click()
  await expect(top(page).getByRole('article').filter({ hasText: '下个月来报告。' })).toBeVisible()
  const { list } = await ask('/Faxiandata/comment', { fid: 1031, page: 1, parent_id: 0 })
  expect(list[0].reply[0].content).toBe('下个月来报告。')

  await page.route('**/faxian/commentdel', (route) => route.fulfill({ json: { code: 1, msg: '失败', errmsg: '评论审核中' } }), { times: 1 })
  for (const text of ['评论审核中', '删除成功']) {
    await own.getByRole('button', { name: /^更多/ }).click()
    await page.getByRole('button', { name: '删除' }).click()
    await expect(toast(page)).toHaveText(text)
  }
  await expect(own).toBeHidden()
})

const question = `${details}/askDetail/askDetail`

test('all answers to a question can be read in either order, and the way back leads to the same place', async ({ page }) => {
  await openAt(page, `${question}?id=3001`)
  const rows = top(page).getByRole('article')
  await expect(rows).toHaveCount(10)
  await expect(top(page).getByRole('heading', { name: '全部25' })).toBeVisible()
  await press(page, '按质量排序')
  await press(page, '按时间排序')
  await expect(rows.first()).toContainText('14小时前')
  const end = top(page).getByText('已经到底了')
  await expect(async () => {
    await rows.last().scrollIntoViewIfNeeded()
    await expect(end).toBeInViewport({ timeout: 500 })
  }).toPass()
  const last = rows.last()
  const text = await last.textContent()
  const place = await last.boundingBox()
  await last.click()
  await expect(top(page)).toContainText('查看全部25个回答')
  await page.goBack()
  await expect(last).toHaveText(text!)
  expect(Math.abs((await last.boundingBox())!.y - place!.y)).toBeLessThan(2)
})

test('two quick taps invite one person once, and he stays invited', async ({ page }) => {
  const { ask } = await register(page)
  await openAt(page, `${question}?id=3030`)
  const invitations = countRequests(page, '/faxian/yaoqinghuida')
  const release = await hold(page, '**/faxian/yaoqinghuida')
  const button = top(page).getByRole('button', { name: '邀请', exact: true }).first()
  await button.dblclick()
  release()
  await expect(toast(page)).toHaveText('已发送邀请')
  expect(invitations()).toBe(1)
  const { list } = await ask('/faxiandata/recommendanswer', { fid: 3030, tags: '10,19' })
  expect(list.filter((person: any) => person.yaoqing_state)).toHaveLength(1)
  await expect(top(page).getByRole('heading', { name: '暂无回答,以下内容可以帮到你' })).toBeVisible()
})

test('who collects a question is counted', async ({ page }) => {
  await register(page)
  await openAt(page, `${question}?id=3005`)
  const count = async () =>
    parseInt(
      (await top(page)
        .getByText(/\d+人收藏/)
        .textContent())!,
    )
  await expect(top(page).getByText(/\d+人收藏/)).toBeVisible()
  const before = await count()
  await press(page, '收藏问题')
  await expect(toast(page)).toHaveText(/收藏成功/)
  expect(await count()).toBe(before + 1)
  await press(page, '已收藏')
  await expect(toast(page)).toHaveText('取消成功')
  expect(await count()).toBe(before)
})

const topic = `${details}/topicDetail/topicDetail`

test('a topic lists its items in either order, and a guest who wants to collect it signs in first', async ({ page }) => {
  await openAt(page, `${topic}?id=1`, '#应急金')
  const first = top(page).getByRole('article').first()
  await expect(first).toContainText('收入忽高忽低，我给自己发工资')
  await press(page, '按质量排序')
  await press(page, '按时间排序')
  await expect(first).toContainText('下夜班，早上七点的公交车')
  await press(page, '收藏')
  await signInHere(page, '13000000059')
  await expect(heading(page)).toHaveText('#应急金')
  await press(page, '收藏')
  await expect(toast(page)).toHaveText('收藏成功')
  await page.reload()
  await press(page, '已收藏')
  await expect(toast(page)).toHaveText('取消成功')
})

test('a list shows what was done on the page of an item, down to its deletion', async ({ page }) => {
  const { uid, ask } = await register(page)
  const text = { content: '<p>今天第一次记账</p>', content_words: '今天第一次记账', content_imgs: '[]' }
  await ask('/faxian/publish', { type: 2, ...text, tags: `["记账${uid}"]`, cont_topic: '[]', cont_ant: '[]' })
  const { list } = await ask('/Usersdata/content', { type: 2, seeuid: uid, page: 1, page_number: 10 })
  const { tags } = await ask('/Faxiandata/details', { fid: list[0].fid })
  await openAt(page, `${details}/topicDetail/topicDetail?id=${tags[0].tag_id}`)
  const item = top(page).getByRole('article')
  await item.getByText('今天第一次记账').click()
  await press(page, '写评论...')
  await page.getByRole('textbox', { name: '写评论' }).fill('明天继续')
  await page.getByRole('button', { name: '确定' }).click()
  await expect(top(page).getByRole('button', { name: '评论 1' })).toBeVisible()
  await page.goBack()
  await expect(item.getByRole('button', { name: '评论' })).toHaveText('1')

  await item.getByText('今天第一次记账').click()
  await expect(top(page).getByRole('button', { name: '写评论...' })).toBeVisible()
  await top(page).getByRole('button', { name: '更多' }).last().click()
  await page.getByRole('button', { name: '删除帖子' }).click()
  await expect(heading(page)).toHaveText('我的帖子')
  await page.goBack()
  await expect(top(page)).toContainText('暂无数据')
  await expect(item).toHaveCount(0)
})

test('a report opens as five pages, and the viewer shows no file from elsewhere', async ({ page }) => {
  await openAt(page, `${article}?id=1029&type=reports`)
  await top(page).getByText('点击查看PDF原文').click()
  const viewer = page.frameLocator('iframe')
  await expect(viewer.locator('canvas')).toHaveCount(5)
  await expect(viewer.locator('canvas').first()).toContainText('海灯光电')
  await page.goto('./hybrid/html/web/viewer.html?file=//example.com/static/1.pdf')
  await expect(page.getByRole('status')).toHaveText('内容不存在')
})

for (const [name, address, last] of [
  ['posts under a topic', `${topic}?id=41`, '第41天。'],
  ['comments under a post', `${post}?id=11000`, '恭喜满一千天！我写到第20天，向你学习。'],
])
  test(`a thousand ${name} can be read to the end, with few elements on the page`, async ({ page }) => {
    test.setTimeout(180_000)
    await openAt(page, address!)
    await expect(top(page).getByRole('article').first()).toBeVisible()
    const most = await top(page)
      .locator('main')
      .evaluate(async (main, last) => {
        let most = 0
        while (!main.textContent!.includes(last)) {
          main.scrollTo(0, main.scrollHeight)
          await new Promise(requestAnimationFrame)
          most = Math.max(most, document.querySelectorAll('*').length)
        }
        return most
      }, last!)
    expect(most).toBeLessThanOrEqual(1500)
  })
