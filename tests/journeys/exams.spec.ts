import type { Page } from '@playwright/test'
import { expect, field, heading, openAt, press, register, signIn, test, toast, top } from './app'

const course = '/pages/index/courseDetail/courseDetail?id=101&type=5'
const option = (page: Page, text: string) => top(page).getByRole('radio', { name: text })
const choose = (page: Page, text: string) => option(page, text).click()
const question = (page: Page) => top(page).getByRole('heading', { level: 2 })

async function save(page: Page): Promise<void> {
  const download = page.waitForEvent('download')
  const told = expect(toast(page)).toHaveText('保存成功') // it doesn't stay long
  await press(page, '保存')
  expect((await download).suggestedFilename()).toBe('korvani.png')
  await told
}

test('a new member who loses the connection finds the form as typed, and comes back to the camp after the notices', async ({ page }) => {
  const { ask } = await register(page)
  await ask('/edudata/xunlianyingxuexi', { xunlianying_id: 119 })
  await openAt(page, '/pages/index/courseDetail/courseDetail?id=119&type=5')
  await press(page, '入营须知')
  await expect(heading(page)).toHaveText('入学须知')
  await field(page, '请填写微信昵称').fill('小麦')
  await top(page).getByLabel('手机号码*').fill('13800000000')
  await choose(page, '小姐姐')
  await press(page, '提交信息')
  await expect(toast(page)).toHaveText('请输入你的生日')
  await top(page).getByRole('button', { name: '生日*' }).click()
  await press(page, '确定')
  await top(page).getByRole('button', { name: '城市*' }).click()
  await press(page, '确定')

  await page.route('**/xunlianyingruxuexuzhi', (route) => route.abort(), { times: 1 })
  await press(page, '提交信息')
  await expect(toast(page)).toHaveText('网络不通畅，请检查网络')
  await expect(field(page, '请填写微信昵称')).toHaveValue('小麦')
  const request = page.waitForRequest('**/xunlianyingruxuexuzhi')
  await press(page, '提交信息')
  const today = new Date()
  const birthday = Date.UTC(today.getFullYear(), 0, 1) / 1000
  expect((await request).postData()).toContain(`wxname=%E5%B0%8F%E9%BA%A6&mobile=13800000000&gender=2&birthday=${birthday}&`)

  await press(page, '我知道了')
  for (let i = 1; i < 8; i++) await press(page, '下一题')
  await press(page, '提交')
  await expect(top(page).getByText('恭喜你，完成入学须知')).toBeVisible()
  await press(page, '立即学习')
  await expect(top(page).getByRole('button', { name: '入营须知' })).toBeVisible()
})

test('homework is done from its lesson, a double tap answers one question, and it earns a card to keep and to share', async ({ page }) => {
  await signIn(page, '13000000006')
  await openAt(page, course)
  await top(page).getByRole('tab', { name: '课程目录' }).click()
  await top(page).getByRole('button', { name: '01 | 开营' }).click()
  await press(page, '写作业')
  await expect(heading(page)).toHaveText('作业详情')
  await choose(page, 'C.')
  await top(page).getByRole('button', { name: '下一题' }).dblclick()
  await choose(page, 'D.')
  await press(page, '下一题')
  await press(page, '下一题')
  await choose(page, 'A.')
  await press(page, '完成')
  await expect(top(page).getByRole('img', { name: '答对了' })).toHaveCount(3)
  await expect(top(page).getByRole('img', { name: '答错了' })).toHaveCount(1)

  await press(page, '领取成就卡')
  await save(page)
  await press(page, '分享')
  await press(page, '微信好友')
  await page.getByRole('button', { name: '成功' }).click()
  await expect(toast(page)).toHaveText('分享成功')
  await page.goBack()
  await press(page, '返回课程')
  await press(page, '写作业')
  await expect(top(page).getByText('正确答案:')).toHaveCount(4)
})

test('an exam keeps the answers that were changed and those that were lost, and shows its result when it is opened again', async ({
  page,
}) => {
  await signIn(page, '13000000032')
  await openAt(page, course)
  const openExam = () => top(page).getByRole('button', { name: '毕业会考' }).click()
  await top(page).getByRole('tab', { name: '课程目录' }).click()
  await openExam()
  await expect(top(page).getByText('题目共计：10道题')).toBeVisible()
  await page.route(
    '**/shijuanxuanxiang',
    (route) => (route.request().postData()!.includes('tiku_id=512&') ? route.abort() : route.continue()),
    {
      times: 10,
    },
  )
  await press(page, '开始考试')
  await press(page, '上一题')
  await expect(toast(page)).toHaveText('已经是第一题')
  await choose(page, 'C.')
  await page.route('**/shijuanjilu', (route) => route.abort(), { times: 1 })
  await press(page, '下一题')

  await expect(top(page).getByRole('button', { name: '下一题' })).toBeDisabled() // nothing can be chosen yet
  await press(page, '重新加载选项')
  await choose(page, 'D.')
  await press(page, '下一题')
  await choose(page, 'B.')
  await press(page, '上一题')
  await press(page, '上一题')
  await expect(option(page, 'C.')).toBeChecked()
  await press(page, '下一题')
  await expect(option(page, 'D.')).toBeChecked()
  await press(page, '下一题')
  await expect(option(page, 'B.')).toBeChecked()
  await choose(page, 'A.')
  for (let i = 3; i < 10; i++) await press(page, '下一题')
  await expect(question(page)).toContainText('10.')
  await press(page, '完成')
  const right = 4 // the first three, and the seventh, whose right answer is A
  await expect(top(page).getByText(`${right}0分!`)).toBeVisible()

  await page.goBack()
  await openExam()
  await expect(top(page).getByText(`${right}0分!`)).toBeVisible()
  await press(page, '查看解析')
  await expect(top(page).getByRole('img', { name: '答对了' })).toHaveCount(right)
  await press(page, '领取毕业证')
  await save(page)
})
