import {spawn} from 'node:child_process'
import {join} from 'node:path'
import {installPackages, quiet, root} from './install.mjs'

installPackages()

// Serves a page with every control of the design system in every state. `--check` runs the accessibility rules on it.
if (process.argv.includes('--check')) {
  const {build} = await import('./build.mjs')
  const {journeys} = await import('./journeys.mjs')
  const {failed} = (await build('gallery')) ? await journeys(['e2e/gallery']) : {failed: 1}
  process.exit(failed ? 1 : 0)
}

const {copyGalleryFiles} = await import('./galleryFiles.mjs')
const port = Number(process.env.GALLERY_PORT ?? 20100)
const bundlerPort = port + 1

const children = []
const end = code => {
  process.exitCode = code
  for (const child of children) child.kill()
}
const start = (words, cwd, env) => {
  const child = spawn(process.execPath, words, {cwd, env: {...process.env, ...env}, stdio: 'inherit'})
  child.on('exit', code => end(code ?? 1))
  children.push(child)
}
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => end(0))

// The page is opened through the sandbox, which also serves pictures, maps and web pages.
start(['--import', 'tsx', 'sandbox/main.ts'], root, {
  SANDBOX_PORT: String(port),
  SANDBOX_WEB: `http://localhost:${bundlerPort}`,
})
start(
  [join(root, 'node_modules/expo/bin/cli'), 'start', '--localhost', '--port', String(bundlerPort)],
  join(root, 'gallery'),
  // With lazy bundling, Metro doesn't find the packages that the app's code loads later, such as the map.
  {...quiet, ...copyGalleryFiles(), CI: '', EXPO_NO_METRO_LAZY: '1'},
)
const address = `http://localhost:${port}`
console.log(`\n  Kovex     ${address}\n  Zolvane   ${address}/?brand=ZV\n  End       Ctrl-C\n`)
