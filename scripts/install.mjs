// Plain Node without packages: this runs before anything is installed.
import {execFileSync, spawnSync} from 'node:child_process'
import {createHash} from 'node:crypto'
import {existsSync, readFileSync, writeFileSync} from 'node:fs'
import {delimiter, join} from 'node:path'
import {fileURLToPath} from 'node:url'

export const root = fileURLToPath(new URL('..', import.meta.url))

const stamp = join(root, 'node_modules', '.installed')

export function installPackages() {
  const [major] = process.versions.node.split('.').map(Number)
  if (major < 20) throw new Error(`Node.js 20 or newer is needed, this is ${process.versions.node}.`)
  const wanted = createHash('sha256')
    .update(readFileSync(join(root, 'package-lock.json')))
    .digest('hex')
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === wanted) return
  console.log('Installing packages …')
  execFileSync('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'], {
    cwd: root,
    stdio: ['ignore', 'inherit', 'inherit'],
    shell: process.platform === 'win32',
  })
  writeFileSync(stamp, wanted)
}

const onPath = name =>
  (process.env.PATH ?? '')
    .split(delimiter)
    .map(folder => join(folder, name))
    .find(existsSync)

// The headless shell comes first: it opens a page at half the cost of a whole browser.
const browsers = [
  'chromium-headless-shell',
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
]

const findChromium = () => process.env.CHROMIUM_PATH ?? browsers.map(onPath).find(Boolean)

/** The browser for the journeys: the one that is named or on PATH, else one that gets installed. */
export function installChromium() {
  const found = findChromium()
  if (found) return found
  console.log('Installing Chromium …')
  const apt = onPath('apt-get')
  if (apt) {
    const asRoot = process.getuid?.() === 0 ? [] : ['sudo', '-n']
    const run = (...words) => {
      const [command, ...rest] = [...asRoot, ...words]
      return spawnSync(command, rest, {
        stdio: ['ignore', 'ignore', 'inherit'],
        env: {...process.env, DEBIAN_FRONTEND: 'noninteractive'},
      }).status
    }
    run(apt, 'update')
    for (const name of browsers.slice(0, 2)) {
      run(apt, 'install', '-y', '--no-install-recommends', name)
      if (findChromium()) return findChromium()
    }
  }
  spawnSync('npx', ['playwright', 'install', 'chromium'], {cwd: root, stdio: 'inherit'})
  // Without a path Playwright takes the browser that it has just fetched.
  return undefined
}

/** What Expo's tools need so that they never ask anything outside the package registry. */
export const quiet = {EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1', CI: '1'}
