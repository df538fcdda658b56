import { version } from '../../package.json'
import { tabMemory } from './storage'

export type PlatformName = 'android' | 'ios'

function findPlatform(): PlatformName {
  const asked = new URLSearchParams(location.search).get('platform')
  if (asked === 'ios' || asked === 'android') tabMemory.write('platform', asked)
  const chosen = tabMemory.read('platform') || (/iPhone|iPad|iPod/.test(navigator.userAgent) ? 'ios' : 'android')
  return chosen === 'ios' ? 'ios' : 'android'
}
const platform = findPlatform()

export interface SystemInfo {
  platform: PlatformName
  /** The running app's version. */
  version: string
  windowWidth: number
  windowHeight: number
  /** Tells this phone from others. A browser has no such number, so it lasts as long as the app runs. */
  deviceId: string
}
const deviceId = String(Math.random()).slice(2)
/** The sizes are read when they are asked for: reading them makes the browser lay the page out. */
export const systemInfo = (): SystemInfo => ({
  platform,
  version,
  deviceId,
  get windowWidth() {
    return document.getElementById('app')?.clientWidth || innerWidth
  },
  get windowHeight() {
    return innerHeight
  },
})
