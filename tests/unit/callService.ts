import { users } from '../../service/account/users'
import { md5 } from '../../service/md5'
import { app } from '../../service/server'

export const send = (path: string, fields: Record<string, string>) =>
  app.request(path, { method: 'POST', body: new URLSearchParams(fields) })
/** What the service answers to this user. */
export async function ask(uid: number, path: string, fields: object = {}) {
  const sign = md5(`android${uid}${users.get(uid)!.last_time}`)
  return (await send(`/v150${path}`, { ...fields, uid: String(uid), sign })).json()
}
