import { computed, shallowRef } from 'vue'
import type { MemberPlan, MembershipStatus } from '@/api/order/membership'
import { ask } from '@/common/ajax'
import { openOrder } from '@/common/order'
import { store } from '@/common/store'
import { isLogin } from '@/common/user'
import { useOnce } from '@/composables/useOnce'
import { onShow } from '@/platform/page-stack'
import { $showTips } from '@/platform/toast'

/** Whether the user is a member; without a `status` nobody knows. */
export function useMemberStatus() {
  const status = shallowRef<MembershipStatus>()
  const isMember = computed(() => Number(status.value?.ismember) === 1)
  onShow(() => {
    if (store.userinfo.uid) ask('/usersdata/ismember').then((reply) => (status.value = reply))
    else status.value = undefined
  })
  return { status, isMember }
}

/** The same, what a year costs, and the way to buy one. */
export function useMembership() {
  const { status, isMember } = useMemberStatus()

  const plan = shallowRef<MemberPlan>()
  const loadPlan = () => ask('/Usersdata/membergoods').then(({ list }) => (plan.value = list?.[0]))
  void loadPlan()

  const { start: buy } = useOnce(async () => {
    if (!isLogin()) return
    if (!plan.value) await loadPlan().catch(() => {})
    if (plan.value) await openOrder({ vipobj: plan.value, memberInfo: status.value })
    else $showTips('加载失败，请稍后重试')
  })
  return { status, isMember, plan, buy }
}
