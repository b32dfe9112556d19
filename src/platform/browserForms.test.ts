import {existsSync, readdirSync, readFileSync} from 'node:fs'
import {join} from 'node:path'

const read = (file: string) => readFileSync(join(__dirname, file), 'utf8')
// Types are read from the phone forms alone.
const exportedNames = (file: string) =>
  [...read(file).matchAll(/^export (?:const|function) (\w+)/gm)].map(match => match[1]).sort()

const browserFiles = readdirSync(__dirname).filter(file => /\.web\.tsx?$/.test(file))

it.each(browserFiles)('%s offers what its phone form offers', file => {
  const name = file.replace(/\.web\.tsx?$/, '')
  const phoneFile = [`${name}.ts`, `${name}.tsx`].find(other => existsSync(join(__dirname, other))) as string
  expect(exportedNames(file)).toEqual(expect.arrayContaining(exportedNames(phoneFile)))
})

it('ships the barcode decoder that the installed library needs', () => {
  const installed = require.resolve('zxing-wasm/reader/zxing_reader.wasm')
  expect(
    readFileSync(join(__dirname, '../../public/zxing_reader.wasm')).equals(readFileSync(installed)),
  ).toBe(true)
})
