import type { Locator, Page } from '@playwright/test'
import {
  countRequests,
  expect,
  heading,
  openAt,
  press,
  register,
  registerHere,
  signIn,
  signInHere,
  test,
  toast,
  top,
  type SignedIn,
} from './app'

/** A user who isn't signed in on this phone yet. */
const somebody = async (page: Page) => register(await page.context().newPage())

/** Registers in place of signing in, and names nobody who has invited him. */
async function registerInstead(page: Page): Promise<void> {
  await press(page, '注册')
  await registerHere(page, '后来的人')
  await press(page, '跳过')
}

/** The session ends, because the password was changed on another phone. */
async function endSession(page: Page): Promise<void> {
  await page.route('**/v150/**', (route) => route.fulfill({ json: { code: 1, msg: '认证签名失败' } }))
  await page.evaluate(() => (location.hash = '#/pages/my/orderList/orderList'))
  await expect(heading(page)).toHaveText('登录')
  await page.unroute('**/v150/**')
}

const profile = '/pages/find/editData/editData'
const introduction = (page: Page) => top(page).getByPlaceholder('介绍自己')

test.describe('after a session has ended', () => {
  test('its user finds his page and what he has typed', async ({ page }) => {
    const { mobile } = await register(page, '原来的人')
    await openAt(page, '/pages/tabbar/my/my')
    await openAt(page, profile, '编辑资料')
    await introduction(page).fill('还没写完')
    await endSession(page)
    await signInHere(page, mobile)
    await expect(heading(page)).toHaveText('购买订单')
    await page.goBack()
    await expect(introduction(page)).toHaveValue('还没写完')
  })

  const ways: [string, (page: Page) => Promise<void>][] = [
    ['with a password', async (page) => signInHere(page, (await somebody(page)).mobile)],
    ['by registering', registerInstead],
  ]
  for (const [way, signIn] of ways) {
    test(`somebody else who signs in ${way} finds nothing of him`, async ({ page }) => {
      await register(page, '原来的人')
      await openAt(page, '/pages/tabbar/my/my')
      await expect(top(page).getByText('原来的人')).toBeVisible()
      await openAt(page, profile, '编辑资料')
      await endSession(page)
      await signIn(page)
      await expect(page).toHaveURL(/tabbar\/my\/my$/)
      await expect(top(page).getByText('邀请码')).toBeVisible()
      await expect(page.locator('.page-frame')).toHaveCount(1)
      await expect(page.getByText('原来的人')).toHaveCount(0)
    })
  }
})

const pressed = (page: Page, name: string): Locator => top(page).getByRole('button', { name, pressed: true })
const marks: [string, mark: (user: SignedIn) => Promise<unknown>, address: string, button: string][] = [
  ['a post', ({ ask }) => ask('/faxian/like', { fid: 2002 }), '/pages/find/listDetails/communityDetail/communityDetail?id=2002', '点赞'],
  [
    'a video',
    ({ ask }) => ask('/edudata/like', { edu_id: 161, type: 1, action: 1 }),
    '/pages/index/videoDetail/videoDetail?id=161',
    '点赞',
  ],
  ['a person', ({ ask }) => ask('/Users/follow', { id: 60002, type: 'users' }), '/pages/find/homepage/homepage?id=60002', '关注'],
]
for (const [thing, mark, address, button] of marks) {
  test(`who taps "${button}" as a guest and signs in finds ${thing} as he had marked it`, async ({ page }) => {
    const user = await somebody(page)
    await mark(user)
    await openAt(page, address)
    await top(page).getByRole('button', { name: button, pressed: false }).first().click()
    await signInHere(page, user.mobile)
    await expect(pressed(page, button).first()).toBeVisible()
  })
}

test('a like holds when its user taps the thumb before his own marks have come', async ({ page }) => {
  const user = await somebody(page)
  await user.ask('/faxian/like', { fid: 2002 })
  await openAt(page, '/pages/find/listDetails/communityDetail/communityDetail?id=2002')
  const thumb = top(page).getByRole('button', { name: '点赞' }).first()
  await thumb.click()
  await page.route('**/Faxiandata/details', async (route) => {
    await new Promise((done) => setTimeout(done, 1500))
    await route.continue()
  })
  await signInHere(page, user.mobile)
  await thumb.click()
  await expect(toast(page)).toHaveText('点赞成功')
  await expect(pressed(page, '点赞').first()).toBeVisible()
  expect((await user.ask('/Faxiandata/details', { fid: 2002 })).islike).toBe(1)
})

test('a like holds when its user taps it again in another tab, which has not shown it yet', async ({ page }) => {
  const user = await register(page)
  const tabs = [page, await page.context().newPage()]
  for (const tab of tabs) await openAt(tab, '/pages/find/listDetails/communityDetail/communityDetail?id=2002')
  const thumbs = tabs.map((tab) => top(tab).getByRole('button', { name: '点赞', pressed: false }).first())
  for (const thumb of thumbs) await expect(thumb).toBeVisible()
  for (const [i, tab] of tabs.entries()) {
    await thumbs[i]!.click()
    await expect(pressed(tab, '点赞').first()).toBeVisible()
  }
  expect((await user.ask('/Faxiandata/details', { fid: 2002 })).islike).toBe(1)
})

