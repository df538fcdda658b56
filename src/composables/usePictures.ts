import { upqiniu } from '@/common/upload'
import { choosePictures, type PictureSource } from '@/platform/album'
import { $showTips, showLoading } from '@/platform/toast'

export interface UploadedPicture {
  address: string
  width: number
  height: number
}

async function upload(file: File): Promise<UploadedPicture[]> {
  const picture = new Image()
  picture.src = URL.createObjectURL(file)
  const [address] = await Promise.all([upqiniu(file), picture.decode().catch(() => {})])
  URL.revokeObjectURL(picture.src)
  return [{ address, width: picture.naturalWidth, height: picture.naturalHeight }]
}

/** Lets the user pick pictures, and uploads them in the order picked; one that fails has said why. */
export function usePictures(most: number) {
  let running: Promise<unknown> = Promise.resolve()
  /** `room`: how many more there may be. */
  async function pick(room = most, source?: PictureSource): Promise<UploadedPicture[]> {
    const files = await choosePictures(room, source)
    if (!files.length) return []
    if (files.length > room) $showTips(`最多${most === 3 ? '三' : most}张`, 1000)
    const endLoading = showLoading('上传中...')
    const uploads = Promise.all(files.slice(0, room).map((file) => upload(file).catch(() => [])))
    running = Promise.all([running, uploads])
    return (await uploads.finally(endLoading)).flat()
  }
  return { pick, settled: () => running }
}
