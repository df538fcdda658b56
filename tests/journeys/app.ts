import { expect, test as base, type Locator, type Page } from '@playwright/test'
import { md5 } from '../../service/md5'

/** Tests of the app: an error on a page fails them, and start-up's questions are answered already. */
export const test = base.extend<{ isNewPhone: boolean; page: Page }>({
  /** `test.use({ isNewPhone: true })` keeps the privacy prompt and the guide. */
  isNewPhone: [false, { option: true }],
  page: async ({ page, isNewPhone }, use) => {
    const errors: Error[] = []
    page.on('pageerror', (error) => errors.push(error))
    if (!isNewPhone) {
      await page.addInitScript(() => {
        for (const key of ['privacyPrompt', 'indexTreaty', 'oneopen']) localStorage.setItem(key, 'true')
      })
    }
    await use(page)
    expect(errors).toEqual([])
  },
})
export { expect }

/** The page on top; those below are inert. */
export const top = (page: Page): Locator => page.locator('.page-frame:not([inert])')
export const heading = (page: Page): Locator => top(page).locator('h1').first()
/** Waits for the page's heading, because a tap that opens a page returns before the page is there. */
export async function openAt(page: Page, address: string, title?: string): Promise<void> {
  await page.goto(`./#${address}`)
  if (title) await expect(heading(page)).toHaveText(title)
}

const header = { 'OS-SOURCE': 'android', 'OS-VERSION': '8', 'VERSION-SOURCE': '1.0.9' }

/** Signs one of the sample users in before the app starts. Tests run side by side: one that changes its user takes one of its own. */
export async function signIn(
  page: Page,
  mobile = '13000000001',
): Promise<{ uid: number; ask: (path: string, fields?: Record<string, string | number>) => Promise<any> }> {
  const post = async (path: string, form: Record<string, string | number>) =>
    (await page.request.post(`/v150${path}`, { headers: header, form })).json()
  const { data } = await post('/Users/loginMobilePasswd', { mobile, passwd: md5('korvani1') })
  const user = data.user_info
  const sign = md5(`android1.0.9${user.uid}${user.last_time}`)
  await page.addInitScript(
    ([record, text]) => {
      localStorage.setItem('userinfo', record!)
      localStorage.setItem('sign', text!)
    },
    [JSON.stringify(user), sign],
  )
  return { uid: user.uid, ask: async (path, fields = {}) => (await post(path, { ...fields, uid: user.uid, sign })).data }
}
