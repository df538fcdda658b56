import type { Page } from '@playwright/test'
import { expect, heading, hold, openAt, press, register, signIn, signInHere, test, toast, top, type SignedIn } from './app'

const course = (id: number) => `/pages/index/courseDetail/courseDetail?id=${id}`
const book = (id: number) => `/pages/index/tingshuDetail/courseDetail?id=${id}`
const tab = (page: Page, name: string) => top(page).getByRole('tab', { name }).click()
/** The first one of that name: every chapter counts from 01. */
const lesson = (page: Page, name: string) => top(page).getByRole('button', { name }).first()
const player = (page: Page) => top(page).getByRole('region', { name: '播放器' })

async function openCatalog(page: Page, address: string): Promise<void> {
  await openAt(page, address)
  await tab(page, '课程目录')
}

async function buyFromLesson(page: Page): Promise<void> {
  await press(page, '购买全集')
  await press(page, '确认支付')
  await page.getByRole('button', { name: '成功' }).click()
  await press(page, '立即学习')
}

test('a guest who taps a trial lesson signs in, comes back and hears the trial; what he has begun is there after a reload', async ({
  page,
}) => {
  await openCatalog(page, course(102))
  await lesson(page, '01 | ').click()
  await expect(toast(page)).toHaveText('请先登录')
  await signInHere(page, '13000000040')

  await expect(lesson(page, '01 | ')).toContainText('试听')
  await lesson(page, '03 | ').click()
  await expect(toast(page)).toHaveText('购买后才可以播放')
  await lesson(page, '01 | ').click()
  await expect(heading(page)).toHaveText('音频')
  await expect(player(page).getByText('试听')).toBeVisible()
  await expect(player(page).getByRole('button', { name: '暂停' })).toBeVisible()

  await page.reload()
  await expect(player(page)).toContainText('基金是什么')
  await expect(top(page).getByText('基金入门：从看懂一只基金开始')).toBeVisible()
  await page.goBack()
  await tab(page, '课程目录')
  await expect(lesson(page, '01 | ')).toContainText('学习中')
  await expect(lesson(page, '02 | ')).not.toContainText('学习中')
})

test('a lesson that was tried plays whole once the course is bought, and no other trial plays on', async ({ page }) => {
  await register(page)
  await openAt(page, '/pages/index/morningReading/morningReading')
  await top(page).getByText('九块九包邮').click()
  await openCatalog(page, course(102))
  await lesson(page, '02 | ').click()
  await expect(player(page).getByText('试听')).toBeVisible()
  await page.goBack()
  await lesson(page, '01 | ').click()
  await expect(player(page)).toContainText('基金是什么')
  await buyFromLesson(page)
  await expect(player(page).getByText('试听')).toBeHidden()
  await expect(player(page)).toContainText('09:41')
  await expect(player(page).getByRole('button', { name: '暂停' })).toBeVisible()
  await press(page, '上一首')
  await expect(player(page)).toContainText('郁金香和朋友圈') // the last reading, not the other trial
  await page.goBack()
  await press(page, '立即学习')
  await expect(lesson(page, '06 | ')).toBeInViewport()
  await lesson(page, '03 | ').click()
  await expect(player(page)).toContainText('净值、份额和收益是怎么算的')
})

test('a trial stands with its own course, wherever the player has come from', async ({ page }) => {
  await register(page)
  await openAt(page, '/pages/index/morningReading/morningReading')
  await top(page).getByText('九块九包邮').click()
  for (const [id, title] of [
    [110, '为什么总觉得钱不够花'],
    [102, '基金是什么'],
  ] as const) {
    await openCatalog(page, course(id))
    await lesson(page, '01 | ').click()
    await expect(player(page)).toContainText(title)
  }
  const itsCourse = top(page).getByRole('heading', { name: '基金入门：从看懂一只基金开始' })
  await press(page, '上一首')
  await expect(itsCourse).toBeHidden()
  await press(page, '下一首')
  await expect(itsCourse).toBeVisible()
  await press(page, '下一首')
  await expect(player(page)).toContainText('存钱不是从明天开始的')
  await openAt(page, '/pages/index/morningReadDetail/morningReadDetail?edu_id=9001', 'Vantel晨读')
  await press(page, '上一首')
  await expect(itsCourse).toBeVisible()
  await press(page, '下载')
  await expect(toast(page)).toHaveText('试听不可下载')
})

test('who has only heard the trial of a book has learned nothing of it yet', async ({ page }) => {
  await register(page)
  await openCatalog(page, course(110))
  const stored = page.waitForResponse('**/edudata/storagerecord')
  await lesson(page, '01 | ').click()
  await stored
  await openAt(page, '/pages/my/LearningCenter/LearningCenter', '学习中心')
  await expect(top(page).getByRole('article')).toContainText('已学0%')
})

