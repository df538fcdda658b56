import type { DataOf, FieldsOf, Path } from '@/api'
import { onOtherTab, writeStorage } from '@/platform/storage'
import { ask, type AskError } from './ajax'
import { CollectionType } from './codes'

const item = (fid: number) => ask('/Faxiandata/details', { fid })
const lesson = (edu_id: number) => ask('/edudata/content', { edu_id })
const isFollowed = async (seeuid: number) => (await ask('/usersdata/isfollowuser', { seeuid })).is_follow === 'Y'

/** Asks the service whether a mark is set, which it may say with 0 and 1; undefined when it doesn't tell. */
type State<P extends Path> = (fields: FieldsOf<P>) => Promise<boolean | undefined>
/** The marks that the service turns round with each request. Where the fields don't tell enough, the caller has a `state` of his own. */
const states: { [P in Path]?: State<P> } = {
  '/users/collection': async ({ id, type }) =>
    !!(type === CollectionType.item ? (await item(id)).collection : (await lesson(id)).collection_status),
  '/edudata/like': async ({ edu_id }) => !!(await lesson(edu_id)).like_status,
  '/faxian/like': async ({ fid }) => (await item(fid)).islike === 1,
  '/faxian/dislike': async ({ fid }) => (await item(fid)).islike === 2,
  '/faxian/setGood': async ({ fid }) => !!(await item(fid)).info.is_good,
  '/Users/follow': ({ id }) => isFollowed(id),
  '/?s=Faxian/addFollow': ({ account_id }) => isFollowed(account_id),
}

/**
 * The last mark that this phone has changed on each thing, and how it stands; empty when the answer was lost.
 * A like ends a dislike, so the thing's other marks are in doubt from then on.
 */
const known = new Map<string, { [P in Path]?: boolean }>()
/** All that pages show was told to this user. */
let isOwn = true
/** After a sign-in, pages can still show what a guest was told, and after a tap in another tab, how the mark stood before. */
export function doubtMarks(): void {
  known.clear()
  isOwn = false
}
onOtherTab(['marked'], doubtMarks)

async function send<P extends Path>(path: P, fields: FieldsOf<P>, shown?: boolean, state?: State<P>): Promise<Partial<DataOf<P>>> {
  const thing = JSON.stringify(fields)
  const last = known.get(thing)
  const isSure = shown !== undefined && (last ? last[path] === !!shown : isOwn)
  try {
    const isDone = !isSure && (await state?.(fields)) === !shown
    const reply = isDone ? {} : await ask(path, fields)
    known.set(thing, { [path]: !shown })
    writeStorage('marked', String(Date.now())) // tells the other tabs
    return reply
  } catch (error) {
    if ((error as AskError).isLost) known.set(thing, {})
    throw error
  }
}

let latest: Promise<unknown> | undefined
/** Fulfils when all taps on marks are answered, the latest included: a list that was asked for before that may bring old ones. */
export const latestMark = (): Promise<unknown> | undefined => latest

/**
 * Sets a mark, or takes it back, after how it stands on the page; undefined when nobody has told the page yet.
 * Where the page may be wrong, it looks first: sending would undo what has worked.
 */
export function setMark<P extends Path>(
  path: P,
  fields: FieldsOf<P>,
  shown: boolean | undefined,
  state: State<P> | undefined = states[path],
): Promise<Partial<DataOf<P>>> {
  const answer = send(path, fields, shown, state)
  latest = Promise.allSettled([latest, answer])
  return answer
}
