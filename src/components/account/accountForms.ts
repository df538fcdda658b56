import type { UserInfo } from '@/api/account'
import { ask } from '@/common/ajax'
import { privatePhone } from '@/common/filters'
import { isNickName, nickNameRule } from '@/common/nickname'
import { askForInviter, finishSignIn, inOrder, leaveSignIn } from '@/common/signIn'
import { store } from '@/common/store'
import { $modifyUserInfo } from '@/common/user'
import { $md5, getSystem } from '@/common/utils'
import { closePage, relaunch, replacePage } from '@/platform/page-stack'
import { showModal } from '@/platform/toast'
import { boundPhone, check, codeLines, fromFourSigns, hasFourSigns, hasPhone, line, type FormRow } from './formRow'

const soon = (title: string) => ({ title, timeout: 5000 })
const toMy = () => relaunch('/pages/tabbar/my/my') // whoever signs in next finds nothing of this user

const signIn = { button: '登录', failed: '操作失败', codeFailed: '操作失败', failureTime: 1000, rest: 1000 }
const newPassword = { button: '重置密码', failed: '修改失败', codeFailed: '发送失败', rest: 1000 }
const phoneChange = { checks: [check.picture(), check.code], dcodeAct: fromFourSigns, failed: '操作失败', codeFailed: '操作失败' }

/** A reply without a user signs out: he comes back with his new password. */
const keepUser = (user: UserInfo) => (user.uid ? finishSignIn(user) : store.changeUserinfo({}))

