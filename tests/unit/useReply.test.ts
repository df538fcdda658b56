// @vitest-environment jsdom
import { expect, test } from 'vitest'
import { AskError } from '@/common/ajax'
import { useReply } from '@/composables/useReply'

test('a late answer does not take the place of a newer one', async () => {
  const answers: ((text: string) => void)[] = []
  const { reply, load } = useReply(() => new Promise<string>((done) => answers.push(done)))
  const loads = [load(), load()]
  answers[1]!('new')
  answers[0]!('old')
  await Promise.all(loads)
  expect(reply.value).toBe('new')
})

test('an answer that was asked for before a tap does not undo it, and is asked for again', async () => {
  const answers = ['old', 'old', 'new']
  const { reply, load } = useReply(async () => answers.shift())
  await load()
  const loading = load()
  reply.value = 'tapped'
  await loading
  expect(reply.value).toBe('new')
})

test('a failure says why there is nothing to show, and takes nothing away', async () => {
  const answers = [new AskError('课程不存在', undefined), '课程', new Error()]
  const { reply, failure, load } = useReply(async () => {
    const answer = answers.shift()!
    if (answer instanceof Error) throw answer
    return answer
  })
  await load()
  expect(failure.value).toBe('课程不存在')
  const loading = load()
  expect(failure.value).toBe('') // it may have been told to a guest
  await loading
  await load()
  expect([reply.value, failure.value]).toEqual(['课程', ''])
})

test('an answer without the record offers to try again', async () => {
  const { failure, load } = useReply(async () => undefined)
  await load()
  expect(failure.value).toBe('加载失败，请稍后重试')
})
