import { expect, test, type Locator, type Page } from '@playwright/test'
import { touchScreen } from '../journeys/app'

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click()
const calls = (page: Page) => page.locator('output')
const mask = (page: Page) => page.locator('.bg-mask:visible').click({ position: { x: 5, y: 5 } })

test.describe('popups', () => {
  test.beforeEach(({ page }) => page.goto('./#/pages/parts/popups/popups'))

  test('a dialog to type in gives its text once, and forgets it', async ({ page }) => {
    await press(page, '输入')
    const field = page.getByPlaceholder('请输入')
    await expect(field).toHaveValue('旧名')
    await field.fill('新名')
    await press(page, '确认')
    await expect(calls(page)).toHaveText('sure 新名')
    await press(page, '带关闭')
    await expect(field).toHaveValue('')
    await mask(page)
    await expect(field).toBeVisible() // only its buttons and back leave it
    await page.goBack()
    await expect(field).toBeHidden()
    await press(page, '带关闭')
    await press(page, '关闭')
    await expect(field).toBeHidden()
    await expect(calls(page)).toHaveText('sure 新名, close')
  })

  test('a confirming button closes the question before it answers', async ({ page }) => {
    await press(page, '提问')
    await press(page, '确定')
    await expect(calls(page)).toHaveText('cancel, sure')
  })

  test('the second tap of a double tap does not close what the first has opened', async ({ page }) => {
    const { x, y } = (await page.getByRole('button', { name: '提问' }).boundingBox())!
    const touch = await touchScreen(page)
    for (let tap = 0; tap < 2; tap++) {
      await touch({ x: x + 5, y: y + 5 })
      await touch()
    }
    await page.waitForTimeout(300)
    await expect(page.getByText('删除吗？')).toBeVisible()
    await expect(calls(page)).toBeEmpty()
  })

  test('a notice is closed by its button and by a tap beside it', async ({ page }) => {
    for (const close of [() => press(page, '我知道了'), () => mask(page)]) {
      await press(page, '说明')
      await expect(page.getByRole('alertdialog', { name: '兑换规则' })).toBeVisible()
      await close()
      await expect(page.getByRole('alertdialog')).toBeHidden()
    }
  })

  test('a choice can be taken back, and a needed one must be made', async ({ page }) => {
    await press(page, '选择')
    await press(page, '二')
    await press(page, '二')
    await press(page, '确定')
    await expect(calls(page)).toBeEmpty()
    await press(page, '一')
    await press(page, '确定')
    await expect(calls(page)).toHaveText('cancel, sure 一')
    await press(page, '选择')
    await expect(page.getByRole('button', { name: '一' })).toHaveAttribute('aria-pressed', 'true')
  })

  test('neither the mask nor back throws away what was written', async ({ page }) => {
    await press(page, '未保存')
    const question = page.getByRole('alertdialog', { name: '' }).filter({ hasText: '是否需要保存' })
    await mask(page)
    await expect(question).toBeVisible()
    await page.goBack()
    await expect(question).toBeHidden()
    await expect(calls(page)).toBeEmpty()
  })

  test('a dropdown keeps its choice, and its left column fills the right one', async ({ page }) => {
    await press(page, '地区')
    await press(page, '北京') // chosen already
    await press(page, '上海')
    await press(page, '徐汇')
    await expect(calls(page)).toHaveText('open 0, left 1, right 1')
    await press(page, '筛选')
    await press(page, '不限')
    await press(page, 'AA')
    await press(page, '确定')
    await expect(calls(page)).toHaveText('open 0, left 1, right 1, open 1, [[0,0,1]]')
    await press(page, '地区')
    await expect(page.getByRole('button', { name: '上海' })).toHaveAttribute('aria-pressed', 'true')
  })
})

