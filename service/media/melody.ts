import { random } from '../pictures/random'

// A quiet melody stands for every spoken text. Each sample follows from its place alone, so any part of any sound
// is made when it is asked for, and nothing is stored.

/** Samples and bytes of a second: telephone quality. */
export const rate = 8000
const toneLength = 2.5 * rate

/** Major pentatonic, in half steps over the lowest note. */
const scale = [0, 2, 4, 7, 9, 12, 14, 16, 19, 21, 24]
const roots = [0, 3, 1, 4]
const tones = new Map<number, Float32Array>()
/** A plucked tongue of metal: its overtone fades first. */
function tone(pitch: number): Float32Array {
  const known = tones.get(pitch)
  if (known) return known
  const turn = (2 * Math.PI * 196 * 2 ** (pitch / 12)) / rate
  const wave = Float32Array.from({ length: toneLength }, (_, i) => {
    const second = i / rate
    const body = Math.exp(-2.6 * second) * Math.sin(turn * i)
    const overtone = Math.exp(-9 * second) * Math.sin(3 * turn * i)
    return 0.22 * Math.min(1, second / 0.008) * (body + 0.3 * overtone)
  })
  tones.set(pitch, wave)
  return wave
}

/** Samples `from` to `to` of the melody that belongs to a seed. */
export function melody(seed: number, from: number, to: number): Uint8Array<ArrayBuffer> {
  const character = random(`${seed}`)
  const beat = Math.round(rate * character.between(0.42, 0.62))
  const transpose = Math.floor(character.between(0, 6))
  const mix = new Float32Array(to - from)
  for (let n = Math.max(0, Math.ceil((from - toneLength) / beat)); n * beat < to; n++) {
    const { next, pick } = random(`${seed} ${n}`)
    const isFirst = n % 8 === 0
    if (!isFirst && next() < 0.35) continue
    const wave = tone(transpose + (isFirst ? scale[roots[(n / 8) % 4]!]! : pick(scale.slice(2))))
    const start = n * beat - from
    for (let i = Math.max(0, start); i < Math.min(mix.length, start + toneLength); i++) mix[i]! += wave[i - start]!
  }
  return new Uint8Array(mix.map(encode)) // `Uint8Array.from` takes several times as long
}

/** The logarithmic code of telephones (G.711): a byte holds what takes two otherwise. */
function encode(sample: number): number {
  const size = Math.min(32635, Math.abs(sample) * 32767) + 132
  const exponent = Math.floor(Math.log2(size)) - 7
  return ~((sample < 0 ? 128 : 0) | (exponent << 4) | ((size >> (exponent + 3)) & 15)) & 255
}

/** The beginning of a WAV file with so many samples. */
export function wavHeader(samples: number): Uint8Array<ArrayBuffer> {
  const header = new Uint8Array(58)
  const view = new DataView(header.buffer)
  const text = (at: number, word: string) => header.set(new TextEncoder().encode(word), at)
  text(0, 'RIFF')
  view.setUint32(4, 50 + samples, true)
  text(8, 'WAVEfmt ')
  view.setUint32(16, 18, true)
  view.setUint16(20, 7, true) // G.711
  view.setUint16(22, 1, true) // one channel
  view.setUint32(24, rate, true)
  view.setUint32(28, rate, true)
  view.setUint16(32, 1, true)
  view.setUint16(34, 8, true)
  text(38, 'fact')
  view.setUint32(42, 4, true)
  view.setUint32(46, samples, true)
  text(50, 'data')
  view.setUint32(54, samples, true)
  return header
}
