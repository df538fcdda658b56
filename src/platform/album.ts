import { downloadFile } from './files'

/** Puts a picture where the user finds it: in a browser, among the downloads. */
export async function savePicture(picture: Blob, name = 'korvani'): Promise<void> {
  const address = URL.createObjectURL(picture)
  const link = document.createElement('a')
  link.href = address
  link.download = `${name}.${picture.type.split('/')[1]?.replace('svg+xml', 'svg').replace('jpeg', 'jpg') ?? 'png'}`
  link.click()
  setTimeout(() => URL.revokeObjectURL(address), 10_000)
}
export const savePictureFrom = async (address: string): Promise<void> => savePicture(await downloadFile(address))