test.describe('lists', () => {
  test.beforeEach(({ page }) => page.goto('./#/pages/parts/lists/lists'))

  test('a thousand rows keep few elements on the page, and their places', async ({ page }) => {
    const main = page.locator('main')
    await expect(page.getByText('第0行')).toBeVisible()
    const height = await main.evaluate((element) => element.scrollHeight)
    for (const part of [0.5, 1]) {
      await main.evaluate((element, share) => element.scrollTo(0, element.scrollHeight * share), part)
      await expect(page.getByText(part === 1 ? '第999行' : '第500行')).toBeVisible()
      expect(await page.evaluate(() => document.querySelectorAll('*').length)).toBeLessThan(1500)
    }
    expect(await main.evaluate((element) => element.scrollHeight)).toBe(height)
  })

  test('a pull of 80 pixels refreshes nothing, nor does a swipe across; a longer pull does', async ({ page }) => {
    const touch = await touchScreen(page)
    const pull = async (travel: number, across = 0) => {
      for (const part of [0, 0.5, 1]) await touch({ x: 100 + across * part, y: 200 + travel * part })
      await touch()
    }
    await expect(page.getByText('第0行')).toBeVisible()
    await pull(80)
    await pull(100, 200)
    await expect(page).toHaveTitle('列表')
    await pull(160)
    await expect(page).toHaveTitle('1 loads')
    await expect(page.getByText('加载中...')).toBeHidden()
  })
})

test.describe('a table of 500 rows and 20 columns', () => {
  test.beforeEach(({ page }) => page.goto('./#/pages/parts/table/table'))
  const table = (page: Page) => page.getByRole('table').first()
  const firstRow = (page: Page) => table(page).getByRole('row').nth(1)
  const scroller = (page: Page) => page.locator('[data-scroller]').first()

  test('header and first column keep their place, and only rows near the screen are drawn', async ({ page }) => {
    const head = table(page).getByText('名称')
    const place = await head.boundingBox()
    const most = await scroller(page).evaluate(async (area) => {
      let rows = 0
      for (let step = 1; step <= 100; step++) {
        area.scrollTo(step * 10, step * 150)
        await new Promise(requestAnimationFrame)
        rows = Math.max(rows, area.querySelectorAll('[role=row]').length)
      }
      return rows
    })
    expect(most).toBeLessThan(100)
    expect(await head.boundingBox()).toEqual(place)
    const { x, y } = place!
    expect(await page.evaluate(([left, top]) => document.elementFromPoint(left!, top!)!.textContent, [x + 5, y + 200])).toMatch(
      /^(债券|11)/,
    )
  })

  test('one column is sorted at a time; a second tap clears it', async ({ page }) => {
    const up = { position: { x: 20, y: 4 } }
    const change = table(page).getByRole('button', { name: '涨跌' })
    await table(page).getByText('代码').click() // has no arrows
    await expect(firstRow(page)).toContainText('债券1')
    await change.click(up)
    await expect(firstRow(page)).toContainText('50%')
    await table(page).getByRole('button', { name: '值1', exact: true }).click(up)
    await expect(firstRow(page)).toContainText('债券500')
    await firstRow(page).click()
    await firstRow(page).press('Enter')
    await expect(calls(page)).toHaveText('债券500, 债券500')
    await table(page).getByRole('button', { name: '值1', exact: true }).click(up)
    await expect(firstRow(page)).toContainText('债券1')
  })

  test('a column that the page sorts takes back what another has sorted', async ({ page }) => {
    await table(page).getByRole('button', { name: '值1', exact: true }).click()
    await expect(firstRow(page)).not.toContainText('债券1')
    await table(page).getByRole('button', { name: '值2', exact: true }).click()
    await expect(firstRow(page)).toContainText('债券1')
  })

  test('scrolling it back up is no pull that refreshes the page', async ({ page }) => {
    const touch = await touchScreen(page)
    await expect(firstRow(page)).toContainText('债券1')
    for (const [from, refreshed] of [
      [1000, ''],
      [0, 'refresh'],
    ] as const) {
      await scroller(page).evaluate((area, top) => area.scrollTo(0, top), from)
      for (const y of [200, 300, 400]) await touch({ x: 200, y })
      await touch()
      await expect(calls(page)).toHaveText(refreshed)
    }
  })

  test('a table that the page sorts keeps its order and reports; a choice in its header is told', async ({ page }) => {
    await page.getByRole('button', { name: '服务端' }).click({ position: { x: 20, y: 30 } })
    await expect(calls(page)).toHaveText('value down')
    await press(page, '3年')
    await press(page, '5年')
    await expect(page.getByRole('button', { name: '5年' })).toHaveCount(1)
  })
  test('a tap beside the open choice of a header closes it, and presses nothing there', async ({ page }) => {
    const choice = page.getByRole('button', { name: '5年' })
    const { x, y } = (await firstRow(page).boundingBox())!
    for (const close of [() => page.mouse.click(x + 20, y + 20), () => page.goBack()]) {
      await press(page, '3年')
      await expect(choice).toBeVisible()
      await close()
      await expect(choice).toHaveCount(0)
    }
    await expect(calls(page)).toBeEmpty()
  })
  test('the page scrolls under a finger that lies on a table', async ({ page }) => {
    const note = page.getByText('不构成投资建议')
    await note.scrollIntoViewIfNeeded()
    const { y } = (await note.boundingBox())!
    const touch = await touchScreen(page)
    for (const way of [0, 50, 100]) await touch({ x: 200, y: y - way })
    await touch()
    await expect.poll(async () => (await note.boundingBox())!.y).toBeLessThan(y - 50)
  })
})

