import type { Page } from '@playwright/test'
import { expect, heading, openAt, test, top } from './app'

const sharePage = '/pages/money/details/shares'
const indexPage = '/pages/money/details/sharesIndex'
const card = (page: Page, name: string) => top(page).locator('section', { has: page.getByRole('heading', { name, exact: true }) })

test('an index keeps the range of its cards, whatever is chosen, and opens the comparison from where one reads', async ({ page }) => {
  await openAt(page, indexPage, '中坚300KV1003')
  const names = '估值水平,PE/PB Band,北向资金,RPS价格相对强度,回报率,利润率,股息率,成分股,相关基金,指数简况,相关帖子'
  await expect(top(page).locator('section > :first-child h2')).toHaveText(names.split(','))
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
  await expect(heading(page)).toHaveText('Quorrel股票对比')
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

test('every card of a share stands in its place, and explains itself where it can', async ({ page }) => {
  await openAt(page, sharePage, '海灯光电302917')
  const cards = top(page).locator('section > :first-child h2, section > h2')
  const names = [
    '海灯光电 302917',
    '利好因素',
    '利空因素',
    '大事提醒',
    '估值水平',
    'PE/PB Band',
    '成长能力',
    '盈利能力-杜邦分析',
    '盈利能力-回报率',
    '盈利能力-利润率',
    '盈利能力-费用率',
    '现金分红',
    '现金流量',
    '主营构成',
    '运营能力',
    '排雷指标',
    '机构观点',
    'RPS价格相对强度',
    '股东户数',
    '机构持股',
    '重要股东明细',
    '主力资金流向历史',
    '支撑位与压力位',
    '相关帖子',
  ]
  await expect(cards).toHaveText(names.map((name) => new RegExp(`^\\s*${name}`)))

  const tips = top(page).getByRole('button', { name: /说明$/ })
  await expect(tips).toHaveCount(10) // two more explain nothing yet
  for (const [name, title, groups] of [
    ['估值水平', '估值与分位', 5],
    ['运营能力', '运营能力', 3],
    ['机构观点', '机构目标价', 0],
  ] as const) {
    await card(page, name)
      .getByRole('button', { name: `${name}说明` })
      .click()
    const sheet = page.getByRole('dialog', { name: title })
    await expect(sheet.getByRole('heading', { level: 3 })).toHaveCount(groups)
    await expect(sheet.getByText('【释义】').first()).toBeVisible()
    await page.goBack()
    await expect(sheet).toBeHidden()
  }
  await expect(heading(page)).toHaveText('海灯光电302917')
})

test('growth by year and turnover in days stay so while the tabs change', async ({ page }) => {
  await openAt(page, sharePage, '海灯光电302917')
  const growth = card(page, '成长能力')
  await growth.scrollIntoViewIfNeeded()
  await expect(growth.locator('[role=img]')).toHaveAccessibleName(/^第一季度：2017年 1.66亿，2021年 2.47亿；.*第四季度/)
  await growth.getByRole('button', { name: '按季度' }).click()
  await growth.getByRole('tab', { name: '扣非净利润' }).click()
  await expect(growth.locator('[role=img]')).toHaveAccessibleName(
    '归母净利润：2017年 0.83亿，2021年 1.34亿；扣非净利润：2017年 0.76亿，2021年 1.21亿；同比增长：2018年 17.11%，2021年 19.8%',
  )

  const turnover = card(page, '运营能力')
  await turnover.getByRole('button', { name: '按周转率' }).click()
  await turnover.getByRole('tab', { name: '总资产周转' }).click()
  await expect(turnover.getByRole('button', { name: '按周转天' })).toBeVisible()
  await expect(turnover.locator('[role=img]')).toHaveAccessibleName(/2021年 151.5天/)
  await expect(turnover.getByRole('cell').last()).toHaveText('141.5天')
})

test('dividends are told beside the money that was raised, and keep their range', async ({ page }) => {
  await openAt(page, sharePage, '海灯光电302917')
  const dividends = card(page, '现金分红')
  await dividends.getByRole('button', { name: '最近十年' }).click()
  const sheet = page.getByRole('dialog', { name: '时间范围' })
  await sheet.getByRole('button', { name: '确定' }).click()
  await sheet.getByRole('button', { name: '上市以来' }).click() // without a choice it is still open
  await sheet.getByRole('button', { name: '取消' }).click()
  await expect(dividends.getByRole('button', { name: '最近十年' })).toBeVisible()
  await dividends.getByRole('tab', { name: '分红募资比' }).click()
  await expect(dividends).toContainText('上市以来,分红金额为募资金额的65.77%，在全部A股中排名1203/4654。')
  await expect(dividends.getByText('股利支付率').first()).toBeHidden()
  const bars = dividends.locator('dd > span')
  const [raised, paid] = await bars.evaluateAll((list) => list.map((bar) => bar.getBoundingClientRect().width))
  expect(paid! / raised!).toBeCloseTo(0.6577, 2)
})

test('what a share costs opens and closes, beside the ways to its company', async ({ page }) => {
  await openAt(page, sharePage, '海灯光电302917')
  const panel = top(page).getByRole('button', { name: '盘口信息' })
  await panel.click()
  await expect(top(page).getByText('换手率')).toBeVisible()
  await panel.click()
  await expect(top(page).getByText('换手率')).toBeHidden()
  await top(page).getByRole('button', { name: '简介' }).click()
  await expect(heading(page)).toHaveText('公司资料')
})
