/*
 * Wraps a drawing's text in a cacheable answer, with caches told to keep compressed and plain
 * copies apart.
 */
import {gzipSync} from 'node:zlib'
import type {Answer, Call} from './router'

/** The response with an image, compressed if the client accepts gzip. */
export const pictureAnswer = ({headers}: Call, drawing: string, type = 'image/svg+xml'): Answer => {
  // Without the header this searches the text "undefined", which leaves the drawing uncompressed.
  const isCompressed = String(headers['accept-encoding']).includes('gzip')
  return {
    status: 200,
    body: isCompressed ? gzipSync(drawing) : Buffer.from(drawing),
    headers: {
      'content-type': type,
      'cache-control': 'public, max-age=86400',
      vary: 'accept-encoding',
      ...(isCompressed && {'content-encoding': 'gzip'}),
    },
  }
}
