import type { Page } from '@playwright/test'
import { expect, field, heading, hold, openAt, press, register, signIn, signInHere, test, toast, top, touchScreen } from './app'

const bondPage = '/pages/money/details/convertibleBond?id=127913.SZ'
const title = '云坡转债127913.SZ'
const detail = '**/licai/cbondDetail'
const button = (page: Page, name: string) => top(page).getByRole('button', { name, exact: true })
const tab = (page: Page, name: string) => top(page).getByRole('tab', { name })

const sheet = (page: Page) => top(page).getByRole('region', { name: '相关帖子' })
const bar = (page: Page) => sheet(page).getByRole('heading', { name: '相关帖子' })
const posts = (page: Page) => sheet(page).getByRole('article')
/** Where the sheet's bar is: below the header it is at most 100 pixels from the top. */
const isUp = async (page: Page, up: boolean) => expect.poll(async () => (await bar(page).boundingBox())!.y < 100).toBe(up)
/** Moves a finger, fast: it goes on scrolling. */
async function flick(page: Page, from: number, to: number): Promise<void> {
  const touch = await touchScreen(page)
  for (let step = 0; step <= 5; step++) await touch({ x: 150, y: from + ((to - from) * step) / 5 })
  await touch()
}

test('a guest finds a bond, and whom it belongs to once he has signed in as a member', async ({ page }) => {
  await openAt(page, '/pages/index/search/search')
  await top(page).getByRole('textbox', { name: '搜索' }).fill('云坡转债')
  await top(page).getByRole('textbox', { name: '搜索' }).press('Enter')
  await tab(page, '理财').click()
  await top(page).getByText('云坡转债').first().click()
  await expect(heading(page)).toHaveText(title)
  await tab(page, '基金持仓').click()
  await expect(top(page).getByText('栈桥稳健回报债券')).toBeVisible()
  await tab(page, '转债十大持有人').click()
  await expect(top(page).getByText('栈桥稳健回报债券')).toBeHidden()
  await press(page, '立即开通')
  await signInHere(page, '13000000002')
  await expect(heading(page)).toHaveText(title)
  await expect(top(page).getByText('栈桥稳健回报债券')).toBeVisible()
})

test('what people write about a bond opens by tap, arrow and flick, and closes by back, arrow, scrolling and flick', async ({ page }) => {
  await openAt(page, bondPage, title)
  await expect(posts(page).first()).toBeVisible()
  await isUp(page, false)
  await bar(page).tap()
  await isUp(page, true)
  await page.goBack()
  await isUp(page, false)
  await button(page, '展开').tap()
  await isUp(page, true)
  await button(page, '收起').tap()
  await isUp(page, false)
  await bar(page).tap()
  await isUp(page, true)
  await bar(page).hover()
  await page.mouse.wheel(0, 40)
  await isUp(page, false)
  const { y } = (await bar(page).boundingBox())!
  await flick(page, y, y - 12)
  await isUp(page, true)
  await flick(page, 70, 110)
  await isUp(page, false)
  await expect(heading(page)).toHaveText(title)
})

test('the posts go on below the page, to the last one, and back up again', async ({ page }) => {
  const answer = await hold(page, '**/Faxiandata/topicInfoList')
  await openAt(page, bondPage, title)
  await expect(button(page, '展开')).toBeVisible()
  answer()
  await expect(async () => {
    await flick(page, 600, 200)
    await expect(sheet(page).getByText('每月八号扣款')).toBeInViewport({ timeout: 500 })
  }).toPass()
  await isUp(page, true)
  await expect(async () => {
    await flick(page, 200, 700)
    await expect(top(page).getByText('相关正股')).toBeInViewport({ timeout: 500 })
  }).toPass()
})

test('a new post stands first after a refresh and when its writer comes back, and nothing in it runs', async ({ page }) => {
  const { ask } = await register(page)
  await openAt(page, bondPage, title)
  await expect(posts(page).first()).toBeVisible()
  const bad = '<p>坏<img src="x" onerror="document.title=1"><script>document.title=1</script>帖</p>'
  await ask('/faxian/publish', { type: 2, content: bad, content_words: '坏帖', cont_topic: '[{"id":"113"}]' })
  await button(page, '刷新').click()
  await expect(posts(page).first()).toContainText('坏帖')
  await press(page, '发帖')
  const editor = top(page).getByRole('textbox')
  await expect(editor).toContainText('$云坡转债')
  await editor.press('End')
  await editor.pressSequentially('今天也拿着')
  await press(page, '话题(至少添加一个)')
  await field(page, '请输入想要添加的话题').fill('今天也拿着')
  await field(page, '请输入想要添加的话题').press('Enter')
  await top(page).getByRole('button', { name: '发布' }).first().click()
  await expect(heading(page)).toHaveText('我的帖子')
  await page.goBack()
  await expect(heading(page)).toHaveText(title)
  await expect(posts(page).first()).toContainText('今天也拿着')
  await expect(posts(page).nth(1)).toContainText('坏帖')
  await expect(page).toHaveTitle('可转债详情页')
})

