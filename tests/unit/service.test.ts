import { expect, test } from 'vitest'
import { users } from '../../service/account/users'
import { Refusal, type Caller } from '../../service/call'
import { transaction } from '../../service/data'
import { routes } from '../../service/routes'
import { ask } from './callService'

type Handler = (fields: Record<string, string>, caller: Caller) => unknown
test.each([
  ['nothing', undefined],
  ['empty fields', ''],
  ['numbers out of range', '-1'],
  ['long texts', '长'.repeat(5000)],
  ['lists with a gap', '[null]'],
  ['a name that every object has', '__proto__'],
  ["a method's name", 'valueOf'],
])('every path answers or refuses when it gets %s', (_, value) => {
  const fields = new Proxy<Record<string, string>>({}, { get: () => value })
  const user = users.get(60060)!
  const faults: string[] = []
  for (const [path, handler] of Object.entries(routes) as [string, Handler][])
    try {
      transaction(() => handler(fields, { user, me: () => user, origin: '', platform: 'android', tell() {} }))
    } catch (error) {
      if (!(error instanceof Refusal)) faults.push(`${path}: ${String(error)}`)
    }
  expect(faults).toEqual([])
})

test('a form of more than 1 MB is refused with a text', async () => {
  expect(await ask(60002, '/my/fankui', { content: 'a'.repeat(1024 * 1024) })).toEqual({ code: 1, msg: '内容过长' })
})

test('only what is sold can be ordered', async () => {
  for (const goods_type of [2, 4, 9, -1])
    expect(await ask(60002, '/order/create', { goods_type, goods_id: 102, type: 1 })).toMatchObject({ code: 1 })
})
