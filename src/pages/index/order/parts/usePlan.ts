import { computed, ref } from 'vue'
import type { MemberPlan, MembershipStatus } from '@/api/order/membership'
import { ask } from '@/common/ajax'
import { getYMDTime } from '@/common/filters'
import { usePage, useRecord } from '@/platform/page-stack'

const year = 365 * 24 * 60 * 60

/** The membership plan that is ordered, and the year that it covers. The service tells both again after a reload. */
export function usePlan(isMembership: boolean) {
  const { query } = usePage()
  const plan = ref<Partial<MemberPlan>>({ ...useRecord<MemberPlan>('vipobj') })
  const status = ref(useRecord<MembershipStatus>('memberInfo'))

  async function loadPlan(): Promise<void> {
    const isKnown = plan.value.id || plan.value.goods_id
    const [plans, member] = await Promise.allSettled([
      isKnown ? undefined : ask('/Usersdata/membergoods'),
      status.value ?? ask('/usersdata/ismember'),
    ])
    if (plans.status === 'fulfilled') plan.value = plans.value?.list?.find(({ id }) => id === Number(query.id)) ?? plan.value
    if (member.status === 'fulfilled') status.value = member.value
  }

  const period = computed(() => {
    const start = Math.max(Number(status.value?.time_end) || 0, Math.floor(Date.now() / 1000))
    return `${getYMDTime(start)} - ${getYMDTime(start + year)}`
  })
  return { plan, period, planReady: isMembership ? loadPlan() : undefined }
}
