import { keptFile } from './kept-files'

// The one sound of the app. It plays on while pages come and go, and the phone's media controls steer it.

export interface Sound {
  /** A web address, or what `keepFile` gave. */
  src: string
  title: string
  singer: string
  coverImgUrl: string
}

export interface AudioEvents {
  /** The sound's length in seconds is known. */
  length: (seconds: number) => void
  time: (seconds: number) => void
  play: () => void
  /** Also when the phone stops the sound by itself. */
  pause: () => void
  ended: () => void
  error: () => void
  /** The user has pressed a key of the media controls. */
  key: (key: 'play' | 'pause' | 'previous' | 'next') => void
}

const element = new Audio()
// An iPhone plays what a tap has started, but a lesson's address comes after the tap. What a tap has loaded, be it nothing, may play at any time.
addEventListener('click', () => element.src || element.load(), { capture: true, once: true })
let turn = 0
/** A pause also holds for a sound that is still on its way out of the phone's memory. */
let isWanted = false
let blobAddress = ''

export function onAudio(events: AudioEvents): void {
  element.ondurationchange = () => Number.isFinite(element.duration) && events.length(element.duration)
  element.ontimeupdate = () => events.time(element.currentTime)
  element.onplay = events.play
  element.onpause = events.pause
  element.onended = events.ended
  element.onerror = events.error
  // As on a phone, one thing sounds at a time: this, or what stands on a page.
  element.onplaying = () => document.querySelectorAll<HTMLMediaElement>('video, audio').forEach((media) => media.muted || media.pause())
  document.addEventListener('play', ({ target }) => (target as HTMLMediaElement).muted || pauseAudio(), true)
  const session = navigator.mediaSession
  if (!session) return
  session.setActionHandler('play', () => events.key('play'))
  session.setActionHandler('pause', () => events.key('pause'))
  session.setActionHandler('previoustrack', () => events.key('previous'))
  session.setActionHandler('nexttrack', () => events.key('next'))
}

/** Starts a sound in place of the one before. */
export async function loadAudio({ src, title, singer, coverImgUrl }: Sound, from = 0): Promise<void> {
  const mine = ++turn
  isWanted = true
  const file = await keptFile(src).catch(() => undefined) // the address then fails, as one does that nothing stands behind
  if (mine !== turn) return
  URL.revokeObjectURL(blobAddress)
  element.src = file ? (blobAddress = URL.createObjectURL(file)) : src
  if (from) element.currentTime = from
  if (navigator.mediaSession) {
    const artwork = coverImgUrl ? [{ src: new URL(coverImgUrl, location.href).href }] : []
    navigator.mediaSession.metadata = new MediaMetadata({ title, artist: singer, artwork })
  }
  if (isWanted) await playAudio()
}
/** Rejects when the browser allows no sound yet. */
export async function playAudio(): Promise<void> {
  isWanted = true
  if (element.error) {
    const place = element.currentTime
    element.load()
    element.currentTime = place
  }
  try {
    await element.play()
  } catch (error) {
    if ((error as Error).name === 'NotAllowedError') throw error // the others come as events, or were meant
  }
}
export async function pauseAudio(): Promise<void> {
  isWanted = false
  element.pause()
}
export async function seekAudio(seconds: number): Promise<void> {
  element.currentTime = seconds
}

/** Tells when a phone call begins and when it ends. A browser knows of none: it stops and resumes the sound itself. */
export const onPhoneCall = (_tell: (calling: boolean) => void): void => {}