test.describe('a table whose rows come in pages', () => {
  const rows = (page: Page) => page.getByRole('table').last().getByRole('row')

  test('asks for more until its area is full, and again after a failure', async ({ page }) => {
    await page.route('**/licai/cbondList', (route) => route.fulfill({ json: { code: 1 } }), { times: 1 })
    await page.goto('./#/pages/parts/table/table')
    await press(page, '加载失败，点击重试')
    await expect(rows(page)).toHaveCount(1 + 9)
  })

  test('gives a column without a width what the others leave', async ({ page }) => {
    await page.goto('./#/pages/parts/table/table')
    const cells = rows(page).first().getByRole('columnheader')
    const [free, fixed] = await Promise.all([cells.first().boundingBox(), cells.last().boundingBox()])
    expect(free!.width / fixed!.width).toBeCloseTo(600 / 150, 1)
  })
})

test.describe('pages to swipe through', () => {
  test.beforeEach(({ page }) => page.goto('./#/pages/parts/swipe/swipe'))
  const tab = (page: Page, name: string) => page.getByRole('tab', { name })
  const row = (page: Page, text: string) => page.getByText(text, { exact: true })
  async function swipe(page: Page, on: Locator): Promise<void> {
    const { y } = (await on.boundingBox())!
    const touch = await touchScreen(page)
    for (const x of [350, 300, 250, 200, 150, 100]) await touch({ x, y: y + 10 })
    await touch()
  }

  test('a swipe opens the next tab, and a tap on a tab moves the view; a page is drawn when it is first seen', async ({ page }) => {
    await expect(row(page, '听书3')).toBeInViewport()
    await swipe(page, row(page, '听书3'))
    await expect(tab(page, '视频')).toHaveAttribute('aria-selected', 'true')
    await expect(row(page, '视频3')).toBeInViewport({ ratio: 0.9 })
    await tab(page, '课程').click()
    await expect(row(page, '课程3')).toBeInViewport({ ratio: 0.9 })
    await expect(tab(page, '课程')).toHaveAttribute('aria-selected', 'true')
    await tab(page, '听书').click()
    await expect(row(page, '听书3')).toBeInViewport({ ratio: 0.9 })
    await expect(tab(page, '听书')).toHaveAttribute('aria-selected', 'true')
    await expect(row(page, '直播3')).toHaveCount(0)
  })

  test('a row that scrolls sideways takes the swipe for itself', async ({ page }) => {
    const chips = page.getByTestId('chips').first()
    await swipe(page, chips)
    await expect.poll(() => chips.evaluate((element) => element.scrollLeft)).toBeGreaterThan(100)
    await expect(tab(page, '听书')).toHaveAttribute('aria-selected', 'true')
  })

  test('comes back to the page that was open when it was hidden', async ({ page }) => {
    await press(page, '第2页')
    const second = page.getByTestId('rights').nth(1)
    await expect(second).toBeInViewport({ ratio: 0.9 })
    await page.goto('./#/pages/parts/lists/lists')
    await expect(page.getByText('第0行')).toBeVisible()
    await page.goBack()
    await expect(second).toBeInViewport({ ratio: 0.9 })
    await expect(page.getByRole('button', { name: '第2页' })).toHaveAttribute('aria-current', 'true')
  })
})