test('a bond joins a new group of the watch list, changes its group and leaves the list', async ({ page }) => {
  await signIn(page)
  await openAt(page, bondPage, title)
  await press(page, '加自选')
  const groups = page.getByRole('dialog', { name: '选择分组' })
  await groups.getByRole('button', { name: '确认' }).click()
  await expect(toast(page)).toHaveText('请选择分组')
  await groups.getByRole('button', { name: '新建' }).click()
  await page.getByPlaceholder('最多8个汉字16个字符').fill('打算一直拿到最后一天的债')
  await page.getByRole('alertdialog').getByRole('button', { name: '确认' }).click()
  const own = groups.getByRole('radio', { name: '打算一直拿到最后一天的债' })
  await own.click()
  await groups.getByRole('button', { name: '确认' }).click()
  await press(page, '设自选')
  await page.getByRole('button', { name: '修改分组' }).click()
  await expect(own).toBeChecked()
  await groups.getByRole('radio', { name: '全部' }).click()
  await groups.getByRole('button', { name: '确认' }).click()
  await press(page, '设自选')
  await page.getByRole('button', { name: '删除自选' }).click()
  await expect(button(page, '加自选')).toBeVisible()
})

test('a bond that can’t be asked for shows no figures, and can be asked for again', async ({ page }) => {
  await page.route(detail, (route) => route.abort(), { times: 1 })
  await openAt(page, bondPage)
  await expect(top(page).getByText('加载失败')).toBeVisible()
  await expect(top(page).getByText('%')).toHaveCount(0)
  await expect(sheet(page)).toHaveCount(0)
  await press(page, '重试')
  await expect(heading(page)).toHaveText(title)
  await expect(posts(page).first()).toBeVisible()
})

test('a bond whose record is half empty or ill-meant shows what there is, as text', async ({ page }) => {
  const asked: string[] = []
  page.on('request', (request) => void (request.url().endsWith('topicInfoList') && asked.push(request.url())))
  const name = '<b>云</b>转债'
  const holder = [
    { ths_holder_name_cbond: '有数的', ths_holder_held_num_cbond: '12.5', ths_holder_held_ratio_cbond: 3 },
    { ths_holder_held_num_cbond: 0 },
  ]
  const reply = (detail: object) => ({ json: { code: 0, msg: '', data: { detail, holder, fund_holder: null } } })
  const notice = '<img src="x" onerror="document.title=1">强赎<script>document.title=1</script>公告'
  await page.route(detail, (route) => route.fulfill(reply({ ths_convertible_debt_short_name_cbond: name, qiangshu: notice })))
  await openAt(page, bondPage, name)
  await expect(top(page).getByText('强赎公告')).toBeVisible()
  await expect(top(page).getByRole('row').nth(1)).toHaveText('有数的12.503.00%')
  await expect(top(page).getByRole('row').nth(2)).toHaveText('------')
  await tab(page, '基金持仓').click()
  await expect(top(page).getByText('暂无数据').first()).toBeVisible()
  await expect(page).toHaveTitle('可转债详情页')

  await page.unroute(detail)
  await page.route(detail, (route) => route.fulfill(reply({})))
  await expect.poll(() => asked.length).toBe(1)
  await page.reload()
  await expect(sheet(page).getByText('暂无数据')).toBeVisible()
  expect(asked).toHaveLength(1)
})

test('samples of posts open nothing, like nothing and lead to nobody', async ({ page }) => {
  await signIn(page)
  await openAt(page, '/pages/money/details/comparison', '临汀银行605801')
  await bar(page).tap()
  await isUp(page, true)
  const liked: string[] = []
  page.on('request', (request) => void (request.method() === 'POST' && liked.push(request.url())))
  const like = sheet(page).locator('article button').nth(2)
  await like.click({ force: true })
  await sheet(page).locator('article').first().click({ force: true })
  await bar(page).click()
  await expect(heading(page)).toHaveText('临汀银行605801')
  expect(liked).toEqual([])
})