test('a lesson that waits for its purchase plays after it, whatever played meanwhile', async ({ page }) => {
  await register(page)
  await openCatalog(page, course(102))
  await lesson(page, '01 | ').click()
  await expect(player(page)).toContainText('基金是什么')
  await openAt(page, '/pages/index/audioDetail/audioDetail?edu_id=10203&type=2')
  await expect(top(page).getByText('购买后才可以播放')).toBeVisible()
  await buyFromLesson(page)
  await expect(player(page)).toContainText('净值、份额和收益是怎么算的')
})

test('a second tap just before the order page is drawn opens no second one', async ({ page }) => {
  await signIn(page, '13000000045')
  await openAt(page, course(102))
  const { x, y } = (await top(page).getByRole('button', { name: '立即购买' }).boundingBox())!
  await page.evaluate(
    ([x, y]) => {
      const tap = () => document.elementFromPoint(x, y)?.closest('button')?.click()
      const { pushState } = history
      history.pushState = function (...entry) {
        pushState.apply(this, entry)
        setTimeout(tap)
      }
      tap()
    },
    [x + 20, y + 20] as const,
  )
  await expect(heading(page)).toHaveText('订单确认')
  await expect(page).toHaveURL(/order_sn/)
  expect(await page.evaluate(() => history.state.stack.length)).toBe(2)
})

test('a lesson that could not be had is there after another try', async ({ page }) => {
  await signIn(page, '13000000045')
  await openCatalog(page, course(102))
  await page.route('**/edudata/content', (route) => route.abort(), { times: 1 })
  await lesson(page, '01 | ').click()
  await press(page, '重试')
  await expect(player(page)).toContainText('基金是什么')
})

for (const [title, question, tap, unwanted] of [
  ['no lesson begins to sound', '**/edudata/content', undefined, '**/sound/**'],
  ['no order is made', '**/usersdata/ismember', '购买全集', '**/order/create'],
] as const)
  test(`${title} for a user who has gone back before the answer`, async ({ page }) => {
    await signIn(page, '13000000046')
    await openCatalog(page, course(102))
    const answer = await hold(page, question)
    await lesson(page, '01 | ').click()
    await expect(heading(page)).toHaveText('音频')
    if (tap) await press(page, tap)
    await page.goBack()
    await expect(lesson(page, '01 | ')).toBeVisible()
    const sent = page.waitForRequest(unwanted, { timeout: 1000 }).catch(() => undefined)
    answer()
    expect(await sent).toBeUndefined()
  })

test('a free camp is joined once, and its lessons open on their days', async ({ page }) => {
  await register(page)
  await openAt(page, course(119))
  await press(page, '免费领取')
  await expect(page.getByRole('dialog', { name: /班主任/ })).toBeVisible()
  await page.getByRole('button', { name: '关闭' }).click()
  await expect(top(page).getByRole('button', { name: '立即学习' })).toBeVisible()
  await expect(top(page).getByRole('button', { name: '入营须知' })).toBeVisible()
  await lesson(page, '02 | ').click()
  await expect(toast(page)).toHaveText('此章节尚未解锁')
  await lesson(page, '毕业会考').click()
  await expect(toast(page)).toHaveText('请等待解锁')
  await lesson(page, '01 | ').click()
  await expect(heading(page)).toHaveText('音频')
  await expect(player(page).getByText('试听')).toBeHidden()
})

test('a refused claim shows no camp buttons, says why, and opens the catalogue all the same', async ({ page }) => {
  await signIn(page, '13000000042')
  await page.route('**/edudata/xunlianyingxuexi', (route) => route.fulfill({ json: { code: 1, msg: '名额已满', data: {} } }))
  await openAt(page, course(119))
  await press(page, '免费领取')
  await expect(toast(page)).toHaveText('名额已满')
  await expect(top(page).getByRole('tab', { name: '课程目录' })).toHaveAttribute('aria-selected', 'true')
  await expect(top(page).getByRole('button', { name: '日历' })).toBeHidden()
})

test('a listening book lists its chapters, whatever type the link names', async ({ page }) => {
  await openCatalog(page, `${book(121)}&type=3`)
  await press(page, '五集听完一本书')
  await expect(lesson(page, '05 | ')).toContainText('关门那天')
})

