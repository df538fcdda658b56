// @vitest-environment jsdom
import { expect, test } from 'vitest'
import { AskError } from '@/common/ajax'
import { useOnce } from '@/composables/useOnce'
import { $showTips, toast } from '@/platform/toast'

const refusal = { statusCode: 200, data: { code: 1 } }
test.each([
  ['a refusal with its reason', new AskError('名额已满', refusal), '名额已满'],
  ['a refusal without one', new AskError('', refusal), '操作失败，请稍后重试'],
  ['a lost connection, which has been told', new AskError('', new TypeError('Failed to fetch')), '网络不通畅'],
])('no tap ends in silence: %s', async (_, error, text) => {
  $showTips('网络不通畅')
  const { busy, start } = useOnce(() => Promise.reject(error))
  await start()
  expect([toast.value?.text, busy.value]).toEqual([text, false])
})

test('a fault in the code is not taken for a refusal', () =>
  expect(useOnce(() => Promise.reject(new TypeError('x is undefined'))).start()).rejects.toThrow('undefined'))
