/*
 * Runs Babel with just the React Compiler's plugin and collects the errors that the plugin logs.
 * Paths are expanded to files, tests and type declarations are dropped, and each reason becomes
 * one line of output. Any such line sets the exit code to 1.
 */
import {readdirSync, readFileSync, statSync} from 'node:fs'
import {join} from 'node:path'
import babel from '@babel/core'

// Lists the components and hooks that the React Compiler skips, which therefore re-render with every parent.
// `node scripts/compiler.mjs src/screens/stores` checks only this folder.

const filesIn = path =>
  statSync(path).isDirectory() ? readdirSync(path, {recursive: true}).map(name => join(path, name)) : [path]

const isAppCode = file => /\.tsx?$/.test(file) && !/\.test\.|\.d\.ts$|__mocks__/.test(file)

function skipsIn(file) {
  const code = readFileSync(file, 'utf8')
  // A `.ts` file that mentions nothing like `useName` or `use(` has no hook to compile, so it
  // isn't parsed.
  if (!file.endsWith('.tsx') && !/\buse[A-Z(]/.test(code)) return []
  const skips = new Set()
  const logEvent = (_, {kind, detail, fnLoc, data}) => {
    if (kind !== 'CompileError' && kind !== 'PipelineError') return
    // Falls back to the start of the function if the error has no position of its own.
    const line = (detail?.primaryLocation?.() ?? detail?.loc)?.start?.line ?? fnLoc?.start.line
    skips.add(`${file}:${line} ${detail?.reason ?? data}`)
  }
  // With `panicThreshold: 'none'` the compiler logs an error and goes on, so one run finds all
  // skips of a file.
  babel.transformSync(code, {
    filename: file,
    configFile: false,
    babelrc: false,
    code: false,
    parserOpts: {plugins: file.endsWith('.tsx') ? ['typescript', 'jsx'] : ['typescript']},
    plugins: [['babel-plugin-react-compiler', {target: '19', panicThreshold: 'none', logger: {logEvent}}]],
  })
  return [...skips]
}

const paths = process.argv.length > 2 ? process.argv.slice(2) : ['src']
const skips = paths.flatMap(filesIn).filter(isAppCode).flatMap(skipsIn)
if (skips.length > 0) {
  console.log(`The React Compiler skips a component or hook because of:\n${skips.join('\n')}`)
  process.exitCode = 1
}
