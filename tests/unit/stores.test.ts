import { mkdtempSync, renameSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { afterAll, expect, test, vi } from 'vitest'

const folder = mkdtempSync(join(tmpdir(), 'korvani-test-'))
afterAll(() => rmSync(folder, { recursive: true }))
vi.stubEnv('DATA', folder)
async function start() {
  vi.resetModules()
  await import('../../service/course/sampleMembers')
  return (await import('../../service/order/purchases')).purchases
}
const joined = { uid: 60006, edu_id: 101, time: 1 }
const old = await start()
old.put([60006, 101], joined)
renameSync(join(folder, '17'), join(folder, '9'))
const purchases = await start()

test('a new version goes on with the store of an old one, and with what its sample users have done', () => {
  expect(purchases.get([60006, 101])).toEqual(joined)
})
