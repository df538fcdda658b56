import { ref, watch, type Ref } from 'vue'
import type { UserInfo } from '@/api/account'
import { store } from '@/common/store'

/** A field that begins with what the user's record holds. Who signs in on the page finds it filled, unless he has typed by then. */
export function useOwnField<Name extends keyof UserInfo>(name: Name): Ref<UserInfo[Name]> {
  const field = ref(store.userinfo[name]) as Ref<UserInfo[Name]>
  watch(
    () => store.userinfo.uid,
    () => (field.value ||= store.userinfo[name]),
  )
  return field
}
