import { shallowRef, type ShallowRef } from 'vue'

// One toast, one modal dialog and one sheet of choices for the whole app; the frame draws them.

export interface Toast {
  text: string
  icon?: 'loading' | 'points' | 'success'
}
export const toast = shallowRef<Toast>()
let timer: ReturnType<typeof setTimeout> | undefined

let isMuted = false
/** What is told before the next task is told to nobody. So a failure can end everywhere without a word, whatever its callers say to failures. */
export function mute(): void {
  isMuted = true
  setTimeout(() => (isMuted = false))
}

/** What is still waited for, the latest last, and on which page: there it shows whenever nothing else does. */
const waits = new Map<Toast, unknown>()
let page: unknown
const latestWait = () => [...waits.keys()].findLast((wait) => waits.get(wait) === page)
const end = (ended: Toast): void => {
  if (toast.value === ended) toast.value = latestWait()
}
function put(next: Toast): Toast {
  if (isMuted) return next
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
  const wait: Toast = { text, icon: 'loading' }
  const asker = page
  const show = () => {
    waits.set(wait, asker)
    if (asker === page) put(wait)
  }
  const later = delay ? setTimeout(show, delay) : void show()
  return () => {
    clearTimeout(later)
    waits.delete(wait)
    end(wait)
  }
}
/** Who has moved on to another page reads nothing of what the last one waits for, until he comes back to it. */
export function tellWaitsOf(shown: unknown): void {
  page = shown
  if (!toast.value || toast.value.icon === 'loading') toast.value = latestWait()
}
export const hideToast = (): void => {
  if (!isMuted && toast.value) end(toast.value)
}

type Question<Options, Answer> = Options & { answer: (answer: Answer) => void }
/** Asks in the given place. A question that still waits there ends with `none`. */
const pose = <Options, Answer>(place: ShallowRef<Question<Options, Answer> | undefined>, options: Options, none: Answer): Promise<Answer> =>
  new Promise((done) => {
    if (isMuted) return done(none)
    place.value?.answer(none)
    place.value = {
      ...options,
      answer(answer) {
        place.value = undefined
        done(answer)
      },
    }
  })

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
export const modal = shallowRef<Question<ModalOptions, boolean>>()
/** Resolves with true when the user confirms, with false when he cancels or goes back. */
export const showModal = (options: ModalOptions): Promise<boolean> => pose(modal, options, false)

export interface ActionSheetOptions {
  /** The entry that holds now, if any. */
  current?: number
  /** What the sheet is called by those who can't see it. */
  label?: string
  /** What it is called by everybody. */
  title?: string
}
export const actionSheet = shallowRef<Question<ActionSheetOptions & { list: string[] }, number | undefined>>()
/** Resolves with the index of the chosen entry, with undefined when the user cancels or goes back. */
export const showActionSheet = (list: string[], options?: ActionSheetOptions): Promise<number | undefined> =>
  pose(actionSheet, { ...options, list }, undefined)