test('the answer that a guest has chosen stays when he registers to send it', async ({ page }) => {
  await openAt(page, '/pages/index/homeworkDetail/homeworkDetail?shijuan_id=1')
  const option = top(page).getByRole('radio').nth(2)
  await option.click()
  await press(page, '下一题')
  await registerInstead(page)
  await expect(option).toBeChecked()
})

test('what a guest has written stays when he signs in to publish it', async ({ page }) => {
  const { mobile } = await somebody(page)
  await openAt(page, '/pages/find/post/post?fid=2002')
  const text = top(page).locator('[contenteditable=true]')
  await text.pressSequentially('还没写完')
  await press(page, '发布')
  await signInHere(page, mobile)
  await expect(text).toContainText('还没写完')
})

const shownText = (page: Page) =>
  top(page).evaluate((frame: HTMLElement) => {
    const marks = [...frame.querySelectorAll('[aria-pressed]')].map((button) => button.getAttribute('aria-pressed'))
    // Times run on, and each opening is counted.
    return [frame.innerText.replace(/\d+/g, '0'), ...marks, frame.querySelectorAll('video[src]').length].join('\n')
  })
test('one "重试" brings the whole page, as if nothing had been', async ({ page }) => {
  test.setTimeout(180_000)
  const user = await register(page)
  await user.ask('/Users/follow', { id: 60002, type: 'users' })
  const addresses = {
    article: '/pages/find/listDetails/newsDetail/newsDetail?id=1001',
    answer: '/pages/find/listDetails/answerDetail/answerDetail?id=4001',
    question: '/pages/find/listDetails/askDetail/askDetail?id=3001',
    topic: '/pages/find/listDetails/topicDetail/topicDetail?id=1',
    homepage: '/pages/find/homepage/homepage?id=60002',
    course: '/pages/index/courseDetail/courseDetail?id=102',
    video: '/pages/index/videoDetail/videoDetail?id=161',
    readings: '/pages/index/morningReading/morningReading',
    search: '/pages/index/searchEnd/searchEnd?inpVal=基金',
    account: '/pages/my/account/account',
    earnings: '/pages/my/myearnings/myearnings',
    withdrawal: '/pages/my/withdraw/withdraw',
    industries: '/pages/money/industries/industries',
  }
  await openAt(page, '/pages/my/question/question', '常见问题')
  for (const [name, address] of Object.entries(addresses)) {
    await page.goto(`./?${name}#${address}`, { waitUntil: 'networkidle' })
    const whole = await shownText(page)

    await page.goto(`./?${name}again#/pages/my/question/question`, { waitUntil: 'networkidle' })
    await page.route('**/v150/**', (route) => route.abort())
    await openAt(page, address)
    const retry = top(page).getByRole('button', { name: '重试' }).first()
    await expect(retry, name).toBeVisible()
    await page.unroute('**/v150/**')
    await retry.click()
    await expect.poll(() => shownText(page), name).toBe(whole)
  }
})

test('a tab that was left on another day is asked for again', async ({ page }) => {
  await signIn(page)
  await page.clock.install()
  await openAt(page, '/pages/tabbar/index/index')
  await expect(top(page).getByText(/^直播 · /)).toBeVisible()
  const asked = countRequests(page, '/edudata/liveData')
  const tab = (name: string) => top(page).getByRole('button', { name, exact: true })
  for (const times of [0, 1]) {
    await tab('我的').click()
    await expect(page).toHaveURL(/my\/my/)
    await tab('首页').click()
    await expect(page).toHaveURL(/index\/index/)
    await expect.poll(asked).toBe(times)
    await page.clock.fastForward('24:00:00')
  }
})

test('no number stands where none has come', async ({ page }) => {
  await register(page)
  for (const address of [
    '/pages/find/listDetails/topicDetail/topicDetail?id=1',
    '/pages/find/my/comment/comment',
    '/pages/index/morningReadDetail/morningReadDetail?edu_id=9001',
    '/pages/my/invitationdetails/invitationdetails?uid=60004',
    '/pages/my/myfans/myfans',
    '/pages/my/orderdetails/orderdetails',
    '/pages/my/pointsGift/pointsGift',
  ]) {
    await page.unroute('**/v150/**')
    await openAt(page, '/pages/my/question/question', '常见问题')
    await page.route('**/v150/**', (route) => route.abort())
    await openAt(page, address)
    await expect(top(page).getByRole('button', { name: /重试/ }).first(), address).toBeVisible()
    expect(await top(page).evaluate((frame: HTMLElement) => frame.innerText), address).not.toContain('0')
  }
})
