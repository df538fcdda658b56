import { md5 as digest } from '@noble/hashes/legacy.js'
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js'
import { systemInfo, type PlatformName } from '@/platform/system'

/** 32 lowercase hexadecimal digits. */
export const $md5 = (text: string): string => bytesToHex(digest(utf8ToBytes(text)))

/** What every request tells of the phone; the service knows `system` as the fixed text "8". */
export function getSystem(): { platform: PlatformName; version: string; system: '8' } {
  const { platform, version } = systemInfo()
  return { platform, version, system: '8' }
}

/** The sign that every request carries. It changes with each new `last_time`, and with the app's version. */
export function creatSin(user: { uid?: number | string; last_time?: number | string }): string {
  const { platform, version } = getSystem()
  return $md5(`${platform}${version}${user.uid}${user.last_time}`)
}

/** Whether `version` is newer than `than`, number by number: 1.0.10 comes after 1.0.9. */
export function isNewer(version: string, than: string): boolean {
  const [left, right] = [version, than].map((text) => text.split('.').map((part) => Number.parseInt(part) || 0)) as [number[], number[]]
  for (let i = 0; i < Math.max(left.length, right.length); i++) {
    const difference = (left[i] ?? 0) - (right[i] ?? 0)
    if (difference) return difference > 0
  }
  return false
}
