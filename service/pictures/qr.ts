import { crc32, deflateSync } from 'node:zlib'
import { encode } from 'uqr'

function chunk(name: string, data: Uint8Array): Buffer {
  const body = Buffer.concat([Buffer.from(name), data])
  const [length, check] = [Buffer.alloc(4), Buffer.alloc(4)]
  length.writeUInt32BE(data.length)
  check.writeUInt32BE(crc32(body))
  return Buffer.concat([length, body, check])
}

/** A QR code as a PNG picture in Base64: black and white, `scale` pixels for each of its cells. */
export function qrPng(text: string, scale = 12): string {
  const { data, size } = encode(text, { border: 2 })
  const side = size * scale
  const rows = data.flatMap((cells) => {
    const row = Buffer.alloc(1 + Math.ceil(side / 8)) // begins with the row's filter: none
    for (let x = 0; x < side; x++) if (!cells[Math.floor(x / scale)]) row[1 + (x >> 3)]! |= 128 >> (x & 7)
    return Array<Buffer>(scale).fill(row)
  })
  const head = Buffer.alloc(13)
  head.writeUInt32BE(side)
  head.writeUInt32BE(side, 4)
  head[8] = 1 // one bit for each pixel
  const start = Buffer.from('\x89PNG\r\n\x1a\n', 'latin1')
  const parts = [start, chunk('IHDR', head), chunk('IDAT', deflateSync(Buffer.concat(rows))), chunk('IEND', Buffer.alloc(0))]
  return Buffer.concat(parts).toString('base64')
}
