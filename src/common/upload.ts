import { cropPicture, type PictureSource } from '@/platform/album'
import { uploadFile } from '@/platform/files'
import { $showTips, showLoading } from '@/platform/toast'
import { ask, AskError, dropIfLeft, failureText } from './ajax'
import { settings } from './settings'
import { store } from './store'

/** Says why a picture didn't arrive; callers only end the indicators that are theirs. */
function fail(error: unknown): never {
  $showTips(failureText(error, '图片上传失败'))
  throw error
}

/** A picture without a key was not kept, whatever else the answer says. */
async function send(address: string, file: Blob, fields?: Record<string, string>): Promise<{ path: string; key: string }> {
  const { uid } = store.userinfo
  const reply = await uploadFile(address, file, fields).finally(() => dropIfLeft(uid))
  const kept = reply?.data ?? reply
  if (!kept?.key) throw new AskError(reply?.msg ?? '', reply)
  return kept
}

let count = 0
/** Several pictures can be named within one millisecond, so a counter keeps them apart. */
const objectName = (ending: string) => `${store.userinfo.uid ?? ''}${Date.now()}${String(++count).padStart(4, '0')}${ending}`

/** Puts a picture into the object store and gives its public address. */
export async function upqiniu(file: Blob, ending = 'avatar'): Promise<string> {
  try {
    const { token } = await ask('/api/qiniutoken')
    const { key } = await send(settings.objectStore, file, { key: objectName(ending), token })
    return settings.pictureBase + key
  } catch (error) {
    return fail(error)
  }
}

/** Hands a picture to the service and gives its address. An empty `loading` shows no indicator. */
export async function uploadToApi(file: Blob, loading = '上传中...'): Promise<string> {
  const endLoading = loading ? showLoading(loading, 200) : undefined
  try {
    const { path, key } = await send(`${store.interfaceAddress}/api/upload`, file)
    return path + key
  } catch (error) {
    return fail(error)
  } finally {
    endLoading?.()
  }
}

/** Lets the user choose a picture of himself and gives its address, in the size of an avatar; undefined when he gives up. */
export async function chooseAvatar(source?: PictureSource): Promise<string | undefined> {
  const picture = await cropPicture(source)
  return picture && `${await uploadToApi(picture.file)}?imageView2/1/w/100/h/100`
}

/** A picture given as a base64 data address, as a file. */
export function dataURLtoFile(dataURL: string, name = String(Date.now())): File {
  const [head = '', payload = ''] = dataURL.split(',')
  const bytes = Uint8Array.from(atob(payload), (char) => char.charCodeAt(0))
  return new File([bytes], name, { type: /:(.*?);/.exec(head)?.[1] })
}
