// @vitest-environment jsdom
import { expect, test, vi } from 'vitest'
import type { ExamAnswerRecord } from '@/api/course/exams'
import { ask, AskError } from '@/common/ajax'
import { examScore, useAnswers } from '@/components/course/exam'

vi.mock('@/common/ajax', async (original) => ({ ...(await original<object>()), ask: vi.fn() }))

test.each([
  [8, 1, 12],
  [3, 2, 66],
  [7, 7, 100],
  [10, 0, 0],
])('of %i questions %i right ones give %i points, and never a fraction more', (sitinum, istrueNum, allScore) => {
  const rights = Array.from({ length: sitinum }, (_, i) => i < istrueNum)
  expect(examScore(rights)).toEqual({ sitinum, istrueNum, allScore })
})

test('answers arrive in their order, and what was lost goes out again before the paper is finished', async () => {
  const arrived: string[] = []
  const lost = new Set(['1A', '2C'])
  vi.mocked(ask).mockImplementation((async (_: string, { shiti_id, answer }: ExamAnswerRecord) => {
    const name = `${shiti_id}${answer}`
    await new Promise((done) => setTimeout(done, answer === 'B' ? 20 : 1))
    if (lost.delete(name)) throw new AskError('', new TypeError())
    arrived.push(name)
  }) as never)
  const send = useAnswers()
  const answer = (shiti_id: number, answer: string, finish = false) =>
    send({ issue_id: '', shijuan_id: 1, shiti_id, answer, score: 0, tiku_id: 0, finish })

  await expect(answer(1, 'A')).rejects.toThrow()
  const older = answer(2, 'B')
  await vi.waitFor(() => expect(vi.mocked(ask).mock.lastCall).toMatchObject(['/edudata/shijuanjilu', { answer: 'B' }]), { interval: 1 })
  const newer = answer(2, 'C')
  await answer(3, 'D', true)
  await Promise.allSettled([older, newer])
  expect(arrived).toEqual(['1A', '2B', '2C', '3D'])
})
