import { mkdtempSync, renameSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { afterAll, expect, test, vi } from 'vitest'

const folder = mkdtempSync(join(tmpdir(), 'korvani-test-'))
afterAll(() => rmSync(folder, { recursive: true }))
vi.stubEnv('DATA', folder)
async function start() {
  vi.resetModules()
  await import('../../service/server')
  return import('../../service/order/purchases')
}
const joined = { uid: 60006, edu_id: 101, time: 1 }
await start()
const { table } = await import('../../service/data')
// Like a version that knows no index of it.
const purchases = table<typeof joined, number[]>('purchases')
purchases.put([60006, 101], joined)
purchases.put([60007, 102], { ...joined, uid: 60007, edu_id: 102 })
renameSync(join(folder, '17'), join(folder, '9'))
const { purchasesOf } = await start()

test('a new version goes on with the store of an old one, and with what its sample users have done', () => {
  expect(purchasesOf(60006)).toEqual([joined])
})

test('what an old version has written finds its place in the lists of a new one', () => {
  expect(purchasesOf(60007)).toHaveLength(1)
})
