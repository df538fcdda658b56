import { expect, signIn, test } from './app'

const png = Buffer.from('iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mP8z8BQDwAEhQGAhKmMIQAAAABJRU5ErkJggg==', 'base64')
const webp = Buffer.from('UklGRhoAAABXRUJQVlA4TA0AAAAvAAAAEAcQERGIiP4HAA==', 'base64')

test.describe('uploads', () => {
  test('a page that calls itself a picture is refused, and a picture keeps its real type', async ({ page }) => {
    const cases: [name: string, mimeType: string, buffer: Buffer, type: string | undefined][] = [
      ['a.png', 'image/png', png, 'image/png'],
      ['a.png', 'text/html', webp, 'image/webp'],
      ['a.png', 'image/png', Buffer.from('<script>alert(1)</script>'), undefined],
      ['a.svg', 'image/svg+xml', Buffer.from('<svg xmlns="http://www.w3.org/2000/svg" onload="alert(1)"/>'), undefined],
      ['a.png', 'image/png', Buffer.concat([png, Buffer.alloc(10 * 1024 * 1024)]), undefined],
    ]
    for (const [name, mimeType, buffer, type] of cases) {
      const response = await page.request.post('/v150/api/upload', { multipart: { file: { name, mimeType, buffer } } })
      expect(response.ok(), mimeType).toBe(!!type)
      if (!type) continue
      const { data } = await response.json()
      const kept = await page.request.get(data.path + data.key)
      expect(kept.headers()['content-type']).toBe(type)
      expect(await kept.body()).toEqual(buffer)
    }
  })

  test('the object store takes nothing without a token, and lets nobody replace a picture', async ({ page }) => {
    const put = (token: string, key: string) =>
      page.request.post('/store', { multipart: { token, key, file: { name: key, mimeType: 'image/png', buffer: png } } })
    const { uid, ask } = await signIn(page, '13000000034')
    const { token } = await ask('/api/qiniutoken')
    const key = `${uid}${Date.now()}avatar`
    expect((await put('', key)).ok()).toBe(false)
    expect((await put(token.replace(String(uid), '1'), key)).ok()).toBe(false)
    expect(await (await put(token, key)).json()).toEqual({ key })
    expect((await put(token, key)).ok()).toBe(false)
  })
})
