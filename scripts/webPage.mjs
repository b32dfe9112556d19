import {readdirSync, readFileSync, writeFileSync} from 'node:fs'
import {extname, join} from 'node:path'
import {promisify} from 'node:util'
import {brotliCompress, constants} from 'node:zlib'
import {splitCode} from './splitCode.mjs'

const textFiles = ['.html', '.js', '.css', '.json', '.svg', '.ttf', '.wasm']

/** Packs the texts of a web build as small as they get, each beside its file, for the server to hand out. */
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

/** Fails when the export writes its page in a new form, which a plain `replace` would pass over. */
const replaceIn = (html, pattern, text) => {
  if (html.search(pattern) < 0)
    throw new Error(`The exported page has a new form: nothing in it matches ${pattern}`)
  return html.replace(pattern, () => text)
}

/**
 * Finishes a web build. The page runs the entry and only names the files that come later: the app loads
 * them (`src/platform/loadCode.web.ts`). What the start asks for is fetched while the code still loads.
 */
export const finishWebPage = async folder => {
  const services = process.env.EXPO_PUBLIC_VENDOR_SERVICES_URL ?? process.env.EXPO_PUBLIC_BASE_URL ?? ''
  const early = [
    `<link rel="preload" as="fetch" crossorigin href="${services}/__vendor/remote-config">`,
    ...readdirSync(folder, {recursive: true})
      .filter(file => extname(file) === '.ttf')
      .map(file => `<link rel="preload" as="font" crossorigin href="/${file.replaceAll('\\', '/')}">`),
  ]
  const {entries, start, lateCode} = splitCode(folder)
  const list = `<script type="application/json" id="late-code">${JSON.stringify(lateCode)}</script>`
  const entryTags = [
    ...entries.map(entry => `<script src="${entry}" defer></script>`),
    // A module waits for the scripts before it. Apart from them: a stack trace through a file has it parsed again.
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
