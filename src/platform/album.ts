import { markRaw, shallowRef, type Component } from 'vue'
import { downloadFile, fetchCode } from './files'
import { $showTips } from './toast'

async function openPicture(address: string): Promise<HTMLImageElement> {
  const picture = new Image()
  picture.src = address
  await picture.decode()
  return picture
}

/** An album keeps no drawings, and nothing that reads pictures takes them, so a drawing becomes a picture of pixels. */
async function toPixels(drawing: Blob): Promise<Blob> {
  const picture = await openPicture(URL.createObjectURL(drawing))
  URL.revokeObjectURL(picture.src)
  const canvas = document.createElement('canvas')
  canvas.width = 1080
  canvas.height = Math.round((1080 * picture.naturalHeight) / picture.naturalWidth)
  canvas.getContext('2d')!.drawImage(picture, 0, 0, canvas.width, canvas.height)
  return new Promise((done) => canvas.toBlob((file) => done(file!)))
}

/** Puts a picture where the user finds it: in a browser, among the downloads. */
export async function savePicture(picture: Blob): Promise<void> {
  if (!picture.type.startsWith('image/')) throw new Error('This is no picture')
  const file = picture.type.startsWith('image/svg') ? await toPixels(picture) : picture
  const address = URL.createObjectURL(file)
  const link = document.createElement('a')
  link.href = address
  link.download = `korvani.${file.type.split('/')[1]?.replace('jpeg', 'jpg') ?? 'png'}`
  link.click()
  setTimeout(() => URL.revokeObjectURL(address), 10_000)
}

export const savePictureFrom = async (address: string): Promise<void> => savePicture(await downloadFile(address))

export type PictureSource = 'album' | 'camera'

/** Lets the user choose a picture or take one; undefined when he does neither. */
export const choosePicture = async (source?: PictureSource): Promise<File | undefined> => (await choosePictures(1, source))[0]

/** Asks for at most so many pictures, but browsers don't keep to it. */
export const choosePictures = (most: number, source: PictureSource = 'album'): Promise<File[]> =>
  new Promise((done) => {
    const input = document.createElement('input')
    input.type = 'file'
    input.accept = 'image/*'
    input.hidden = true
    input.multiple = most > 1
    if (source === 'camera') input.capture = 'environment'
    const answer = () => {
      input.remove()
      done([...(input.files ?? [])])
    }
    input.addEventListener('change', answer)
    input.addEventListener('cancel', answer)
    document.body.append(input)
    input.click()
    // Older phones don't tell that he has given up: his next tap does, before anything else hears of it.
    addEventListener('click', answer, { capture: true, once: true })
  })

export interface CroppedPicture {
  file: File
  dataURL: string
}
export const cropping = shallowRef<{ view: Component; address: string; answer: (picture?: CroppedPicture) => void }>()

/** Lets the user choose a picture and move it under a square; undefined when he gives up. The frame draws the cropper. */
export async function cropPicture(source?: PictureSource): Promise<CroppedPicture | undefined> {
  const code = fetchCode(() => import('@/components/wyn/PictureCropper.vue')).catch(() => {}) // it matters only once there is a picture
  const file = await choosePicture(source)
  if (!file) return
  const cropper = await code
  const address = URL.createObjectURL(file)
  if (!cropper || !(await openPicture(address).catch(() => {}))) return void $showTips('图片无法打开')
  return new Promise((done) => {
    cropping.value = {
      view: markRaw(cropper.default),
      address,
      answer(picture) {
        cropping.value = undefined
        URL.revokeObjectURL(address)
        done(picture)
      },
    }
  })
}
