// @vitest-environment jsdom
import { afterEach, expect, test, vi } from 'vitest'
import { download, downloadProgress } from '@/common/audio/downloads'
import { store } from '@/common/store'
import { dropFile } from '@/platform/kept-files'
import { toast } from '@/platform/toast'

vi.mock('@/platform/files', () => ({ downloadFile: async () => new Blob(['sound']) }))
vi.mock('@/platform/kept-files', () => ({ keepFile: async (name: string) => `kept:${name}`, dropFile: vi.fn() }))
afterEach(() => vi.restoreAllMocks())

test('a full phone says that the download has failed, keeps nothing of it, and can try again', async () => {
  store.changeUserinfo({ uid: 1 })
  const full = vi.spyOn(Storage.prototype, 'setItem').mockImplementation(() => {
    throw new DOMException('', 'QuotaExceededError')
  })
  const item = { edu_id: 9, src: '/sound/9', title: '晨读' }
  await download(item)
  expect([toast.value?.text, downloadProgress(9), store.downloadingAudioList]).toEqual(['下载失败，请重试', 0, []])
  expect(dropFile).toHaveBeenCalledWith('kept:1/9')
  full.mockRestore()
  await download(item)
  expect(downloadProgress(9)).toBe(100)
  expect(store.downloadAudioList).toMatchObject([{ src: 'kept:1/9', originalSrc: '/sound/9' }])
})
