// @vitest-environment jsdom
import { expect, test } from 'vitest'
import { finishSignIn, inOrder } from '@/common/signIn'
import { publicLink } from '@/common/share'
import { store } from '@/common/store'

const user = { uid: 7, last_time: 1, nick_name: '小麦' }

test('a reply without a user leaves the guest as he was', () => {
  expect(() => finishSignIn({})).toThrow()
  expect(store.userinfo).toEqual({})
})

test('an invitation code that a cleared cache left behind is not for the next user', () => {
  localStorage.setItem('invite_code', 'K8F2Q6')
  finishSignIn(user)
  expect(localStorage.getItem('invite_code')).toBeNull()
  expect([store.userinfo, store.sign]).toEqual([user, expect.stringMatching(/^\w{32}$/)])
})

test('who shares a link right after signing in brings his friend as his own fan', () => {
  finishSignIn({ ...user, invitecode: 'P31H2W' })
  expect(publicLink({ path: 'pages/index/liveDetail/liveDetail', query: {} })).toMatch(/shareCode=P31H2W$/)
})

test('a slow sign-in does not replace a later one, whichever was faster', async () => {
  const answers: ((name: string) => void)[] = []
  const taken: string[] = []
  const signIn = () =>
    inOrder(new Promise<string>((done) => answers.push(done))).then(
      (name) => taken.push(name),
      () => {},
    )
  const [first, second, third] = [signIn(), signIn(), signIn()]
  answers[1]!('second')
  await second
  answers[0]!('first')
  await first
  answers[2]!('third')
  await third
  expect(taken).toEqual(['second', 'third'])
})
