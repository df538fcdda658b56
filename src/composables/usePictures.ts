import { upqiniu } from '@/common/upload'
import { choosePictures, type PictureSource } from '@/platform/album'
import { $showTips, showLoading } from '@/platform/toast'

export interface UploadedPicture {
  address: string
  width: number
  height: number
}

async function upload(file: File): Promise<UploadedPicture> {
  const picture = new Image()
  picture.src = URL.createObjectURL(file)
  const [address] = await Promise.all([upqiniu(file), picture.decode().catch(() => {})])
  URL.revokeObjectURL(picture.src)
  return { address, width: picture.naturalWidth, height: picture.naturalHeight }
}

/** Lets the user pick pictures, uploads them, and gives them to `add` in the order picked; one that fails has said why. */
export function usePictures(most: number, add: (pictures: UploadedPicture[]) => void) {
  const onTheirWay = new Set<Promise<unknown>>()
  function follow(work: Promise<unknown>): void {
    onTheirWay.add(work)
    const end = () => onTheirWay.delete(work)
    work.then(end, end)
  }

  const tellMost = () => $showTips(`最多${most === 3 ? '三' : most}张`, 1000)
  /** `room`: how many more there may be. */
  async function pick(room: number, source?: PictureSource): Promise<void> {
    if (room <= 0) return tellMost()
    const files = await choosePictures(room, source)
    if (!files.length) return
    if (files.length > room) tellMost()
    const endLoading = showLoading('上传中...')
    const uploads = files.slice(0, room).map(upload)
    uploads.forEach(follow)
    const arrived = Promise.all(uploads.map((picture) => picture.catch(() => undefined)))
    follow(arrived.then((pictures) => add(pictures.filter((picture) => !!picture))).finally(endLoading))
  }
  return {
    pick,
    /** Waits for pictures on their way. False as soon as one fails: the user hears of it, and nothing may be sent without asking him. */
    settled: () =>
      Promise.all(onTheirWay).then(
        () => true,
        () => false,
      ),
  }
}
