import { readdirSync, readFileSync } from 'node:fs'
import { choosePicture, expect, openAt, press, signIn, test, toast, top } from './app'

/** Takes away what iOS 15.4 lacks, and gives the browser the ways of an iPhone. */
function beOlder(): void {
  const iterator = Object.getPrototypeOf(Object.getPrototypeOf([].values()))
  const later: [object, string][] = [
    [window, 'navigation requestIdleCallback scheduler trustedTypes OffscreenCanvas CompressionStream'],
    [Array.prototype, 'toReversed toSorted toSpliced with'],
    [Array, 'fromAsync'],
    [Set.prototype, 'union intersection difference symmetricDifference isSubsetOf isSupersetOf isDisjointFrom'],
    [iterator, 'map filter take drop flatMap reduce toArray forEach some every find'],
    [Object, 'groupBy'],
    [Map, 'groupBy'],
    [Promise, 'withResolvers try'],
    [AbortSignal, 'any timeout'],
    [URL, 'canParse parse'],
    [StorageManager.prototype, 'estimate'],
    [CanvasRenderingContext2D.prototype, 'roundRect reset filter'],
    [Element.prototype, 'checkVisibility setHTMLUnsafe getHTML'],
    [HTMLFormElement.prototype, 'requestSubmit'],
    [HTMLInputElement.prototype, 'showPicker'],
    [Document.prototype, 'startViewTransition'],
  ]
  for (const [owner, names] of later) for (const name of names.split(' ')) Reflect.deleteProperty(owner, name)

  // A picture that is taken away counts as one that can't be had.
  const address = Object.getOwnPropertyDescriptor(HTMLImageElement.prototype, 'src')!
  Object.defineProperty(HTMLImageElement.prototype, 'src', {
    ...address,
    set(this: HTMLImageElement, text: string) {
      address.set!.call(this, text)
      if (!text) setTimeout(() => this.dispatchEvent(new Event('error')))
    },
  })
  // Private tabs keep no files.
  const { put } = IDBObjectStore.prototype
  IDBObjectStore.prototype.put = function (value, key) {
    if (value instanceof Blob) throw new DOMException('BlobURLs are not yet supported', 'DataCloneError')
    return put.call(this, value, key)
  }
}
test.beforeEach(({ page }) => page.addInitScript(beOlder))

test('a phone with iOS 15.4 shows courses and tables, draws a poster, keeps a reading and takes a new avatar', async ({ page }) => {
  await signIn(page, '13000000037')
  await page.goto('./')
  await top(page).getByText('14天理财小白训练营').first().click()
  await expect(top(page).getByText('课程目录')).toBeVisible()
  await top(page).getByRole('button', { name: '分享' }).first().click()
  await page.getByRole('button', { name: '保存图片' }).click()
  await expect(toast(page)).toHaveText('保存成功')

  await openAt(page, '/pages/wealth/test/test')
  await expect(top(page).getByRole('row').nth(1)).toBeVisible()

  await openAt(page, '/pages/index/morningReadDetail/morningReadDetail?edu_id=9002', 'Vantel晨读')
  await press(page, '下载')
  await expect(top(page).getByRole('button', { name: '已下载' })).toBeVisible()

  await openAt(page, '/pages/my/establish/establish', '设置')
  const givenUp = page.waitForEvent('filechooser')
  await press(page, '头像')
  await givenUp // nothing tells the page so
  await choosePicture(page, '头像')
  await expect(toast(page)).toHaveText('修改成功')
})

test('a phone with iOS 15.4 reads a report', async ({ page }) => {
  await page.goto('./hybrid/html/web/viewer.html?file=/static/1.pdf')
  await expect(page.locator('canvas').first()).toContainText('海灯光电')
})

test('no script holds a lookbehind, which would keep a phone before iOS 16.4 from reading it', () => {
  const folder = 'dist/app/'
  const scripts = readdirSync(folder, { recursive: true, encoding: 'utf8' }).filter((name) => name.endsWith('.js'))
  expect(scripts.filter((name) => /\(\?<[=!]/.test(readFileSync(folder + name, 'utf8')))).toEqual([])
})
