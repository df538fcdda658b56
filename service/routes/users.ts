import type { UsersApi } from '@/api/users'
import { isNickName, nickNameRule } from '@/common/nickname'
import { Refusal, type Routes } from '../call'
import { takeCode } from '../codes'
import { collections, follows, toggle } from '../marks'
import { md5 } from '../md5'
import { isProvider, nameFrom, provenAccount, userOfAccount } from '../thirdParty'
import {
  cancelUser,
  changeUser,
  createUser,
  findByMobile,
  isPassword,
  refuseTaken,
  setPassword,
  userInfo,
  userWithMobile,
  users,
} from '../users'

export const usersRoutes: Routes<UsersApi> = {
  '/Users/loginMobilePasswd': ({ mobile, passwd }) => {
    const user = findByMobile(mobile)
    if (!user || !isPassword(passwd, user.password)) throw new Refusal('手机号或密码错误')
    return { user_info: userInfo(user) }
  },
  '/Users/loginMobileCode': ({ mobile, code }) => {
    const user = userWithMobile(mobile)
    takeCode('login', mobile, code)
    return { user_info: userInfo(user) }
  },
  '/Users/registerMobile': ({ mobile, code, passwd, nick_name }) => {
    refuseTaken(mobile)
    if (!isNickName(nick_name)) throw new Refusal(nickNameRule)
    takeCode('register', mobile, code)
    return { user_info: userInfo(setPassword(createUser(mobile, nick_name), passwd)) }
  },
  '/Users/forgetPasswd': ({ mobile, code, passwd }) => {
    const user = userWithMobile(mobile)
    takeCode('password', mobile, code)
    setPassword(user, passwd)
    return {}
  },

  '/Users/thirdLoginIsBind': (fields) => {
    const user = userOfAccount(provenAccount(fields))
    return user ? { user_info: userInfo(user) } : { bind: 0 }
  },
  '/Users/mobileIsBindThird': ({ mobile, type }) => ({ bind: isProvider(type) && findByMobile(mobile)?.[type] ? 1 : 0 }),
  '/Users/thirdLogin': ({ mobile, code, passwd, login_info, ...account }) => {
    const { type, open_id } = provenAccount(account)
    if (userOfAccount({ type, open_id })) throw new Refusal('该账号已绑定其他用户')
    takeCode('bind', mobile, code)
    const user = changeUser(findByMobile(mobile) ?? createUser(mobile, nameFrom(login_info)), { [type]: open_id })
    return { user_info: userInfo(passwd ? setPassword(user, md5(passwd)) : user) }
  },
  '/Users/bindinvite': ({ binduid }, { me }) => {
    const user = me()
    if (user.inviter) throw new Refusal('您已绑定邀请人')
    const inviter = users.get(Number(binduid))
    if (!inviter?.mobile || inviter.uid === user.uid) throw new Refusal('请输入正确的邀请信息')
    changeUser(user, { inviter: inviter.uid, jump_invite: 1 })
    return {}
  },
  '/users/zhuxiao': ({ code }, { me }) => {
    takeCode('cancel', me().mobile, code)
    cancelUser(me())
    return {}
  },

  '/users/updateuserinfo': ({ wechat, wechat_qr }, { me }) => {
    changeUser(me(), { wechat, wechat_qr })
    return {}
  },
  '/Users/updateimg': ({ head_img }, { me }) => {
    if (!head_img) throw new Refusal('请上传头像')
    changeUser(me(), { head_img })
    return {}
  },
  '/Users/updatenickname': (fields: { nick_name?: string; personalize?: string }, { me }) => {
    const { nick_name, personalize } = fields
    if (nick_name !== undefined && !isNickName(nick_name)) throw new Refusal(nickNameRule)
    changeUser(me(), { ...(nick_name && { nick_name }), ...(personalize && { personalize: Number(personalize) }) })
    return {}
  },
  '/users/collection': ({ id, type }, { me }) => {
    toggle(collections, me().uid, Number(type), Number(id))
    return {}
  },
  '/Users/follow': ({ id }, { me }) => {
    if (!Number(id)) throw new Refusal('用户不存在')
    return { is_follow: toggle(follows, me().uid, Number(id)) }
  },
}
