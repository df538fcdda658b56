import { readFileSync } from 'node:fs'
import { expect, test, type Page } from '@playwright/test'
import { encode } from 'uqr'
import { png, signIn } from '../journeys/app'

const address = './#/pages/parts/sheets/sheets?edu_id=103'
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click()
const result = (page: Page) => page.getByLabel('结果')

test.describe('sharing', () => {
  test('a shared card leads back to its page, and only a share that came through is counted', async ({ page, baseURL }) => {
    await signIn(page, '13000000034')
    await page.goto(address)
    const counted: string[] = []
    page.on('request', (request) => counted.push(...(/addIntegral|reprint/.exec(request.url()) ?? [])))
    for (const [outcome, text] of [
      ['失败', '分享失败'],
      ['成功', '分享成功'],
    ] as const) {
      await press(page, '分享')
      await press(page, '朋友圈')
      await expect(page.getByText(`${baseURL}#/pages/parts/sheets/sheets?edu_id=103&shareCode=`)).toBeVisible()
      expect(counted).toEqual([])
      await press(page, outcome)
      await expect(page.getByText(text)).toBeVisible()
      await expect(page.getByRole('dialog')).toHaveCount(0)
    }
    await expect(page.getByText('分享成功 +5分')).toBeVisible()
    expect(counted).toEqual(['addIntegral', 'reprint'])
  })

  test('the poster of a course carries its link in a QR code', async ({ page, baseURL }) => {
    await page.goto(address)
    await page.waitForLoadState('networkidle')
    await press(page, '分享')
    const download = page.waitForEvent('download')
    await press(page, '保存图片')
    const file = readFileSync(await (await download).path(), 'base64')
    const poster = page.getByRole('img', { name: '海报' })
    await expect(poster).toBeVisible()
    const { data, size } = encode(`${baseURL}#/pages/parts/sheets/sheets?edu_id=103&shareCode=`, { ecc: 'L', border: 0 })
    const drawn = await page.evaluate(
      async ([source, cells]) => {
        const picture = new Image()
        picture.src = `data:image/png;base64,${source}`
        await picture.decode()
        const context = new OffscreenCanvas(picture.width, picture.height).getContext('2d')!
        context.drawImage(picture, 0, 0)
        const isDark = (row: number, column: number) =>
          context.getImageData(33 + ((column + 0.5) * 150) / cells, 625 + ((row + 0.5) * 150) / cells, 1, 1).data[0]! < 128
        return Array.from({ length: cells }, (_, row) => Array.from({ length: cells }, (_, column) => isDark(row, column)))
      },
      [file, size] as const,
    )
    const wrong = data.flatMap((row, r) => row.filter((dark, c) => dark !== drawn[r]![c]))
    expect(wrong.length).toBeLessThan(12) // the small picture in the middle
    await page.goBack()
    await press(page, '分享')
    await expect(poster).toBeHidden()
  })

  test('a poster whose picture fails says that it could not be saved', async ({ page }) => {
    await page.route('**/icon.svg', (route) => route.abort())
    await page.goto('./#/pages/parts/sheets/sheets')
    await press(page, '分享')
    await press(page, '保存图片')
    await expect(page.getByText('保存失败')).toBeVisible()
  })
})

test('the sheet behind "more" lets nobody but the author change an item, and shortens what is shared', async ({ page, context }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write'])
  await page.goto(address)
  await press(page, '更多')
  await expect(page.getByRole('button', { name: '删除帖子' })).toHaveCount(0)
  await press(page, '复制链接')
  await expect(result(page)).toHaveText('复制成功')
  expect(await page.evaluate(() => navigator.clipboard.readText())).toContain('sheets?edu_id=103&shareCode=')

  await signIn(page, '13000000034')
  await page.reload()
  await press(page, '更多')
  await expect(page.getByRole('button', { name: '删除帖子' })).toBeVisible()
  await press(page, 'QQ')
  await expect(page.getByText(`${'一'.repeat(30)}...`, { exact: true })).toBeVisible()
})

test('the reasons to complain that did not come with the page come with their sheet', async ({ page }) => {
  await page.route('**/System/dictionary', (route) => route.fulfill({ json: { code: 1 } }), { times: 1 })
  await page.goto(address)
  await press(page, '投诉')
  await expect(page.getByRole('button', { name: '垃圾广告' })).toBeVisible()
})

test('a comment that could not be sent is still there when the sheet opens again', async ({ page }) => {
  await page.goto(address)
  const field = page.getByRole('textbox', { name: '写评论' })
  await press(page, '写评论')
  await expect(field).toBeFocused()
  await field.fill('复利很慢')
  await press(page, '确定')
  await expect(result(page)).toHaveText('复利很慢')
  await press(page, '写评论')
  await expect(field).toHaveValue('复利很慢')
  await expect(field).toBeFocused()
  await page.goBack()
  await press(page, '评论已发布')
  await press(page, '写评论')
  await expect(field).toHaveValue('')
  await field.fill('算了')
  await press(page, '取消')
  await press(page, '写评论')
  await expect(field).toHaveValue('')
})

test('an upload gives an address that shows the picture, or says why it was refused', async ({ page }) => {
  await signIn(page, '13000000034')
  await page.goto(address)
  for (const name of ['上传到服务', '上传到存储']) {
    await page.getByLabel(name).setInputFiles({ name: 'a.png', mimeType: 'image/png', buffer: png })
    await expect(result(page)).toHaveText(/store/)
    expect((await page.request.get((await result(page).textContent())!)).headers()['content-type']).toBe('image/png')
    await page.getByLabel(name).setInputFiles({ name: 'a.png', mimeType: 'image/png', buffer: Buffer.from('<svg/>') })
    await expect(page.getByText('仅支持JPG、PNG、GIF和WebP图片')).toBeVisible()
    await expect(result(page)).toHaveText('没有地址')
    await page.route(/store$|upload$/, (route) => route.fulfill({ json: { code: 1, msg: '空间已满' } }))
    await page.getByLabel(name).setInputFiles({ name: 'a.png', mimeType: 'image/png', buffer: png })
    await expect(page.getByText('空间已满')).toBeVisible()
    await expect(result(page)).toHaveText('没有地址')
    await page.unroute(/store$|upload$/)
  }
})
