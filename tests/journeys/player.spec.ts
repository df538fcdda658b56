import type { Page } from '@playwright/test'
import { countRequests, expect, heading, openAt, signIn, test, top } from './app'

const list = '/pages/index/morningReading/morningReading'
const detail = (edu_id: number) => `/pages/index/morningReadDetail/morningReadDetail?edu_id=${edu_id}`

/** Keeps what the app does at the phone's media keys, and presses them. */
test.beforeEach(({ page }) =>
  page.addInitScript(() => {
    const keys = ((window as any).keys = {} as Record<string, () => void>)
    navigator.mediaSession.setActionHandler = (name, run) => void (keys[name] = run as () => void)
  }),
)
const pressKey = (page: Page, key: string) => page.evaluate((name) => (window as any).keys[name](), key)

const player = (page: Page) => top(page).getByLabel('播放器', { exact: true })
const button = (page: Page, name: string) => player(page).getByRole('button', { name, exact: true })
async function playAll(page: Page): Promise<void> {
  await openAt(page, list, 'Vantel晨读')
  await expect(top(page).getByText('存钱不是从明天开始的')).toBeVisible()
  await top(page).getByText('顺序播放').click()
}
/** Opens a page on top of those that are open, as a link in the app does. */
const goOn = (page: Page, address: string) => page.evaluate((hash) => (location.hash = hash), address)
/** The sound is heard: its time moves on. */
async function expectToPlay(page: Page): Promise<void> {
  await expect(button(page, '暂停')).toBeVisible()
  const time = await player(page).innerText()
  await expect.poll(() => player(page).innerText()).not.toBe(time)
}

test('a reading plays on over other pages, and the media keys of the phone steer it', async ({ page }) => {
  await playAll(page)
  await expectToPlay(page)
  for (const [address, title] of [
    ['/pages/index/courseAll/courseAll?id=3', '全部课程'],
    ['/pages/my/establish/useragreement', '用户协议'],
    ['/pages/index/liveBroadcast/liveBroadcast', '全部直播'],
  ] as const) {
    await goOn(page, address)
    await expect(heading(page)).toHaveText(title)
    await expectToPlay(page)
  }
  await pressKey(page, 'pause')
  await expect(button(page, '播放')).toBeVisible()
  await pressKey(page, 'play')
  await expectToPlay(page)
  await pressKey(page, 'nexttrack')
  await expect(player(page)).toContainText('九块九包邮')
  expect(await page.evaluate(() => navigator.mediaSession.metadata?.title)).toContain('九块九包邮')
  await expectToPlay(page)
})

test('who opens another reading no longer hears the last one, and starts this one by himself', async ({ page }) => {
  await playAll(page)
  await expectToPlay(page)
  await goOn(page, detail(9004))
  await expect(player(page)).toContainText('先聊早餐')
  await button(page, '播放').click()
  await expectToPlay(page)
})

test('an open reading follows the player, also while its comments lie over it', async ({ page }) => {
  await signIn(page)
  await playAll(page)
  await player(page).getByText('存钱不是从明天开始的').click()
  await expect(top(page).getByText('很多人存钱的计划')).toBeVisible()
  await top(page).getByRole('button', { name: '评论' }).click()
  await expect(heading(page)).toHaveText('评论')
  const asksAbout = async () => (await page.waitForRequest('**/edudata/content')).postData()
  const next = asksAbout()
  await pressKey(page, 'nexttrack')
  expect(await next).toContain('edu_id=9002')
  const counted = asksAbout()
  await page.goBack()
  expect(await counted).toContain('edu_id=9002')
  await expect(top(page).getByText('昨天我收到一个快递')).toBeVisible()
})

test('a downloaded reading plays without a network', async ({ page, context }) => {
  await signIn(page, '13000000017')
  await openAt(page, detail(9002))
  await button(page, '下载').click()
  await expect(button(page, '已下载')).toBeVisible()
  await page.goto(`./?again#${list}`)
  await expect(top(page).getByText('九块九包邮')).toBeVisible()
  await context.setOffline(true)
  await top(page).getByText('九块九包邮').click({ clickCount: 3 }) // paused before it is read, and started again
  await expectToPlay(page)
})

