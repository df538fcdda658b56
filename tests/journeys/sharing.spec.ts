import type { Page } from '@playwright/test'
import { expect, heading, hold, openAt, png, signIn, signInHere, test, top, touchScreen } from './app'

const webp = Buffer.from('UklGRhoAAABXRUJQVlA4TA0AAAAvAAAAEAcQERGIiP4HAA==', 'base64')

test.describe('uploads', () => {
  test('a page that calls itself a picture is refused, and a picture keeps its real type', async ({ page }) => {
    const cases: [name: string, mimeType: string, buffer: Buffer, type: string | undefined][] = [
      ['a.png', 'image/png', png, 'image/png'],
      ['a.png', 'text/html', webp, 'image/webp'],
      ['a.png', 'image/png', Buffer.from('<script>alert(1)</script>'), undefined],
      ['a.svg', 'image/svg+xml', Buffer.from('<svg xmlns="http://www.w3.org/2000/svg" onload="alert(1)"/>'), undefined],
      ['a.png', 'image/png', Buffer.concat([png, Buffer.alloc(10 * 1024 * 1024)]), undefined],
    ]
    for (const [name, mimeType, buffer, type] of cases) {
      const response = await page.request.post('/v150/api/upload', { multipart: { file: { name, mimeType, buffer } } })
      expect(response.ok(), mimeType).toBe(!!type)
      if (!type) continue
      const { data } = await response.json()
      const kept = await page.request.get(data.path + data.key)
      expect(kept.headers()['content-type']).toBe(type)
      expect(await kept.body()).toEqual(buffer)
    }
  })

  test('the object store takes nothing without a token, and lets nobody replace a picture', async ({ page }) => {
    const put = (token: string, key: string) =>
      page.request.post('/store', { multipart: { token, key, file: { name: key, mimeType: 'image/png', buffer: png } } })
    const { uid, ask } = await signIn(page, '13000000034')
    const { token } = await ask('/api/qiniutoken')
    const key = `${uid}${Date.now()}avatar`
    expect((await put('', key)).ok()).toBe(false)
    expect((await put(token.replace(String(uid), '1'), key)).ok()).toBe(false)
    expect(await (await put(token, key)).json()).toEqual({ key })
    expect((await put(token, key)).ok()).toBe(false)
  })
})

test.describe('picture viewer', () => {
  const pictures = ['a', 'b', 'c'].map((seed) => `/picture/photo/${seed}.svg`)
  const address = (list: unknown, current: number | string) =>
    `/pages/other/seeimg/seeimg?list=${encodeURIComponent(typeof list === 'string' ? list : JSON.stringify(list))}&current=${current}`
  const zoom = (page: Page) =>
    top(page)
      .getByRole('presentation')
      .nth(1)
      .evaluate((picture) => new DOMMatrix(getComputedStyle(picture).transform))

  /** Moves real fingers sideways, and down by `down`. */
  async function drag(page: Page, steps: number, ...fingers: [from: number, to: number, down?: number][]): Promise<void> {
    const touch = await touchScreen(page)
    const place = (part: number) => fingers.map(([from, to, down = 0], id) => ({ id, x: from + (to - from) * part, y: 400 + down * part }))
    for (let step = 0; step <= steps; step++) await touch(...place(step / steps))
    await touch()
  }

  test('a flick turns the page, a short slow drag springs back, and nothing lies beyond the last picture', async ({ page }) => {
    await openAt(page, address(pictures, 1), '2/3')
    await drag(page, 25, [200, 140])
    await expect(heading(page)).toHaveText('2/3')
    await drag(page, 2, [200, 190])
    await expect(heading(page)).toHaveText('3/3')
    await drag(page, 10, [300, 20])
    await expect(heading(page)).toHaveText('3/3')
  })

  test('two fingers zoom up to three times, and then one moves the picture instead of turning the page', async ({ page }) => {
    await openAt(page, address(pictures, 1), '2/3')
    await drag(page, 10, [180, 20], [220, 380])
    expect((await zoom(page)).a).toBe(3)
    await drag(page, 10, [300, 100, 50])
    await expect(heading(page)).toHaveText('2/3')
    expect(await zoom(page)).toMatchObject({ e: -200, f: 50 })
    for (let i = 0; i < 3; i++) await drag(page, 10, [20, 180], [380, 220])
    await expect.poll(() => zoom(page)).toMatchObject({ a: 1, e: 0, f: 0 })
  })

  test('the loading sign does not stay when the user turns on before the first picture is there', async ({ page }) => {
    const answer = await hold(page, '**/photo/a.svg')
    await page.goto(`./#${address(pictures, 0)}`, { waitUntil: 'commit' })
    const sign = page.getByText('加载中...')
    await expect(sign).toBeVisible()
    await drag(page, 2, [200, 140])
    await expect(heading(page)).toHaveText('2/3')
    answer()
    await expect(sign).toBeHidden()
  })

  test('the shown picture is saved, and back closes the viewer', async ({ page }) => {
    await openAt(page, '/pages/index/courseAll/courseAll?id=3', '全部课程')
    await page.goto(`./#${address(pictures, 2)}`)
    await expect(heading(page)).toHaveText('3/3')
    const download = page.waitForEvent('download')
    await page.getByRole('button', { name: '保存图片' }).click()
    expect((await download).suggestedFilename()).toBe('korvani.png')
    await expect(page.getByText('图片已保存到相册')).toBeVisible()
    await page.goBack()
    await expect(heading(page)).toHaveText('全部课程')
  })

  test('a link without pictures shows none and saves none', async ({ page }) => {
    for (const list of ['', '{', '{"length":3}', '[1]']) {
      await page.goto(`./?${encodeURIComponent(list)}#${address(list, 2)}`)
      await expect(heading(page)).toHaveText('1/0')
    }
    await page.getByRole('button', { name: '保存图片' }).click()
    await expect(page.getByText('图片地址错误')).toBeVisible()
    await page.goto(`./?page#${address(['/h5/'], 0)}`)
    await page.getByRole('button', { name: '保存图片' }).click()
    await expect(page.getByText('图片保存到失败')).toBeVisible()
  })
})

