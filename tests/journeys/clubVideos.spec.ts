import type { Page } from '@playwright/test'
import { answer, expect, heading, openAt, press, register, signIn, test, toast, top } from './app'

const open = (page: Page, id: number) => openAt(page, `/pages/wealth/details/videoDetail/videoDetail?id=${id}&type=3`, '视频')
const video = (page: Page) => top(page).locator('video')
const trial = '本内容为试听版本,您可试听3分钟'

test('a club video is tried, bought, and then there whole', async ({ page }) => {
  await register(page)
  await open(page, 158)
  await expect(top(page)).toContainText(trial)
  await expect(video(page)).toHaveAttribute('src', /158-trial/)
  await top(page).getByRole('button', { name: '限时优惠' }).click()
  await expect(top(page).getByText('需支付').locator('..')).toContainText('9.90')
  await press(page, '确认支付')
  await answer(page, '成功')
  await expect(heading(page)).toHaveText('支付成功')
  await page.goBack()
  await expect(heading(page)).toHaveText('视频')
  await expect(video(page)).toHaveAttribute('src', /158\.mp4/)
  await expect(top(page)).not.toContainText(trial)
  await expect(top(page).getByRole('button', { name: /^点赞/ })).toBeVisible()
})

test('what a video is about can be read on a phone on its side, too', async ({ page }) => {
  await page.setViewportSize({ width: 667, height: 375 })
  await open(page, 158)
  await page.mouse.move(330, 200)
  await page.mouse.wheel(0, 500)
  await expect(top(page).getByText('基金要不要换：给持仓做一次体检')).toBeInViewport({ ratio: 1 })
})

test('a video that the service tells nothing about can be asked for again', async ({ page }) => {
  for (const path of ['/pages/wealth/details/videoDetail/videoDetail?id=158&type=3', '/pages/index/videoDetail/videoDetail?id=102']) {
    await page.route('**/edudata/videodetails', (route) => route.fulfill({ json: { code: 0, msg: '', data: null } }), { times: 1 })
    await openAt(page, path)
    await press(page, '重试')
    await expect(heading(page)).toHaveText('视频')
  }
})

test('a comment that nobody has answered is there, also without an empty list of answers', async ({ page }) => {
  await page.route('**/edudata/comment', async (route) => {
    const { data, ...reply } = await (await route.fetch()).json()
    const list = data.list.map((comment: object) => ({ ...comment, reply: null, total: 0 }))
    await route.fulfill({ json: { ...reply, data: { ...data, list } } })
  })
  await open(page, 161)
  await top(page).getByRole('tab', { name: '评论(15)' }).click()
  await expect(top(page)).toContainText('地铁上看到“违约金”三个字')
})

test('members take what costs them nothing; others are told, but not because the question was lost', async ({ page }) => {
  await openAt(page, '/pages/tabbar/my/my')
  await open(page, 157)
  await press(page, '会员免费')
  await expect(toast(page)).toHaveText('您还不是会员')
  await expect(page).toHaveURL(/member\/member/)

  await signIn(page, '13000000007')
  await page.route('**/usersdata/ismember', (route) => route.abort())
  await page.goto('./?again')
  await open(page, 157)
  await press(page, '会员免费')
  await expect(video(page)).toHaveAttribute('src', /157\.mp4/)
  await open(page, 113)
  await press(page, '会员9.5折购买')
  await expect(top(page).getByText('需支付').locator('..')).toContainText('37.90')
})

test('comments on a club video are liked, shared and deleted there, and written on their own page', async ({ page }) => {
  const { ask } = await register(page, '看视频的小满')
  await open(page, 161)
  await top(page).getByRole('tab', { name: '评论(15)' }).click()
  const comments = top(page)
    .getByRole('article')
    .filter({ has: page.getByRole('button', { name: /^更多/ }) })
  await expect(comments.filter({ hasText: '(作者)' }).first()).toBeVisible()
  await top(page)
    .getByRole('button', { name: /^评论 ?15/ })
    .click()
  await expect(heading(page)).toHaveText('评论')
  await press(page, '写评论...')
  await page.getByRole('textbox', { name: '写评论' }).fill('算完决定先不还了。')
  await page.getByRole('button', { name: '确定' }).click()
  await expect(toast(page)).toHaveText('评论成功')
  await page.goBack()

  const own = comments.first()
  await expect(own).toContainText('算完决定先不还了。')
  await own.getByRole('button', { name: /^点赞/ }).click()
  await expect(own.getByRole('button', { name: '点赞 1' })).toBeVisible()
  const shares = async (title: string) => {
    await page.getByRole('dialog', { name: '分享到' }).getByRole('button', { name: '微信好友' }).click()
    await expect(page.getByRole('dialog').last()).toContainText(title)
    await page.keyboard.press('Escape')
  }
  await own.getByRole('button', { name: /^更多/ }).click()
  await page.getByRole('button', { name: '分享' }).last().click()
  await shares('看视频的小满')
  await press(page, '分享')
  await shares('房贷提前还，到底省了多少')

  await own.getByRole('button', { name: /^更多/ }).click()
  await page.getByRole('button', { name: '删除' }).click()
  await expect(toast(page)).toHaveText('删除成功')
  await expect(comments.first()).not.toContainText('算完决定先不还了。')
  await expect(top(page).getByRole('tab', { name: '评论(15)' })).toBeVisible()
  expect((await ask('/edudata/comment', { edu_id: 161, page: 1 })).total).toBe(15)

  await top(page).getByRole('button', { name: '展开其他1条回复' }).click()
  await expect(heading(page)).toHaveText('评论详情')
  await expect(comments).toHaveCount(4)
})

test('the chips of a club begin anew with each tab, and what is collected stays on the page', async ({ page }) => {
  await openAt(page, '/pages/wealth/details/courseDetail/courseDetail', '[基金训练营] 轻松生钱 赚取第二份工资')
  const tab = (name: string) => top(page).getByRole('tab', { name, exact: true })
  await tab('问答').click()
  await tab('等你回答').click()
  await expect(top(page)).toContainText('2回答 · 16收藏')
  await tab('帖子').click()
  await expect(tab('全部')).toHaveAttribute('aria-selected', 'true')
  await expect(top(page)).toContainText('第三周打卡')
  await press(page, '收藏')
  await press(page, '已收藏')
  await press(page, '加入俱乐部可以查看更多内容')
  await page.getByRole('alertdialog').getByRole('button', { name: '加入' }).click()
  await expect(page.getByRole('alertdialog')).toBeHidden()
})
