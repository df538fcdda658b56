import { ref, type Ref } from 'vue'
import type { AgreementName } from '@/api/app/system'
import { ask } from '@/common/ajax'

/** A text that the service holds, as HTML. It stays empty when it can't be fetched. */
export function useAgreement(name: AgreementName): Ref<string> {
  const text = ref('')
  ask('/system/xieyi', { name }).then(({ content = '' }) => (text.value = content))
  return text
}
