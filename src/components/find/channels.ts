import type { FindChannel } from '@/api/find/channels'
import { ask } from '@/common/ajax'
import { getSystem } from '@/common/utils'
import { readStorage, writeStorage } from '@/platform/storage'

/** The service keeps the channels of each phone, whoever uses it. */
function deviceCode(): string {
  const kept = readStorage('device_code')
  if (kept) return kept
  const { platform, system } = getSystem()
  const digits = Array.from({ length: 8 }, () => Math.floor(Math.random() * 10)).join('')
  const code = `${Math.floor(Date.now() / 1000)}${platform}${system}${digits}`
  writeStorage('device_code', code)
  return code
}

/** Saves go out one after the other, so that the last one counts. */
let saving: Promise<unknown> = Promise.resolve()
export function saveChannels(my: FindChannel[], all: FindChannel[]): Promise<unknown> {
  const fields = { my: JSON.stringify(my), all: JSON.stringify(all), device_code: deviceCode() }
  const save = saving.then(() => ask('/faxian/channel', fields))
  saving = save.catch(() => {})
  writeStorage('findMenuAdminMyList', fields.my)
  return save
}
/** The channels on this phone, with what is still being saved. */
export async function loadChannels(): Promise<{ my: FindChannel[]; all: FindChannel[] }> {
  await saving
  const { my = [], all = [] } = await ask('/Faxiandata/myChannelList', { device_code: deviceCode() })
  return { my, all }
}
