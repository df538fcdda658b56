import { ref, type Ref } from 'vue'

/**
 * Whether what a search finds takes the place of the rest of the page: while its field has the focus, or a text.
 * `onFocusin` and `onFocusout` belong to the field and to what is found.
 */
export function useSearchMode(text: Ref<string>) {
  const isSearching = ref(false)
  let timer: ReturnType<typeof setTimeout> | undefined
  /** Late enough for the tap that has moved the focus. */
  function change(hasFocus: boolean): void {
    clearTimeout(timer)
    timer = setTimeout(() => (isSearching.value = hasFocus || !!text.value), 200)
  }
  return { isSearching, focus: { onFocusin: () => change(true), onFocusout: () => change(false) } }
}
