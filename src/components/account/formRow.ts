import type { PictureCode } from '@/api/account'
import { isPhone } from '@/common/filters'
import type { MoveOn } from '@/composables/useMoveOn'

export type Field = 'tel' | 'pass' | 'ycode' | 'dcode' | 'name' | 'account'
export type Values = Record<Field, string>

export interface Line {
  field: Field
  placeholder: string
  /** Written before the field. */
  label?: string
  type?: 'text' | 'password'
  /** What password managers and keyboards may fill in. */
  autocomplete?: string
  maxlength?: number
  /** The keyboard that comes up. */
  inputmode?: 'numeric' | 'email'
  /** Shows the signed-in user's number, which can't be edited. */
  fixed?: boolean
}

const kinds: Record<Field, Partial<Line>> = {
  tel: { autocomplete: 'username' },
  pass: { type: 'password', autocomplete: 'new-password' },
  ycode: { autocomplete: 'off' },
  dcode: { autocomplete: 'one-time-code', maxlength: 6 },
  name: { autocomplete: 'nickname' },
  account: { autocomplete: 'off' },
}
export const line = (field: Field, placeholder: string, more?: Partial<Line>): Line => ({ field, placeholder, ...kinds[field], ...more })

export const boundPhone = line('tel', '请输入手机号', { label: '手机号', fixed: true, autocomplete: 'off' }) // masked, so no name for password managers
export const codeLines = [line('ycode', '请输入图形验证码'), line('dcode', '请输入动态码')]

export interface Check {
  /** Where the user mends it. */
  field?: Field
  /** `agreement`: the terms are ticked. */
  passes: (values: Values, agreement: boolean) => boolean
  text: string
}

export const hasPhone = ({ tel }: Values): boolean => isPhone(tel)
export const hasFourSigns = ({ ycode }: Values): boolean => ycode.length === 4
export const fromFourSigns = ({ ycode }: Values): boolean => ycode.length >= 4

const filled = (field: Field, text: string): Check => ({ field, passes: (values) => !!values[field].trim(), text })
export const check = {
  filled,
  phone: { field: 'tel', passes: hasPhone, text: '请输入正确的手机号' } as Check,
  picture: (text = '请输入正确的图像验证码'): Check => ({ field: 'ycode', passes: hasFourSigns, text }),
  code: filled('dcode', '请输入动态码'),
  password: { field: 'pass', passes: ({ pass }) => !!pass, text: '请输入密码' } as Check,
  terms: (text: string): Check => ({ passes: (_, agreement) => agreement, text }),
}

export interface FormRow {
  lines: Line[]
  /** The first that fails counts. */
  checks: Check[]
  button: string
  /** The terms stand below it, with a box to tick. */
  hasTerms?: boolean
  /** Sends the form, keeps what the reply changes, and moves on. */
  send: (values: Values, moveOn: MoveOn) => Promise<unknown>
  /** Shown when a failure has no text of its own. */
  failed?: string
  /** Asks for a code by text message. */
  sendCode?: (values: Values, picture: PictureCode) => Promise<unknown>
  codeFailed?: string
  /** What stands on the button that asks for a code, and what it says while none can be asked for. */
  codeButton?: string
  codeHint?: string
  /** Whether a code can be asked for. Without it that takes a phone number and the four signs of the picture. */
  dcodeAct?: (values: Values) => boolean
  /** Milliseconds that a failure, or a check's text, stays. */
  failureTime?: number
  checkTime?: number
  /** Milliseconds that the button rests after each request. */
  rest?: number
}
