import { reactive } from 'vue'
import { downloadFile } from '@/platform/files'
import { dropFile, keepFile } from '@/platform/kept-files'
import { $showTips } from '@/platform/toast'
import { store } from '../store'
import type { AudioItem } from './items'

/** The percentages of the running downloads. */
const running = reactive(new Map<string, number>())
const keyOf = (edu_id?: number, user = store.userinfo.uid ?? '') => `${user}/${edu_id}`

/** How far the user's download of an item has come: 0 to 100. */
export const downloadProgress = (edu_id?: number): number =>
  store.downloadAudioList.some((item) => item.edu_id === edu_id) ? 100 : (running.get(keyOf(edu_id)) ?? 0)

/** Keeps an item for listening without a network. It belongs to the user who asked, whoever is signed in when it is there. */
export async function download(item: AudioItem): Promise<void> {
  const user = store.userinfo.uid ?? ''
  const key = keyOf(item.edu_id, user)
  if (running.has(key) || downloadProgress(item.edu_id) === 100) return $showTips('不能重复下载')
  running.set(key, 0)
  store.setDownloadingAudio({ data: item, user })
  try {
    const file = await downloadFile(item.src, (percent) => running.set(key, Math.min(99, Math.floor(percent))))
    const src = await keepFile(key, file)
    if (store.setDownloadAudio({ data: { ...item, src, originalSrc: item.src }, user })) return
    await dropFile(src)
    throw new Error('The phone is full')
  } catch {
    store.setDownloadingAudio({ data: item.edu_id, user })
    $showTips('下载失败，请重试')
  } finally {
    running.delete(key)
  }
}
