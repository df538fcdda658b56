// Amounts, times and durations as screens show them. Amounts from the service are in fen; dates are those of the phone's time zone.

type Value = number | string | undefined

/** Two decimals, halves rounded up; the empty text when the value doesn't begin with a number. */
export function toDecimal2(value: Value): string {
  const number = Number.parseFloat(String(value))
  if (Number.isNaN(number)) return ''
  const [whole, decimals = ''] = String(Math.round(number * 100) / 100).split('.')
  return `${whole}.${decimals.padEnd(2, '0')}`
}
/** Fen as yuan in the shortest form: 1990 gives 19.9. */
export const regFenToYuan = (fen: Value): string => (Number.isNaN(Number(fen)) ? '--' : String(Number(fen) / 100))
/** Fen as yuan with two decimals: 1990 gives 19.90. */
export const regtoyuan = (fen: Value): string => toDecimal2(Number(fen) / 100)
/** What members pay of a price, in tenths: 80 of 100 gives 8.0. */
export const memberDiscount = (memberPrice: number, price: number): string => ((memberPrice / price) * 10).toFixed(1)

/** Nothing is trimmed: a blank anywhere makes it none. */
export const isPhone = (text: string): boolean => /^1[3-9]\d{9}$/.test(text)

/** A number as it was typed or pasted, in plain digits and without blanks. */
export const plainFigure = (text: string): string => text.normalize('NFKC').replace(/\s/g, '')

/** The first `most` signs of a text; an emoji counts as two or more, and is left out rather than cut in half. */
export const cutText = (text: string, most: number): string => text.slice(0, most).replace(/[\ud800-\udbff]$/, '')

/** Hides the middle of a mobile number and leaves its last `keep` digits. */
export const privatePhone = (phone: string, keep = 4): string =>
  /^\d{11}$/.test(phone) && Number(phone) && keep ? phone.slice(0, 3) + '*'.repeat(8 - keep) + phone.slice(-keep) : phone

// What the app compares, or takes for a yes or a no, has one of these names: a new field that is called otherwise is added at the end.
const counted =
  /price|time|(id|num|number|type|state|status)$|(^|_)is|^(attestation|auth|bind|biyezheng|collection|gender|huikao|jump_invite|pintuan|platform|reg_seven|role|show_total|xianshigou)$/i
/**
 * A record of the service with its figures and flags as numbers, also where they have come as text; an empty one is missing.
 * Phone and order numbers stay text, as do those too long for a number and whatever people have written.
 */
export function withNumbers<Value>(value: Value, name = ''): Value {
  if (name === 'last_time') return value // the sign is made from it as it has come
  if (typeof value === 'string' && counted.test(name))
    return (/^-?\d{1,15}(\.\d+)?$/.test(value) ? Number(value) : value || undefined) as Value
  if (Array.isArray(value)) return value.map((item) => withNumbers(item)) as Value
  if (typeof value !== 'object' || !value) return value
  return Object.fromEntries(Object.entries(value).map(([key, item]) => [key, withNumbers(item, key)])) as Value
}

const two = (value: number) => String(value).padStart(2, '0')

/** Writes a date from a Unix time in seconds (10 digits) or milliseconds (13); nothing from any other value. */
const date =
  (write: (parts: { y: number; m: string; d: number; h: number; min: string; s: number }) => string) =>
  (time: Value): string | undefined => {
    const text = String(time)
    if (!/^(\d{10}|\d{13})$/.test(text)) return void console.log('传的值不是时间戳格式')
    const day = new Date(Number(text) * (text.length === 10 ? 1000 : 1))
    return write({
      y: day.getFullYear(),
      m: two(day.getMonth() + 1),
      d: day.getDate(),
      h: day.getHours(),
      min: two(day.getMinutes()),
      s: day.getSeconds(),
    })
  }
/** 2024年03月 */
export const getYearMonth = date(({ y, m }) => `${y}年${m}月`)
/** 2024-03-5 */
export const getYearMonthDay = date(({ y, m, d }) => `${y}-${m}-${d}`)
/** 03.5 */
export const getMonthDay = date(({ m, d }) => `${m}.${d}`)
/** 2024-03-5 9:07:3 */
export const getSpecificTime = date(({ y, m, d, h, min, s }) => `${y}-${m}-${d} ${h}:${min}:${s}`)
/** 2024.03.5 */
export const getYMDTime = date(({ y, m, d }) => `${y}.${m}.${d}`)
/** 2024-03-5 */
export const getYMDTime2 = getYearMonthDay
/** 24/03/5 */
export const getYMD2 = date(({ y, m, d }) => `${y % 100}/${m}/${d}`)

const minute = 60
const hour = 60 * minute
const day = 24 * hour

/** The age of a time in Unix seconds, such as " 3天前"; a date between whole weeks and months, nothing for the future or a missing time. */
export function getFormatTime(time: number): string | undefined {
  const age = Date.now() / 1000 - time
  if (!time || age < 0) return
  const units: [size: number, most: number, text: string][] = [
    [365 * day, Infinity, '年前'],
    [30 * day, 12, '月前'],
    [7 * day, 4, '周前'],
    [day, 7, '天前'],
    [hour, 24, '小时前'],
    [minute, 60, '分钟前'],
  ]
  const fitting = units.find(([size, most]) => age >= size && age / size <= most)
  if (fitting) return ` ${Math.floor(age / fitting[0])}${fitting[2]}`
  if (age < minute) return '刚刚'
  const then = new Date(time * 1000)
  return `${then.getFullYear()}-${two(then.getMonth() + 1)}-${two(then.getDate())}`
}

/** The age of a time in Unix seconds, up to three months. */
export function formatTime(time: Value): string {
  const age = Math.floor(Date.now() / 1000) - Number(time)
  if (Number.isNaN(age)) return ''
  if (age <= minute) return '刚刚'
  if (age <= hour) return `${Math.floor(age / minute)}分钟前`
  if (age <= day) return `${Math.floor(age / hour)}小时前`
  if (age <= 30 * day) return `${Math.floor(age / day)}天前`
  if (age <= 90 * day) return `${Math.floor(age / (30 * day))}月前`
  return '很久以前'
}

/** Minutes and seconds of a duration; a fraction stays. */
const clock = (seconds: number): [string, string] => [two(Math.floor(seconds / 60)), two(seconds % 60)]
/** 185 gives 03:05. */
export const getMD = (seconds: number): string => clock(seconds).join(':')
/** 185 gives 03分05秒; nothing where the service knows no length. */
export const getMmSs = (seconds?: number): string => (seconds === undefined ? '' : `${clock(seconds)[0]}分${clock(seconds)[1]}秒`)
/** As `getMD`, in whole seconds; nothing for what is no number. */
export const formatSeconds = (seconds: number): string | undefined =>
  Number.isNaN(Number(seconds)) ? undefined : getMD(Math.floor(seconds))

/** Slices of `size` items; the last may be shorter. */
export const group = <Item>(list: Item[], size: number): Item[][] =>
  Array.from({ length: Math.ceil(list.length / size) }, (_, i) => list.slice(i * size, (i + 1) * size))

/** Days, hours, minutes and seconds left until an end in Unix seconds; a missing one has passed. */
export function calcDHMS(end = 0): [days: number, hours: number, minutes: number, seconds: number] {
  const left = Math.max(0, end - Math.floor(Date.now() / 1000))
  return [Math.floor(left / day), Math.floor((left % day) / hour), Math.floor((left % hour) / minute), left % minute]
}
