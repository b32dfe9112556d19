/*
 * Compares files on disk instead of running them: the exports of each web implementation with its
 * native one, and the copies in `public` with the installed packages.
 */
import {existsSync, readdirSync, readFileSync} from 'node:fs'
import {join} from 'node:path'

const read = (file: string) => readFileSync(join(__dirname, file), 'utf8')
// TypeScript reads only the native implementation, so it doesn't notice an export that the web one lacks.
const exportedNames = (file: string) =>
  [...read(file).matchAll(/^export (?:const|function) (\w+)/gm)].map(match => match[1]).sort()

const browserFiles = readdirSync(__dirname).filter(file => /\.web\.tsx?$/.test(file))

it.each(browserFiles)('%s exports what its native implementation exports', file => {
  const name = file.replace(/\.web\.tsx?$/, '')
  // Without a native counterpart this is undefined, and `join` then throws, so the test fails.
  const phoneFile = [`${name}.ts`, `${name}.tsx`].find(other => existsSync(join(__dirname, other))) as string
  // One-way: a web file may export more, as `files.web.ts` does with `readFile`.
  expect(exportedNames(file)).toEqual(expect.arrayContaining(exportedNames(phoneFile)))
})

it.each([
  ['zxing_reader.wasm', 'zxing-wasm/reader/zxing_reader.wasm'],
  ['leaflet/leaflet.css', 'leaflet/dist/leaflet.css'],
])('ships the installed library’s %s', (copy, original) => {
  const installed = readFileSync(require.resolve(original))
  expect(readFileSync(join(__dirname, '../../public', copy)).equals(installed)).toBe(true)
})
