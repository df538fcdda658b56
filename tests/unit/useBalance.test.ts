// @vitest-environment jsdom
import { expect, test, vi } from 'vitest'
import { AskError } from '@/common/ajax'
import { useOnce } from '@/composables/useOnce'
import { useBalance } from '@/composables/useBalance'

vi.useFakeTimers()

test.each(['arrives', 'is lost'])('a double tap takes money once, however quick the service, when the answer %s', async (answer) => {
  let money = 5000
  const told = vi.fn()
  const balance = useBalance(async () => money)
  const { start } = useOnce(async () => {
    if (!(await balance.isReady())) return
    await balance.take(async () => {
      money -= 1500
      if (answer === 'is lost') throw new AskError('', new TypeError('Failed to fetch'))
    }, told)
  })
  void start()
  await vi.advanceTimersByTimeAsync(300)
  void start()
  await vi.advanceTimersByTimeAsync(2000)
  expect(money).toBe(3500)
  expect(told).toHaveBeenCalledOnce()
  void start()
  await vi.advanceTimersByTimeAsync(0)
  expect(money).toBe(2000)
})