/** Every form of the account pages. Where one differs, it differs here. */
export const accountForms = {
  login: {
    ...signIn,
    lines: [line('tel', '手机号'), line('pass', '密码', { autocomplete: 'current-password' })],
    checks: [check.phone, check.password, check.terms('请阅读并勾选下方协议')],
    async send({ tel, pass }, moveOn) {
      const fields = { mobile: tel, passwd: $md5(pass), client_id: store.clientId }
      const { user_info } = await inOrder(ask('/Users/loginMobilePasswd', fields, soon('登录中...')))
      finishSignIn(user_info)
      await moveOn('登陆成功', leaveSignIn, 0)
    },
  },

  codeLogin: {
    ...signIn,
    lines: [line('tel', '手机号'), line('ycode', '验证码'), line('dcode', '动态码')],
    checks: [check.phone, check.picture('请输入正确的验证码'), check.code, check.terms('请阅读协议')],
    sendCode: ({ tel }, drawn) => ask('/System/sendCodeLogin', { mobile: tel, ...drawn }, soon('发送中...')),
    async send({ tel, dcode }, moveOn) {
      const fields = { mobile: tel, code: dcode, client_id: store.clientId }
      const { user_info } = await inOrder(ask('/Users/loginMobileCode', fields, soon('登录中...')))
      finishSignIn(user_info)
      await moveOn('登陆成功', leaveSignIn, 0)
    },
  },

  register: {
    ...signIn,
    lines: [line('tel', '手机号'), line('ycode', '验证码'), line('dcode', '动态码'), line('pass', '密码'), line('name', '昵称')],
    checks: [
      check.phone,
      check.picture(),
      check.code,
      check.password,
      check.filled('name', '请输入昵称'),
      { field: 'name', passes: ({ name }) => isNickName(name), text: nickNameRule },
      check.terms('请阅读并勾选下方协议'),
    ],
    button: '注册',
    hasTerms: true,
    sendCode: ({ tel }, drawn) => ask('/System/sendCodeRegister', { mobile: tel, ...drawn }, soon('发送中...')),
    async send({ tel, dcode, pass, name }, moveOn) {
      const user = { mobile: tel, code: dcode, passwd: $md5(pass), nick_name: name }
      const device = { client_id: store.clientId, system_os: getSystem().platform, platform: 'app' } as const
      const { user_info } = await inOrder(ask('/Users/registerMobile', { ...user, ...device }, soon('登录中...')))
      finishSignIn(user_info)
      await moveOn('注册成功', askForInviter)
    },
  },

  resetPassword: {
    ...newPassword,
    lines: [line('tel', '请输入手机号'), ...codeLines, line('pass', '请输入新密码')],
    checks: [check.picture(), check.code, check.password, check.phone],
    sendCode: ({ tel }, drawn) => ask('/System/sendCodeForgetPasswd', { mobile: tel, ...drawn }, soon('发送中...')),
    async send({ tel, dcode, pass }, moveOn) {
      keepUser(await inOrder(ask('/Users/forgetPasswd', { mobile: tel, code: dcode, passwd: $md5(pass) }, soon('修改中...'))))
      await moveOn('修改成功', toMy)
    },
  },

  changePassword: {
    ...newPassword,
    lines: [boundPhone, ...codeLines, line('pass', '请输入新密码')],
    checks: [check.picture(), check.code, check.password],
    dcodeAct: hasFourSigns,
    sendCode: (_, drawn) => ask('/system/sendcodeupdatepassword', drawn, soon('发送中...')),
    async send({ dcode, pass }, moveOn) {
      keepUser(await inOrder(ask('/mydata/updatepassword', { passwd: $md5(pass), code: dcode }, soon('设置中...'))))
      await moveOn('修改成功', toMy)
    },
  },

  payPassword: {
    lines: [boundPhone, ...codeLines, line('pass', '请输入6位数字余额支付密码', { autocomplete: 'off' })],
    checks: [
      check.filled('ycode', '请输入验证码'),
      check.code,
      check.filled('pass', '请输入支付密码'),
      { field: 'pass', passes: ({ pass }) => /^[0-9]{6}$/.test(pass), text: '请输入6位数字余额支付密码' },
    ],
    checkTime: 1000,
    button: '确认提交',
    dcodeAct: hasFourSigns,
    codeFailed: '发送失败',
    sendCode: (_, drawn) => ask('/system/sendpaypassword', drawn),
    async send({ dcode, pass }, moveOn) {
      await ask('/wallet/editpaypwd', { code: dcode, paypwd: $md5(pass) })
      await moveOn('设置成功', closePage, 1500)
    },
  },

  oldPhone: {
    ...phoneChange,
    lines: [boundPhone, ...codeLines],
    button: '下一步',
    sendCode: (_, drawn) => ask('/system/sendcodechangemobile', drawn, soon('发送中...')),
    async send({ dcode }, moveOn) {
      await ask('/mydata/checkmobile', { code: dcode }, soon('验证中...'))
      await moveOn('验证完成', () => replacePage('/pages/other/changeTelTwo/changeTelTwo'))
    },
  },

  newPhone: {
    ...phoneChange,
    lines: [line('tel', '请输入手机号'), ...codeLines],
    checks: [check.phone, check.picture(), check.code],
    button: '确定',
    dcodeAct: (values) => hasPhone(values) && fromFourSigns(values),
    sendCode: ({ tel }, drawn) => ask('/system/sendcodechangenewmobile', { mobile: tel, ...drawn }, soon('发送中...')),
    async send({ tel, dcode }, moveOn) {
      await ask('/mydata/checknewmobile', { mobile: tel, code: dcode }, soon('修改中...'))
      $modifyUserInfo({ mobile: privatePhone(tel) })
      await moveOn('修改成功', closePage)
    },
  },

  cancellation: {
    ...phoneChange,
    lines: [boundPhone, ...codeLines],
    button: '下一步',
    failed: undefined,
    sendCode: (_, drawn) => ask('/system/sendUserSms', { codetype: 'zhuxiao', ...drawn }),
    async send({ dcode }, moveOn) {
      const title = '注销账号后将无法恢复，所有数据都将删除，是否注销'
      if (!(await showModal({ title, confirmText: '仍要注销', cancelMask: true }))) return
      await ask('/users/zhuxiao', { code: dcode, codetype: 'zhuxiao' })
      store.changeUserinfo({})
      await moveOn('注销成功', toMy)
    },
  },
} satisfies Record<string, FormRow>
