import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { pictureCode, sendCode, takeCode } from '../../service/account/codes'

const mobile = '13912345678'
let sent = ''
beforeEach(() => {
  vi.useFakeTimers()
  vi.spyOn(console, 'log').mockImplementation((text: string) => (sent = text.slice(-6)))
})
afterEach(() => vi.useRealTimers())

function ask(number = mobile): void {
  const imgcode = [...pictureCode('mine').matchAll(/>(.)<\/text>/g)].map(([, sign]) => sign!.toLowerCase()).join('')
  sendCode('login', number, { imgcode, imgcodekey: 'mine' })
}

test('a code works once, for its own purpose and number', () => {
  ask()
  expect(() => takeCode('password', mobile, sent)).toThrow('动态码错误或已过期')
  expect(() => takeCode('login', '13912345679', sent)).toThrow('动态码错误或已过期')
  takeCode('login', mobile, sent)
  expect(() => takeCode('login', mobile, sent)).toThrow('动态码错误或已过期')
})

test('a code ends after five minutes', () => {
  ask()
  vi.advanceTimersByTime(5 * 60_000)
  expect(() => takeCode('login', mobile, sent)).toThrow('动态码错误或已过期')
})

test('a code can be guessed five times, and the next one comes a minute later at the earliest', () => {
  const number = '13912345670'
  ask(number)
  for (let i = 0; i < 5; i++) expect(() => takeCode('login', number, 'wrong')).toThrow()
  expect(() => takeCode('login', number, sent)).toThrow('动态码错误或已过期')
  expect(() => ask(number)).toThrow('发送太频繁，请稍后再试')
  vi.advanceTimersByTime(60_000)
  ask(number)
  takeCode('login', number, sent)
})

test('no message is sent for the code of another picture', () => {
  const other = [...pictureCode('other').matchAll(/>(.)<\/text>/g)].map(([, sign]) => sign).join('')
  pictureCode('mine')
  expect(() => sendCode('login', mobile, { imgcode: other, imgcodekey: 'mine' })).toThrow('图形验证码错误')
})
