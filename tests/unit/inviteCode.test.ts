import { expect, test } from 'vitest'
import { systemCode } from '../../service/account/users'
import { ask } from './callService'

test('a code leads to one user alone, is set once, and by those who have invited five people', async () => {
  const [five, four] = [60008, 60011]
  const set = async (uid: number, invite_code: string) => (await ask(uid, '/Users/updatecode', { invite_code })).code
  expect(await set(four, 'laozhong')).toBe(1)
  for (const code of [systemCode(60001).toLowerCase(), '13000000002', 'gu lawyer']) expect(await set(five, code), code).toBe(1)
  expect([await set(five, 'GuLawyer'), await set(five, 'GuLawyer'), await set(five, 'another1')]).toEqual([0, 0, 1])
  expect((await ask(four, '/Usersdata/inviteuserinfo', { code: 'gulawyer' })).data.userinfo.uid).toBe(five)
})
