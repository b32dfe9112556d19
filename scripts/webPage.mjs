import {readdirSync, readFileSync, writeFileSync} from 'node:fs'
import {extname, join} from 'node:path'
import {promisify} from 'node:util'
import {brotliCompress, constants} from 'node:zlib'
import {splitCode} from './splitCode.mjs'

const textFiles = ['.html', '.js', '.css', '.json', '.svg', '.ttf', '.wasm']

/** Compresses the text files of a web build with Brotli. The server sends the `.br` files. */
export const packFiles = folder =>
  Promise.all(
    readdirSync(folder, {recursive: true})
      .filter(file => textFiles.includes(extname(file)))
      .map(async file => {
        const packed = await promisify(brotliCompress)(readFileSync(join(folder, file)), {
          params: {[constants.BROTLI_PARAM_QUALITY]: constants.BROTLI_MAX_QUALITY},
        })
        writeFileSync(join(folder, `${file}.br`), packed)
      }),
  )

/** Like `replace`, but throws if nothing matches, because Expo's export has changed its page. */
const replaceIn = (html, pattern, text) => {
  if (html.search(pattern) < 0)
    throw new Error(`The exported page has a new form: nothing in it matches ${pattern}`)
  return html.replace(pattern, () => text)
}

// The page around the phone's frame, in a wide window, uses nothing of this: see public/index.html.
const withoutFrame = 'media="(max-width: 500px), (max-height: 500px) and (pointer: coarse)"'

/**
 * Finishes a web build. The page loads the entry files and contains the list of the others, which the app loads when it
 * needs them (`src/platform/loadCode.web.ts`). Fonts and the remote configuration are preloaded.
 */
export const finishWebPage = async folder => {
  const services = process.env.EXPO_PUBLIC_VENDOR_SERVICES_URL ?? process.env.EXPO_PUBLIC_BASE_URL ?? ''
  const early = [
    `<link rel="preload" as="fetch" crossorigin ${withoutFrame} href="${services}/__vendor/remote-config">`,
    ...readdirSync(folder, {recursive: true})
      .filter(file => extname(file) === '.ttf')
      .map(
        file =>
          `<link rel="preload" as="font" crossorigin ${withoutFrame} href="/${file.replaceAll('\\', '/')}">`,
      ),
  ]
  const {entries, start, lateCode} = splitCode(folder)
  const list = `<script type="application/json" id="late-code">${JSON.stringify(lateCode)}</script>`
  const entryTags = [
    ...entries.map(entry => `<script src="${entry}" defer></script>`),
    // A module runs after the deferred scripts. Inside one of them it would be in every stack trace, and each trace
    // makes the browser parse that file again.
    `<script type="module">${start}</script>`,
  ]
  const page = join(folder, 'index.html')
  let html = readFileSync(page, 'utf8')
  html = replaceIn(html, /<script src="[^"]*\/__common-[^"]*" defer><\/script>/, '')
  html = replaceIn(html, /<script src="[^"]*\/index-[^"]*" defer><\/script>/, list + entryTags.join(''))
  html = replaceIn(html, /<\/head>/, `${early.join('')}</head>`)
  writeFileSync(page, html)
  await packFiles(folder)
}
