import type { UserInfo } from '@/api/account'
import { tellsByStatus, type DataOf, type FieldsOf, type Path, type ServerReply } from '@/api'
import { timeLimit } from '@/platform/network'
import { bringPage } from '@/platform/page-stack'
import { readRecord, readStorage } from '@/platform/storage'
import { $showTips, mute, showLoading } from '@/platform/toast'
import { withNumbers } from './filters'
import { store } from './store'
import { creatSin, getSystem } from './utils'

export interface RequestOptions {
  method?: string
  address?: string
  url?: string
  data?: object
  /** Replaces all default headers. */
  header?: Record<string, string>
  timeout?: number
  /** Text of the loading indicator; without one there is none. */
  title?: string
}

/** `data` is the reply's body; undefined when it could not be read. */
export interface Response<Data = any> {
  statusCode: number
  data: ServerReply<Data>
}

const login = 'pages/other/login/login'
const refusedSign = '认证签名失败'

const formType = 'application/x-www-form-urlencoded'
function defaultHeader(): Record<string, string> {
  const { platform, system, version } = getSystem()
  return {
    'OS-SOURCE': platform,
    'OS-VERSION': system,
    'VERSION-SOURCE': version,
    'content-type': formType,
  }
}

/** How long a request waits for its answer, in milliseconds. */
export const patience = 10_000
let running = 0
export const isAsking = (): boolean => running > 0

/** Fulfils with the whole response when its code is 0; rejects with the response, or with the transfer's error when none came. */
export async function $ajax<Data = any>(options: RequestOptions): Promise<Response<Data>> {
  const { method = 'POST', address = store.interfaceAddress, url = '', data = {}, header = defaultHeader(), timeout = patience } = options
  const isOffline = store.networkType === 'none'
  if (isOffline) $showTips('当前无网络')
  const endLoading = options.title && !isOffline ? showLoading(options.title) : undefined
  const sign = store.sign || readStorage('sign')
  running++
  try {
    const response = await send(address + url, {
      method,
      headers: header,
      body: toForm({ ...data, uid: store.userinfo.uid ?? '', sign }),
      signal: timeLimit(timeout),
    })
    const reply = response.data
    if (response.statusCode === 200 && reply?.code === 0) return response
    if (response.statusCode === 200 && reply?.code === 1 && reply.msg === refusedSign) signOut(sign)
    throw response
  } finally {
    running--
    endLoading?.()
  }
}

function toForm(fields: object): URLSearchParams {
  const form = new URLSearchParams()
  for (const [name, value] of Object.entries(fields)) if (value != null) form.set(name, String(value))
  return form
}

async function send(address: string, init: RequestInit, read = parse): Promise<Response> {
  const { uid } = store.userinfo
  try {
    const response = await fetch(address, init)
    const text = await response.text()
    return { statusCode: response.status, data: read(text) }
  } catch (error) {
    dropIfLeft(uid)
    $showTips('网络不通畅，请检查网络')
    throw error
  }
}
/**
 * Asks a service other than the app's own: it gets these fields alone, and its reply counts whatever its status.
 * What is no JSON comes from a gateway that doesn't reach it.
 */
export async function askOutside<Reply extends object>(address: string, fields: object): Promise<Partial<Reply>> {
  try {
    const headers = { 'content-type': formType }
    const { data } = await send(address, { method: 'POST', headers, body: toForm(fields), signal: timeLimit(patience) }, JSON.parse)
    return (data as unknown as Reply | null) ?? {}
  } catch (error) {
    throw new AskError('', error)
  }
}
/** The service writes null for what it doesn't have. Here that is missing, so that defaults take its place. */
function parse(text: string): any {
  try {
    return JSON.parse(text, function (this: unknown, _, value) {
      return value === null && !Array.isArray(this) ? undefined : value
    })
  } catch {}
}

/** A late answer to an older request must not sign out a user who has signed in again since. */
function signOut(refused: string): void {
  if (refused !== store.sign) return
  const user = readRecord<UserInfo>('userinfo')
  if (user?.uid && creatSin(user) !== refused) return // in another tab, whom this one is about to follow
  if (store.userinfo.uid) store.changeUserinfo({}, store.owner)
  void bringPage(`/${login}`)
}

/** What `ask` rejects with. `msg` is the service's own text for the user, empty when it gave none. */
export class AskError extends Error {
  constructor(
    readonly msg: string,
    override readonly cause: unknown,
  ) {
    super(msg || 'The request failed')
  }
  /** No answer came, and the user knows already. */
  get isLost(): boolean {
    return this.cause instanceof Error
  }
}
// A caller catches only what it treats differently; the rest is no fault in the code.
addEventListener('unhandledrejection', (event) => event.reason instanceof AskError && event.preventDefault())

/** The text to show for a failure: the service's own, or else the caller's. */
export const failureText = (error: unknown, otherwise = ''): string => (error instanceof AskError && error.msg) || otherwise

/** Tells the user why nothing came of his tap. A fault in the code goes on. */
export function tellFailure(error: unknown, otherwise = '操作失败，请稍后重试'): void {
  if (!(error instanceof AskError)) throw error
  if (!error.isLost) $showTips(error.msg || otherwise)
}

/** Ends an answer that is nobody's any more: it fails, and nothing is told of that. */
export function drop(reason: string): never {
  mute()
  throw new AskError('', new Error(reason))
}
/** Drops what comes after the user who asked for it has left. What guests get is for everybody. */
export function dropIfLeft(uid?: number): void {
  if (uid && uid !== store.userinfo.uid) drop('The user who asked has left')
}

type Rest<Fields> = object extends Fields ? [fields?: Fields, options?: AskOptions] : [fields: Fields, options?: AskOptions]
export type AskOptions = Pick<RequestOptions, 'timeout' | 'title'>

/**
 * Asks the service and gives what the reply holds in `data`. Who was signed out by this very request gets what guests get. What was
 * refused to a guest, or to a session that has ended, is asked for again when he has signed in meanwhile.
 */
export const ask = <P extends Path>(path: P, ...rest: Rest<FieldsOf<P>>): Promise<DataOf<P>> => attempt(false, path, ...rest)
/** Nothing is asked for three times: what a user has begun isn't done for who signs in after him. */
async function attempt<P extends Path>(isRepeated: boolean, path: P, ...rest: Rest<FieldsOf<P>>): Promise<DataOf<P>> {
  const [fields, options] = rest
  const { uid } = store.userinfo
  try {
    const { data: reply } = await $ajax<DataOf<P>>({ url: path, data: fields, ...options })
    dropIfLeft(uid)
    if (tellsByStatus(path) && Number(reply.status) !== 1) throw new AskError(reply.errmsg || reply.msg || '', reply)
    const data = reply.data ?? ({} as DataOf<P>)
    // Figures of the market are shown as they are sent, 10.50 and not 10.5, and what is signed for a payment is handed on.
    return /^\/(licai|pay)\//.test(path) ? data : withNumbers(data)
  } catch (error) {
    if (error instanceof AskError) throw error
    const { msg = '', errmsg } = (error as Response).data ?? {}
    const { uid: now } = store.userinfo
    const hasSignedIn = !uid && now && msg
    const isSessionOver = uid && (!now || now === uid) && msg === refusedSign
    if ((hasSignedIn || isSessionOver) && !isRepeated) return attempt(true, path, ...rest)
    dropIfLeft(uid)
    throw new AskError(errmsg || msg, error)
  }
}
