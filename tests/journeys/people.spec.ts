import { expect, heading, openAt, press, signIn, signInHere, test, toast, top } from './app'

const homepage = '/pages/find/homepage/homepage'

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

test('who signs in on his own homepage finds it to be his', async ({ page }) => {
  await openAt(page, `${homepage}?id=60001`)
  await expect(top(page).getByRole('article').first()).toBeVisible()
  const unpublished = top(page).getByText('审核中', { exact: true })
  await expect(unpublished).toHaveCount(0)
  await press(page, '关注')
  await signInHere(page, '13000000001')
  await expect(top(page).getByRole('button', { name: '编辑资料' })).toBeVisible()
  await expect(unpublished.first()).toBeVisible()
})
