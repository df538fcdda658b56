import { watch } from 'vue'
import { onUnload, pageStack, usePage, type Page } from '@/platform/page-stack'
import { tabMemory } from '@/platform/storage'

const keyOf = ({ id }: Page) => `form ${id}`
/** Whether something has been begun on a page that lies open; `{}` is an emptied form. */
export const isFormBegun = (): boolean => pageStack.value.some((page) => tabMemory.read(keyOf(page)).length > 2)

/**
 * Keeps what is typed while the page is open: a phone may discard the app's tab while the user takes a picture.
 * Tells whether the form has been given back what it held.
 */
export function useKeptForm(form: object): boolean {
  const key = keyOf(usePage())
  const kept = tabMemory.read(key)
  if (kept) Object.assign(form, JSON.parse(kept))

  watch(
    () => form,
    () => tabMemory.write(key, JSON.stringify(form)),
    { deep: true },
  )
  onUnload(() => tabMemory.write(key, ''))
  return !!kept
}
