import type { Page } from '@playwright/test'
import { expect, hold, openAt, register, signIn, signInHere, test, toast, top } from './app'

const tab = (name: string) => (page: Page) => top(page).getByRole('tab', { name, exact: true }).click()
const course = '/pages/index/courseDetail/courseDetail?id='
const clubs = '/pages/tabbar/wealth/wealth'

const parts: [what: string, paths: string, address: string, brings: string, open?: (page: Page) => Promise<void>][] = [
  ['the chapters of a course', 'zhuanlancatalog', `${course}102`, '基金是什么：请人代管的一篮子资产', tab('课程目录')],
  ['the lessons of its chapters', 'zhuanlancontent', `${course}102`, '基金是什么：请人代管的一篮子资产', tab('课程目录')],
  ['what a camp has opened', 'unlockstatus', `${course}101`, '毕业会考', tab('课程目录')],
  ['the head of a topic', 'topicInfo', '/pages/find/listDetails/topicDetail/topicDetail?id=1', '人参与'],
  ['groups to join', 'ptlistgoods', `${course}106`, '人发起拼单，可直接参与'],
  ['a snap-up offer', 'youhuigou', `${course}102&pageType=snapUp&issue_id=31&youhuigou_id=1`, '限时优惠:'],
  ['the course of a lesson', 'videodetails', '/pages/index/audioDetail/audioDetail?edu_id=10201&type=2', '购买全集'],
  ['the lessons of a day', 'xunlianyingtask', '/pages/index/calendar/calendar?id=101', '开营：理财不是有钱以后的事'],
  ['the text of a reading', 'wengao', '/pages/index/morningReadDetail/morningReadDetail?edu_id=9001', '早上好，我是栗子'],
  [
    'the categories of readings',
    'fenlei',
    '/pages/index/morningReading/morningReading',
    '市场故事',
    (page) => top(page).getByRole('button', { name: '全部' }).click(),
  ],
  ['the channels of the clubs', 'vantelChannel', clubs, '人脉'],
  ['featured posts, and the categories of clubs', 'goodFaxian|projectCate', clubs, '读财报', tab('俱乐部')],
]
test('where a part of a page is missing, one tap brings it', async ({ page }) => {
  test.setTimeout(120_000)
  await signIn(page, '13000000032')
  for (const [what, paths, address, brings, open] of parts) {
    const path = new RegExp(`/(${paths})$`)
    await page.route(path, (route) => route.abort())
    await page.goto(`./?${paths}#${address}`)
    await open?.(page)
    const retry = top(page).getByRole('button', { name: '加载失败，点击重试' })
    await expect(retry.first(), what).toBeVisible()
    await expect(top(page).getByText(brings), what).toHaveCount(0)
    await page.unroute(path)
    await retry.first().click()
    await expect(top(page).getByText(brings).first(), what).toBeVisible()
    await expect(retry, what).toHaveCount(0)
  }
})

test('an answer that lacks what was asked for can be asked for again, too', async ({ page }) => {
  await page.route('**/html/youhuigou', (route) => route.fulfill({ json: { code: 0, data: {} } }), { times: 1 })
  await page.goto(`./#${course}102&pageType=snapUp&issue_id=31&youhuigou_id=1`)
  await top(page).getByRole('button', { name: '加载失败，点击重试' }).click()
  await expect(top(page).getByText('限时优惠:')).toBeVisible()
})

test('the sign of a page that is still coming stands there alone', async ({ page }) => {
  await openAt(page, clubs)
  await expect(top(page)).toContainText('俱乐部')
  const answer = await hold(page, '**/mydata/problem')
  await openAt(page, '/pages/my/question/question', '常见问题')
  await expect(toast(page)).toHaveText('加载中...')
  await openAt(page, '/pages/find/disclaimer/disclaimer', '免责声明')
  await expect(toast(page)).toBeHidden()
  await page.goBack()
  await expect(toast(page)).toHaveText('加载中...')
  await page.goBack()
  await expect(toast(page)).toBeHidden()
  answer()
})

test('a guest finds what was missing when he comes back', async ({ page }) => {
  await page.route('**/edudata/hot', (route) => route.abort(), { times: 1 })
  await page.goto('./')
  await expect(top(page).getByText('为您推荐')).toBeVisible()
  await expect(top(page).getByText('热销课程')).toHaveCount(0)
  await top(page).getByRole('button', { name: '搜索' }).click()
  await expect(page).toHaveURL(/search$/)
  await page.goBack()
  await expect(top(page).getByText('热销课程')).toBeVisible()
})

test.describe('who plays a trial as a guest and signs in to what he has bought', () => {
  /** Gives the mobile of somebody who has bought a course. */
  async function buyer(page: Page, goods_id: number): Promise<string> {
    const other = await page.context().newPage()
    const { ask, mobile } = await register(other)
    const { info } = await ask('/order/create', { goods_type: 1, goods_id, type: 1 })
    await other.request.post('/provider/pay', { form: await ask('/pay/wxpay', { order_sn: info.order_sn }) })
    return mobile
  }

  test('hears the whole lesson from there', async ({ page }) => {
    const mobile = await buyer(page, 102)
    await openAt(page, `${course}102`)
    await tab('课程目录')(page) // without a tap, the browser lets nothing sound
    await openAt(page, '/pages/index/audioDetail/audioDetail?edu_id=10201&type=2', '音频')
    const player = top(page).getByRole('region', { name: '播放器' })
    const place = async () => Number(await player.getByRole('slider').inputValue())
    await expect.poll(place).toBeGreaterThan(0)
    await player.getByRole('button', { name: '前进15秒' }).click()
    await top(page).getByRole('button', { name: '收藏' }).click()
    await signInHere(page, mobile)
    await expect(player).toContainText('09:41')
    await expect(player.getByRole('button', { name: '暂停' })).toBeVisible()
    await expect.poll(place).toBeGreaterThanOrEqual(15)
  })

  test('sees the whole video from there', async ({ page }) => {
    const mobile = await buyer(page, 142)
    await openAt(page, '/pages/index/videoDetail/videoDetail?id=142', '视频')
    const video = top(page).locator('video')
    await expect(video).toHaveAttribute('src', /142-trial/)
    await video.evaluate((element: HTMLVideoElement) => (element.currentTime = 2))
    await top(page).getByRole('button', { name: '收藏' }).click()
    await signInHere(page, mobile)
    await expect(video).toHaveAttribute('src', /142\.mp4/)
    await expect.poll(() => video.evaluate((element: HTMLVideoElement) => element.currentTime)).toBe(2)
  })
})