test('a downloaded lesson keeps its player without a network', async ({ page, context }) => {
  await signIn(page, '13000000017')
  await openAt(page, '/pages/index/audioDetail/audioDetail?edu_id=13601&type=2')
  await button(page, '下载').click()
  await expect(button(page, '已下载')).toBeVisible()
  await page.goto('./?again#/pages/my/mydownload/mydownload')
  await top(page).getByText('先保大人还是先保孩子').click()
  await expectToPlay(page)
  await context.setOffline(true)
  await player(page).getByText('先保大人还是先保孩子').click()
  await expect(heading(page)).toHaveText('音频')
  await expectToPlay(page)
})

test('without a network a downloaded reading plays from the home tab, and nothing else is asked for', async ({ page, context }) => {
  await signIn(page, '13000000018')
  await openAt(page, detail(9001))
  await button(page, '下载').click()
  await expect(button(page, '已下载')).toBeVisible()
  await page.goto('./?again')
  await expect(top(page).getByText('顺序播放')).toBeVisible()
  await context.setOffline(true)
  await expect(page.getByText('当前无网络')).toBeVisible()
  const asked = countRequests(page, '/edudata/storagerecord')
  await top(page).getByText('顺序播放').click()
  await expectToPlay(page)
  expect(asked()).toBe(0)
})

test('a download that is cut off leaves nothing behind and can start anew', async ({ page, context }) => {
  await signIn(page, '13000000018')
  await context.route('**/sound/9003.wav', () => {}, { times: 1 }) // it never ends
  await openAt(page, detail(9003))
  await button(page, '下载').click()
  await button(page, '下载').click()
  await expect(page.getByText('不能重复下载')).toBeVisible()
  await page.goto(`./?again#${detail(9003)}`) // as closing the app does
  await context.route('**/sound/9003.wav', (route) => route.abort(), { times: 1 })
  await button(page, '下载').click()
  await expect(page.getByText('下载失败，请重试')).toBeVisible()
  await button(page, '下载').click()
  await expect(button(page, '已下载')).toBeVisible()
})

test('the sleep timer stops the sound after its page has gone', async ({ page }) => {
  await page.clock.install()
  await playAll(page)
  await player(page).getByText('存钱不是从明天开始的').click()
  await button(page, '定时').click()
  await page.getByText('15分钟').click()
  await page.goBack()
  await expectToPlay(page)
  await page.clock.fastForward('14:00')
  await expectToPlay(page)
  await page.clock.fastForward('01:00')
  await expect(button(page, '播放')).toBeVisible()
})

test('the player and a video silence each other', async ({ page }) => {
  await signIn(page, '13000000019')
  await playAll(page)
  await goOn(page, '/pages/index/audioDetail/audioDetail?edu_id=139&type=3')
  const video = top(page).locator('video')
  await video.evaluate((element: HTMLVideoElement) => element.play())
  await goOn(page, '/pages/my/establish/useragreement')
  await expect(button(page, '播放')).toBeVisible()
  await page.goBack()
  expect(await video.evaluate((element: HTMLVideoElement) => element.paused)).toBe(true)
  await video.evaluate((element: HTMLVideoElement) => element.play())
  await pressKey(page, 'play')
  await expect.poll(() => video.evaluate((element: HTMLVideoElement) => element.paused)).toBe(true)
})

test('a reading does not go on under the recording of a broadcast', async ({ page }) => {
  await playAll(page)
  await goOn(page, '/pages/index/liveDetail/liveDetail?id=5')
  await expectToPlay(page)
  await top(page).getByRole('button', { name: '观看回放' }).click()
  await expect(top(page).locator('iframe')).toBeVisible()
  await page.goBack()
  await expect(button(page, '播放')).toBeVisible()
})
