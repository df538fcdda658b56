import { ref, shallowRef } from 'vue'
import { failureText } from '@/common/ajax'
import { showLoading } from '@/platform/toast'
import { useFresh } from './useFresh'

/**
 * One record of the service, for a page to show. `load` asks for it, also again; what is shown stays meanwhile.
 * `failure` says why there is nothing to show: a `ComWynNull` tells it and offers to try again. An answer without the record fails, too.
 * A guest's is asked for again once he has signed in: where `request` fills a form, it must leave what he has typed.
 * `waiting` tells what takes so long; `false` leaves that to the page, where a list shows it already.
 */
export function useReply<Data>(
  request: () => Promise<Data>,
  { otherwise = '加载失败，请稍后重试', waiting }: { otherwise?: string; waiting?: string | false } = {},
) {
  const reply = shallowRef<Data>()
  const failure = ref('')
  const follow = useFresh(load)
  let latest = 0
  async function load(): Promise<void> {
    const mine = ++latest
    failure.value = ''
    const endLoading = reply.value || waiting === false ? undefined : showLoading(waiting, 200)
    /** When a tap changes what is shown, the answer under way is too old. */
    async function askNewest(): Promise<Data> {
      const answer = request()
      const before = reply.value
      const data = await answer
      return mine === latest && reply.value !== before ? askNewest() : data
    }
    try {
      const data = await follow(askNewest())
      if (mine !== latest) return
      reply.value = data
      failure.value = data === undefined ? otherwise : ''
    } catch (error) {
      if (mine === latest && !reply.value) failure.value = failureText(error, otherwise)
    } finally {
      endLoading?.()
    }
  }
  return { reply, failure, load }
}
