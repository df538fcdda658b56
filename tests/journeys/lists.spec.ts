import type { Page } from '@playwright/test'
import { countRequests, expect, heading, hold, openAt, press, register, signIn, test, toast, top } from './app'

const favourites = '/pages/my/myfavorite/myfavorite'
const history = '/pages/my/seeview/seeview'
const downloads = '/pages/my/mydownload/mydownload'
const tab = (page: Page, name: string) => top(page).getByRole('tab', { name, exact: true })
const player = (page: Page) => top(page).getByLabel('播放器', { exact: true })
/** What stands in the accent colour in the list: the title of the row that plays. */
const playing = (page: Page) => top(page).locator('main .font-semibold.text-accent-deep')

test('what is collected stands first under its kind and opens, and a reading that is started there stands in the history', async ({
  page,
}) => {
  const { ask } = await register(page)
  const collected: [kind: string, type: number, before: number, id: number, title: string, address: RegExp][] = [
    ['课程', 1, 102, 10902, '可转债从零到一', /index\/courseDetail\/courseDetail\?id=109&/],
    ['听书', 1, 121, 127, '董事长的致歉信', /tingshuDetail\/courseDetail\?id=127&/],
    ['视频', 1, 139, 140, '收益率和收益金额', /wealth\/details\/videoDetail\/videoDetail\?id=140&/],
    ['问题', 2, 3002, 3004, '信用卡还不上了', /askDetail\?id=3004/],
    ['话题', 3, 1, 3, '还债日记', /topicDetail\?id=3/],
  ]
  for (const [, type, before, id] of collected) for (const each of [before, id]) await ask('/users/collection', { type, id: each })
  await ask('/users/collection', { type: 1, id: 9002 })

  const asked = countRequests(page, '/Usersdata/collectionkc')
  await openAt(page, favourites, '我的收藏')
  for (const [kind, , , , title, address] of collected) {
    await tab(page, kind).click()
    const first = top(page).locator('main :is(article, button):not(header *)').first()
    await expect(first).toContainText(title)
    if (kind === '课程') expect(asked()).toBe(1)
    await first.getByText(title).click()
    await expect(page).toHaveURL(address)
    await page.goBack()
    await expect(tab(page, kind)).toHaveAttribute('aria-selected', 'true')
  }
  await tab(page, '晨读').click()
  const filed = page.waitForResponse('**/my/browsing')
  await top(page).getByText('九块九包邮').click()
  await filed
  await openAt(page, history, '浏览记录')
  await tab(page, '晨读').click()
  await expect(playing(page)).toHaveText(/九块九包邮/)
})

test('what is taken out on its own page is gone from the favourites on coming back', async ({ page }) => {
  const { ask } = await register(page)
  for (const id of [1, 3]) await ask('/users/collection', { type: 3, id })
  await openAt(page, favourites, '我的收藏')
  await tab(page, '话题').click()
  await top(page).getByText('还债日记').click()
  await expect(heading(page)).toHaveText('#还债日记')
  await press(page, '已收藏')
  await expect(toast(page)).toHaveText('取消成功')
  await page.goBack()
  await expect(top(page).getByText('还债日记')).toHaveCount(0)
  await expect(top(page).getByText('应急金')).toBeVisible()
})

test('the mark in the history follows the player', async ({ page }) => {
  await signIn(page, '13000000001')
  await openAt(page, history, '浏览记录')
  await tab(page, '晨读').click()
  await top(page).getByText('存钱不是从明天开始的').click()
  await expect(playing(page)).toHaveText(/存钱不是从明天开始的/)
  await player(page).getByRole('button', { name: '暂停' }).click()
  await expect(playing(page)).toHaveCount(0)
  await player(page).getByRole('button', { name: '下一首' }).click()
  await expect(playing(page)).toHaveText(/九块九包邮/)
})

test('who follows somebody far down in the history keeps his place, and two taps are one', async ({ page }) => {
  const { ask } = await register(page)
  for (let uid = 60002; uid < 60027; uid++) await ask('/my/browsing', { type: 10, obj_id: uid })
  const { total, list } = await ask('/mydata/browsing', { type: 10, page: 1, page_number: 100 })
  expect([total, list[11].uid]).toEqual([25, 60015])
  await openAt(page, history, '浏览记录')
  await tab(page, '用户').click()
  await expect(top(page).getByRole('heading', { name: list[0].nick_name, exact: true })).toBeVisible()
  await top(page)
    .locator('main')
    .evaluate((main) => main.scrollTo(0, main.scrollHeight))
  const name = page.getByRole('heading', { name: list[11].nick_name, exact: true })
  const row = top(page)
    .locator('main div')
    .filter({ has: name })
    .filter({ has: page.getByRole('button', { name: '关注' }) })
    .last()
  await row.scrollIntoViewIfNeeded()
  const place = (await name.boundingBox())!.y
  const answer = await hold(page, '**/Users/follow')
  const refreshed = page.waitForResponse((response) => response.request().postData()?.includes('type=10&page=1&') ?? false)
  await row.getByRole('button', { name: '关注' }).dblclick()
  answer()
  await expect(toast(page)).toHaveText('操作成功')
  expect((await (await refreshed).json()).data.list[11].isfollow).toBe(true)
  await expect(row.getByRole('button', { name: '已关注' })).toBeVisible()
  expect((await name.boundingBox())!.y).toBeCloseTo(place, 0)
})

test('downloads play without a network, lead to their own pages, and are their user’s alone', async ({ page, context }) => {
  await register(page)
  const kept: [address: string, title: string][] = [
    ['/pages/index/morningReadDetail/morningReadDetail?edu_id=9002', '九块九包邮'],
    ['/pages/index/audioDetail/audioDetail?edu_id=134&type=2', '欠了信用卡'],
  ]
  for (const [address] of kept) {
    await openAt(page, address)
    await player(page).getByRole('button', { name: '下载', exact: true }).click()
    await expect(player(page).getByRole('button', { name: '已下载' })).toBeVisible()
  }
  await page.goto(`./?again#${downloads}`)
  await expect(heading(page)).toHaveText('我的下载')
  for (const [address, title] of kept) {
    await context.setOffline(true)
    await top(page).locator('main').getByText(title).click()
    await expect(playing(page)).toHaveText(new RegExp(title))
    const time = await player(page).innerText()
    await expect.poll(() => player(page).innerText()).not.toBe(time)
    await context.setOffline(false)
    await player(page).getByText(title).click()
    await expect(page).toHaveURL(new RegExp(address.replace('?', '\\?')))
    await expect(player(page).getByRole('button', { name: '暂停' })).toBeVisible() // it plays on
    await page.goBack()
    await expect(heading(page)).toHaveText('我的下载')
  }
  const other = await context.newPage()
  await register(other)
  await openAt(other, downloads, '我的下载')
  await expect(top(other).getByText('暂无数据')).toBeVisible()
})