test('a flash sale that ends while the page is open takes its price and its button away', async ({ page }) => {
  let activity: object = { type: 1, price: 990, time_end: Math.floor(Date.now() / 1000) + 3600 }
  await page.route('**/edudata/videodetails', async (route) => {
    const response = await route.fetch()
    const reply = await response.json()
    await route.fulfill({ json: { ...reply, data: { ...reply.data, activity } } })
  })
  await page.clock.install()
  await openAt(page, book(121))
  await expect(top(page).getByText('距闪购结束还剩')).toBeVisible()
  await expect(top(page).getByRole('button', { name: '限时优惠' })).toContainText('9.9')
  activity = { type: 0 }
  await page.clock.fastForward('01:00:00')
  await expect(top(page).getByText('距闪购结束还剩')).toBeHidden()
  await expect(top(page).getByRole('button', { name: '立即购买' })).toBeVisible()
})

test('progress that could not be read is read again before anything is stored over it', async ({ page }) => {
  const me = await signIn(page, '13000000043')
  const finished = { jindu: 2, study: '已学100%' }
  await me.ask('/edudata/storagerecord', { edu_id: 102, content: JSON.stringify([{ taks: [{ jindu: 0 }, finished] }]) })
  let isDown = true
  await page.route('**/edudata/record', (route) => (isDown ? route.abort() : route.continue()))
  await openCatalog(page, course(102))
  await expect(lesson(page, '01 | ')).toBeVisible()
  isDown = false
  await lesson(page, '01 | ').click()
  await expect(heading(page)).toHaveText('音频')
  await expect
    .poll(async () => JSON.parse((await me.ask('/edudata/record', { edu_id: 102 })).info.content)[0].taks.slice(0, 2))
    .toMatchObject([{ jindu: 1 }, finished])
})

test('what was learned on another phone meanwhile stays learned', async ({ page }) => {
  const me = await signIn(page, '13000000047')
  await openCatalog(page, course(111))
  await expect(lesson(page, '01 | ')).toBeVisible()
  const finished = { jindu: 2, study: '已学100%' }
  await me.ask('/edudata/storagerecord', { edu_id: 111, content: JSON.stringify([{ taks: [{ jindu: 0 }, finished] }]) })
  await lesson(page, '01 | ').click()
  await expect
    .poll(async () => JSON.parse((await me.ask('/edudata/record', { edu_id: 111 })).info.content)[0].taks.slice(0, 2))
    .toMatchObject([{ jindu: 1 }, finished])
})

test('a lesson that stands twice in a course is begun where it was opened', async ({ page }) => {
  const me = await register(page)
  await page.route('**/edudata/zhuanlancontent', async (route) => {
    const response = await route.fetch()
    const reply = await response.json()
    reply.data.list[1].edu_id = reply.data.list[0].edu_id
    await route.fulfill({ json: reply })
  })
  await openCatalog(page, course(136))
  await lesson(page, '02 | ').click()
  const begun = async () =>
    JSON.parse((await me.ask('/edudata/record', { edu_id: 136 })).info?.content ?? '[{"taks":[]}]')[0].taks.map(({ jindu }: any) => jindu)
  await expect.poll(begun).toEqual([0, 1, 0, 0, 0])
})

test('a tap on the star of a course holds against an answer that is older', async ({ page }) => {
  await signIn(page, '13000000047')
  await openCatalog(page, course(111))
  await lesson(page, '01 | ').click()
  await expect(heading(page)).toHaveText('音频')
  const answer = await hold(page, '**/edudata/videodetails')
  const asked = page.waitForRequest('**/edudata/videodetails')
  await page.goBack()
  const older = await asked
  await press(page, '收藏')
  await expect(toast(page)).toHaveText('收藏成功')
  const rebuilt = page.waitForResponse('**/edudata/zhuanlancatalog')
  answer()
  await older.response()
  await rebuilt
  await expect(top(page).getByRole('button', { name: '已收藏' })).toBeVisible()
})

test('a guest who taps the star of a text signs in, and finds there what is his', async ({ page }) => {
  const mobile = '13000000039'
  const { ask } = await signIn(page, mobile)
  await ask('/users/collection', { id: 135, type: 1 })
  await page.addInitScript(() => localStorage.removeItem('userinfo'))
  await openAt(page, '/pages/index/courseDetail/tuwenDetail/tuwenDetail?edu_id=135', '课程内容')
  const star = top(page).getByRole('button', { name: '收藏' })
  await star.click()
  await expect(toast(page)).toHaveText('请先登录')
  await signInHere(page, mobile)
  await expect(star).toHaveAttribute('aria-pressed', 'true')
})

test('a lesson that is opened while the progress is still being read is not forgotten with the next one', async ({ page }) => {
  const me = await register(page)
  await openCatalog(page, course(136))
  await lesson(page, '01 | ').click()
  await expect(heading(page)).toHaveText('音频')

  const answer = await hold(page, '**/edudata/record')
  const asked = page.waitForRequest('**/edudata/record')
  await page.goBack()
  const reading = await asked
  await lesson(page, '02 | ').click()
  await expect(player(page)).toContainText('保额怎么算')
  answer()
  await reading.response()
  await hold(page, '**/edudata/videodetails')
  await page.goBack()
  await lesson(page, '03 | ').click()
  const begun = async () =>
    JSON.parse((await me.ask('/edudata/record', { edu_id: 136 })).info.content)[0].taks.map(({ jindu }: any) => jindu)
  await expect.poll(begun).toEqual([1, 1, 1, 0, 0])
})

