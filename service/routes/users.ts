import type { UsersApi } from '@/api/users'
import { isNickName, nickNameRule } from '@/common/nickname'
import { Refusal, type Routes } from '../call'
import { collections, toggle } from '../marks'
import { isPassword, userInfo, users } from '../users'

export const usersRoutes: Routes<UsersApi> = {
  '/Users/loginMobilePasswd': ({ mobile, passwd }) => {
    const user = users.all().find((user) => user.mobile === mobile)
    if (!user || !isPassword(passwd, user.password)) throw new Refusal('手机号或密码错误')
    return { user_info: userInfo(user) }
  },
  '/Users/updateimg': ({ head_img }, { me }) => {
    if (!head_img) throw new Refusal('请上传头像')
    users.put(me().uid, { ...me(), head_img })
    return {}
  },
  '/Users/updatenickname': (fields: { nick_name?: string; personalize?: string }, { me }) => {
    const { nick_name, personalize } = fields
    if (nick_name !== undefined && !isNickName(nick_name)) throw new Refusal(nickNameRule)
    users.put(me().uid, { ...me(), ...(nick_name && { nick_name }), ...(personalize && { personalize: Number(personalize) }) })
    return {}
  },
  '/users/collection': ({ id, type }, { me }) => {
    toggle(collections, me().uid, Number(type), Number(id))
    return {}
  },
}
