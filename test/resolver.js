const {existsSync} = require('node:fs')
const {join} = require('node:path')
const resolve = require(require('jest-expo/jest-preset').resolver)

const root = join(__dirname, '..')
const source = join(root, 'src')

/**
 * Jest mocks a module by its path, so `@/…` must resolve to the same path as a relative import. With
 * `moduleNameMapper` it doesn't.
 */
module.exports = (name, options) => {
  if (!name.startsWith('@/')) return resolve(name, options)
  const [first, ...rest] = name.slice(2).split('/')
  const isInSource = rest.length === 0 || existsSync(join(source, first))
  return resolve(join(isInSource ? source : root, first, ...rest), options)
}
