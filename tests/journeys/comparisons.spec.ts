import { expect, heading, openAt, press, test, top, touchScreen } from './app'

for (const [type, title, picks, comparison] of [
  ['', 'Quorrel基金对比', 1, 'contrast'],
  ['', 'Quorrel基金对比', 3, 'contrastMore'],
  ['manager', 'Quorrel经理对比', 1, 'contrastManager'],
  ['manager', 'Quorrel经理对比', 2, 'contrastManagerMore'],
  ['shares', 'Quorrel股票对比', 1, 'contrastSharesMore'],
] as const)
  test(`${picks} of "${title}" open ${comparison}, and are still picked on the way back`, async ({ page }) => {
    await openAt(page, `/pages/money/fund/contrast?type=${type}`, title)
    const candidates = top(page).locator('[aria-pressed]')
    const start = top(page).getByRole('button', { name: '开始对比' })
    await expect(start).toBeDisabled()
    for (let i = 0; i < picks; i++) await candidates.nth(i).click()
    await start.click()
    await expect(page).toHaveURL(new RegExp(`/${comparison}$`))
    await page.goBack()
    await expect(heading(page)).toHaveText(title)
    await expect(top(page).locator('[aria-pressed=true]')).toHaveCount(picks)
    await top(page).getByRole('button', { name: /^移除/ }).first().click()
    await expect(candidates.first()).toHaveAttribute('aria-pressed', 'false')
  })

test('a finger moves several funds one way at a time, and each value stays under its name, on the next comparison too', async ({
  page,
}) => {
  await page.setViewportSize({ width: 375, height: 700 })
  await openAt(page, '/pages/money/fund/contrast', 'Quorrel基金对比')
  const open = async () => {
    await press(page, '开始对比')
    await expect(heading(page)).toHaveText('基金对比')
  }
  for (const i of [1, 2]) await top(page).locator('[aria-pressed]').nth(i).click()
  await open()
  const main = top(page).locator('main')
  const place = () => main.evaluate(({ scrollLeft, scrollTop }) => ({ left: scrollLeft, top: scrollTop }))
  const drag = async (across: number, down: number) => {
    const touch = await touchScreen(page)
    for (let part = 0; part <= 1; part += 0.1) await touch({ x: 300 + across * part, y: 500 + down * part })
    await touch()
  }

  await drag(-30, -400)
  await expect.poll(async () => (await place()).top).toBeGreaterThan(200)
  expect((await place()).left).toBe(0)
  await drag(-250, -30)
  await expect.poll(async () => (await place()).left).toBeGreaterThan(150)

  const last = top(page).getByText('098418.OF')
  const row = top(page).getByRole('row', { name: /^持有人|^内部/ })
  await row.scrollIntoViewIfNeeded()
  await expect(last).toBeInViewport({ ratio: 1 })
  const [name, value, label] = await Promise.all(
    [last, row.getByRole('cell').last(), row.getByRole('rowheader')].map((each) => each.boundingBox()),
  )
  expect(Math.abs(name!.x + name!.width / 2 - value!.x - value!.width / 2)).toBeLessThan(2)
  expect(label!.x).toBe(0)

  const { left } = await place()
  await press(page, '更换晨汐双利债券')
  await expect(heading(page)).toHaveText('Quorrel基金对比')
  await open()
  await expect.poll(async () => (await place()).left).toBe(left)
})

test('a benchmark chosen for one chart of two funds is marked for the other, and back closes the sheet alone', async ({ page }) => {
  await openAt(page, '/pages/money/details/contrast', '基金对比')
  const sheet = page.getByRole('dialog')
  const switchAt = async (title: string) => {
    const card = top(page)
      .locator('section')
      .filter({ has: page.getByRole('heading', { name: title }) })
    await card.getByRole('button', { name: '切换基准' }).click()
  }
  await switchAt('业绩走势')
  await sheet.getByRole('button', { name: '创业板指' }).click()
  await page.goBack()
  await expect(sheet).toBeHidden()
  await switchAt('年度回报')
  await expect(sheet.locator('[aria-pressed=true]')).toHaveText('创业板指')
  await page.goBack()
  await press(page, '评价指标说明')
  await expect(sheet).toContainText('贝塔系数')
  await page.goBack()
  await expect(sheet).toBeHidden()
  await expect(heading(page)).toHaveText('基金对比')
})
