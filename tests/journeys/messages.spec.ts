import { expect, openAt, press, register, signIn, test, toast, top } from './app'

const centre = '/pages/my/newadvices/newadvices'
const unread = (page: Parameters<typeof top>[0]) => top(page).getByRole('img', { name: '未读' })

test('what others do is told once, and opening the list takes its dot away', async ({ page }) => {
  const reader = await register(page, '收信的小林')
  const other = await register(page, '写信的小周')
  const post = {
    type: 2,
    content: '<p>今天的账已经记好。</p>',
    content_words: '今天的账已经记好。',
    content_imgs: '[]',
    tags: '["记账打卡"]',
  }
  await reader.ask('/faxian/publish', { ...post, cont_topic: '[]', cont_ant: '[]' })
  const { list } = await reader.ask('/search/data', { channel_id: 5, str: '今天的账已经记好', page: 1 })
  await other.ask('/faxian/like', { fid: list[0].fid })
  await other.ask('/Users/follow', { id: reader.uid, type: 'users' })
  await reader.ask('/faxian/like', { fid: list[0].fid }) // nobody hears of his own doings

  await openAt(page, centre, '通知')
  await expect(unread(page)).toHaveCount(2)
  await top(page).getByRole('button', { name: /赞同/ }).click()
  await expect(top(page).getByRole('heading', { level: 2 })).toHaveText(['写信的小周'])
  await top(page).getByText('今天的账已经记好').click()
  await expect(page).toHaveURL(/communityDetail/)
  await page.goBack()
  await page.goBack()
  await expect(unread(page)).toHaveCount(1)
  await page.route('**/mydata/notifyread', (route) => route.abort())
  await press(page, '全部已读')
  await expect(toast(page)).toHaveText(/./)
  await expect(unread(page)).toHaveCount(1)
  await page.unrouteAll()
  await press(page, '全部已读')
  await expect(unread(page)).toHaveCount(0)
})

test('a thousand messages scroll to their end without filling the page', async ({ page }) => {
  await signIn(page, '13000000060')
  await openAt(page, '/pages/my/newadvices/agreeWith', '赞同')
  const main = top(page).locator('main')
  for (let i = 0; i < 8; i++) {
    await main.evaluate((element) => element.scrollTo(0, element.scrollHeight))
    await page.waitForTimeout(150)
  }
  expect(await page.locator('*').count()).toBeLessThan(1500)
})
