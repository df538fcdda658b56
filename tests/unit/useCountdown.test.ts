// @vitest-environment jsdom
import { expect, test, vi } from 'vitest'
import { createApp, effectScope } from 'vue'
import { useCountdown } from '@/composables/useCountdown'
import { pageKey } from '@/platform/page-stack'
import { createPage } from '@/platform/page-stack/page'

vi.useFakeTimers({ now: 0 })
const page = createPage('1', '#/pages/index/liveDetail/liveDetail')
const countdown = (seconds: number, onEnd?: () => void) =>
  createApp({})
    .provide(pageKey, page)
    .runWithContext(() => effectScope().run(() => useCountdown(seconds, onEnd))!)

test('a deadline 25 hours away does not count down from one hour', () => {
  expect(countdown(25 * 3600 + 62).value).toMatchObject({ hours: '25', mm: '01' })
})

test('a hidden page counts nothing, and learns once that the time is over', () => {
  const onEnd = vi.fn()
  const left = countdown(5, onEnd)
  vi.advanceTimersByTime(2000)
  expect(left.value.ss).toBe('03')
  page.hooks.hide.forEach((run) => run())
  expect(vi.getTimerCount()).toBe(0)
  vi.advanceTimersByTime(9000)
  expect(onEnd).not.toHaveBeenCalled()
  for (let i = 0; i < 2; i++) page.hooks.show.forEach((run) => run())
  expect(left.value.ended).toBe(true)
  expect(onEnd).toHaveBeenCalledOnce()
})
