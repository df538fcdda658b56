import { readFileSync } from 'node:fs'
import { encode } from 'uqr'
import {
  answer,
  expect,
  field,
  heading,
  loseAnswer,
  openAt,
  press,
  register,
  registerHere,
  signIn,
  signInHere,
  test,
  toast,
  top,
} from './app'

const posters = '/pages/my/invitationfriends/invitationfriends'
const my = '/pages/tabbar/my/my'

test('a code that is taken stays typed, and one that is set shows on the my tab and leads friends to its user', async ({ page }) => {
  const user = await signIn(page, '13000000008')
  await openAt(page, my, '顾律师说钱')
  await press(page, '专属口令')
  await expect(heading(page)).toHaveText('申请专属口令')
  await press(page, '申请专属口令')
  const code = field(page, '请设置您的专属口令')
  for (const [typed, text] of [
    ['12 汉', '申请口令长度不得小于6'],
    ['a'.repeat(21), '申请口令长度不得大于20'],
    ['lawyer口令', '申请口令不得包含汉字'],
  ] as const) {
    await code.fill(typed)
    await press(page, '保存')
    await expect(toast(page)).toHaveText(text)
  }
  const set = async (typed: string) => {
    await code.fill(typed)
    await press(page, '保存')
    await expect(page.getByRole('alertdialog')).toContainText(`确定要把“${typed}”作为您的专属口令？`)
    await page.getByRole('button', { name: '确认' }).click()
  }
  await set('13000000002')
  await expect(toast(page)).toHaveText('口令不合法或已被使用')
  await expect(code).toHaveValue('13000000002')
  await loseAnswer(page, '/Users/updatecode')
  await set('gulvshi88')
  await expect(toast(page)).toHaveText('网络不通畅，请检查网络')
  await set('gulvshi88')
  await expect(heading(page)).toHaveText('顾律师说钱')
  await expect(top(page).getByText('邀请码：gulvshi88')).toBeVisible()
  expect((await user.ask('/Usersdata/inviteuserinfo', { code: 'GulvShi88' })).userinfo.uid).toBe(user.uid)
})

test('who has invited too few people is told so, and is not told a number that nobody knows', async ({ page }) => {
  await signIn(page, '13000000011')
  await page.route('**/usersdata/zhiyaonumber', (route) => route.abort(), { times: 1 })
  await openAt(page, '/pages/my/propershibboleth/propershibboleth', '申请专属口令')
  await press(page, '加载失败，请稍后重试')
  await expect(top(page).getByText(/当前直邀人数\s*4\s*人/)).toBeVisible()
  await press(page, '需邀请5人才可申请专属口令')
  await expect(toast(page)).toHaveText('邀请人数不足5人')
})

test('the ambassador page speaks to the level of the user, or of a readable record in its address, and goals that were lost come again', async ({
  page,
}) => {
  const ambassador = '/pages/my/wealthAmbassador/wealthAmbassador'
  await signIn(page, '13000000002')
  await page.route('**/mydata/upgradetask', (route) => route.abort(), { times: 1 })
  await openAt(page, `${ambassador}?userinfo={`, 'Korvani财富大使')
  await expect(top(page).getByText('成为Korvani团长')).toBeVisible()
  await expect(top(page).getByText('退休周老师')).toBeVisible()
  await press(page, '加载失败，请稍后重试')
  await expect(top(page).getByText(/\d人\/50人/)).toBeVisible()
  await top(page).getByRole('tab', { name: '高级团长特权' }).click()
  await press(page, '高级团长特权由导师为您介绍，联系导师')
  await page.getByRole('button', { name: '复制去添加微信' }).click()
  await press(page, '去邀请')
  await expect(heading(page)).toHaveText('邀请好友')

  await openAt(page, `${ambassador}?userinfo={"nick_name":"林舟","level":"2"}`, 'Korvani财富大使')
  await expect(top(page).getByText('林舟')).toBeVisible()
  await expect(top(page).getByText('Korvani高级团长')).toBeVisible()
})

test('who scans a poster on a new phone, registers and buys is a fan of the inviter, and brings him a commission', async ({
  page,
  browser,
}) => {
  const inviter = await register(page, '海报上的小孟')
  const { invitelink } = await inviter.ask('/usersdata/qrcode', { type: 1 })
  const phone = await (await browser.newContext()).newPage()
  await phone.goto(invitelink)
  await phone.getByRole('button', { name: '同意', exact: true }).click()
  await expect(top(phone).getByRole('group', { name: '引导图' })).toBeVisible()

  await phone.goto('./#/pages/other/register/register') // a later start
  await phone.reload()
  await registerHere(phone, '扫码的小麦')
  await expect(top(phone).getByText('海报上的小孟')).toBeVisible()
  await press(phone, '确定')
  await expect(heading(phone)).toHaveText('扫码的小麦')
  await openAt(phone, '/pages/index/order/order?ordertype=1&id=108', '订单确认')
  await press(phone, '确认支付')
  await answer(phone, '成功')
  await expect(heading(phone)).toHaveText('支付成功')

  const { list } = await inviter.ask('/mydata/fans', { grade: -1, page: 1, seeuid: inviter.uid })
  expect(list).toMatchObject([{ nick_name: '扫码的小麦' }])
  expect(await inviter.ask('/mydata/unincome')).toEqual({ money: 2580 })
})

