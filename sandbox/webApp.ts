/*
 * Answers GET and HEAD requests from the files of one folder. `find` checks the method and path,
 * `give` chooses headers and encoding, and `load` keeps an entry per file in memory until the
 * file's size or modification time changes. Where nothing fits, the result is undefined and the
 * caller has to answer.
 */
import {readFile, stat} from 'node:fs/promises'
import type {IncomingHttpHeaders} from 'node:http'
import path from 'node:path'
import {promisify} from 'node:util'
import {brotliCompress, constants, gzip} from 'node:zlib'
import type {Answer} from './router'

const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.mjs': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.map': 'application/json; charset=utf-8',
  '.txt': 'text/plain; charset=utf-8',
  '.wasm': 'application/wasm',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.jpeg': 'image/jpeg',
  '.webp': 'image/webp',
  '.gif': 'image/gif',
  '.ico': 'image/x-icon',
  '.pdf': 'application/pdf',
  '.ttf': 'font/ttf',
  '.otf': 'font/otf',
  '.woff': 'font/woff',
  '.woff2': 'font/woff2',
}
/**
 * The formats left out, such as PNG and WOFF2, are compressed already, so packing them again would
 * save little.
 */
const compressed = new Set([
  '.html',
  '.js',
  '.mjs',
  '.css',
  '.json',
  '.map',
  '.txt',
  '.wasm',
  '.svg',
  '.ttf',
  '.otf',
])

const packers = {
  br: (body: Buffer) => promisify(brotliCompress)(body, {params: {[constants.BROTLI_PARAM_QUALITY]: 6}}),
  gzip: (body: Buffer) => promisify(gzip)(body),
}

/** Files with a content hash in their name never change. */
const isHashed = (name: string) => /[-.][0-9a-f]{16,}\./.test(name)

type StoredFile = {
  mark: string
  body: Promise<Buffer>
  /**
   * Holds promises, so requests that arrive during a compression wait for the same result.
   */
  packed: Partial<Record<keyof typeof packers, Promise<Buffer>>>
}

const decodePath = (undecoded: string) => {
  try {
    return decodeURIComponent(undecoded)
  } catch {
    // A malformed escape such as `%zz` makes decodeURIComponent throw.
    return undefined
  }
}

/** Serves the files of one folder. Each version of a file is read and compressed only once. */
export const createFiles = (root: string) => {
  const stored = new Map<string, StoredFile>()

  const load = async (file: string) => {
    const facts = await stat(file).catch(() => undefined)
    if (!facts?.isFile()) return undefined
    // An ETag has to be quoted. Size and whole milliseconds are written in base 36, so a file of
    // 1296 bytes gets a mark that starts with `"100-`.
    const mark = `"${facts.size.toString(36)}-${Math.floor(facts.mtimeMs).toString(36)}"`
    const known = stored.get(file)
    if (known?.mark === mark) return known
    const fresh: StoredFile = {mark, body: readFile(file), packed: {}}
    // The build has more time, so its compressed files are smaller.
    const ready = await stat(`${file}.br`).catch(() => undefined)
    // A `.br` file older than its source belongs to an earlier version, so it is ignored and the
    // source is compressed here on demand.
    if (ready && ready.mtimeMs >= facts.mtimeMs) fresh.packed.br = readFile(`${file}.br`)
    stored.set(file, fresh)
    return fresh
  }

  const give = async (file: string, headers: IncomingHttpHeaders): Promise<Answer | undefined> => {
    const entry = await load(file)
    if (!entry) return undefined
    const extension = path.extname(file).toLowerCase()
    const answerHeaders: Record<string, string> = {
      'content-type': types[extension] ?? 'application/octet-stream',
      'cache-control': isHashed(path.basename(file)) ? 'public, max-age=31536000, immutable' : 'no-cache',
      etag: entry.mark,
      vary: 'accept-encoding',
    }
    if (headers['if-none-match'] === entry.mark) return {status: 304, headers: answerHeaders}
    const accepted = String(headers['accept-encoding'] ?? '')
    // The server's order decides, not the header's: `gzip, deflate, br` gets br.
    const packing = compressed.has(extension)
      ? (['br', 'gzip'] as const).find(name => accepted.includes(name))
      : undefined
    if (!packing) return {status: 200, body: await entry.body, headers: answerHeaders}
    entry.packed[packing] ??= entry.body.then(packers[packing])
    return {
      status: 200,
      body: await entry.packed[packing],
      headers: {...answerHeaders, 'content-encoding': packing},
    }
  }

  /** A path without a file extension is a route of the app, which gets index.html. */
  const find = async (method: string, undecoded: string, headers: IncomingHttpHeaders) => {
    if (method !== 'GET' && method !== 'HEAD') return undefined
    const name = decodePath(undecoded)
    if (name === undefined || name.includes('\0')) return undefined
    const file = path.join(root, name)
    // `path.join` has already resolved any `..`, so a path that leaves the folder shows here. The
    // separator matters: without it, a root `dist` would also accept its sibling `dist-empty`.
    // `root` must be normalized and have no slash at its end.
    if (file !== root && !file.startsWith(root + path.sep)) return undefined
    const answer = await give(file, headers)
    // A missing file with an extension stays missing, so a request for an absent script doesn't
    // get HTML.
    if (answer || path.extname(name)) return answer
    return give(path.join(root, 'index.html'), headers)
  }

  return {find}
}
