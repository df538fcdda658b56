import type { FormsApi } from '@/api/app/forms'
import { isPhone } from '@/common/filters'
import { Refusal, type Routes } from '../../call'
import { table } from '../../data'

/** What people have sent who want to work with us. */
const applications = table<{ uid?: number; form: 'cooperation' | 'city'; answers: Record<string, string> }>('applications')

export const formsRoutes: Routes<FormsApi> = {
  '/my/hezuo'({ brand, name, post, phone, content, address, source }, { user }) {
    if (!brand || !name || !post || !content || !address) throw new Refusal('请填写完整')
    if (!isPhone(phone)) throw new Refusal('请输入正确的手机号码')
    const answers = { brand, name, post, phone, content, address, source }
    applications.put(applications.newId(), { uid: user?.uid, form: 'cooperation', answers })
    return {}
  },
  '/My/cityPartnerApply'(fields, { user }) {
    const answers = Object.fromEntries(Object.entries(fields).filter(([name]) => /^question\d+$/.test(name)))
    applications.put(applications.newId(), { uid: user?.uid, form: 'city', answers })
    return {}
  },
}
