import { randomInt } from 'node:crypto'
import type { PictureCode } from '@/api/account'
import { isPhone } from '@/common/filters'
import { Refusal } from '../call'

// Picture codes, and the codes that text messages bring.

const lifetime = 5 * 60_000
const kept = new Map<string, { code: string; end: number; guesses: number }>()

function keep(key: string, code: string): string {
  const now = Date.now()
  for (const [old, { end }] of kept) if (end <= now) kept.delete(old)
  kept.set(key, { code, end: now + lifetime, guesses: 5 })
  return code
}
function recall(key: string) {
  const entry = kept.get(key)
  return entry && entry.end > Date.now() ? entry : undefined
}

const signs = '2345678ACDEFHJKLMNPRTUVWXY' // none that looks like another
const colours = ['#ad5000', '#1d7a37', '#3f74e0', '#7a58c9']

/** A drawn code of four signs for a key that the app has chosen. Asked for again, it is the same code. */
export function pictureCode(key: string): string {
  const code =
    recall(`picture ${key}`)?.code ?? keep(`picture ${key}`, Array.from({ length: 4 }, () => signs[randomInt(signs.length)]).join(''))
  const line = () => `<path d="M0 ${randomInt(44)} Q50 ${randomInt(44)} 104 ${randomInt(44)}"/>`
  const letter = (sign: string, i: number) =>
    `<text x="${17 + i * 23}" y="31" fill="${colours[i]}" transform="rotate(${randomInt(-18, 19)} ${17 + i * 23} 22)">${sign}</text>`
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 104 44" font-family="sans-serif" font-size="27" font-weight="700" text-anchor="middle">
<rect width="104" height="44" fill="#fff"/><g fill="none" stroke="#a9aeb6">${line()}${line()}</g>${[...code].map(letter).join('')}</svg>`
}

/** What a code from a text message allows. */
type Purpose = 'login' | 'register' | 'bind' | 'password' | 'payPassword' | 'oldPhone' | 'newPhone' | 'alipay' | 'cancel'

/** The picture code serves until it ends, so that a lost message can be asked for again. */
export function sendCode(purpose: Purpose, mobile: string, { imgcode, imgcodekey }: PictureCode): object {
  if (!isPhone(mobile)) throw new Refusal('请输入正确的手机号')
  if (!imgcode || recall(`picture ${imgcodekey}`)?.code !== imgcode.toUpperCase()) throw new Refusal('图形验证码错误，请重新输入')
  const key = `${purpose} ${mobile}`
  const last = recall(key) // a new code brings new guesses, so there is one a minute
  if (last && last.end - Date.now() > lifetime - 60_000) throw new Refusal('发送太频繁，请稍后再试')
  const code = keep(key, process.env.SMS_CODE || String(randomInt(1_000_000)).padStart(6, '0'))
  console.log(`Text message to ${mobile}: ${code}`)
  return {}
}

/** A code works once, and not after five wrong guesses. Take it last: a request that is refused for another reason leaves it. */
export function takeCode(purpose: Purpose, mobile: string, code: string): void {
  const key = `${purpose} ${mobile}`
  const sent = recall(key)
  if (!sent || sent.guesses-- <= 0 || sent.code !== code) throw new Refusal('动态码错误或已过期')
  kept.delete(key)
}
