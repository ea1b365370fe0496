import { readdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'
import { crc32, deflateSync } from 'node:zlib'

import type { Upload } from './http'
import { drawLogo } from './logos'
import { fileUrl } from './values'

const SIZE = 32
const COLOURS = [0x2563eb, 0x0f766e, 0xb45309, 0x7c3aed, 0xbe185d, 0x15803d]

/** The app's own pictures, where the service would send some like them. */
const pictures = new Map(
  ['images', 'future/images'].flatMap((folder) => {
    const path = join(__dirname, '../app/assets', folder)
    return readdirSync(path).map((name) => [name, join(path, name)] as const)
  }),
)

const uploads = new Map<string, Upload>()

/** Gives the address under which the file can be read from now on. */
export function keepFile(upload: Upload) {
  const name = `upload-${uploads.size + 1}`
  uploads.set(name, upload)
  return fileUrl(name)
}

export const forgetFiles = () => uploads.clear()

/** Any name has a file: what was uploaded, else a short film, a logo or a small picture. */
export function readFile(name: string): Omit<Upload, 'name'> {
  if (name.endsWith('.mp4')) {
    return { type: 'video/mp4', bytes: new Uint8Array(readFileSync(join(__dirname, 'clip.mp4'))) }
  }
  if (name.endsWith('.svg')) {
    const logo = drawLogo(name.slice(0, -'.svg'.length))
    return { type: 'image/svg+xml', bytes: new TextEncoder().encode(logo) }
  }
  const picture = pictures.get(name)
  if (picture) {
    const type = name.endsWith('.jpg') ? 'image/jpeg' : 'image/png'
    return { type, bytes: new Uint8Array(readFileSync(picture)) }
  }
  return uploads.get(name) ?? { type: 'image/png', bytes: drawPicture(name) }
}

/** A colour that belongs to the name and grows lighter towards one corner. */
function drawPicture(name: string) {
  const letters = Buffer.from(name).reduce((total, letter) => total + letter, 0)
  const colour = COLOURS[letters % COLOURS.length] ?? 0
  const lighten = (shift: number, share: number) => {
    const part = (colour >> shift) & 0xff
    return part + (0xff - part) * share
  }
  const rows = Array.from({ length: SIZE }, (_, y) => [
    0,
    ...Array.from({ length: SIZE }, (__, x) =>
      [16, 8, 0].map((shift) => lighten(shift, (x + y) / SIZE / 4)),
    ).flat(),
  ])

  const header = Buffer.alloc(13)
  header.writeUInt32BE(SIZE, 0)
  header.writeUInt32BE(SIZE, 4)
  // 8 bits for each of red, green and blue.
  header.set([8, 2], 8)
  return new Uint8Array(
    Buffer.concat([
      Buffer.from('\x89PNG\r\n\x1a\n', 'latin1'),
      pngChunk('IHDR', header),
      pngChunk('IDAT', deflateSync(Uint8Array.from(rows.flat()))),
      pngChunk('IEND', Buffer.alloc(0)),
    ]),
  )
}

function pngChunk(type: string, data: Buffer) {
  const chunk = Buffer.alloc(data.length + 12)
  chunk.writeUInt32BE(data.length, 0)
  chunk.write(type, 4, 'latin1')
  chunk.set(data, 8)
  chunk.writeUInt32BE(crc32(chunk.subarray(4, -4)), data.length + 8)
  return chunk
}
