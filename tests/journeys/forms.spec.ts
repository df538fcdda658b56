import { countRequests, expect, field, heading, openAt, press, signIn, test, toast, top } from './app'

test('a company asks for cooperation with two taps, and one request goes out once all is filled in', async ({ page }) => {
  await signIn(page)
  await openAt(page, '/pages/tabbar/my/my', '米粒在存钱')
  await press(page, '商务合作')
  await expect(heading(page)).toHaveText('商务合作')
  const sent = countRequests(page, '/my/hezuo')
  const rows: [placeholder: string, text: string, missing: string][] = [
    ['请输入公司名称', '青禾书店', '请输入公司名称'],
    ['输入您的姓名', '林晓', '请输入您的姓名'],
    ['请输入您所在公司的职位', '店长', '请输入您所在公司的职位'],
    ['请输入您的联系电话', '13800138000', '请输入您正确的联系电话'],
    ['请输入您的地址', '杭州市西湖区', '请输入您所在的地址'],
    ['请输入您的合作意向', '一起办读书会', '请输入您的合作意向'],
  ]
  for (const [placeholder, text, missing] of rows) {
    await press(page, '提交')
    await expect(toast(page)).toHaveText(missing)
    await field(page, placeholder).fill(text)
  }
  // The way to the other form makes room for the keyboard. Who looks at that form comes back to what he has typed.
  await expect(top(page).getByRole('button', { name: '加盟' })).toBeHidden()
  await top(page).getByRole('heading', { name: '意向说明' }).click()
  await press(page, '加盟')
  await expect(heading(page)).toHaveText('Korvani城市合伙人申请表')
  await page.goBack()
  await expect(field(page, '请输入您的合作意向')).toHaveValue('一起办读书会')
  expect(sent()).toBe(0)
  await top(page).getByRole('button', { name: '提交' }).dblclick()
  await expect(toast(page)).toHaveText('提交成功')
  await expect(heading(page)).toHaveText('米粒在存钱')
  expect(sent()).toBe(1)
})

test('an application that was lost on its way keeps all answers, and goes out whole the next time', async ({ page }) => {
  await openAt(page, '/pages/other/alliance/alliance', 'Korvani城市合伙人申请表')
  const answer = (question: string) => top(page).getByRole('textbox', { name: question })
  await answer('联系人').fill('周远')
  await answer('您是否有过实体店经营经验').fill('开过五年社区书店')
  await expect(top(page).getByText('8/2000')).toBeVisible()
  for (const option of ['其他', '投资收益', '工资积累', '投资收益']) await top(page).getByRole('button', { name: option }).first().click()

  const sheet = page.getByRole('dialog', { name: '地区' })
  await press(page, '请选择')
  await sheet.getByRole('button', { name: '浙江省' }).click()
  await sheet.getByRole('button', { name: '确定' }).click()
  await expect(toast(page)).toHaveText('请完成选择')
  await sheet.getByRole('button', { name: '宁波市' }).click()
  await sheet.getByRole('button', { name: '江苏省' }).click() // takes the choice of the city away
  await sheet.getByRole('button', { name: '确定' }).click()
  await expect(sheet).toBeVisible()
  await sheet.getByRole('button', { name: '苏州市' }).click()
  await sheet.getByRole('button', { name: '确定' }).click()
  await expect(sheet).toBeHidden()

  await page.route('**/My/cityPartnerApply', (route) => route.abort(), { times: 1 })
  await press(page, '提交')
  await expect(toast(page)).toHaveText('网络不通畅，请检查网络')
  await expect(answer('联系人')).toHaveValue('周远')
  const sent = page.waitForRequest('**/My/cityPartnerApply')
  await press(page, '提交')
  await expect(toast(page)).toHaveText('提交成功')
  expect(Object.fromEntries(new URLSearchParams((await sent).postData()!))).toMatchObject({
    ...{ question1: '周远', question2: '', question3: '江苏省 苏州市', question4: '开过五年社区书店' },
    ...{ question9: '工资积累,其他', question10: '', question11: '' },
  })
})
