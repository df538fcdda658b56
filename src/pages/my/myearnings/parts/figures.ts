import { reactive } from 'vue'
import { ask } from '@/common/ajax'
import { earningKinds } from '@/components/earnings/kinds'
import { useReply } from '@/composables/useReply'

const figure = (request: () => Promise<{ money: number }>) => reactive(useReply(request))
export type Figure = ReturnType<typeof figure>

/** The sums of the page, each with an answer of its own. */
export const useFigures = () => ({
  money: figure(() => ask('/mydata/txmoney')),
  cumulateAccount: figure(() => ask('/mydata/income', { state: 0 })),
  cumulateWithdrawal: figure(() => ask('/mydata/income', { state: 2 })),
  unincome: figure(() => ask('/mydata/unincome')),
})
/** The reports of each kind. */
export const useReports = () => earningKinds.map(({ type }) => reactive(useReply(() => ask('/mydata/myincome', { type: type || '' }))))
