// @vitest-environment jsdom
import { expect, test, vi } from 'vitest'
import { ref } from 'vue'
import { AskError } from '@/common/ajax'
import { earn } from '@/common/points'
import { store } from '@/common/store'
import { useFollow } from '@/components/people/useFollow'
import { toast } from '@/platform/toast'

vi.mock('@/common/points', () => ({ earn: vi.fn() }))

const refused = (reply: { errmsg?: string }) => Promise.reject(new AskError(reply.errmsg ?? '', reply))
test.each([
  ['the reply says so', false, () => Promise.resolve({ is_follow: true }), true, '关注成功'],
  ['another phone has followed already', false, () => Promise.resolve({ is_follow: false }), false, '取消成功'],
  ['a reply without the new state flips it', true, () => Promise.resolve({}), false, '取消成功'],
  ['a refusal changes nothing', true, () => refused({}), true, '取消失败'],
  ['a refusal with a reason shows it', false, () => refused({ errmsg: '对方已注销' }), false, '对方已注销'],
])('%s', async (_, before, send, after, text) => {
  store.userinfo = { uid: 1 }
  const followed = ref(before)
  await useFollow(() => 2, followed, send).follow()
  expect(followed.value).toBe(after)
  expect(toast.value?.text).toBe(text)
})

test('a new follow asks for its points once, however often the button is tapped', async () => {
  const { follow } = useFollow(
    () => 2,
    ref(false),
    async () => ({ is_follow: true }),
    { earns: true },
  )
  await Promise.all([follow(), follow()])
  expect(earn).toHaveBeenCalledOnce()
})