test('a video that was lost on the way goes on with one tap', async ({ page }) => {
  await signIn(page)
  await page.route('**/video/**', (route) => route.abort())
  await openAt(page, '/pages/index/audioDetail/audioDetail?edu_id=139&type=3', '视频')
  const again = top(page).getByRole('button', { name: '加载失败，点击重试' })
  await expect(again).toBeVisible()
  await page.unroute('**/video/**')
  await again.click()
  await expect
    .poll(() =>
      top(page)
        .locator('video')
        .evaluate((video: HTMLVideoElement) => video.currentTime),
    )
    .toBeGreaterThan(0)
  await expect(again).toBeHidden()
})

test('a video keeps how much of it was seen, and may be left while it plays', async ({ page }) => {
  const me = await signIn(page, '13000000044')
  await openCatalog(page, course(138))
  await lesson(page, '01 | ').click()
  await expect(heading(page)).toHaveText('视频')
  const video = top(page).locator('video')
  await press(page, '倍速 ×1')
  await page.getByRole('button', { name: '1.25倍' }).click()
  await expect.poll(() => video.evaluate((element: HTMLVideoElement) => element.playbackRate)).toBe(1.25)
  await video.evaluate(async (element: HTMLVideoElement) => {
    element.muted = true
    await element.play()
    element.currentTime = element.duration / 2
    element.addEventListener('seeked', () => element.pause(), { once: true })
  })
  const stored = async () => JSON.parse((await me.ask('/edudata/record', { edu_id: 138 })).info.content)[0]
  await expect.poll(stored).toMatchObject({ jindu: 1, study: '已学50%' })

  await video.evaluate((element: HTMLVideoElement) => element.play())
  await page.goBack()
  await expect(page.locator('video')).toHaveCount(0)
  await expect(lesson(page, '01 | ')).toContainText('学习中')
})

test('a text that was read and a video that was seen to its end bring the points of a lesson, and a trial brings none', async ({
  page,
}) => {
  const isLearned = async ({ ask }: SignedIn) =>
    (await ask('/Integral/dataList')).day_task.find(({ title }: { title: string }) => title === '学完一节课').status === 1
  const reader = await register(page)
  await openCatalog(page, course(101))
  await lesson(page, '02 | ').click()
  await expect(top(page).getByText('此内容为试看版本')).toBeVisible()
  expect(await isLearned(reader)).toBe(false)
  await openCatalog(page, course(135))
  await lesson(page, '01 | ').click()
  await expect.poll(() => isLearned(reader)).toBe(true)

  const recorded = page.waitForRequest('**/edudata/xuexijilu')
  await openCatalog(page, course(138))
  await lesson(page, '01 | ').click()
  await top(page)
    .locator('video')
    .evaluate(async (video: HTMLVideoElement) => {
      video.muted = true
      await video.play()
      video.currentTime = video.duration - 0.1
    })
  await recorded
})

test('comments that arrive late do not push the page on to their end', async ({ page }) => {
  await openAt(page, course(102))
  await top(page)
    .locator('main')
    .evaluate((main) => main.scrollTo(0, main.scrollHeight))
  const answer = await hold(page, '**/edudata/comment')
  await tab(page, '评论')
  answer()
  await expect(top(page).getByRole('article').first()).toBeInViewport({ ratio: 1 })
})

test('a course of 300 lessons draws only those near the screen', async ({ page }) => {
  await page.route('**/edudata/zhuanlancontent', async (route) => {
    const chapter = Number(new URLSearchParams(route.request().postData()!).get('catalog_id'))
    const list = Array.from({ length: 75 }, (_, i) => ({
      edu_id: chapter * 100 + i,
      task_name: `第${i + 1}课`,
      type: 2,
      content_time: 600,
    }))
    await route.fulfill({ json: { code: 0, msg: '', data: { list } } })
  })
  await openCatalog(page, course(102))
  await expect(top(page).getByText('已完结（共300节)')).toBeVisible()
  const rows = top(page).getByRole('button', { name: / \| 第/ })
  await expect.poll(() => rows.count()).toBeLessThan(60)
  await top(page)
    .locator('main')
    .evaluate((main) => main.scrollTo(0, main.scrollHeight))
  await expect(rows.last()).toContainText('75 | 第75课')
  expect(await rows.count()).toBeLessThan(60)
})
