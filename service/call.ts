import type { Call } from '@/api'
import type { PlatformName } from '@/platform/system'
import type { StoredUser } from './account/users'
import { now } from './content'

/** A field arrives as text; anyone can send anything, so a route checks what it needs. */
export type Texts<Fields> = { [Name in keyof Fields]: string }

export interface Caller {
  /** The signed-in user; undefined for a guest. */
  user?: StoredUser
  /** The signed-in user; a guest is refused. */
  me: () => StoredUser
  /** Where this service is reached, for addresses in its replies. */
  origin: string
  /** The phone that asks. */
  platform: PlatformName
  /** Says something beside the data. A refusal has its own text. */
  tell: (msg: string) => void
}

/** A platform as a request names it. */
export const platformOf = (name = ''): PlatformName => (name === 'ios' ? 'ios' : 'android')

/** The routes of a controller: every path of its map, with what the map promises, at once: a request is one transaction. */
export type Routes<Controller> = {
  [Path in keyof Controller]: Controller[Path] extends Call<infer Fields, infer Data>
    ? (fields: Texts<Fields>, caller: Caller) => Data & { then?: never }
    : never
}

/** Answers the request with code 1 and this text; what the request has written is taken back. */
export class Refusal extends Error {}

/** Whether a text is the last that its author has written, within ten minutes: the answer was lost, and he has sent it again. */
export const isSentAgain = <Row extends object>(text: Partial<Row>, last?: Row, time = 0): boolean =>
  now() - time < 600 && JSON.stringify({ ...last, ...text }) === JSON.stringify(last)

/** Which page of a list a request asks for. */
export interface Page {
  page?: string
  page_number?: string
}
/** The items of one page, with the number of all. */
export function paged<Item>(items: Item[], fields: Page): { list: Item[]; total: number } {
  const size = Math.min(Math.max(Number(fields.page_number) || 10, 1), 1000)
  const from = (Math.max(Number(fields.page) || 1, 1) - 1) * size
  return { list: items.slice(from, from + size), total: items.length }
}
