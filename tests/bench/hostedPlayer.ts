import { createHash } from 'node:crypto'

/** Stands in for the partner's player, and for the library that it needs. */
export const standIn = `window.TCPlayer = (video, options) => {
  video.dataset.file = options.fileID
  return {
    loadVideoByID: ({ fileID }) => (video.dataset.file = fileID),
    on: (event, run) => video.addEventListener(event, run),
    currentTime: () => 0,
    dispose: () => video.remove(),
  }
}`
const digest = `sha384-${createHash('sha384').update(standIn).digest('base64')}`
export const hostedScripts = {
  VITE_HLS_LIBRARY: `https://player.example/hls.js ${digest}`,
  VITE_HOSTED_PLAYER: `https://player.example/player.js ${digest}`,
}
