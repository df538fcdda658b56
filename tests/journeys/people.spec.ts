import type { Page } from '@playwright/test'
import { countRequests, expect, heading, openAt, press, register, signIn, signInHere, test, toast, top } from './app'

const homepage = '/pages/find/homepage/homepage'
const find = '/pages/tabbar/find/find'

test('from the own homepage to a fan who is followed, and back: one more is followed', async ({ page }) => {
  const { uid, ask } = await signIn(page, '13000000024')
  await openAt(page, `${homepage}?id=${uid}`)
  const follows = top(page).getByRole('button', { name: /^\d+关注$/ })
  const { number } = await ask('/Usersdata/follownum', { seeuid: uid })
  await expect(follows).toHaveText(`${number}关注`)
  await top(page)
    .getByRole('button', { name: /^\d+粉丝$/ })
    .click()
  await expect(heading(page)).toHaveText('粉丝')
  await top(page).getByRole('button', { name: '关注', exact: true }).first().click()
  await expect(toast(page)).toHaveText('关注成功')
  await page.goBack()
  await expect(follows).toHaveText(`${number + 1}关注`)
})

test('what is done on a page shows in the list below, where a second tap would undo it', async ({ page }) => {
  await register(page)
  await openAt(page, '/pages/find/likeMore/likeMore', '关注更多')
  const follow = top(page).getByRole('button', { name: '关注', exact: true }).first()
  await top(page).getByRole('heading', { level: 2 }).first().click()
  await expect(top(page).getByRole('button', { name: /^\d+粉丝$/ })).toBeVisible()
  await follow.click()
  await expect(toast(page)).toContainText('关注成功')
  await page.goBack()
  await expect(heading(page)).toHaveText('关注更多')
  await expect(top(page).getByRole('button', { name: '已关注' })).toHaveCount(1)

  await openAt(page, find)
  await top(page).getByRole('tab', { name: '社区' }).click()
  const row = top(page).getByRole('article').nth(5)
  await row.click()
  await expect(top(page).getByRole('button', { name: '写评论' })).toBeVisible()
  const like = top(page).getByRole('button', { name: '点赞', pressed: false })
  await like.last().click()
  await expect(toast(page)).toHaveText('点赞成功')
  await page.goBack()
  await expect(row.getByRole('button', { name: '点赞', pressed: true })).toBeVisible()
})

test('who signs in on his own homepage finds it to be his', async ({ page }) => {
  await openAt(page, `${homepage}?id=60001`)
  await top(page).getByRole('tab', { name: /^文章/ }).click()
  await expect(top(page).getByRole('article').first()).toBeVisible()
  const unpublished = top(page).getByText('审核中', { exact: true })
  await expect(unpublished).toHaveCount(0)
  await press(page, '关注')
  await signInHere(page, '13000000001')
  await expect(top(page).getByRole('button', { name: '编辑资料' })).toBeVisible()
  await expect(unpublished.first()).toBeVisible()
})

const openPeople = async (page: Page) => {
  await openAt(page, find)
  await top(page).getByRole('tab', { name: '人脉' }).click()
}

for (const tab of ['find', 'wealth'])
  test(`what groups are narrowed by stays right below the bars of the tab "${tab}"`, async ({ page }) => {
    await openAt(page, `/pages/tabbar/${tab}/${tab}`)
    for (const name of ['人脉', '社群']) await top(page).getByRole('tab', { name }).click()
    await expect(top(page).getByText('武汉财报晨读')).toBeAttached()
    await top(page)
      .locator('main')
      .evaluate((main) => main.scrollTo(0, 300))
    const bars = (await top(page).locator('header').first().boundingBox())!
    const filters = (await top(page).getByRole('button', { name: '全部地区' }).boundingBox())!
    expect(Math.abs(filters.y - bars.height)).toBeLessThan(2)
  })

test('groups are narrowed to a city, and two quick taps join one once', async ({ page }) => {
  await register(page)
  await openPeople(page)
  await top(page).getByRole('tab', { name: '社群' }).click()
  const names = top(page).getByRole('heading', { level: 2 })
  await expect(names.first()).toHaveText('存钱互助群·北京')
  await press(page, '综合排序')
  await press(page, '人数')
  await press(page, '全部地区')
  await press(page, '江苏省')
  await press(page, '南京市')
  await expect(names).toHaveText(['南京小白提问角'])
  await top(page).getByRole('tab', { name: '专业人士' }).click()
  await expect(names).not.toHaveText(['南京小白提问角'])
  await top(page).getByRole('tab', { name: '社群' }).click()
  await press(page, '全部地区')
  await expect(top(page).getByRole('button', { name: '南京市' })).toHaveAttribute('aria-pressed', 'true')
  await press(page, '全部地区')
  await expect(names).toHaveText(['南京小白提问角'])
  const members = top(page).getByText(/^\d+人/)
  const before = parseInt((await members.textContent())!)
  const joined = countRequests(page, '/Faxiandata/joinPeopleGroup')
  await top(page).getByRole('button', { name: '加入', exact: true }).dblclick()
  await expect(page.getByRole('dialog', { name: /扫码/ })).toBeVisible()
  await expect(members).toContainText(`${before + 1}人`)
  expect(joined()).toBe(1)
  await page.goBack()
  await press(page, '全部地区')
  await top(page).getByRole('button', { name: '全部', exact: true }).first().click()
  await expect(names).not.toHaveCount(1)
})

test('who is in another city than the one that he reads about can switch to it', async ({ page }) => {
  await register(page)
  await openPeople(page)
  await top(page).getByRole('tab', { name: '同城' }).click()
  await page.getByRole('dialog', { name: '获取位置' }).getByRole('button', { name: '成功' }).click()
  await expect(page.getByText('您正在浏览的城市是北京,当前定位城市是上海市，是否切换')).toBeVisible()
  await page.getByRole('button', { name: '立即切换' }).click()
  await expect(top(page).getByText('北京市')).toHaveCount(0)
  await expect(top(page).getByText('上海市').first()).toBeVisible()
})
