import { expect, test, vi } from 'vitest'
import { ask, AskError } from '@/common/ajax'
import { useOnce } from '@/composables/useOnce'
import { useBalance } from '@/pages/my/withdraw/parts/useBalance'

vi.mock('@/common/ajax', async (original) => ({ ...(await original<object>()), ask: vi.fn() }))
vi.useFakeTimers()

test.each(['arrives', 'is lost'])('a double tap takes money once, however quick the service, when the answer %s', async (answer) => {
  let money = 5000
  vi.mocked(ask).mockImplementation((async () => ({ money })) as never)
  const balance = useBalance()
  const { start } = useOnce(async () => {
    if (!(await balance.isReady())) return
    await balance.take(async () => {
      money -= 1500
      if (answer === 'is lost') throw new AskError('', new TypeError('Failed to fetch'))
    }, '兑换成功')
  })
  void start()
  await vi.advanceTimersByTimeAsync(300)
  void start()
  await vi.advanceTimersByTimeAsync(2000)
  expect(money).toBe(3500)
  void start()
  await vi.advanceTimersByTimeAsync(0)
  expect(money).toBe(2000)
})
