import type { UsersApi } from '@/api/users'
import { Refusal, type Routes } from '../call'
import { isPassword, userInfo, users } from '../users'

export const usersRoutes: Routes<UsersApi> = {
  '/Users/loginMobilePasswd': ({ mobile, passwd }) => {
    const user = users.all().find((user) => user.mobile === mobile)
    if (!user || !isPassword(passwd, user.password)) throw new Refusal('手机号或密码错误')
    return { user_info: userInfo(user) }
  },
}