test('a link that is followed while the app runs names who has shared it', async ({ page }) => {
  await page.goto('./')
  await openAt(page, '/pages/index/courseDetail/courseDetail?id=102&type=4&shareCode=K8F2Q6')
  await openAt(page, '/pages/other/inviteInfo/inviteInfo')
  await expect(field(page, '请输入邀请码或邀请人手机号')).toHaveValue('K8F2Q6')
})

test.describe('posters', () => {
  test.beforeEach(({ context }) => context.grantPermissions(['clipboard-read', 'clipboard-write']))
  const copied = async (page: Parameters<typeof toast>[0]) => {
    await press(page, '复制分享链接')
    await expect(toast(page)).toHaveText('复制成功')
    return page.evaluate(() => navigator.clipboard.readText())
  }

  test('a phone that has never shown the code copies it all the same, and the saved poster leads into the app with it', async ({
    page,
    baseURL,
  }) => {
    const user = await signIn(page, '13000000021')
    const { systemCode } = await user.ask('/usersdata/invitecode')
    await openAt(page, posters, '邀请好友')
    const link = `${baseURL}#/pages/tabbar/index/index?shareCode=${systemCode}`
    expect(await copied(page)).toMatch(
      new RegExp(`^豆浆加两个蛋邀请您加入Korvani，.+下载链接：${link.replace('?', '\\?')}，注册邀请码：${systemCode}$`),
    )

    await press(page, '分享专属海报')
    await page.getByRole('button', { name: '朋友圈' }).click()
    await page.getByRole('button', { name: '成功' }).click()
    await expect(toast(page)).toHaveText('分享成功')
    const download = page.waitForEvent('download')
    await page.getByRole('button', { name: '保存图片' }).click()
    const file = readFileSync(await (await download).path(), 'base64')
    await expect(toast(page)).toHaveText('图片已保存到相册')
    const { data, size } = encode(link, { border: 2 })
    const drawn = await page.evaluate(
      async ([source, cells]) => {
        const picture = new Image()
        picture.src = `data:image/png;base64,${source}`
        await picture.decode()
        const context = new OffscreenCanvas(720, 1200).getContext('2d')!
        context.drawImage(picture, 0, 0)
        const at = (start: number, cell: number) => start + ((cell + 0.5) * 116) / cells
        const isDark = (row: number, column: number) => context.getImageData(at(578, column), at(1042, row), 1, 1).data[0]! < 128
        return Array.from({ length: cells }, (_, row) => Array.from({ length: cells }, (_, column) => isDark(row, column)))
      },
      [file, size] as const,
    )
    expect(drawn).toEqual(data)
  })

  test('a poster whose code was lost copies the link of another, and gets its code with the next visit', async ({ page }) => {
    await signIn(page, '13000000023')
    const types: string[] = []
    await page.route('**/usersdata/qrcode', async (route) => {
      types.push(new URLSearchParams(route.request().postData()!).get('type')!)
      if (types.length === 1) return route.abort()
      const response = await route.fetch()
      const reply = await response.json()
      await route.fulfill({ json: { ...reply, data: { ...reply.data, invitelink: `link-${types.length}` } } })
    })
    await openAt(page, my)
    const invite = () => press(page, '邀请好友')
    await invite()
    await expect(heading(page)).toHaveText('邀请好友')
    expect(await copied(page)).toContain('下载链接：link-2，')
    for (let visit = 0; visit < 2; visit++) {
      await page.goBack()
      await invite()
      await expect(heading(page)).toHaveText('邀请好友')
      expect(await copied(page)).toContain('下载链接：link-6，')
    }
    expect(types.join('')).toBe('1222212222')
  })

  test('who signs in while the posters of another are being drawn gets his own', async ({ page }) => {
    await signIn(page, '13000000033')
    let count = 0
    await page.route('**/usersdata/qrcode', (route) =>
      ++count === 3 ? route.fulfill({ json: { code: 1, msg: '认证签名失败', data: null } }) : route.continue(),
    )
    await page.goto(`./#${posters}`)
    await signInHere(page, '13000000041')
    await press(page, '邀请好友') // on the my tab
    await expect(heading(page)).toHaveText('邀请好友')
    expect(await copied(page)).toMatch(/^阿布邀请您.+shareCode=(\w+)，注册邀请码：\1$/)
  })
})
