import { computed, ref } from 'vue'
import type { MemberPlan, MembershipStatus } from '@/api/order/membership'
import { ask } from '@/common/ajax'
import { getYMDTime } from '@/common/filters'
import { useMemberStatus } from '@/components/order/member/useMembership'
import { usePage, useRecord } from '@/platform/page-stack'

const year = 365 * 24 * 60 * 60

/** The membership plan that is ordered, and the year that it covers. The service tells both again after a reload. */
export function usePlan(isMembership: boolean) {
  const { query } = usePage()
  const plan = ref<Partial<MemberPlan>>({ ...useRecord<MemberPlan>('vipobj') })
  const given = useRecord<MembershipStatus>('memberInfo')
  const told = isMembership ? useMemberStatus().status : undefined

  async function loadPlan(): Promise<void> {
    if (plan.value.id || plan.value.goods_id) return
    const { list } = await ask('/Usersdata/membergoods')
    plan.value = list?.find(({ id, goods_id }) => (id || goods_id) === Number(query.id)) ?? plan.value
  }

  const period = computed(() => {
    const start = Math.max(Number((told?.value ?? given)?.time_end) || 0, Math.floor(Date.now() / 1000))
    return `${getYMDTime(start)} - ${getYMDTime(start + year)}`
  })
  return { plan, period, planReady: isMembership ? loadPlan().catch(() => {}) : undefined }
}
