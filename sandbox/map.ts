/*
 * Answers requests for map tiles with PNG images made in memory. The route handler checks the
 * coordinates, reduces them modulo 11 and looks in the shared tile cache. On a miss, the drawing
 * code asks for a palette index for each pixel, packs the rows and wraps them in PNG chunks.
 */
import {crc32, deflateSync} from 'node:zlib'
import {type Handler, Refusal, type Route} from './router'

const SIZE = 256
/** Land, side street, main street, park. */
const palette = Buffer.from([0xf2, 0xef, 0xe9, 0xff, 0xff, 0xff, 0xfb, 0xdc, 0x9a, 0xcd, 0xe8, 0xc4])
const SIDE_STREETS = 64

const chunk = (name: string, data: Buffer) => {
  // The checksum covers the name and the data, but the length below counts the data alone.
  const content = Buffer.concat([Buffer.from(name, 'ascii'), data])
  const length = Buffer.alloc(4)
  length.writeUInt32BE(data.length)
  const check = Buffer.alloc(4)
  check.writeUInt32BE(crc32(content) >>> 0)
  return Buffer.concat([length, content, check])
}

const paint = (column: number, row: number) => {
  const x = column % SIZE
  const y = row % SIZE
  if (x < 6 || y < 6) return 2
  if (x % SIDE_STREETS < 3 || y % SIDE_STREETS < 3) return 1
  // Block column 1 and block row 2 give 7 + 26 = 33, a multiple of 11, so that block is a park.
  const block = Math.floor(column / SIDE_STREETS) * 7 + Math.floor(row / SIDE_STREETS) * 13
  return block % 11 === 0 ? 3 : 0
}

/** A plain drawn street grid that goes on over the edges. */
const draw = (tileX: number, tileY: number) => {
  // Every row has one extra leading byte. It stays 0, which tells PNG readers that the row is
  // unfiltered.
  const pixels = Buffer.alloc(SIZE * (SIZE + 1))
  for (let y = 0; y < SIZE; y++) {
    for (let x = 0; x < SIZE; x++) {
      pixels[y * (SIZE + 1) + x + 1] = paint(tileX * SIZE + x, tileY * SIZE + y)
    }
  }
  const header = Buffer.alloc(13)
  header.writeUInt32BE(SIZE, 0)
  header.writeUInt32BE(SIZE, 4)
  // 8 bits for each pixel, by palette
  header.set([8, 3, 0, 0, 0], 8)
  const signature = Buffer.from([0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a])
  return Buffer.concat([
    signature,
    chunk('IHDR', header),
    chunk('PLTE', palette),
    chunk('IDAT', deflateSync(pixels, {level: 1})),
    chunk('IEND', Buffer.alloc(0)),
  ])
}

const tiles = new Map<string, Buffer>()

const getTile: Handler = ({params}) => {
  const [zoom, x, y] = [params.zoom, params.x, params.y.replace(/\.png$/, '')].map(Number)
  const isTile = [zoom, x, y].every(Number.isInteger) && zoom >= 0 && zoom <= 19
  // Zoom 2 has 4 tiles each way, so x and y go from 0 to 3.
  if (!isTile || x < 0 || y < 0 || x >= 2 ** zoom || y >= 2 ** zoom)
    throw new Refusal(404, 'There is no such tile')
  // The drawing repeats itself: 11 tiles cover all its forms.
  const key = `${x % 11} ${y % 11}`
  const tile = tiles.get(key) ?? draw(x % 11, y % 11)
  tiles.set(key, tile)
  return {status: 200, body: tile, headers: {'content-type': 'image/png', 'cache-control': 'max-age=86400'}}
}

export const mapRoutes: Route[] = [['GET', '/__vendor/map/:zoom/:x/:y', getTile]]
