import type { Page } from '@playwright/test'
import { expect, heading, openAt, test, top } from './app'

const sharePage = '/pages/money/details/shares'
const indexPage = '/pages/money/details/sharesIndex'
const card = (page: Page, name: string) => top(page).locator('section', { has: page.getByRole('heading', { name, exact: true }) })

test('an index keeps the range of its cards, whatever is chosen, and opens the comparison from where one reads', async ({ page }) => {
  await openAt(page, indexPage, '中坚300KV1003')
  for (const name of ['估值水平', 'PE/PB Band']) {
    await card(page, name).getByRole('button', { name: '最近10年' }).click()
    const sheet = page.getByRole('dialog', { name: '时间范围' })
    if (name === '估值水平') await sheet.getByText('最近五年').click()
    await sheet.getByRole('button', { name: '确定' }).click()
    await expect(sheet).toBeHidden()
    await expect(card(page, name).getByRole('button', { name: '最近10年' })).toBeVisible()
  }

  const members = card(page, '成分股')
  const rows = members.getByRole('rowgroup').getByRole('row')
  await members.scrollIntoViewIfNeeded() // far from the screen no rows are drawn
  await expect(rows).toHaveCount(4)
  await members.getByRole('button', { name: '展示更多' }).click()
  await expect(rows).toHaveCount(7)

  const margins = card(page, '回报率')
  await margins.getByRole('tab', { name: 'ROA' }).click()
  await margins.getByRole('button', { name: '切换对比' }).click()
  await expect(heading(page)).toHaveText('基金对比')
  await page.goBack()
  await expect(margins).toBeInViewport()
  await expect(margins.getByRole('tab', { name: 'ROA' })).toHaveAttribute('aria-selected', 'true')
  await members.scrollIntoViewIfNeeded()
  await expect(rows).toHaveCount(7)
})

test('the business of a company over the years and back: same tab, and an opened list is still open', async ({ page }) => {
  await openAt(page, sharePage, '海灯光电302917')
  const business = card(page, '主营构成')
  const lines = business.getByRole('rowgroup').getByRole('row')
  await business.getByRole('tab', { name: '按行业' }).click()
  await business.getByRole('button', { name: '展示更多' }).click()
  await expect(lines).toHaveCount(6)
  await business.getByRole('button', { name: '最近一期' }).click()
  await expect(business.getByRole('heading', { level: 3 })).toHaveText(['船舶照明', '航标与导航灯', '其余业务'])
  await expect(business.getByRole('button', { name: '收起更多' })).toBeHidden()
  await business.getByRole('button', { name: '最近十年' }).click()
  await expect(lines).toHaveCount(6)
  await expect(business.getByRole('tab', { name: '按行业' })).toHaveAttribute('aria-selected', 'true')
  await business.getByRole('button', { name: '收起更多' }).click()
  await expect(lines).toHaveCount(4)
})

test('analysts are told by grade or by goal, over the same notes', async ({ page }) => {
  await openAt(page, sharePage, '海灯光电302917')
  const views = card(page, '机构观点')
  await expect(views).toContainText('最近90天共4家机构给出评级。综合投资评级为增持')
  await views.getByRole('tab', { name: '目标价' }).click()
  await expect(views).toContainText('目标均价28.42，上涨空间+13.41%')
  await views.getByRole('tab', { name: '风险提示' }).click()
  await expect(views.getByRole('listitem').filter({ hasText: '证券' })).toHaveCount(4)
  await expect(views.getByRole('button', { name: '全部研报' })).toHaveCount(0)
})
