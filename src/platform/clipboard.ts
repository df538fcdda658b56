import { $showTips } from './toast'

/** Rejects when the browser refuses. */
export async function copyText(text: string): Promise<void> {
  if (navigator.clipboard) return navigator.clipboard.writeText(text)
  // Plain http from another machine has no clipboard object.
  const field = document.createElement('textarea')
  field.value = text
  field.style.position = 'fixed'
  document.body.append(field)
  field.select()
  const copied = document.execCommand('copy')
  field.remove()
  if (!copied) throw new Error('The clipboard refused the text')
}
/** As `copyText`, and says how it went. */
export const copyAndTell = (text: string, copied = '复制成功'): Promise<void> =>
  copyText(text).then(
    () => $showTips(copied),
    () => $showTips('复制失败'),
  )
