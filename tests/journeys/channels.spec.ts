import type { Page } from '@playwright/test'
import { expect, heading, hold, loseAnswer, openAt, press, register, signInHere, test, toast, top } from './app'

const tab = '/pages/tabbar/find/find'
const channel = (page: Page, name: string) => top(page).getByRole('tab', { name, exact: true })
const rows = (page: Page) => top(page).getByRole('article')

test('a guest reads what is recommended, keeps his place, and signs in to see whom he follows', async ({ page }) => {
  await openAt(page, tab)
  await expect(channel(page, '推荐')).toHaveAttribute('aria-selected', 'true')
  const unwanted = (await rows(page).first().locator('h2').textContent())!
  await top(page).getByRole('button', { name: '不感兴趣' }).first().click()
  await expect(toast(page)).toHaveText('将减少次内容推荐')
  await expect(top(page).getByText(unwanted)).toHaveCount(0)

  const article = rows(page).filter({ hasText: '阅读' }).nth(3)
  await article.scrollIntoViewIfNeeded()
  const views = async () => Number((await article.textContent())!.match(/(\d+)阅读/)![1])
  const [before, place] = [await views(), await article.boundingBox()]
  await article.locator('h2').click()
  await expect(page).toHaveURL(/newsDetail/)
  await press(page, '返回')
  await expect(page).toHaveURL(new RegExp(tab))
  expect(await views()).toBe(before + 1)
  expect(Math.abs((await article.boundingBox())!.y - place!.y)).toBeLessThan(2)

  await channel(page, '关注').click()
  await signInHere(page, '13000000051')
  await channel(page, '关注').click()
  await expect(top(page)).toContainText('关注的人更新动态会出现在这里')
})

test('what a user wants to see less of leaves no gap in what follows', async ({ page }) => {
  const { ask } = await register(page)
  const { list } = await ask('/Faxiandata/recommendList', { page: 1, page_number: 20, channel_id: 2 })
  const brought = new Set<number>()
  page.on('response', async (response) => {
    if (!response.url().endsWith('/recommendList')) return
    const reply = await response.json().catch(() => {}) // the test may be over by then
    for (const { fid } of reply?.data.list ?? []) brought.add(fid)
  })
  await openAt(page, tab)
  for (const { title } of [list[0], list[1]]) {
    await rows(page).filter({ hasText: title }).getByRole('button', { name: '不感兴趣' }).click()
    await expect(top(page).getByText(title)).toHaveCount(0)
  }
  await expect(async () => {
    await page.mouse.wheel(0, 2000)
    expect(list.filter(({ fid }: { fid: number }) => !brought.has(fid))).toEqual([])
  }).toPass({ timeout: 15_000 })
})

test('what is listed belongs to the class that is marked, also when the classes come late or the list is lost', async ({ page }) => {
  await page.route('**/Faxiandata/faxianChannel', async (route) => {
    const response = await route.fetch()
    const { data, ...reply } = await response.json()
    await route.fulfill({ json: { ...reply, data: { list: data.list.slice(1) } } }) // without that of the whole channel
  })
  const asked: (string | undefined)[] = []
  page.on('request', (request) => {
    if (request.url().endsWith('/channelList')) asked.push(request.postData()?.match(/channel_id=(\d+)/)?.[1])
  })
  await openAt(page, tab)
  await channel(page, '理财').click()
  await expect.poll(() => asked.at(-1)).toBe('801')
  await channel(page, '推荐').click()
  const answer = await hold(page, '**/Faxiandata/faxianChannel')
  await channel(page, '理财').click()
  await channel(page, '还债').click()
  const classes = page.waitForResponse('**/Faxiandata/faxianChannel')
  answer()
  await classes
  await expect(rows(page).first()).toBeVisible()
  expect(asked.at(-1)).toBe('803')
  await loseAnswer(page, '/faxiandata/channelList')
  await channel(page, '存钱').click()
  await expect(top(page).getByRole('button', { name: '重试' })).toBeVisible()
  await expect(rows(page)).toHaveCount(0)
})

test('a like tells how it went, and a card is copied and saved', async ({ page, context }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write'])
  await register(page)
  await openAt(page, tab)
  await channel(page, '社区').click()
  const like = rows(page).nth(4).getByRole('button', { name: '点赞' })
  await like.click()
  await expect(toast(page)).toHaveText('点赞成功')
  await like.click()
  await expect(toast(page)).toHaveText('取消点赞')

  await channel(page, '日历').click()
  const card = rows(page).filter({ hasText: '早安' })
  await card.getByRole('button', { name: '复制文案' }).click()
  await expect(toast(page)).toHaveText('文案复制成功')
  expect(await page.evaluate(() => navigator.clipboard.readText())).toMatch(/^早安。今天如果是发工资的日子/)
  const download = page.waitForEvent('download')
  await card.getByRole('button', { name: '保存图片' }).click()
  expect((await download).suggestedFilename()).toMatch(/^korvani\./)
  await expect(toast(page)).toHaveText('图片已保存到相册')
})

test('a lost save loses no channel, and the phone keeps its order whoever uses it', async ({ page }) => {
  await openAt(page, tab)
  await press(page, '频道管理')
  await expect(heading(page)).toHaveText('频道管理')
  await page.route('**/faxian/channel', (route) => route.abort(), { times: 1 })
  await press(page, '添加 税务')
  await expect(toast(page)).toHaveText('保存失败')

  await press(page, '编辑')
  await press(page, '移除人脉')
  const chip = top(page).getByRole('listitem')
  const [from, to] = [await chip.filter({ hasText: '税务' }).boundingBox(), await chip.filter({ hasText: '日历' }).boundingBox()]
  await page.mouse.move(from!.x + 20, from!.y + 10)
  await page.mouse.down()
  await page.mouse.move(to!.x + 30, to!.y + 14, { steps: 5 })
  await page.mouse.up()
  await press(page, '完成')
  await expect(toast(page)).toHaveText('保存成功')
  await press(page, '返回')

  const order = ['关注', '推荐', '问答', '社区', '税务', '理财', '基金', '保险', '家庭', '日历']
  await expect(top(page).getByRole('tab')).toHaveText(order)
  await register(page)
  await page.reload()
  await expect(top(page).getByRole('tab')).toHaveText(order)
})

test('a task of the points mall leads to what is recommended, whatever was open', async ({ page }) => {
  await register(page)
  await openAt(page, tab)
  await channel(page, '问答').click()
  await expect(top(page).getByRole('button', { name: '写回答' })).toBeVisible()
  await openAt(page, '/pages/my/pointsMall/pointsMall?id=4')
  await expect(page).toHaveURL(new RegExp(tab))
  await expect(channel(page, '推荐')).toHaveAttribute('aria-selected', 'true')
  await expect(top(page).getByRole('button', { name: '写回答' })).toHaveCount(0)
})

test('without its channels the community offers another try', async ({ page }) => {
  await loseAnswer(page, '/Faxiandata/myChannelList')
  await openAt(page, tab)
  await top(page).getByRole('button', { name: /重试/ }).click()
  await expect(rows(page).first()).toBeVisible()
})
