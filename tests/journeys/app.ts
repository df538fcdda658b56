import { expect, test as base, type Locator, type Page, type Route } from '@playwright/test'
import { md5 } from '../../service/md5'

/** Tests of the app: an error on a page fails them, and start-up's questions are answered already. */
export const test = base.extend<{ isNewPhone: boolean; page: Page }>({
  /** `test.use({ isNewPhone: true })` keeps the privacy prompt and the guide. */
  isNewPhone: [false, { option: true }],
  page: async ({ page, isNewPhone }, use) => {
    const errors: (Error | string)[] = []
    page.on('pageerror', (error) => errors.push(error))
    // Vue catches what goes wrong in a page, and only writes it down.
    page.on('console', (message) => /^\w*Error\b/.test(message.text()) && errors.push(message.text()))
    if (!isNewPhone) {
      await page.addInitScript(() => {
        if (parent !== window) return // a page in a frame has no storage
        for (const key of ['privacyPrompt', 'indexTreaty', 'oneopen']) localStorage.setItem(key, 'true')
      })
    }
    await use(page)
    expect(errors).toEqual([])
  },
})
export { expect }

/**
 * The page on top, once it takes taps; those below are inert or put away. A click that meets the shield against second taps
 * would be tried again, and scroll what scrolls sideways to another place meanwhile.
 */
export const top = (page: Page): Locator => page.locator('body:not(:has(> .tap-shield)) .page-frame:not([inert], .away)')
export const heading = (page: Page): Locator => top(page).locator('h1').first()
/** Waits for the page's heading, because a tap that opens a page returns before the page is there. */
export async function openAt(page: Page, address: string, title?: string): Promise<void> {
  await page.goto(`./#${address}`)
  if (title) await expect(heading(page)).toHaveText(title)
}

const header = { 'OS-SOURCE': 'android', 'OS-VERSION': '8', 'VERSION-SOURCE': '1.0.9' }

type Fields = Record<string, string | number>
const post = async (page: Page, path: string, form: Fields) => (await page.request.post(`/v150${path}`, { headers: header, form })).json()

export interface SignedIn {
  uid: number
  /** Asks the service as this user. */
  ask: (path: string, fields?: Fields) => Promise<any>
}
/** Puts the user into the app before it starts; a later reload leaves the app as it is then. */
async function start(page: Page, { data, msg }: any): Promise<SignedIn> {
  if (!data) throw new Error(msg)
  const user = data.user_info
  const sign = md5(`android1.0.9${user.uid}${user.last_time}`)
  await page.addInitScript(
    ([record, text]) => {
      if (parent !== window || sessionStorage.getItem('started')) return
      sessionStorage.setItem('started', 'true')
      localStorage.setItem('userinfo', record!)
      localStorage.setItem('sign', text!)
    },
    [JSON.stringify(user), sign],
  )
  return { uid: user.uid, ask: async (path, fields = {}) => (await post(page, path, { ...fields, uid: user.uid, sign })).data }
}

/** Signs one of the sample users in before the app starts. Tests run side by side: one that changes its user takes one of its own. */
export const signIn = async (page: Page, mobile = '13000000001'): Promise<SignedIn> =>
  start(page, await post(page, '/Users/loginMobilePasswd', { mobile, passwd: md5('korvani1') }))

/** A number that nobody has registered yet. */
export const newMobile = (): string => `19${String(Math.random()).slice(2, 11)}`
/** A picture of one pixel. */
export const png = Buffer.from('iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mP8z8BQDwAEhQGAhKmMIQAAAABJRU5ErkJggg==', 'base64')
/** The code that text messages bring: the service of the tests runs with SMS_CODE. */
export const smsCode = '123456'
/** What stands in a drawn picture code. */
export async function readPicture(page: Page, address: string): Promise<string> {
  const picture = await (await page.request.get(address)).text()
  return [...picture.matchAll(/>(.)<\/text>/g)].map(([, sign]) => sign).join('')
}

/** Gives the test a fresh account of its own, signed in before the app starts. Its password is korvani1. */
export async function register(page: Page, nick_name = '新来的小麦'): Promise<SignedIn & { mobile: string }> {
  const mobile = newMobile()
  const imgcode = await readPicture(page, `/v150/System/imgCode?imgcodekey=${mobile}`)
  await post(page, '/System/sendCodeRegister', { mobile, imgcode, imgcodekey: mobile })
  const reply = await post(page, '/Users/registerMobile', { mobile, code: smsCode, passwd: md5('korvani1'), nick_name })
  return { mobile, ...(await start(page, reply)) }
}

