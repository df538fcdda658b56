import { shallowRef } from 'vue'

// One toast and one modal dialog for the whole app; the frame draws them.

export interface Toast {
  text: string
  icon?: 'loading' | 'points' | 'success'
}
export const toast = shallowRef<Toast>()
let timer: ReturnType<typeof setTimeout> | undefined

const end = (ended: Toast): void => {
  if (toast.value === ended) toast.value = undefined
}
function put(next: Toast): Toast {
  clearTimeout(timer)
  return (toast.value = next)
}

/** Tells how something went, for `duration` milliseconds. */
export function $showTips(text: string, duration = 1500, icon?: Toast['icon']): void {
  const shown = put({ text, icon })
  timer = setTimeout(end, duration, shown)
}
/** Gives the function that ends it; a toast that has taken its place stays. With a `delay` in milliseconds, a short wait shows nothing. */
export function showLoading(text = '加载中...', delay = 0): () => void {
  let shown: Toast | undefined
  const show = () => (shown = put({ text, icon: 'loading' }))
  const timer = delay ? setTimeout(show, delay) : void show()
  return () => {
    clearTimeout(timer)
    if (shown) end(shown)
  }
}
export const hideToast = (): void => {
  toast.value = undefined
}

export interface ModalOptions {
  title?: string
  content?: string
  cancelText?: string
  confirmText?: string
  /** Leaves only the confirming button. */
  hideCancel?: boolean
  /** A tap on the mask does nothing. */
  cancelMask?: boolean
}
export const modal = shallowRef<ModalOptions & { answer: (confirmed: boolean) => void }>()

/** Resolves with true when the user confirms, with false when he cancels or goes back. */
export const showModal = (options: ModalOptions): Promise<boolean> =>
  new Promise((done) => {
    modal.value?.answer(false)
    modal.value = {
      ...options,
      answer(confirmed) {
        modal.value = undefined
        done(confirmed)
      },
    }
  })