test('a friend sees what is shared by its name, and a poster without a picture shows the app', async ({ page }) => {
  const share = async (address: string, button: string, told: string[]) => {
    await openAt(page, address)
    for (const text of told) await expect(top(page)).toContainText(text)
    await top(page).getByRole('button', { name: button, exact: true }).last().click()
    await page.getByRole('button', { name: '微信好友' }).click()
    for (const text of told) await expect(page.getByRole('dialog').last().getByText(text, { exact: true }).first()).toBeVisible()
    await page.getByRole('button', { name: '取消', exact: true }).last().click()
  }
  await share('/pages/money/details/fund', '分享', ['汀岸成长混合', '098126.OF'])
  await share('/pages/find/listDetails/topicDetail/topicDetail?id=41', '更多', ['千日流水'])
  await share('/pages/find/listDetails/communityDetail/communityDetail?id=2014', '分享', ['个税课代表'])

  await top(page).getByRole('button', { name: '分享', exact: true }).click()
  await page.getByRole('button', { name: '保存图片' }).click()
  const pixels = await page.getByRole('img', { name: '海报' }).evaluate(async (poster: HTMLImageElement) => {
    await poster.decode()
    const context = new OffscreenCanvas(650, 800).getContext('2d')!
    context.drawImage(poster, 0, 0)
    return [20, 455].map((x) => context.getImageData(x, 100, 1, 1).data[2]! > 240)
  })
  expect(pixels, 'white is the bar of the icon, not its ground').toEqual([false, true])
})

test.describe('live room', () => {
  const room = (id: number) => `/pages/index/liveDetail/liveDetail?id=${id}`
  const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().click()

  test('a shared broadcast opens for someone who has never used the app', async ({ page, browser, baseURL }) => {
    await openAt(page, room(2))
    await press(page, '分享')
    await press(page, '微信好友')
    const link = await page.getByText('shareCode=').textContent()
    await press(page, '成功')
    await expect(page.getByText('分享成功')).toBeVisible()

    const friend = await browser.newContext({ baseURL })
    const fresh = await friend.newPage()
    await fresh.goto(link!)
    await press(fresh, '同意')
    await expect(fresh.getByRole('heading', { name: '季报来了，先看哪三处' })).toBeVisible()
    await friend.close()
  })

  test('before, during and after a broadcast the room offers what is possible then', async ({ page }) => {
    await openAt(page, room(3))
    await expect(page.getByText(/倒计时 \d+时 \d+分 \d+秒/)).toBeVisible()
    await press(page, '开播提醒')
    const download = page.waitForEvent('download')
    await press(page, '前往微信关注服务号')
    await download
    await page.goBack()
    await expect(page.getByRole('dialog')).toHaveCount(0)

    await openAt(page, room(1))
    await press(page, '进入直播间')
    await expect(page.getByRole('dialog', { name: '关注服务号' })).toBeVisible()

    await openAt(page, room(5))
    await expect(page.getByRole('button', { name: '已结束' })).toBeDisabled()
    await press(page, '观看回放')
    await expect(heading(page)).toHaveText('大跌之后，先做这三件事')
    await expect(top(page).locator('iframe')).toHaveAttribute('src', /^http.*mp4$/)
  })

  test('a broadcast without a lecturer or a time still shows the rest', async ({ page }) => {
    const data = { title: '临时加场', live_state: '即将开播', content: '<p>一会儿见</p>', userinfo: null, live_time: null }
    await page.route('**/edudata/liveDetail', (route) => route.fulfill({ json: { code: 0, data } }))
    await openAt(page, room(3))
    await expect(page.getByText('倒计时 0时 0分 0秒')).toBeVisible()
    await expect(page.getByText('一会儿见')).toBeVisible()
  })

  test('a refused follow changes nothing and says why', async ({ page }) => {
    await signIn(page, '13000000035')
    await openAt(page, room(2))
    const button = page.getByRole('button', { name: /关注/ })
    await button.click()
    await expect(button).toHaveText('已关注')
    await page.route('**/v150/?s=Faxian/addFollow', (route) => route.fulfill({ json: { code: 0, status: 0, errmsg: '操作太频繁' } }))
    await button.click()
    await expect(page.getByText('操作太频繁')).toBeVisible()
    await page.reload()
    await expect(button).toHaveText('已关注')
  })

  test('who follows the lecturer already and signs in here does not stop it with the next tap', async ({ page }) => {
    const { ask } = await signIn(page, '13000000036')
    await ask('/?s=Faxian/addFollow', { account_id: 908 })
    await openAt(page, room(3))
    await page.evaluate(() => localStorage.clear())
    await page.reload()
    await press(page, '关注')
    await signInHere(page, '13000000036')
    await expect(top(page).getByRole('button', { name: '已关注' })).toBeVisible()
  })
})