export const field = (page: Page, placeholder: string): Locator => top(page).getByPlaceholder(placeholder)
export const press = (page: Page, name: string): Promise<void> => top(page).getByRole('button', { name, exact: true }).click()
export const toast = (page: Page): Locator => page.getByRole('status').filter({ hasText: /./ })
/** Chooses a picture (a view of the page will do) and takes the square that the cropper offers. */
export async function choosePicture(page: Page, button: string): Promise<void> {
  const buffer = await top(page).screenshot()
  const chooser = page.waitForEvent('filechooser')
  await top(page).getByRole('button', { name: button }).click()
  await (await chooser).setFiles({ name: 'me.png', mimeType: 'image/png', buffer })
  await expect(page.locator('.vue-rectangle-stencil')).toBeVisible()
  await page.getByRole('button', { name: '确定' }).click()
}
/** Keeps back the next answer of a path, or the next to a request that sends a text, until the function that it gives is called. */
export async function hold(page: Page, path: string | RegExp, text = ''): Promise<() => void> {
  let answer = () => {}
  const told = new Promise<void>((done) => (answer = done))
  let held: Route | undefined
  await page.route(path, async (route) => {
    if (!text || route.request().postData()?.includes(text)) held ??= route
    const response = await route.fetch()
    if (route === held) await told
    await route.fulfill({ response })
  })
  return answer
}
/** The service gets the next request, but its answer never arrives. */
export const loseAnswer = (page: Page, path: string) =>
  page.route(
    `**${path}`,
    async (route: Route) => {
      await route.fetch()
      await route.abort()
    },
    { times: 1 },
  )
/** Counts the requests to a path. */
export function countRequests(page: Page, path: string): () => number {
  let count = 0
  page.on('request', (request) => request.url().endsWith(path) && count++)
  return () => count
}

/** Gives what puts fingers on the screen and moves them, each call 16 ms after the last, however busy the machine is; without any it lifts them. */
export async function touchScreen(page: Page): Promise<(...fingers: { x: number; y: number; id?: number }[]) => Promise<unknown>> {
  const session = await page.context().newCDPSession(page)
  let timestamp = Date.now() / 1000
  let isDown = false
  return (...touchPoints) => {
    const type = !touchPoints.length ? 'touchEnd' : isDown ? 'touchMove' : 'touchStart'
    isDown = !!touchPoints.length
    return session.send('Input.dispatchTouchEvent', { type, touchPoints, timestamp: (timestamp += 0.016) })
  }
}

/** Pulls the page down far enough to load it anew. */
export async function pullDown(page: Page): Promise<void> {
  const touch = await touchScreen(page)
  for (let y = 300; y <= 480; y += 20) await touch({ x: 200, y })
  await expect(top(page).getByText('释放刷新')).toBeVisible()
  await touch()
}

/** Signs a sample user in on the page that has opened for it. */
export async function signInHere(page: Page, mobile: string): Promise<void> {
  await expect(heading(page)).toHaveText('登录')
  await field(page, '手机号').fill(mobile)
  await field(page, '密码').fill('korvani1')
  await top(page).getByRole('checkbox').click()
  await press(page, '登录')
}

/** Reads the drawn code, asks for a text message with it, and types what the message says. */
export async function fillCode(page: Page): Promise<void> {
  const picture = top(page).locator('img[src*=imgcodekey]')
  await field(page, '验证码').fill(await readPicture(page, (await picture.getAttribute('src'))!))
  await press(page, '获取动态码')
  await expect(top(page).getByText('s后重新获取')).toBeVisible()
  await field(page, '动态码').fill(smsCode)
}

/** Registers a new user on the page for it. */
export async function registerHere(page: Page, nick_name: string): Promise<void> {
  await expect(heading(page)).toHaveText('注册')
  await field(page, '手机号').fill(newMobile())
  await fillCode(page)
  await field(page, '密码').fill('korvani2')
  await field(page, '昵称').fill(nick_name)
  await top(page).getByRole('checkbox').click()
  await press(page, '注册')
}

/** Chooses how the trial's payment provider answers. */
export const answer = (page: Page, outcome: '成功' | '失败' | '取消') =>
  page
    .getByRole('dialog', { name: /支付|购买/ })
    .getByRole('button', { name: outcome })
    .click()
/** A dialog that only needs to be read. */
export const notice = (page: Page) => page.getByRole('alertdialog')

/** An iPhone of 375 by 667 pixels, whose keyboard lies over the lower half of the page as long as something is typed. */
export const iPhone = { width: 375, height: 667 }
export const seenAboveKeyboard = 331
export const layKeyboardOver = (page: Page): Promise<unknown> =>
  page.addInitScript(
    ([whole, seen]) => {
      const view = Object.assign(new EventTarget(), { height: whole, scale: 1, offsetTop: 0 })
      Object.defineProperty(window, 'visualViewport', { value: view })
      const lay = () => {
        const height = document.activeElement?.matches('input, textarea, [contenteditable=true]') ? seen : whole
        if (height === view.height) return
        view.height = height
        view.dispatchEvent(new Event('resize'))
      }
      for (const event of ['focusin', 'focusout']) addEventListener(event, () => setTimeout(lay, 50))
    },
    [iPhone.height, seenAboveKeyboard] as const,
  )
