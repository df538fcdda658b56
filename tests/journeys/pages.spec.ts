import AxeBuilder from '@axe-core/playwright'
import { pages } from '../../src/pages'
import { expect, signIn, test, top } from './app'

/** What a page needs to have something to show. */
const queries: Record<string, string> = {
  'pages/find/homepage/homepage': 'id=60002',
  'pages/find/myLike/myLike': 'type=fans&id=60002',
  'pages/find/inviteAnswers/inviteAnswers': 'fid=3031',
  'pages/find/disclaimer/disclaimer': 'type=1',
  'pages/find/listDetails/topicDetail/topicDetail': 'id=1',
  'pages/index/audioDetail/audioDetail': 'edu_id=10101&type=2',
  'pages/index/courseDetail/courseDetail': 'id=101',
  'pages/index/courseDetail/tuwenDetail/tuwenDetail': 'edu_id=10102',
  'pages/index/examAnalysis/examAnalysis': 'iswork=1&shijuan_id=1',
  'pages/index/groupDetails/groupDetails': 'tuan_id=2&edu_id=106',
  'pages/index/homeworkDetail/homeworkDetail': 'shijuan_id=1&toExamAnalysis=1',
  'pages/index/liveDetail/liveDetail': 'id=2',
  'pages/index/moreJoinGroup/moreJoinGroup': 'id=106',
  'pages/index/order/order': 'ordertype=1&id=102',
  'pages/index/paymentSuccess/paymentSuccess': 'buycourse=true&title=基金入门：从看懂一只基金开始',
  'pages/index/score/score': 'sitinum=3&istrueNum=2&allScore=66&title=14天理财小白训练营&banji_name=1班',
  'pages/index/tingshuDetail/courseDetail': 'id=155',
  'pages/index/audioScript/audioScript': 'edu_id=9001',
  'pages/index/morningReadDetail/morningReadDetail': 'edu_id=9001',
  'pages/money/details/convertibleBond': 'id=127913.SZ',
  'pages/my/pointsGoodsDetail/pointsGoodsDetail': 'id=3',
  'pages/my/invitationdetails/invitationdetails': 'uid=60004',
  'pages/my/orderList/orderDetails': 'cont={"youhuigou_issue_id":31,"goods_id":1}',
  'pages/my/withdrawstate/withdrawstate': 'cont={"money":2000,"platform":1,"state":1,"crt_time":1700000000}',
  'pages/other/seeimg/seeimg': 'list=["/picture/photo/1.svg","/picture/photo/2.svg"]',
  'pages/other/webview/webview': 'src=http://localhost/&title=公告',
  'pages/index/searchEnd/searchEnd': 'inpVal=基金',
  'pages/wealth/details/videoDetail/videoDetail': 'id=161&type=3',
  'pages/wealth/Calculator/result2': 'res=1&dtrq=3&mqdtje2=1000&dtsc=10&nhsyl=8&zzc=181283.2&canshu7=120',
}

/** Pages and what they ask for, where a missing figure or name is easily written out. */
const gaps = [
  ['pages/my/account/account', '/wallet/goods'],
  ['pages/my/member/member', '/Usersdata/membergoods'],
  ['pages/my/pointsDetail/pointsDetail', '/Integral/integralLog'],
  ['pages/my/newadvices/newadvices', '/mydata/notify'],
  ['pages/my/newadvices/fansmessage', '/mydata/notifytypelist'],
  ['pages/index/moreJoinGroup/moreJoinGroup', '/order/ptlistgoods'],
  ['pages/index/groupDetails/groupDetails', '/edudata/details'],
  ['pages/index/groupDetails/groupDetails', '/order/ptinfo'],
] as const

test.use({ viewport: { width: 320, height: 640 } })

const count = 20
for (let first = 0; first < pages.length; first += count) {
  const slice = pages.slice(first, first + count)
  test(`pages ${first + 1} to ${first + slice.length} open without an error, not blank, fit a small phone and can be listened to`, async ({
    page,
  }) => {
    test.setTimeout(180_000)
    await signIn(page)
    for (const { path, wide } of slice) {
      // The first query makes it a new start, not a move.
      await page.goto(`./?${path}#/${path}?${queries[path] ?? ''}`, { waitUntil: 'networkidle' })
      const main = top(page).locator('main')
      await expect(main, path).toBeVisible()
      await expect
        .poll(() => top(page).evaluate((frame) => frame.textContent!.trim().length + frame.querySelectorAll('img, svg').length), path)
        .toBeGreaterThan(0)
      // WebKit draws what is fixed on a page half a screen away when the page's root is isolated.
      expect(await main.evaluate((element) => getComputedStyle(element.firstElementChild!).isolation), path).toBe('auto')
      if (!wide) expect(await main.evaluate((element) => element.scrollWidth - element.clientWidth), path).toBeLessThanOrEqual(0)
      // White on orange is faint, but given. The legacy mode does without a second window for each page.
      const { violations } = await new AxeBuilder({ page }).disableRules('color-contrast').setLegacyMode().analyze()
      const faults = violations.flatMap(({ help, nodes }) => nodes.map(({ html }) => `${help}: ${html}`))
      expect.soft(faults, path).toEqual([])
    }
  })
}

test('what the service leaves out is left out, and a group that is not there can be asked for again', async ({ page }) => {
  await signIn(page)
  for (const [path, asked] of gaps) {
    await page.route(`**/v150${asked}`, async (route) => {
      const { code, data } = await (await route.fetch()).json()
      const body = JSON.stringify({ code, data }, (name, value) =>
        name === 'code' || name === 'type' || typeof value === 'object' ? value : null,
      )
      await route.fulfill({ body })
    })
    await page.goto(`./?${asked}#/${path}?${queries[path] ?? ''}`, { waitUntil: 'networkidle' })
    await expect(top(page).locator('main')).toBeVisible()
    expect(await top(page).innerHTML(), asked).not.toMatch(/NaN|undefined|null/)
    await page.unrouteAll()
  }
  await expect(top(page).getByRole('button', { name: '重试' })).toBeVisible()
})

test('pages of samples have their pictures, also where another service draws none', async ({ page }) => {
  const missing: string[] = []
  await page.route('**/picture/**', (route) => {
    missing.push(route.request().url())
    return route.abort()
  })
  for (const path of [
    'pages/find/commentDetails/commentDetails',
    'pages/find/listDetailsTwo/listDetailsTwo',
    'pages/find/selectPrivate/selectPrivate',
    'pages/money/details/fund',
    'pages/money/details/shares',
    'pages/wealth/details/courseDetail/courseDetail',
  ]) {
    await page.goto(`./?${path}#/${path}`, { waitUntil: 'networkidle' })
    const pictures = top(page).locator('img')
    await expect(pictures, path).not.toHaveCount(0)
    // Those further down are loaded as well.
    await pictures.evaluateAll((images: HTMLImageElement[]) =>
      Promise.allSettled(images.map((image) => Object.assign(image, { loading: 'eager' }).decode())),
    )
  }
  expect(missing).toEqual([])
})
