// @vitest-environment jsdom
import { expect, test } from 'vitest'
import type { Values } from '@/components/account/formRow'
import { accountForms } from '@/components/account/accountForms'

const right: Values = { tel: '13812345678', pass: '123456', ycode: 'AB12', dcode: '123456', name: '小麦', account: '' }
const rule = '昵称只能使用2-16个字以内的汉字、字母、数字、下划线'

test.each<[keyof typeof accountForms, Partial<Values>, string | undefined]>([
  ['login', { tel: '12812345678' }, '请输入正确的手机号'],
  ['login', { tel: '13812345678 ' }, '请输入正确的手机号'],
  ['login', {}, '请阅读并勾选下方协议'],
  ['codeLogin', { ycode: 'AB1' }, '请输入正确的验证码'],
  ['codeLogin', {}, '请阅读协议'],
  ['register', { name: '' }, '请输入昵称'],
  ['register', { name: '小-麦' }, rule],
  ['register', {}, '请阅读并勾选下方协议'],
  ['resetPassword', { tel: '', ycode: '', dcode: '', pass: '' }, '请输入正确的图像验证码'],
  ['resetPassword', { tel: '' }, '请输入正确的手机号'],
  ['changePassword', { tel: '' }, undefined],
  ['payPassword', { ycode: 'A' }, undefined],
  ['payPassword', { pass: '' }, '请输入支付密码'],
  ['payPassword', { pass: '１２３４５６' }, '请输入6位数字余额支付密码'],
  ['oldPhone', { tel: '', ycode: 'AB123' }, '请输入正确的图像验证码'],
  ['newPhone', { tel: '', ycode: '' }, '请输入正确的手机号'],
  ['cancellation', { tel: '', dcode: '' }, '请输入动态码'],
])('%s with %o, the terms not ticked, answers %s', (name, wrong, text) => {
  const { checks } = accountForms[name]
  expect(checks.find(({ passes }) => !passes({ ...right, ...wrong }, false))?.text).toBe(text)
})
