import { computed } from 'vue'
import { ask, AskError } from '@/common/ajax'
import { openOrder } from '@/common/order'
import { store } from '@/common/store'
import { isLogin } from '@/common/user'
import { useOnce } from '@/composables/useOnce'
import { useReply } from '@/composables/useReply'
import { onShow } from '@/platform/page-stack'
import { $showTips, showLoading } from '@/platform/toast'

/** Whether the user is a member: undefined until the service has told. Guests are none. */
export function useMemberStatus() {
  const {
    reply: status,
    failure,
    load,
  } = useReply(async () => (store.userinfo.uid ? ask('/usersdata/ismember') : undefined), { waiting: false })
  onShow(load)
  const isMember = computed(() => (store.userinfo.uid ? status.value && Number(status.value.ismember) === 1 : false))
  /** For what depends on it: asks once more, and fails when it can't be had. */
  async function knownMember(): Promise<boolean> {
    if (isMember.value === undefined) await load().finally(showLoading(undefined, 200))
    if (isMember.value === undefined) throw new AskError(failure.value, undefined)
    return isMember.value
  }
  return { status, isMember, failure, load, knownMember }
}

/** The same, what a year costs, and the way to buy one. */
export function useMembership() {
  const { status, isMember } = useMemberStatus()
  const { reply: plan, failure, load: loadPlan } = useReply(async () => (await ask('/Usersdata/membergoods')).list?.[0])
  void loadPlan()

  const { start: buy } = useOnce(async () => {
    if (!isLogin()) return
    if (!plan.value) await loadPlan()
    if (plan.value) await openOrder({ vipobj: plan.value, memberInfo: status.value })
    else $showTips(failure.value || '加载失败，请稍后重试')
  })
  return { status, isMember, plan, planFailure: failure, loadPlan, buy }
}
