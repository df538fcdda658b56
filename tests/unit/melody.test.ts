import { expect, test } from 'vitest'
import { melody } from '../../service/media/melody'

test('a sound is the same whichever part of it is asked for, so a seek lands in the same melody', () => {
  const whole = melody(9001, 0, 120_000)
  for (const [from, to] of [
    [0, 1],
    [65_536, 120_000],
    [99_999, 100_010],
  ] as const)
    expect(melody(9001, from, to)).toEqual(whole.slice(from, to))
  expect(melody(9002, 0, 100)).not.toEqual(whole.slice(0, 100))
})
