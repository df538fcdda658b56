import type { Page } from '@playwright/test'
import { expect, openAt, press, signIn, test, toast, top } from './app'

const camp = '/pages/index/courseDetail/courseDetail?id=101&type=5'
const items = 'article'
const tab = (page: Page, name: string) => top(page).getByRole('tab', { name, exact: true }).click()

test('a visitor reads the first five posts of a camp, and is invited to join before he opens or writes one', async ({ page }) => {
  await openAt(page, camp)
  await tab(page, '帖子')
  await expect(top(page).getByRole(items)).toHaveCount(5)
  await top(page).getByText('没有更多了...').scrollIntoViewIfNeeded()
  await top(page).getByRole(items).last().click()
  await expect(page.getByText('加入该Quorrel俱乐部后可查看全部内容和参与互动')).toBeVisible()
  await page.getByRole('button', { name: '取消' }).click()
  await press(page, '发帖子')
  await page.getByRole('button', { name: '加入', exact: true }).click()
  await expect(toast(page)).toHaveText('请先登录')
})

test("a camp's teacher finds the unanswered questions, marks good ones and deletes posts", async ({ page }) => {
  await signIn(page, '13000000061')
  await openAt(page, camp)
  await tab(page, '问答')
  await tab(page, '等你回答')
  await expect(top(page).getByRole(items)).toHaveCount(3)
  const question = top(page).getByRole(items).first()
  await expect(question).not.toContainText('精华')
  await question.getByRole('button', { name: '更多' }).click()
  await expect(page.getByRole('button', { name: '删除问答' })).toHaveCount(0)
  await page.getByRole('button', { name: '设为精华' }).click()
  await expect(question).toContainText('精华')

  await tab(page, '帖子')
  await tab(page, '只看导师')
  await expect(top(page).getByRole(items)).toHaveCount(2)
  await tab(page, '全部')
  const post = top(page).getByRole(items).filter({ hasText: '今天没有花钱' })
  await post.getByRole('button', { name: '更多' }).click()
  await page.getByRole('button', { name: '删除帖子' }).click()
  await expect(post).toHaveCount(0)
  await tab(page, '图片')
  await tab(page, '全部')
  await expect(top(page).getByRole(items).first()).toBeVisible()
  await expect(post).toHaveCount(0)
})

test("what a camp's teacher has done on the page of a post shows when he comes back", async ({ page }) => {
  await signIn(page, '13000000061')
  await openAt(page, camp)
  await tab(page, '帖子')
  const post = top(page).getByRole(items).filter({ hasText: '资产负债表做出来了' })
  const mark = async (name: string) => {
    await post.getByText('资产负债表做出来了').click()
    await expect(top(page).getByRole('button', { name: '写评论...' })).toBeVisible()
    await top(page).getByRole('button', { name: '更多' }).last().click()
    await page.getByRole('button', { name }).click()
    await expect(top(page).getByRole('tab', { name: '精华' })).toBeVisible() // the page has closed
  }
  await mark('设为精华')
  await expect(post).toContainText('精华')
  await tab(page, '精华')
  await mark('取消精华')
  await expect(post).toHaveCount(0)
  await expect(top(page).getByRole(items).first()).toBeVisible()
})

test('the calendar of a camp opens the lesson of a day, and keeps shut the one whose day is still to come', async ({ page }) => {
  await signIn(page, '13000000006')
  await openAt(page, '/pages/index/calendar/calendar?id=101')
  const lesson = top(page).getByRole('button', { name: /^01 \|/ })
  await expect(lesson).toContainText('开营')
  const today = new Date()
  const open = (days: number) => {
    const day = new Date(today.getFullYear(), today.getMonth(), today.getDate() + days)
    return top(page).getByRole('button', { name: `${day.getMonth() + 1}月${day.getDate()}日`, exact: true })
  }
  if (new Date(today.getFullYear(), today.getMonth(), today.getDate() + 2).getMonth() !== today.getMonth()) await press(page, '下个月')
  await open(2).click()
  await expect(lesson).toContainText('记账只记三类')
  await lesson.click()
  await expect(toast(page)).toHaveText('此章节尚未解锁')
  await openAt(page, '/pages/index/audioDetail/audioDetail?edu_id=10103&type=2')
  await expect(top(page).getByText('此章节尚未解锁')).toBeVisible()
})
